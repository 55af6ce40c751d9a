// What lies about in the book: holes, pillows, patchwork and a bee.
import { at, fill, pair, shape, soft, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { box, curve, leaf, oval, pebble, star } from '../../../drawing/shapes';

export const SOIL = '#B5754A';

/** Clods round a hole: angle and size. */
const CLODS = [
  [4, 27],
  [27, 18],
  [48, 25],
  [72, 17],
  [96, 26],
  [121, 19],
  [148, 28],
  [177, 25],
  [200, 24],
  [238, 15],
  [290, 16],
  [334, 23],
] as const;

const clods = (wide: number, high: number, from: number, to: number) =>
  CLODS.filter(([degrees]) => degrees >= from && degrees < to)
    .map(([degrees, r]) => {
      const angle = degrees / 57.3;
      return oval(Math.cos(angle) * wide * 1.06, Math.sin(angle) * high * 1.2, r, r * 0.72);
    })
    .join('');

/** A fresh hole in the ground about (0, 0); who looks out is drawn between it and its lip. */
export const hole = (soil: string = SOIL, wide = 150, high = 36) =>
  fill(oval(16, 12, wide * 1.3, high * 1.7), C.dusk, 0.16) +
  soft(oval(0, 0, wide * 1.1, high * 1.24) + clods(wide, high, 180, 360), soil, 6) +
  fill(oval(0, 0, wide, high), mix(soil, C.dusk, 0.78));
export const lip = (soil: string = SOIL, wide = 150, high = 36) =>
  soft(
    `M${-wide * 1.12} -4Q${-wide} ${high * 0.5} ${-wide * 0.6} ${high * 0.78}Q0 ${high * 1.1} ${wide * 0.6} ${high * 0.78}Q${wide} ${high * 0.5} ${wide * 1.12} -4Q${wide * 1.2} ${high * 1.4} 0 ${high * 1.6}Q${-wide * 1.2} ${high * 1.4} ${-wide * 1.12} -4Z${clods(wide, high, 0, 180)}`,
    soil,
    6,
  );

/** Lumps of earth, no two alike: reaches of their corners. */
const LUMPS = [
  [1, 0.72, 0.96, 0.8, 1, 0.7, 0.9],
  [0.8, 1, 0.7, 1, 0.86, 0.96, 0.66],
  [1, 0.86, 0.68, 0.94, 0.76, 1, 0.9],
];
/** Clods in the air, "x,y,size ...". */
export const flying = (places: string, soil: string = SOIL) =>
  places
    .split(' ')
    .map((place, i) => {
      const [x = 0, y = 0, r = 0] = place.split(',').map(Number);
      const corners = (LUMPS[i % 3] ?? []).map((reach, corner): [number, number] => {
        const angle = (corner / 7) * 2 * Math.PI + i;
        return [r * reach * 1.06 * Math.cos(angle), r * reach * 0.9 * Math.sin(angle)];
      });
      return at(x, y, shape(curve(corners, true), soil, r * 0.24, { line: Math.min(10, 4 + r * 0.2) }));
    })
    .join('');

export const pillow = (colour: string = C.white) =>
  shape(
    'M-92 -44Q-104 -62 -84 -60Q0 -78 84 -60Q104 -62 92 -44Q104 0 92 44Q104 62 84 60Q0 76 -84 60Q-104 62 -92 44Q-104 0 -92 -44Z',
    colour,
    9,
    { shade: 0.16, inside: stroke('M-60 -90V90M-30 -90V90M0 -90V90M30 -90V90M60 -90V90', '#9CC3E6', 6, 0.6) },
  );

const CLOTHS = ['#F6A35C', '#7CC5D9', '#F7DC8B', '#EE8C90', '#A9D08A', '#B79AD8', '#F9E7C4', '#6FA8D6'];
/** Squares of old cloth, sewn together; they fill a box. */
export function patchwork(x: number, y: number, columns: number, rows: number, size: number) {
  const patch = (column: number, row: number) => {
    const i = (column * 3 + row * 5 + ((column * row) % 3)) % CLOTHS.length;
    const cloth = CLOTHS[i] ?? C.gold;
    const pale = mix(cloth, C.white, 0.5);
    const s = size;
    const print = [
      fill(star(s / 2, s / 2, s * 0.28), pale),
      fill(
        oval(s * 0.3, s * 0.3, s * 0.09) +
          oval(s * 0.7, s * 0.3, s * 0.09) +
          oval(s * 0.5, s * 0.55, s * 0.09) +
          oval(s * 0.28, s * 0.78, s * 0.09) +
          oval(s * 0.74, s * 0.78, s * 0.09),
        pale,
      ),
      stroke(`M${s * 0.25} 0V${s}M${s * 0.5} 0V${s}M${s * 0.75} 0V${s}`, pale, s * 0.08),
      '',
      stroke(`M0 ${s * 0.3}H${s}M0 ${s * 0.7}H${s}M${s * 0.3} 0V${s}M${s * 0.7} 0V${s}`, pale, s * 0.06),
    ][(column * 2 + row * 3) % 5];
    return at(x + column * s, y + row * s, fill(box(0, 0, s + 0.5, s + 0.5), cloth) + print);
  };
  const seams = [
    ...Array.from({ length: columns + 1 }, (_, i) => `M${x + i * size} ${y}v${rows * size}`),
    ...Array.from({ length: rows + 1 }, (_, i) => `M${x} ${y + i * size}h${columns * size}`),
  ].join('');
  const patches = Array.from({ length: columns * rows }, (_, i) =>
    patch(i % columns, Math.floor(i / columns)),
  );
  return patches.join('') + stroke(seams, C.white, 4, 0.85).replace('/>', ` stroke-dasharray="9 9"/>`);
}

/** A round bee, about 150 wide, that sits on (0, 0). */
export function bee({ isAsleep = false } = {}) {
  const wing = () => shape(leaf(0, 0, 92, 62, -34), '#D6EFFA', 6, { line: 9 });
  const feeler = () =>
    stroke('M0 0Q-6 -30 -26 -36', lineOf(C.gold), 8) + fill(oval(-27, -37, 9), lineOf(C.gold));
  const shut = stroke('M-34 -66q12 12 24 0M10 -66q12 12 24 0', C.dusk, 7);
  const eye = (x: number) => fill(oval(x, -68, 10, 13), '#2b1540') + fill(oval(x - 3, -73, 4), C.white);
  return [
    pair(wing, 30, -96, isAsleep ? -34 : 0),
    pair(feeler, 16, -112),
    shape(pebble(0, -120, 148, 120, 0.56), C.gold, 9, {
      line: 10,
      inside: stroke('M-90 -38Q0 -18 90 -38M-90 -10Q0 8 90 -10', '#4A2A4E', 14),
    }),
    isAsleep ? shut : eye(-22) + eye(22),
    fill(oval(-42, -52, 11, 7) + oval(42, -52, 11, 7), C.coral, 0.7),
    isAsleep ? fill(oval(0, -50, 5, 6), C.plum) : stroke('M-9 -54q9 9 18 0', C.plum, 6),
  ].join('');
}

/** A post of the bed: the planet's furniture is made of pencils. */
export const post = (x: number, y: number, height: number, colour: string, wide = 17) =>
  at(
    x,
    y,
    shape(box(-wide, -height, wide * 2, height, 4), colour, 6, {
      inside: fill(box(-wide * 0.3, -height, wide * 0.6, height), C.white, 0.22),
    }) +
      shape(`M${-wide} ${-height}L0 ${-height - wide * 2.2}L${wide} ${-height}Z`, C.cream, 4, {
        inside: fill(`M-30 ${-height - wide * 1.5}H30V-999H-30Z`, colour),
      }),
  );

/** Soft light about a lamp. */
export const glow = (x: number, y: number, rx: number, ry: number, strength: number, colour = '#FFE7A8') => {
  const id = `glow${colour.slice(1)}${Math.round(strength * 100)}`;
  return `<radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity="${strength}"/><stop offset=".4" stop-color="${colour}" stop-opacity="${strength * 0.42}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>${fill(oval(x, y, rx, ry), `url(#${id})`)}`;
};

export const note = (x: number, y: number, size: number, degrees = 0) =>
  at(x, y, stroke('M0 0V-44Q20 -34 22 -16', C.dusk, 7) + fill(oval(-10, 2, 13, 10), C.dusk), size, degrees);

/** Snoring. */
export const snore = (x: number, y: number, size: number, degrees: number) =>
  at(
    x,
    y,
    stroke('M-16 -18H16L-16 18H16', C.dusk, 20, 0.4) + stroke('M-16 -18H16L-16 18H16', C.white, 11),
    size,
    degrees,
  );
