import { at, fill, pair, shape, stroke } from '../paint';
import { C, mix } from '../palette';
import { leaf, limb, oval, pebble } from '../shapes';
import { eyes, type Face } from './face';

/** Two that stand side by side differ a little. */
export const CROCODILE_SKINS = [C.leaf, '#57ad4f', '#3a9f84'] as const;

type Look = { skin?: string; line?: number };

// The parts of the head lie round the neck, those of the body round the ground.

export const jaw = ({ skin = C.leaf, line }: Look = {}) =>
  shape(pebble(0, -60, 222, 100, 0.6), mix(skin, C.dusk, 0.16), 8, { line });
/** Wide open for joy. */
const laugh = ({ skin = C.leaf, line }: Look = {}) =>
  shape(pebble(0, -64, 206, 116, 0.6), mix(skin, C.dusk, 0.16), 8, {
    line,
    inside: fill(oval(0, 0, 74, 40), C.plum) + fill(oval(0, 26, 42, 24), C.coral),
  });
export const skull = ({ skin = C.leaf, line }: Look = {}) =>
  shape(pebble(-52, -190, 104, 110) + pebble(52, -190, 104, 110) + pebble(0, -152, 236, 140, 0.6), skin, 10, {
    line,
  });
export const look = (face: Face, skin: string = C.leaf) => eyes(0, -136, 74, skin, { ...face, gap: 1.4 });
export const teeth = () =>
  shape([-88, -48, 48, 88].map((x) => leaf(x, -16 - Math.abs(x) / 10, 38, 26, 180)).join(''), C.white, 3, {
    line: 8,
  });
export const snout = ({ skin = C.leaf, line }: Look = {}) =>
  shape(pebble(0, -96, 272, 92, 0.6), skin, 10, {
    line,
    inside: fill(oval(-34, -68, 10, 7) + oval(34, -68, 10, 7), C.deep),
  });

export const crocodileHead = ({ skin, line, ...face }: Face & Look = {}) =>
  (face.mood === 'glad' ? laugh : jaw)({ skin, line }) +
  skull({ skin, line }) +
  look(face, skin) +
  teeth() +
  snout({ skin, line });

const STRIPES = mix(C.cream, C.earth, 0.5);
export const trunk = ({ skin = C.leaf, line }: Look = {}) =>
  shape(pebble(0, -290, 244, 286, 0.62, 0.8), skin, 13, {
    line,
    inside:
      fill(pebble(0, -226, 140, 218, 0.7, 0.8), C.cream) +
      stroke('M-58 -122Q0 -108 58 -122M-60 -86Q0 -72 60 -86M-56 -50Q0 -36 56 -50', STRIPES, 6),
  });
export const foot = ({ skin = C.leaf, line }: Look = {}) =>
  shape(pebble(0, -36, 108, 52, 0.6), skin, 6, { line });
/** Grows from (0, 0) to the right. */
export const tail = ({ skin = C.leaf, line }: Look = {}) =>
  shape(leaf(116, 20, 58, 44, 128) + leaf(162, -12, 56, 42, 108) + leaf(186, -58, 50, 38, 92), C.deep, 4, {
    line,
  }) + shape(limb('-20,0 70,14 154,-22 186,-116', 50, 13), skin, 10, { line });

/** Standing on (0, 0), its hands on its hips. */
export const crocodile = ({ skin = C.leaf, ...face }: Face & Look = {}) =>
  [
    at(60, -54, tail({ skin })),
    pair(() => foot({ skin }), 62, 0),
    trunk({ skin }),
    pair(() => shape(limb('0,0 -44,50 4,86', 24, 25), skin, 7, { open: [0, 0, 34] }), 78, -192),
    at(0, -240, crocodileHead({ skin, ...face })),
  ].join('');
