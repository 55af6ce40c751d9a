import { fill, shape } from '../drawing/paint';
import { C, mix } from '../drawing/palette';
import { box, oval } from '../drawing/shapes';
import type { Art } from '../making/asset';
import { skeleton } from '../making/skeleton';
import { sound } from '../making/sound';
import type { Animation } from '../rigging/animation';
import { type Rig, slot } from '../rigging/rig';
import { bell } from '../sounding/instruments';

const rope = () => shape(box(-7, -260, 14, 270, 7), C.earth, 4);
const clapper = () => shape(`${box(-6, -10, 12, 70, 6)}${oval(0, 66, 18)}`, C.earth, 5);
const cup = () =>
  shape('M-22 0Q0 -18 22 0C52 22 44 84 74 108Q0 130 -74 108C-44 84 -52 22 -22 0Z', C.gold, 10) +
  fill('M-40 78Q0 92 40 78L46 90Q0 104 -46 90Z', mix(C.gold, C.orange, 0.6));

const BELL: Rig = {
  bones: { root: ['', 0, 0], rope: ['root', 0, 0], bell: ['rope', 0, 10], clapper: ['bell', 0, 60] },
  slots: [slot('rope', 'rope', rope), slot('clapper', 'clapper', clapper), slot('cup', 'bell', cup)],
};

const hang: Animation = {
  seconds: 3,
  isLoop: true,
  keys: [
    [0, { rope: { rot: -2 } }],
    [1.5, { rope: { rot: 2 } }],
    [3, { rope: { rot: -2 } }],
  ],
};

const ring: Animation = {
  seconds: 1.6,
  keys: [
    [0.2, { bell: { rot: 26 }, clapper: { rot: -20 } }],
    [0.6, { bell: { rot: -22 }, clapper: { rot: 22 } }],
    [1, { bell: { rot: 12 }, clapper: { rot: -12 } }],
    [1.6, { bell: { rot: 0 }, clapper: { rot: 0 } }],
  ],
  events: [
    [0.2, 'ding'],
    [0.6, 'ding'],
  ],
};

export default {
  demoBell: skeleton(BELL, { animations: { hang, ring }, pages: { 'demoBell.png': [] } }),
  demoDing: sound(() => bell(880)),
} satisfies Art;
