// A shot that comes flying out of the penguins' ship; (0, 0) is where it lands.
import { at, fill } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { oval, star } from '../../drawing/shapes';
import { type Rig, slot } from '../../rigging/rig';
import { CLOCK, lasting, moves, sfx, vfx } from './cast';
import { ball } from './deck';

const LANDS = 0.55;

export const SHOT: Rig = {
  bones: {
    root: ['', 0, 0],
    [CLOCK]: ['root', 0, 0],
    way: ['root', 0, 0], // across
    height: ['way', 0, 0],
    ball: ['height', 0, 0],
    bang: ['root', 0, 0],
  },
  slots: [
    // a light edge, since the water is dark
    slot(
      'ball',
      'ball',
      { ball: () => fill(oval(0, 0, 56), C.white, 0.8) + at(-50, -50, ball()) },
      { shown: null },
    ),
    slot(
      'bang',
      'bang',
      { bang: () => fill(star(0, 0, 62, 9, 0.62), C.white) + fill(star(0, 0, 40, 9, 0.6), C.gold) },
      { shown: null },
    ),
  ],
};

/** Out of the near foreground in a high arc, smaller and smaller. */
const flight = [
  ...moves('way', [0, { x: -230 }], [LANDS, {}, 'even']),
  ...moves('height', [0, { y: 640 }], [LANDS * 0.66, { y: -96 }, 'out'], [LANDS, { y: -6 }, 'in']),
];

export const SHOT_MOVES = {
  cannon_ball_empty: lasting(0.05, { keys: [] }),
  /** It bounces off the paper, high and away. */
  cannon_ball_hit: lasting(1.2, {
    keys: [
      ...flight,
      ...moves('way', [LANDS + 0.5, { x: 150 }, 'even'], [1.2, { x: 150 }]),
      ...moves(
        'height',
        [LANDS + 0.28, { y: -120 }, 'out'],
        [LANDS + 0.5, { y: -70 }, 'in'],
        [1.2, { y: -70 }],
      ),
      ...moves(
        'ball',
        [0, { sx: 1.5, sy: 1.5 }],
        [LANDS - 0.02, { sx: 0.42, sy: 0.42 }, 'out'],
        [LANDS + 0.03, { sx: 0.5, sy: 0.3 }],
        [LANDS + 0.1, { sx: 0.36, sy: 0.42, rot: 40 }],
        [LANDS + 0.5, { sx: 0.02, sy: 0.02, rot: 200 }, 'even'],
        [1.2, { sx: 0.02, sy: 0.02, rot: 200 }],
      ),
      ...moves(
        'bang',
        [0, {}],
        [LANDS, { sx: 0.3, sy: 0.3 }],
        [LANDS + 0.08, { sx: 1.1, sy: 1.1 }, 'out'],
        [1.2, { sx: 1.1, sy: 1.1 }],
      ),
    ],
    show: {
      ball: [
        [0, 'ball'],
        [LANDS + 0.5, null],
      ],
      bang: [
        [0, null],
        [LANDS, 'bang'],
        [LANDS + 0.11, null],
      ],
    },
    events: [[LANDS, 'impact'], sfx(LANDS, 'cannonballImpact')],
  }),
  cannon_ball_miss: lasting(0.9, {
    keys: [
      ...flight,
      ...moves(
        'ball',
        [0, { sx: 1.5, sy: 1.5 }],
        [LANDS, { sx: 0.5, sy: 0.5 }, 'out'],
        [0.9, { sx: 0.5, sy: 0.5 }],
      ),
    ],
    show: {
      ball: [
        [0, 'ball'],
        [LANDS, null],
      ],
    },
    events: [vfx(LANDS, 'miss'), sfx(LANDS, 'cannonballSplash')],
  }),
};
