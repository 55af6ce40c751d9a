// Tuft, a little Vaveriza who is always about to have a nap.
import { eyes } from '../../../drawing/figures/face';
import { at, clip, fill, flip, pair, shape, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { leaf, limb, oval, pebble } from '../../../drawing/shapes';
import { pillow } from './things';

/** His crown; he stands on (0, 0). */
export const TOP = -312;
const EYES = TOP + 96;

export type Look = {
  eyes?: 'open' | 'sleepy' | 'shut' | 'glad' | 'peeping';
  look?: [number, number];
  mouth?: 'flat' | 'small' | 'glad' | 'grin' | 'puffed' | 'wavy';
  /** How far the ears hang and the antlers lean, in degrees. */
  ears?: number;
  antlers?: number;
};

const antler = () =>
  shape(
    limb('0,6 -14,-36 -50,-66 -78,-74', 17, 14) +
      limb('-24,-46 -22,-68 -8,-84', 13, 14) +
      limb('-50,-62 -82,-48 -96,-34', 12, 13),
    C.antler,
    8,
  );
const ear = (droop: number, isBehind: boolean) =>
  shape(leaf(0, 0, 104, 74, -66 - droop), C.fur, 8, {
    inside: isBehind ? '' : fill(leaf(-12, -4, 68, 42, -66 - droop), C.coral, 0.6),
  });

/** What gave him his name. */
const tuft = (y: number) =>
  shape(leaf(-10, y, 62, 36, -34) + leaf(0, y, 82, 38, -4) + leaf(10, y, 64, 36, 32), C.fur, 5, {
    open: [0, y + 12, 30],
  });

const lid = (x: number, y: number) => stroke(`M${x - 32} ${y}q32 ${26} 64 0`, C.dusk, 11);

function eyesOf({ eyes: kind = 'sleepy', look = [0, 0] }: Look) {
  if (kind === 'shut') return lid(-41, EYES) + lid(41, EYES);
  if (kind === 'glad') return eyes(0, EYES, 88, C.fur, { mood: 'glad' });
  if (kind === 'peeping')
    return clip('M0 -999H400V400H0Z', eyes(0, EYES, 88, C.fur, { look, lid: 0.5 })) + lid(-41, EYES + 2);
  const bags = stroke(`M-72 ${EYES + 54}q26 14 50 4M72 ${EYES + 54}q-26 14 -50 4`, lineOf(C.fur), 6, 0.55);
  return kind === 'sleepy'
    ? bags + eyes(0, EYES, 88, C.fur, { look, mood: 'sad', lid: 0.42 })
    : eyes(0, EYES, 88, C.fur, { look });
}

function mouthOf({ mouth = 'flat' }: Look) {
  const y = TOP + 184;
  const line = (d: string) => stroke(d, C.plum, 8);
  if (mouth === 'flat') return line(`M-20 ${y + 4}H20`);
  if (mouth === 'small') return line(`M-22 ${y}q22 20 44 0`);
  if (mouth === 'wavy') return line(`M-32 ${y + 4}q8 -12 16 0t16 0t16 0t16 0`);
  if (mouth === 'grin')
    return line(
      `M-56 ${y - 12}Q-30 ${y + 24} 0 ${y + 22}T56 ${y - 14}M-64 ${y - 8}q8 -10 14 -8M64 ${y - 10}q-8 -10 -14 -8`,
    );
  if (mouth === 'puffed')
    return (
      shape(
        pebble(-72, y - 60, 132, 112, 0.56) + pebble(72, y - 60, 132, 112, 0.56) + oval(0, y, 60, 44),
        C.cream,
        9,
        {
          line: 10,
        },
      ) +
      fill(oval(-92, y + 2, 26, 18) + oval(92, y + 2, 26, 18), C.coral, 0.55) +
      line(`M-12 ${y + 18}q12 -10 24 0M-22 ${y + 4}q-8 12 -2 24M22 ${y + 4}q8 12 2 24`)
    );
  const open = `M-34 ${y - 4}Q0 ${y + 10} 34 ${y - 4}C36 ${y + 44} -36 ${y + 44} -34 ${y - 4}Z`;
  return stroke(open, C.plum, 7) + fill(open, C.plum) + clip(open, fill(oval(0, y + 32, 20, 14), C.coral));
}

export const face = (o: Look) =>
  fill(oval(0, TOP + 180, 102, 68), C.cream) +
  (o.mouth === 'puffed' ? mouthOf(o) : '') +
  eyesOf(o) +
  shape(pebble(0, TOP + 124, 84, 54, 0.42), C.plum, 6, { lit: 0.5, line: 6 }) +
  (o.mouth === 'puffed' ? '' : mouthOf(o));

export const crown = ({ ears = 0, antlers = 0 }: Look, isBehind = false) =>
  pair(antler, 50, TOP + 24, antlers) + pair(() => ear(ears, isBehind), 112, TOP + 84);
const trunk = () => pebble(0, TOP, 320, 18 - TOP, 0.64, 0.78);

/** Head and body, from his antlers to the ground. */
export const bust = (o: Look = {}) =>
  crown(o) +
  shape(trunk(), C.fur, 14, { inside: fill(oval(0, 34, 96, 72), mix(C.fur, C.cream, 0.5)) }) +
  tuft(TOP + 20) +
  face(o);

const foot = () =>
  shape(pebble(0, -34, 108, 46, 0.6, 0.9), C.fur, 6) + stroke('M-20 -6V6M2 -4V8', lineOf(C.fur), 6);
export const feet = () => pair(foot, 70, 12);

const ends = (through: string) =>
  [0, -1].flatMap((i) => through.split(' ').at(i)?.split(',').map(Number) ?? []) as [
    number,
    number,
    number,
    number,
  ];

/** An arm through points from its shoulder, with its paw. */
export function arm(through: string) {
  const [x, y, pawX, pawY] = ends(through);
  return (
    shape(limb(through, 28, 25), C.fur, 7, { open: [x, y, 37] }) + shape(oval(pawX, pawY, 32, 29), C.cream, 6)
  );
}

const standing = (o: Look = {}) => feet() + bust(o);

/** As he goes about the whole story: with his pillow under his arm. */
export const withPillow = (o: Look = {}) =>
  standing(o) +
  at(-182, -62, pillow(), 0.86, 80) +
  arm('-124,-116 -182,-120 -192,-66') +
  flip(() => arm('-124,-116 -160,-92 -164,-50'));

/** From behind. */
export const fromBehind = (o: Look = {}) =>
  feet() +
  crown(o, true) +
  shape(trunk(), C.fur, 14) +
  tuft(TOP + 20) +
  shape(pebble(0, -92, 92, 78, 0.5), C.cream, 8);

/** Only what shows above the front edge of a hole about (0, 0), which is `wide` to each side. */
export const inHole = (drawn: string, wide = 150) =>
  clip(`M-600-999H600V0H${wide}A${wide} 34 0 0 1 -${wide} 0H-600Z`, drawn);
