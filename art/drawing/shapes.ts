// Shapes answer SVG path data. Two shapes added as text become one silhouette.

export type Point = [x: number, y: number];

export const round1 = (value: number) => +value.toFixed(1);

const points = (text: string) =>
  text
    .trim()
    .split(/\s+/)
    .map((each) => each.split(',').map(Number) as Point);

const near = <T>(list: readonly T[], i: number) => list[Math.max(0, Math.min(list.length - 1, i))] as T;

/** A smooth line through points written "x,y x,y ...". */
export function curve(through: string | readonly Point[], isClosed = false) {
  const list = typeof through === 'string' ? points(through) : through;
  const count = list.length;
  const get = (i: number) => (isClosed ? (list[(i + count) % count] as Point) : near(list, i));
  const start = get(0);
  let d = `M${round1(start[0])} ${round1(start[1])}`;
  for (let i = 0; i < (isClosed ? count : count - 1); i++) {
    const [a, b, c, e] = [get(i - 1), get(i), get(i + 1), get(i + 2)];
    const values = [
      b[0] + (c[0] - a[0]) / 6,
      b[1] + (c[1] - a[1]) / 6,
      c[0] - (e[0] - b[0]) / 6,
      c[1] - (e[1] - b[1]) / 6,
      ...c,
    ];
    d += `C${values.map(round1).join(' ')}`;
  }
  return d + (isClosed ? 'Z' : '');
}

/** PEBBLE, the mass of everything: top centre, width, height; `heavy` (0 to 1) is the height of its widest place. */
export function pebble(x: number, y: number, width: number, height: number, heavy = 0.55, foot = 0.62) {
  const r = width / 2;
  const widest = y + height * heavy;
  const bottom = y + height;
  const up = widest - (widest - y) * 0.55;
  const down = widest + (bottom - widest) * foot;
  const c = (...values: number[]) => `C${values.map(round1).join(' ')}`;
  return [
    `M${round1(x)} ${round1(y)}`,
    c(x + r * 0.62, y, x + r, up, x + r, widest),
    c(x + r, down, x + r * foot, bottom, x, bottom),
    c(x - r * foot, bottom, x - r, down, x - r, widest),
    c(x - r, up, x - r * 0.62, y, x, y),
    'Z',
  ].join('');
}

/** LEAF: ears, fins, feathers, flames, beards. Grows from (x, y) towards `degrees` (0 up, 90 right). */
export function leaf(x: number, y: number, length: number, width: number, degrees: number, bend = 0) {
  const angle = (degrees * Math.PI) / 180;
  const w = width / 2;
  const tip = length * 0.07;
  const b = bend * length;
  const at = (along: number, across: number) =>
    `${round1(x + across * Math.cos(angle) + along * Math.sin(angle))} ${round1(
      y + across * Math.sin(angle) - along * Math.cos(angle),
    )} `;
  return [
    `M${at(0, -w * 0.55)}C${at(length * 0.3, -w * 1.25)}`,
    `${at(length * 0.72, -w * 1.05 + b * 0.6)}${at(length - tip, -tip * 0.9 + b)}`,
    `Q${at(length + tip * 0.2, b)}${at(length - tip, tip * 0.9 + b)}`,
    `C${at(length * 0.72, w * 1.05 + b * 0.6)}${at(length * 0.3, w * 1.25)}${at(0, w * 0.55)}`,
    `C${at(-w * 0.5, w * 0.3)}${at(-w * 0.5, -w * 0.3)}${at(0, -w * 0.55)}Z`,
  ].join('');
}

/** The smooth line through the points, as many short steps. */
export function spine(through: string) {
  const list = points(through);
  const steps: Point[] = [];
  for (let i = 0; i < list.length - 1; i++)
    for (let j = 0; j < (i === list.length - 2 ? 7 : 6); j++) {
      const t = j / 6;
      const [e, f, g, h] = [near(list, i - 1), near(list, i), near(list, i + 1), near(list, i + 2)];
      const along = (v: 0 | 1) =>
        0.5 *
        (2 * f[v] +
          (g[v] - e[v]) * t +
          (2 * e[v] - 5 * f[v] + 4 * g[v] - h[v]) * t * t +
          (3 * f[v] - e[v] - 3 * g[v] + h[v]) * t ** 3);
      steps.push([along(0), along(1)]);
    }
  return steps;
}

/** LIMB: arms, tails, branches, tentacles. A round-ended noodle through the points, from radius a to radius b. */
export function limb(through: string, a: number, b = a) {
  const middle = spine(through);
  const side = (sign: number) =>
    middle.map((centre, i): Point => {
      const [e, f] = [near(middle, i - 1), near(middle, i + 1)];
      const radius = a + ((b - a) * i) / (middle.length - 1);
      const k = (radius * sign) / (Math.hypot(f[0] - e[0], f[1] - e[1]) || 1);
      return [centre[0] - (f[1] - e[1]) * k, centre[1] + (f[0] - e[0]) * k];
    });
  const [left, right] = [side(-1), side(1).reverse()];
  const cap = (r: number, [x, y]: Point) => `A${r} ${r} 0 0 1 ${round1(x)} ${round1(y)}`;
  return `${curve(left)}${cap(b, near(right, 0))}${curve(right).replace(/^M[^C]*/, '')}${cap(a, near(left, 0))}Z`;
}

export const oval = (x: number, y: number, rx: number, ry = rx) =>
  `M${round1(x - rx)} ${round1(y)}a${round1(rx)} ${round1(ry)} 0 1 1 ${round1(2 * rx)} 0a${round1(rx)} ${round1(ry)} 0 1 1 ${round1(-2 * rx)} 0Z`;

export function box(x: number, y: number, width: number, height: number, r = 0) {
  const corner = (dx: number, dy: number) => `a${round1(r)} ${round1(r)} 0 0 1 ${round1(dx)} ${round1(dy)}`;
  return [
    `M${round1(x + r)} ${round1(y)}h${round1(width - 2 * r)}${corner(r, r)}v${round1(height - 2 * r)}${corner(-r, r)}`,
    `h${round1(2 * r - width)}${corner(-r, -r)}v${round1(2 * r - height)}${corner(r, -r)}Z`,
  ].join('');
}

/** A star of so many points; `waist` is how far in its inner corners lie. */
export function star(x: number, y: number, r: number, tips = 5, waist = 0.5) {
  const corner = (_: unknown, i: number) => {
    const angle = (i * Math.PI) / tips;
    const reach = i % 2 ? r * waist : r;
    return `${round1(x + reach * Math.sin(angle))} ${round1(y - reach * Math.cos(angle))}`;
  };
  return `M${Array.from({ length: tips * 2 }, corner).join('L')}Z`;
}
