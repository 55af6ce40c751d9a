import { at, fill, shape, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { bubble as seaBubble } from '../../../drawing/sea';
import { box, limb, oval, pebble } from '../../../drawing/shapes';
import { painted, widthOf } from './lettering';

const WOOD = '#FFF1D2';

type Sign = {
  colour?: string;
  /** Line and letter that have just gone wrong. */
  slip?: readonly [line: number, letter: number];
  posts?: number;
  width?: number;
  /** From line to line. */
  step?: number;
};

/** A painted board about (0, 0); empty without lines. Posts reach so far below it. */
export function sign(
  lines: readonly string[],
  { colour = C.press, slip, posts = 0, width, step = 142 }: Sign = {},
) {
  const wide = width ?? Math.max(...lines.map(widthOf), 200) + 84;
  const high = Math.max(1, lines.length) * step + 40;
  const post = (x: number) =>
    shape(box(x - 13, -high / 2 - 18, 26, high + posts + 18, 6), C.earth, 5, { line: 9 });
  return [
    posts ? post(-wide * 0.32) + post(wide * 0.32) : '',
    shape(box(-wide / 2, -high / 2, wide, high, 18), WOOD, 9, {
      line: 11,
      shade: 0.16,
      inside:
        (lines.length > 1 ? stroke(`M${-wide / 2} 0H${wide / 2}`, mix(WOOD, C.earth, 0.35), 4) : '') +
        stroke(
          `M${-wide / 2 + 26} ${high / 2 - 24}h70M${wide / 2 - 110} ${-high / 2 + 20}h64`,
          mix(WOOD, C.earth, 0.3),
          4,
          0.8,
        ),
    }),
    fill(
      [-1, 1].flatMap((s) => [-1, 1].map((t) => oval(s * (wide / 2 - 20), t * (high / 2 - 20), 5))).join(''),
      C.earth,
      0.8,
    ),
    lines
      .map((line, i) =>
        at(0, (i - (lines.length - 1) / 2) * step, painted(line, colour, slip?.[0] === i ? slip[1] : -1)),
      )
      .join(''),
  ].join('');
}

/** The bubble of a hiccup, so big round (x, y). */
export const hiccup = (x: number, y: number, r: number, turn = 0) =>
  at(
    x,
    y,
    fill(oval(0, 0, 70), '#CDEBFF', 0.42) +
      stroke(oval(0, 0, 72), '#5E8FC4', 6, 0.5) +
      at(-80, -80, seaBubble(0)),
    r / 72,
    turn,
  );

/** What Zozirezi paints her signs with. */
export const PAINTS = { blue: C.press, red: '#E2483D', purple: '#7A4FB5', gold: C.gold } as const;

/** All her colours live in one pot. */
export const paintPot = () => {
  const run = (x: number, length: number, colour: string) =>
    fill(limb(`${x},-96 ${x},${length}`, 12, 10), colour);
  return (
    stroke('M-56 -84Q0 -190 56 -84', lineOf('#AEB9CC'), 13) +
    stroke('M-56 -84Q0 -190 56 -84', '#AEB9CC', 6) +
    shape('M-62 -92H62L54 0Q0 16 -54 0Z', '#CBD5E4', 8, {
      line: 10,
      inside:
        run(-48, -50, PAINTS.blue) +
        run(-25, -24, PAINTS.red) +
        run(-2, -56, PAINTS.gold) +
        run(21, -34, PAINTS.purple) +
        run(46, -62, PAINTS.blue),
    }) +
    shape(oval(0, -92, 63, 17), PAINTS.blue, 3, {
      line: 9,
      inside:
        stroke('M-60 -88Q-30 -104 0 -90T58 -92', PAINTS.gold, 8) +
        stroke('M-50 -80Q-10 -92 10 -80T50 -82', PAINTS.red, 7) +
        stroke('M-40 -104Q0 -96 44 -104', PAINTS.purple, 6),
    })
  );
};

/** The same pot from right above. */
export const potFromAbove = (x: number, y: number, r: number) => {
  const swirl = (share: number, turn: number, colour: string) =>
    at(
      0,
      0,
      stroke(
        `M${-r * share} 0A${r * share} ${r * share} 0 0 1 ${r * share * 0.7} ${-r * share * 0.7}`,
        colour,
        r * 0.15,
      ),
      1,
      turn,
    );
  return (
    fill(oval(x + r * 0.2, y + r * 0.24, r), C.dusk, 0.2) +
    stroke(
      `M${x - r} ${y - r * 0.2}Q${x - r * 1.5} ${y - r * 1.3} ${x - r * 0.2} ${y - r}`,
      lineOf('#AEB9CC'),
      13,
    ) +
    stroke(`M${x - r} ${y - r * 0.2}Q${x - r * 1.5} ${y - r * 1.3} ${x - r * 0.2} ${y - r}`, '#AEB9CC', 6) +
    shape(oval(x, y, r), '#CBD5E4', 6, { line: 11 }) +
    at(
      x,
      y,
      shape(oval(0, 0, r * 0.82), PAINTS.blue, 5, {
        line: 8,
        inside:
          swirl(0.62, 20, PAINTS.gold) +
          swirl(0.6, 200, PAINTS.purple) +
          swirl(0.38, 120, PAINTS.red) +
          swirl(0.36, 300, '#5FB7E8') +
          fill(oval(0, 0, r * 0.13), PAINTS.gold),
      }),
    )
  );
};

/** The glass of water that helps against hiccups, from right above. */
export const glassFromAbove = (x: number, y: number, r: number) =>
  fill(oval(x + r * 0.3, y + r * 0.34, r), C.dusk, 0.16) +
  shape(oval(x, y, r), '#DDF3FB', 5, { line: 9 }) +
  shape(oval(x, y, r * 0.76), '#9ADCF2', 5, { line: 6 }) +
  stroke(
    `M${x - r * 0.44} ${y - r * 0.04}a${r * 0.46} ${r * 0.46} 0 0 1 ${r * 0.36} ${-r * 0.4}`,
    C.white,
    7,
    0.9,
  ) +
  stroke(`M${x + r * 0.1} ${y + r * 0.2}L${x + r * 1.2} ${y - r * 0.95}`, lineOf(C.coral), 17) +
  stroke(`M${x + r * 0.1} ${y + r * 0.2}L${x + r * 1.2} ${y - r * 0.95}`, C.white, 9) +
  stroke(`M${x + r * 0.1} ${y + r * 0.2}L${x + r * 1.2} ${y - r * 0.95}`, C.coral, 9).replace(
    '/>',
    ' stroke-dasharray="2 18"/>',
  );

export const barrel = () =>
  shape('M-76 -168H76Q102 -84 76 0Q0 20 -76 0Q-102 -84 -76 -168Z', C.earth, 10, {
    inside:
      stroke('M-44 -190Q-62 -84 -44 30M0 -190V30M44 -190Q62 -84 44 30', mix(C.earth, C.dusk, 0.3), 4) +
      stroke('M-110 -128Q0 -106 110 -128M-110 -34Q0 -12 110 -34', '#8F9BB5', 17),
  }) + shape(oval(0, -168, 77, 18), mix(C.earth, C.white, 0.22), 4, { line: 10 });

/** Foam as bubbles heap up, about (0, 0) and upwards. */
export const foam = (width: number, height: number, seed = 0) => {
  const rows = Math.max(1, Math.round(height / 36));
  const heaps = Array.from({ length: rows }, (_, row) => {
    const wide = width * (1 - (row / rows) ** 1.5 * 0.9);
    const count = Math.max(1, Math.round(wide / 46));
    return Array.from({ length: count }, (_, i) => {
      const lean = row > 1 ? ((seed * 7) % 5) * 4 - 8 : 0;
      const x = lean * (row / rows) + (count === 1 ? 0 : -wide / 2 + 26 + (i * (wide - 52)) / (count - 1));
      const size = 54 + ((i * 31 + row * 17 + seed * 13) % 5) * 6;
      return oval(x, -row * 34 - size * 0.34, size / 2, size * 0.46);
    });
  });
  const glints = heaps.flatMap((row, i) =>
    row
      .filter((_, k) => (k + i + seed) % 2 === 0)
      .map((d) => {
        const [, x = '0', y = '0'] = /^M(\S+) (\S+)a/.exec(d) ?? [];
        return `M${Number(x) + 12} ${Number(y) - 4}a16 16 0 0 1 12 -11`;
      }),
  );
  return (
    shape(heaps.flat().join(''), '#F7FCFF', 6, { line: 9, shade: 0.13 }) +
    stroke(glints.join(''), '#AFD8EA', 5)
  );
};

/** An enormous soup bowl round what sits in it; (0, 0) is the middle of its opening. */
export function bowl(colour: string, guest = '', suds = '', filling = '#A9E2F2') {
  const back = shape(oval(0, 0, 226, 54), mix(colour, C.dusk, 0.22), 6, { line: 11 });
  const water =
    fill(oval(0, 6, 206, 42), filling) +
    stroke('M-170 18Q-120 34 -60 40M80 40Q140 34 172 16', C.white, 6, 0.8);
  const front = 'M-228 0Q-226 150 -96 186H96Q226 150 228 0Q214 54 0 56T-228 0Z';
  return [
    shape(box(-88, 176, 176, 26, 10), colour, 5, { line: 11 }),
    back,
    water,
    guest,
    suds,
    shape(front, colour, 12, {
      line: 11,
      inside:
        stroke('M-240 44Q-120 110 0 108T240 44', C.white, 20, 0.85) +
        fill([-150, -76, 0, 76, 150].map((x) => oval(x, 146 - (x * x) / 420, 11)).join(''), C.white, 0.85),
    }),
  ].join('');
}

export const basket = (cloth: string) =>
  stroke('M-58 -62Q0 -168 58 -62', lineOf(C.earth), 20) +
  stroke('M-58 -62Q0 -168 58 -62', '#D9A066', 10) +
  shape(limb('26,-70 74,-104', 15, 13), '#E7B06A', 4, { line: 9 }) +
  shape('M-72 -66H72L58 6H-58Z', '#D9A066', 7, {
    line: 10,
    inside: stroke(
      'M-90 -42H90M-90 -18H90M-40 -70V10M-12 -70V10M16 -70V10M44 -70V10',
      mix('#D9A066', C.dusk, 0.25),
      4,
    ),
  }) +
  shape('M-80 -72H60L44 -30L20 -52L0 -24L-22 -50L-48 -26Z', cloth, 5, {
    line: 9,
    inside: stroke('M-60 -80V-20M-30 -80V-20M0 -80V-20M30 -80V-20M-90 -54H70', C.white, 6, 0.75),
  });

/** Folded, with stripes: 120 wide. */
export const foldedTowel = (colour: string) =>
  shape(box(-64, -26, 128, 28, 10), colour, 4, {
    line: 9,
    inside: stroke('M-36 -40V10M36 -40V10', C.white, 11, 0.85),
  });

/** One that flies or hangs from a hand at (0, 0). */
export const flyingTowel = (colour: string) =>
  shape('M-6 -6C40 -34 66 14 118 -12L134 62C84 92 52 38 8 70Z', colour, 6, {
    line: 10,
    inside: stroke('M20 -30L40 90M96 -30L112 90', C.white, 12, 0.85),
  });

export const soupSpoon = () =>
  shape(limb('0,96 0,-20', 8, 7), '#D3DAE6', 4, { line: 9 }) +
  shape(pebble(0, -86, 50, 74, 0.45), '#D3DAE6', 5, {
    line: 9,
    inside: fill(oval(0, -50, 14, 22), '#A9B5CB'),
  });

export const bell = () =>
  stroke('M0 -74V-40', lineOf(C.gold), 12) +
  shape(oval(0, 42, 12), '#B5762A', 3, { line: 8 }) +
  shape('M-46 30Q-34 16 -32 -12Q-30 -50 0 -50T32 -12Q34 16 46 30Q0 46 -46 30Z', '#F2B33A', 8, { line: 10 }) +
  stroke('M-16 -24Q-20 -8 -22 6', C.white, 7, 0.9);

const SLATS = [C.gold, C.coral, C.blue, C.purple, C.sprout, C.orange] as const;

/** The pencils of a fence, so high; the eye sees them from the front. */
export const fence = (x: number, y: number, s: number, count: number, height = 150, fall = 0) =>
  at(
    x,
    y,
    Array.from({ length: count }, (_, i) => {
      const colour = mix(SLATS[i % 6] ?? C.gold, C.white, 0.16);
      const [left, foot] = [i * 54, i * fall];
      return (
        shape(
          `M${left - 15} ${foot - height}L${left} ${foot - height - 30}L${left + 15} ${foot - height}Z`,
          C.cream,
          3,
          { line: 7 },
        ) + shape(box(left - 16, foot - height, 32, height, 3), colour, 5, { line: 8 })
      );
    }).join('') +
      shape(
        limb(`-24,${-height * 0.66} ${(count - 1) * 54 + 24},${(count - 1) * fall - height * 0.66}`, 9),
        C.earth,
        3,
        { line: 7 },
      ),
    s,
  );

/** The elder's garden gate with a sign on it. */
export function gate(face: string) {
  const slat = (i: number) => {
    const x = -200 + i * 80;
    const top = -250 - 46 * Math.cos((i - 2.5) * 0.55);
    const colour = SLATS[i] ?? C.gold;
    return (
      shape(`M${x - 22} ${top}L${x} ${top - 42}L${x + 22} ${top}Z`, C.cream, 4, { line: 9 }) +
      fill(`M${x - 8} ${top - 26}L${x} ${top - 42}L${x + 8} ${top - 26}Z`, C.dusk) +
      shape(box(x - 23, top, 46, -top - 8, 4), colour, 6, { line: 10 })
    );
  };
  const bar = (y: number) => shape(box(-236, y, 472, 26, 8), C.earth, 5, { line: 9 });
  return bar(-70) + [0, 1, 2, 3, 4, 5].map(slat).join('') + bar(-226) + face;
}
