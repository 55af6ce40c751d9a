// The Word Monster, who lives on words. Each part lies round its own pivot, at the size it has at its feeding table.
import { at, clip, fill, type Part, shape, stroke } from '../../paint';
import { C, lineOf, mix } from '../../palette';
import { box, leaf, limb, oval, pebble } from '../../shapes';

export const PLUMAGE = '#C265A6';
const DOWN = mix(PLUMAGE, C.white, 0.34);

/** A thing on a figure this big needs finer lines than usual. */
const part = (d: string, colour: string, size: number, more: Partial<Part> = {}) =>
  shape(d, colour, size, { line: 8, ...more });

/** Three tines of gold feathers: its fork is always with it. `limp` (0 to 1) lets them hang. */
export const crest = (limp = 0) =>
  part(
    leaf(-23, -8, 56, 15, -7 - limp * 86, 0.08) +
      leaf(23, -8, 56, 15, 7 + limp * 86, -0.08) +
      leaf(0, -8, 62 - limp * 6, 15, limp * 60) +
      box(-31, -18, 62, 25, 12),
    C.gold,
    5,
    { line: 7 },
  );

/** Keeps clear of the eyes: the game lays pupils and lids over the head. */
export const beak = () =>
  part(
    'M-40 -6C-40 -28 -22 -37 0 -37C22 -37 40 -28 40 -6C40 13 21 15 13 27C7 37 -7 37 -13 27C-21 15 -40 13 -40 -6Z',
    C.gold,
    7,
    { inside: stroke('M-13 -17V-10M13 -17V-10', lineOf(C.gold), 6) },
  );

// eyes

const EYE = { width: 72, height: 88, apart: 72.5 };
const ball = (side: number) => pebble(side * EYE.apart, -EYE.height / 2, EYE.width, EYE.height, 0.56);
const rim = (side: number) =>
  fill(
    pebble(side * EYE.apart, -EYE.height / 2 - 7, EYE.width * 1.14, EYE.height * 1.1, 0.56),
    lineOf(PLUMAGE),
  );

export const pupil = () =>
  fill(oval(0, 0, 19), '#2b1540') + fill(oval(-6, -7, 7.5), C.white) + fill(oval(7, 8, 3.6), C.white, 0.65);

/** Eyes without pupils: the game lays those in. */
export const whites = () => [-1, 1].map((side) => rim(side) + fill(ball(side), C.white)).join('');

type Look = readonly [right: number, down: number];

const pupils = ([right, down]: Look, size: number) =>
  [-1, 1]
    .map((side) => clip(ball(side), at(side * (EYE.apart - 7) + right * 20, 3 + down * 20, pupil(), size)))
    .join('');

export const looking = (look: Look = [0, 0], size = 1) => whites() + pupils(look, size);

/** One eye shut, for a blink: covers white and pupil round (0, 0), inside the eye's line. */
export const eyelid = () => {
  const lid = pebble(0, -EYE.height / 2 - 2, EYE.width * 1.08, EYE.height * 1.04, 0.56);
  return fill(lid, mix(PLUMAGE, C.white, 0.12)) + clip(lid, stroke('M-44 14Q0 44 44 14', lineOf(PLUMAGE), 9));
};

/** Lids that hang: over tired eyes, or slanting over sorry ones. */
export const heavy = (look: Look = [0, 0.5], tilt = 12) =>
  looking(look) +
  [-1, 1]
    .map((side) => {
      const x = side * EYE.apart;
      const lid = `M${x - 70} -90H${x + 70}V${-6 + side * tilt}Q${x} -16 ${x - 70} ${-6 - side * tilt}Z`;
      return clip(ball(side), stroke(lid, lineOf(PLUMAGE), 8) + fill(lid, PLUMAGE));
    })
    .join('');

const bows = (bend: number) => () =>
  [-1, 1].map((side) => stroke(`M${side * 72 - 33} 6q33 ${bend} 66 0`, lineOf(PLUMAGE), 11)).join('');
