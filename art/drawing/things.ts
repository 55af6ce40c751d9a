// Things to win and to hold: lined like the characters, lit from the same side.
import { at, clip, fill, flip, shape, stroke } from './paint';
import { C, lineOf, mix } from './palette';
import { box, leaf, limb, oval, pebble, star } from './shapes';

export type Worth = 'common' | 'rare' | 'mythic' | 'gem';
/** The pieces of a chest in a 180 x 180 box. Worth shows in colour and in shape. */
export function chestParts(worth: Worth) {
  const [wood, metal, lock] = (
    {
      common: [C.earth, '#c2c7cd', '#8f98a6'],
      rare: ['#b5502f', '#f5c63c', '#fff1b0'],
      mythic: ['#6a45b4', '#5fd0ff', '#ffe27a'],
      gem: ['#1b86d1', '#f4f8ff', ''],
    } as const
  )[worth];
  const bands =
    stroke('M20 62H160M20 114H160M20 140H160', mix(wood, C.dusk, 0.3), 4) +
    fill(box(40, 20, 20, 160) + box(120, 20, 20, 160), metal);
  const crest = {
    common: '',
    rare: oval(90, 34, 15),
    mythic: leaf(64, 48, 44, 28, -46) + leaf(90, 44, 42, 28, 0) + leaf(116, 48, 44, 28, 46),
    gem: '',
  }[worth];
  return {
    /** What an open chest shows behind its front. */
    inside: shape(box(26, 58, 128, 60, 10), mix(wood, C.dusk, 0.7), 6, { line: 9 }),
    front: shape(box(24, 88, 132, 76, 10), wood, 8, { line: 10, inside: bands }),
    lid:
      (crest && shape(crest, worth === 'rare' ? metal : lock, 5, { line: 9 })) +
      shape('M20 92V66Q20 34 56 34H124Q160 34 160 66V92Z', mix(wood, C.white, 0.08), 8, {
        line: 10,
        inside: bands,
      }),
    /** The lid from within, as it stands open behind the chest. */
    lidInside: shape('M20 92V66Q20 34 56 34H124Q160 34 160 66V92Z', mix(wood, C.dusk, 0.2), 6, {
      line: 10,
      inside:
        fill('M34 92V70Q34 48 58 48H122Q146 48 146 70V92Z', mix(wood, C.dusk, 0.55)) +
        fill(box(40, 34, 20, 16) + box(120, 34, 20, 16), metal),
    }),
    rim: shape(box(16, 82, 148, 15, 6), metal, 4, { line: 8 }),
    lock:
      worth === 'gem'
        ? at(62, 66, gem(), 0.22)
        : shape(pebble(90, 78, 42, 46, 0.4), lock, 5, { line: 8 }) +
          fill(`${oval(90, 95, 6)}M87 96H93L96 112H84Z`, C.dusk),
  };
}

/** A closed chest. */
export function chest(worth: Worth) {
  const { front, lid, rim, lock } = chestParts(worth);
  return front + lid + rim + lock;
}

/** A star that flies when something is right. */
export const spark = (x: number, y: number, r: number, degrees = 0, colour: string = C.gold) =>
  at(x, y, shape(star(0, 0, r, 5, 0.52), colour, r / 6, { line: Math.max(4, r / 2.6) }), 1, degrees);

/** The gem, 248 x 256: one outline, seven facets, lightest at the upper left. */
export function gem(c = '#1f9bf0') {
  const out =
    'M70 24H178Q188 24 194 32L236 92Q242 101 235 110L134 236Q124 248 114 236L13 110Q6 101 12 92L54 32Q60 24 70 24Z';
  const facets: [string, number][] = [
    ['M60 20L84 96H0Z', 0.5],
    ['M60 20H188L164 96H84Z', 0.72],
    ['M188 20L250 96H164Z', 0.25],
    ['M0 96H84L124 250Z', 0.2],
    ['M84 96H164L124 250Z', 0],
  ];
  const cut =
    facets.map(([d, t]) => fill(d, mix(c, C.white, t))).join('') +
    fill('M164 96H250L124 250Z', mix(c, '#1b2a86', 0.4)) +
    fill('M74 40H118L104 78H92Z', C.white, 0.8);
  return stroke(out, lineOf(c), 16) + fill(out, c) + clip(out, cut); // the ground closes the seams between facets
}

/** A cup on a foot, 220 x 260. */
export function trophy(c: string) {
  const pale = mix(c, C.white, 0.62);
  const ear = 'M52 52C-6 40 -2 128 70 136';
  const handle = () =>
    stroke(ear, lineOf(c), 30) +
    stroke(ear, c, 18) +
    stroke('M48 50C4 44 4 92 28 114', mix(c, C.white, 0.45), 5);
  return [
    handle() + at(220, 0, flip(handle)),
    shape(box(96, 160, 28, 46, 4), c, 7),
    shape(box(66, 196, 88, 24, 9), c, 6) + shape(box(46, 214, 128, 36, 8), '#6b4a8c', 7),
    shape('M46 26H174Q176 172 110 172T46 26Z', c, 12, {
      inside: fill(star(110, 86, 38), pale) + stroke(star(110, 86, 38), pale, 8),
    }),
    shape(box(38, 14, 144, 24, 11), mix(c, C.white, 0.15), 6),
  ].join('');
}

export const padlock = () =>
  stroke('M20 52V32A20 22 0 0 1 60 32V52', '#34365f', 24) +
  stroke('M20 52V32A20 22 0 0 1 60 32V52', '#5cc3cf', 13) +
  shape(box(2, 48, 76, 62, 14), C.gold, 7, { line: 10 }) +
  fill(`${oval(40, 72, 8)}M36 74H44L48 94H32Z`, C.dusk);

/** The pointing glove, 105 x 107, finger tip at the upper left. */
export const glove = () =>
  shape(limb('14,13 52,50', 11) + limb('40,68 30,52', 10) + pebble(68, 34, 56, 56), C.white, 5, {
    line: 8,
    shade: 0.18,
  }) +
  stroke('M56 42L64 50M50 56L59 62', mix(C.white, C.dusk, 0.6), 4) +
  at(86, 88, shape(box(-20, -9, 40, 18, 8), C.blue, 4, { line: 8 }), 1, -45);
