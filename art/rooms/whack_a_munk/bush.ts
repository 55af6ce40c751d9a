import { fill, soft } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { leaf, oval, pebble } from '../../drawing/shapes';
import type { Animation } from '../../rigging/animation';
import { type Rig, slot } from '../../rigging/rig';

const lobe = (width: number, height: number, colour: string) => () => {
  const sprig = (x: number, y: number, turn: number) =>
    leaf(x, y, 40, 20, turn - 26) + leaf(x, y, 40, 20, turn + 26);
  const marks =
    leaf(-width * 0.2, -height * 0.3, 22, 12, -30) + leaf(width * 0.14, -height * 0.52, 22, 12, 30);
  return (
    soft(
      pebble(0, -height, width, height, 0.6, 0.84) +
        sprig(0, -height + 16, 0) +
        sprig(width * 0.34, -height * 0.72, 52) +
        sprig(-width * 0.34, -height * 0.72, -52),
      colour,
      9,
    ) + fill(marks, C.white, 0.18)
  );
};

const berries = (colour: string) => () =>
  [
    [-18, -96],
    [16, -70],
    [-24, -44],
    [22, -28],
  ]
    .map(([x = 0, y = 0]) => fill(oval(x, y, 7.5), colour) + fill(oval(x - 2, y - 2, 2.5), C.white, 0.8))
    .join('');
const kind = (colour: string) => ({
  berriesBack: { berriesBack: berries(colour) },
  berriesFront: { berriesFront: berries(colour) },
});

/** A bush that sways at the left edge. (0, 0) is the upper left corner; it stands on the ground 190 below. */
export const BUSH: Rig = {
  bones: {
    root: ['', 0, 0],
    back: ['root', 40, 190],
    low: ['root', 92, 190],
    front: ['root', 8, 190],
  },
  slots: [
    slot('back', 'back', lobe(112, 176, '#358253')),
    slot('berriesBack', 'back', berries(C.coral)),
    slot('low', 'low', lobe(96, 84, '#3F9A5C')),
    slot('front', 'front', lobe(116, 132, '#3F9A5C')),
    slot('berriesFront', 'front', berries(C.coral)),
  ],
  skins: { bush1: kind(C.coral), bush2: kind(C.gold), bush3: kind('#C9A2EE') },
};

/** A slow breeze goes through it. */
const idle1: Animation = {
  seconds: 4.8,
  isLoop: true,
  keys: [
    [0, { back: { rot: -2.2 } }],
    [2.4, { back: { rot: 2.6, sy: 1.02 } }],
    [4.8, { back: { rot: -2.2 } }],
    [0, { front: { rot: -1.2, sy: 1.01 } }],
    [0.5, { front: { rot: -2 } }],
    [2.9, { front: { rot: 2.2, sy: 1.025 } }],
    [4.8, { front: { rot: -1.2, sy: 1.01 } }],
    [0, { low: { rot: 0.4 } }],
    [0.9, { low: { rot: -2.4 } }],
    [3.3, { low: { rot: 2.8 } }],
    [4.8, { low: { rot: 0.4 } }],
  ],
};

/** The same breeze, and once somebody small moves about in it. */
const idle2: Animation = {
  seconds: 6.4,
  isLoop: true,
  keys: [
    [0, { back: { rot: 2 } }],
    [2.6, { back: { rot: -2.4 } }],
    [6.4, { back: { rot: 2 } }],
    [0, { front: { rot: 1.4 } }],
    [2.9, { front: { rot: -2 } }],
    [3.6, { front: { rot: -1.4 } }],
    [3.75, { front: { rot: 3, sx: 1.03, sy: 0.95 } }, 'out'],
    [3.92, { front: { rot: -3.4, sx: 0.99, sy: 1.04 } }],
    [4.1, { front: { rot: 2.4, sy: 0.98 } }],
    [4.3, { front: { rot: -1 } }],
    [4.6, { front: { rot: 0.4 } }],
    [6.4, { front: { rot: 1.4 } }],
    [0, { low: { rot: 1.8 } }],
    [3.2, { low: { rot: -2.2 } }],
    [3.86, { low: { rot: -1.4 } }],
    [4.0, { low: { rot: 3.6, sy: 0.96 } }, 'out'],
    [4.18, { low: { rot: -3, sy: 1.03 } }],
    [4.4, { low: { rot: 1.2 } }],
    [6.4, { low: { rot: 1.8 } }],
  ],
};

export const BREEZES = { idle1, idle2 };