export const glad = bows(-50);
export const asleep = bows(36);
/** Squeezed shut, as over a lemon. */
export const squeezed = () => stroke('M-104 -20L-52 4L-104 26M104 -20L52 4L104 26', lineOf(PLUMAGE), 11);

// mouths: (0, 0) is the middle of the upper lip

/** A line of a mouth; its corners are 1 up or -1 down. */
export const lips = (bend = 1) =>
  stroke(
    `M-104 ${-14 * bend}Q-60 ${34 * bend} 0 ${35 * bend}Q60 ${34 * bend} 104 ${-14 * bend}` +
      `M-116 ${-17 * bend}Q-106 ${-23 * bend} -98 ${-8 * bend}M116 ${-17 * bend}Q106 ${-23 * bend} 98 ${-8 * bend}`,
    C.plum,
    10,
  );

const tooth = (x: number, width: number, height: number) => pebble(x, -14, width, height + 14, 0.76, 0.84);

/** A mouth for whole words, `open` from 0.2 to 1. One milk tooth has fallen out. */
export function gape(open = 1) {
  const [w, h] = [112 + open * 40, 50 + open * 112];
  const d = `M${-w + 14} -4Q0 18 ${w - 14} -4Q${w + 2} -8 ${w + 2} 10C${w} ${h * 0.86} ${w * 0.6} ${h} 0 ${h}C${-w * 0.6} ${h} ${-w} ${h * 0.86} ${-w - 2} 10Q${-w - 2} -8 ${-w + 14} -4Z`;
  const tongue = pebble(0, h - 20 - open * 34, w * 1.16, 130, 0.5);
  return (
    stroke(d, lineOf(C.plum), 14) +
    fill(d, C.plum) +
    clip(
      d,
      fill(pebble(0, 24, w * 1.3, h * 0.74, 0.5), mix(C.plum, C.dusk, 0.55)) +
        fill(tongue, C.coral) +
        stroke(`M0 ${h - open * 30}V${h + 20}`, mix(C.coral, C.plum, 0.36), 7) +
        fill(tooth(-42, 44, 20 + open * 24) + tooth(44, 36, 16 + open * 18), C.white),
    )
  );
}

/** Chewing: a full mouth that wanders from side to side (-1 to 1). */
export const munch = (side = 0) => stroke(`M${-62 + side * 26} 8q21 -18 42 0t42 0t42 0`, C.plum, 10);

/** Scraps of a word that was eaten in a hurry. */
export const crumbs = () =>
  [
    [-132, 34, 15, -20],
    [-96, 62, 10, 16],
    [88, 58, 16, 24],
    [138, 30, 11, -12],
    [30, 74, 9, 40],
  ]
    .map(([x = 0, y = 0, size = 0, turn]) =>
      at(
        x,
        y,
        part(
          `M${-size} ${-size * 0.7}L${size} ${-size}L${size * 0.8} ${size * 0.7}L0 ${size * 0.5}L${-size * 0.8} ${size}Z`,
          C.white,
          3,
          { line: 6, lit: 0 },
        ),
        1,
        turn,
      ),
    )
    .join('');

/** The tongue hangs out: that was the wrong word. */
export const yuck = () =>
  part(pebble(8, 2, 70, 78, 0.66), C.coral, 6, { inside: stroke('M8 0V46', mix(C.coral, C.plum, 0.4), 6) }) +
  stroke('M-84 26Q-50 0 0 2Q50 0 84 26', C.plum, 10);

/** A small round mouth, for snoring and for "oh". */
export const oh = (size = 1) =>
  stroke(oval(0, 16, 24 * size, 21 * size), lineOf(C.plum), 11) +
  fill(oval(0, 16, 24 * size, 21 * size), C.plum);

// body

export const cheeks = (full = 0) =>
  full
    ? part(oval(-146, 0, 50, 44), PLUMAGE, 8, { lit: 0.4, shade: 0.1, open: [-112, 6, 54] }) +
      part(oval(146, 0, 50, 44), PLUMAGE, 8, { lit: 0.4, open: [112, 6, 54] }) +
      fill(oval(-154, 4, 28, 19) + oval(154, 4, 28, 19), C.coral, 0.85)
    : fill(oval(-146, 0, 31, 20) + oval(146, 0, 31, 20), C.coral, 0.85);

