import type { Animation, Key } from '../../rigging/animation';
import type { Pose } from '../../rigging/rig';

/** Letters fall into the pot at these times: it ducks under each. */
const POURED = [0.82, 1.02, 1.22, 1.42];
const plop = (time: number): Key[] => [
  [time, { pot: {}, soup: {}, lid: {}, egg: {} }],
  [
    time + 0.06,
    { pot: { sx: 1.05, sy: 0.92 }, soup: { y: 3 }, lid: { y: -7, rot: 5 }, egg: { y: 2 } },
    'out',
  ],
  [time + 0.17, { pot: { sx: 0.99, sy: 1.02 }, soup: { y: -2 }, lid: {}, egg: { y: -3 } }],
];

const idle: Animation = {
  seconds: 2.4,
  isLoop: true,
  keys: [
    [0, { soup: { rot: -1, y: 0 }, lid: {}, egg: {}, pot: {} }],
    [0.3, { pot: { rot: 0.5 }, lid: { y: -3, rot: -3 } }],
    [0.42, { pot: { rot: -0.5 }, lid: {} }],
    [0.6, { pot: {}, lid: { y: -2, rot: 3 }, egg: { x: 5 } }],
    [0.72, { lid: {} }],
    [1.2, { soup: { rot: 1.2, y: -1.6 }, egg: {}, pot: { sx: 1.008, sy: 0.992 } }],
    [1.5, { lid: {} }],
    [1.62, { lid: { y: -4, rot: -4 }, pot: { rot: -0.4 } }],
    [1.8, { lid: {}, pot: { rot: 0.4 }, egg: { x: -5 } }],
    [2.4, { soup: { rot: -1, y: 0 }, lid: {}, egg: {}, pot: {} }],
  ],
};

/** It likes the taste and hops; the egg turns over in the air. */
const correctPhoneme: Animation = {
  seconds: 2.5,
  keys: [
    ...POURED.flatMap(plop),
    [1.66, { pot: { sx: 1.1, sy: 0.84 }, soup: { y: 4 }, lid: {}, egg: { y: 3 } }, 'out'],
    [
      1.82,
      {
        pot: { y: -36, sx: 0.95, sy: 1.08, rot: -6 },
        soup: { y: -4 },
        lid: { y: -30, rot: -16 },
        egg: { y: -74, rot: 150 },
      },
      'out',
    ],
    [
      2,
      { pot: { sx: 1.08, sy: 0.88 }, soup: { y: 4 }, lid: { y: -12, rot: 10 }, egg: { y: -30, rot: 320 } },
      'in',
    ],
    [
      2.12,
      { pot: { y: -9, sx: 0.99, sy: 1.03, rot: 3 }, soup: { y: -2 }, lid: {}, egg: { rot: 360, y: 2 } },
      'out',
    ],
    [2.26, { pot: { sx: 1.03, sy: 0.97 }, soup: { y: 1 }, lid: {}, egg: { rot: 360 } }, 'in'],
    [2.5, { pot: {}, soup: {}, lid: {}, egg: { rot: 360 } }],
  ],
  events: [[1.8, 'playCorrectParticles']],
};

const shaken = (i: number, strength: number): Pose => {
  const side = i % 2 ? 1 : -1;
  return {
    pot: {
      x: side * 3.5 * strength,
      rot: side * 3.4 * strength,
      sy: 1 + 0.03 * strength,
      sx: 1 - 0.02 * strength,
    },
    soup: { y: -7 * strength, rot: -side * 3 * strength },
    lid: { y: (i % 3 ? -10 : -24) * strength, rot: side * 13 * strength },
    egg: { y: (i % 3 ? -3 : -9) * strength, rot: side * 8 * strength },
  };
};

/** It does not agree: it rattles until all is out. */
const wrongPhoneme: Animation = {
  seconds: 3.8,
  keys: [
    ...POURED.flatMap(plop),
    [1.62, { pot: { sx: 1.07, sy: 0.9 }, soup: { y: 4 }, lid: {}, egg: {} }],
    ...Array.from({ length: 22 }, (_, i): Key => {
      const strength = Math.min(1, 0.4 + i * 0.2, (23 - i) / 7);
      return [1.7 + i * 0.075, shaken(i, strength)];
    }),
    [3.42, { pot: { sx: 1.07, sy: 0.89 }, soup: { y: 5 }, lid: {}, egg: {} }],
    [3.6, { pot: { sx: 0.99, sy: 1.02 }, soup: {}, lid: {}, egg: {} }],
    [3.8, { pot: {}, soup: {}, lid: {}, egg: {} }],
  ],
  events: [[1.72, 'playWrongParticles']],
};

export const COOKWARE_MOVES = { idle, correctPhoneme, wrongPhoneme };
