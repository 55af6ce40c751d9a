import { eyes, mouth } from '../../drawing/figures/face';
import { microphone, pencil, telescope } from '../../drawing/figures/zozirezi';
import { at, clip, fill, shape, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { box, leaf, oval, pebble } from '../../drawing/shapes';
import { type Bones, type Pose, type Rig, slot } from '../../rigging/rig';
import { tentacle } from '../../rigging/tentacle';

const SKIN = C.purple;
const shared = { parent: 'body', colour: SKIN };

export const ARM_L = tentacle({
  ...shared,
  name: 'armL',
  from: [-56, -46],
  angle: 188,
  curl: 50,
  length: 244,
  joints: 14,
  radii: [27, 14],
  isOpen: true,
});
export const ARM_R = tentacle({
  ...shared,
  name: 'armR',
  from: [56, -46],
  angle: -8,
  curl: -50,
  length: 244,
  joints: 14,
  radii: [27, 14],
  isOpen: true,
});

const foot = (name: string, x: number, y: number, angle: number, curl: number, length: number) =>
  tentacle({ ...shared, name, from: [x, y], angle, curl, length, joints: 9, radii: [32, 12] });
/** Four arms to stand on, the outer ones behind. */
export const FEET = [
  foot('outerL', -62, 4, 142, 115, 250),
  foot('outerR', 62, 4, 38, -115, 250),
  foot('innerL', -34, 10, 112, 105, 196),
  foot('innerR', 34, 10, 68, -105, 196),
];

const marks =
  fill(oval(-70, -268, 26, 18) + oval(-34, -288, 12, 9) + oval(-92, -232, 10, 8), '#c9a2ee') +
  fill(oval(-98, -94, 24, 15) + oval(98, -94, 24, 15), C.coral, 0.6);
const body = () => shape(pebble(0, -316, 292, 340, 0.42, 0.5), SKIN, 14, { inside: marks });

const look = (face: Parameters<typeof eyes>[4]) => () => eyes(0, 0, 96, SKIN, face);
/** One eye shut, the other at the telescope. */
const wink = () =>
  clip(box(-200, -90, 200, 180), look({ mood: 'glad' })()) +
  clip(box(0, -90, 200, 180), look({ look: [0.2, -0.9] })());

const talk = (open: number) => () =>
  stroke(oval(0, 10, 15 + open * 8, 6 + open * 16), C.plum, 7) +
  fill(oval(0, 10, 15 + open * 8, 6 + open * 16), C.plum) +
  (open > 0.5 ? fill(oval(0, 22, 13, 8), C.coral) : '');

const shell = () =>
  shape(leaf(-4, 44, 116, 92, 0, 0.1), '#f7c9a3', 7, {
    inside: stroke('M-4 50L-30 -40M-4 50L-4 -50M-4 50L24 -40', '#d98f6b', 6),
  }) + shape(oval(-4, 44, 16, 12), '#f7c9a3', 4);
const slate = () =>
  shape(box(-84, -62, 168, 124, 12), C.earth, 7) +
  fill(box(-70, -48, 140, 96, 6), '#2f5d50') +
  stroke('M-52 -22Q-40 -36 -30 -20T-8 -22T14 -20M-52 12H20', C.white, 5, 0.85);

const items = {
  pencil,
  telescope,
  microphone: () => at(0, -46, microphone()),
  shell,
  slate: () => at(60, 0, slate()),
};
const hand = (side: 'L' | 'R') => slot(`item${side}`, `item${side}`, items, { shown: null });

const bones: Bones = {
  root: ['', 0, 0],
  body: ['root', 0, 85],
  ...Object.assign({}, ...FEET.map((each) => each.bones)),
  face: ['body', 0, -142],
  mouth: ['face', 0, 72],
  ...ARM_L.bones,
  ...ARM_R.bones,
  itemL: [ARM_L.tip, 0, 0],
  itemR: [ARM_R.tip, 0, 0],
};

/** (0, 0) is the middle of the figure, which floats. */
export const ZOZIREZI: Rig = {
  bones,
  slots: [
    ...FEET.slice(0, 2).flatMap(({ outlines, fillings }) => [...outlines, ...fillings]),
    ...FEET.slice(2).flatMap(({ outlines, fillings }) => [...outlines, ...fillings]),
    slot('body', 'body', body),
    slot('eyes', 'face', {
      open: look({}),
      up: look({ look: [0, -1] }),
      down: look({ look: [0.2, 1] }),
      glad: look({ mood: 'glad' }),
      sad: look({ mood: 'sad', look: [0, 0.8] }),
      shut: () => at(0, 0, stroke('M-74 8Q-44 34 -14 8M14 8Q44 34 74 8', C.dusk, 11)),
      wink,
    }),
    slot('mouth', 'mouth', {
      calm: () => mouth(0, 0, 50),
      glad: () => mouth(0, -8, 64, 'glad'),
      sad: () => mouth(0, 6, 46, 'sad'),
      small: talk(0.2),
      wide: talk(1),
    }),
    ...ARM_L.outlines,
    ...ARM_L.fillings,
    hand('L'),
    ...ARM_R.outlines,
    hand('R'), // its fingers close round things
    ...ARM_R.fillings,
  ],
};

/** Holds the thing in a hand so many degrees from upright, wherever the arm has gone. */
export function held(side: 'L' | 'R', arm: Pose, degrees: number): Pose {
  const turned = Object.values(arm).reduce((sum, { rot = 0 }) => sum + rot, 0);
  return { ...arm, [`item${side}`]: { rot: degrees - turned } };
}
