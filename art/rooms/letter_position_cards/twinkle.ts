import { at, fill } from '../../drawing/paint';
import { oval, star } from '../../drawing/shapes';
import type { Animation } from '../../rigging/animation';
import { type Rig, slot } from '../../rigging/rig';

const LIGHT = '#FFF8DC';

/** A star on the sand: four long rays, short ones between them, and light round them. */
export const TWINKLE: Rig = {
  bones: { root: ['', 0, 0], halo: ['root', 0, 0], long: ['root', 0, 0], short: ['long', 0, 0] },
  slots: [
    slot(
      'halo',
      'halo',
      () =>
        `<radialGradient id="halo"><stop stop-color="${LIGHT}" stop-opacity=".6"/><stop offset="1" stop-color="${LIGHT}" stop-opacity="0"/></radialGradient>${fill(oval(0, 0, 30), 'url(#halo)')}`,
    ),
    slot('short', 'short', () => at(0, 0, fill(star(0, 0, 24, 4, 0.3), LIGHT), 1, 45)),
    slot('long', 'long', () => fill(star(0, 0, 44, 4, 0.17), LIGHT)),
  ],
};

/** All four rays are alike, so that it may end a quarter turn on. */
const shine = (long: number, short: number, halo: number, rot: number) => ({
  long: { sx: long, sy: long, rot },
  short: { sx: short, sy: short },
  halo: { sx: halo, sy: halo },
});

/** It lights up, trembles a moment and sinks back to a small spot. */
export const TWINKLES = {
  starburst1: {
    seconds: 2.4,
    isLoop: true,
    keys: [
      [0, shine(0.4, 1, 0.4, 0)],
      [0.5, shine(1.06, 0.6, 1, 12), 'out'],
      [0.75, shine(0.9, 1.1, 1.25, 16)],
      [1.05, shine(1, 0.8, 1, 20)],
      [1.8, shine(0.4, 1, 0.4, 50), 'in'],
      [2.4, shine(0.4, 1, 0.4, 90)],
    ],
  },
  starburst2: {
    seconds: 3.2,
    isLoop: true,
    keys: [
      [0, shine(0.45, 0.9, 0.5, 0)],
      [0.4, shine(0.72, 1.1, 0.8, 0)],
      [0.8, shine(0.45, 0.9, 0.5, 0)],
      [1.3, shine(1.1, 0.7, 1.25, -10), 'out'],
      [1.6, shine(0.95, 1, 1, -14)],
      [2.5, shine(0.35, 0.9, 0.4, -45), 'in'],
      [3.2, shine(0.45, 0.9, 0.5, -90)],
    ],
  },
} satisfies Record<string, Animation>;