const feather = (x: number, y: number) =>
  stroke(`M${x - 13} ${y}q13 17 26 0`, mix(PLUMAGE, C.dusk, 0.3), 6, 0.55);

/** One egg of plumage; (0, 0) is the middle of its foot. */
export const body = () =>
  part(pebble(0, -520, 410, 520, 0.64, 0.82), PLUMAGE, 15, {
    inside:
      fill(oval(0, -92, 126, 122), DOWN) +
      [feather(-150, -206), feather(-166, -160), feather(-140, -118)].join('') +
      [feather(150, -206), feather(166, -160), feather(140, -118)].join(''),
  });

/** A napkin torn from an exercise book, on a string round the neck; hangs from (0, 0). */
export const napkin = () =>
  stroke('M-197 -38Q-124 2 0 6Q124 2 197 -38', lineOf(C.blue), 15) +
  stroke('M-197 -38Q-124 2 0 6Q124 2 197 -38', C.blue, 7) +
  part(
    'M-92 -2Q0 14 92 -2L100 112Q102 126 88 126Q60 118 30 128T-30 126T-88 124Q-102 126 -100 112Z',
    C.white,
    7,
    {
      shade: 0.13,
      lit: 0,
      inside:
        stroke('M-110 34Q0 46 110 34M-110 62Q0 74 110 62M-110 90Q0 102 110 90', C.sky, 4) +
        stroke('M-58 -6L-62 130', C.coral, 4),
    },
  );

/** A short wing that ends in fingers; (0, 0) is its shoulder, the left one for the viewer. */
export const arm = () => part(limb('14,4 -30,48 -36,104', 44, 38), PLUMAGE, 9);

/** Three feather fingers that hold on to an edge, in a box of 128 by 96. */
export const paw = () =>
  part(
    pebble(64, 6, 116, 70, 0.5) +
      limb('32,44 28,72', 21, 19) +
      limb('64,48 63,78', 21, 19) +
      limb('96,44 99,72', 21, 19),
    PLUMAGE,
    6,
    { inside: stroke('M47 58V80M81 58V80', lineOf(PLUMAGE), 6) },
  );

export const tail = () =>
  part(
    leaf(0, 0, 120, 54, 74, -0.2) + leaf(0, -8, 128, 56, 46, -0.2) + leaf(0, -10, 104, 48, 18, -0.2),
    C.cream,
    7,
  );

/** Its breath makes a bubble while it sleeps. */
export const snore = (size = 1) =>
  fill(oval(0, -34 * size, 34 * size), C.white, 0.55) +
  stroke(oval(0, -34 * size, 34 * size), C.sky, 5, 0.9) +
  stroke(
    `M${-18 * size} ${-40 * size}a${19 * size} ${19 * size} 0 0 1 ${13 * size} ${-13 * size}`,
    C.white,
    7,
  );

/** Lids over open eyes: `shut` from 0 to 1, with outer ends that hang by `slant`. */
export const lids = (shut: number, slant = 0) =>
  [-1, 1]
    .map((side) => {
      const [x, edge] = [side * EYE.apart, -EYE.height / 2 - 6 + shut * (EYE.height + 4)];
      const [left, right] = [edge - side * slant, edge + side * slant];
      const lid = `M${x - 60} -90H${x + 60}V${right}Q${x} ${edge + 10 * shut} ${x - 60} ${left}Z`;
      return clip(ball(side), stroke(lid, lineOf(PLUMAGE), 8) + fill(lid, PLUMAGE));
    })
    .join('');

/** Chewing what tastes good; wanders like `munch`. */
export const yum = (side = 0) => {
  const x = side * 24;
  return stroke(
    `M${x - 60} -3Q${x - 56} 21 ${x - 30} 20Q${x - 5} 19 ${x} 7Q${x + 5} 19 ${x + 30} 20Q${x + 56} 21 ${x + 60} -3`,
    C.plum,
    10,
  );
};
