import type { Animation, Key } from '../../rigging/animation';
import type { Pose } from '../../rigging/rig';

/** Beyond the edge of every doorway, in units of the drawing. */
const AWAY = 760;
const ROUND = 360 / (2 * Math.PI * 54); // degrees that the wheels turn a unit

const wheels = (x: number): Pose => ({ wheelL: { rot: x * ROUND }, wheelR: { rot: x * ROUND } });
const drive = (time: number, x: number, ease?: Key[2]): Key => [time, { root: { x }, ...wheels(x) }, ease];
/** The box leans on its wheels: forwards when it brakes. */
const sway = (time: number, rot: number, squash = 0, ease?: Key[2]): Key => [
  time,
  { body: { rot, sy: 1 - squash, sx: 1 + squash * 0.4 } },
  ease,
];

const enter: Animation = {
  seconds: 1.3,
  keys: [
    drive(0, -AWAY),
    drive(0.72, 0, 'out'),
    sway(0, -2.5),
    sway(0.4, -1),
    sway(0.66, 5, 0.05),
    sway(0.88, -2.4, -0.03),
    sway(1.08, 1, 0.01),
    sway(1.3, 0),
  ],
};

const idle: Animation = {
  seconds: 3.2,
  isLoop: true,
  keys: [
    ...[0, 0.8, 1.6, 2.4].flatMap((time) => [sway(time, 0), sway(time + 0.4, 0.3, 0.014)]),
    sway(3.2, 0),
    [0, { scoops: {} }],
    [1.6, { scoops: { rot: 3 } }],
    [3.2, { scoops: {} }],
  ],
  show: {
    hatch: [
      [0, 'rest'],
      [2, 'wary'],
      [2.5, 'rest'],
    ],
  },
};

/** The scoops jump on their spring in time with what is said, and rings go out from them. */
const BEATS = 7;
const BEAT = 0.44;
const hear_phrase: Animation = {
  seconds: 0.3 + BEATS * BEAT + 0.25,
  keys: [
    [0.14, { scoops: { y: 7, sy: 0.86, sx: 1.1 }, cone: { sy: 0.94 } }],
    ...Array.from({ length: BEATS }, (_, i): Key[] => {
      const time = 0.3 + i * BEAT;
      const rot = i % 2 ? -8 : 8;
      return [
        [time, { scoops: { y: -30, rot, sy: 1.08, sx: 0.95 }, cone: { sy: 1.04, rot: rot / 4 } }, 'out'],
        [time + BEAT * 0.6, { scoops: { y: -11, rot: rot / 3, sy: 0.95, sx: 1.04 }, cone: {} }],
      ];
    }).flat(),
    [0.3 + BEATS * BEAT + 0.04, { scoops: { y: 5, sy: 0.92, sx: 1.06 }, cone: {} }, 'in'],
    ...Array.from({ length: BEATS }, (_, i): Key[] => [
      sway(0.3 + i * BEAT, i % 2 ? 0.5 : -0.5, -0.02),
      sway(0.3 + (i + 0.5) * BEAT, 0, 0.012),
    ]).flat(),
  ],
  show: {
    hatch: [
      [0, 'rest'],
      ...Array.from({ length: BEATS }, (_, i) => [
        [0.26 + i * BEAT, 'glad'] as const,
        [0.26 + (i + 0.6) * BEAT, 'rest'] as const,
      ]).flat(),
    ],
    spring: [
      [0, null],
      [0.2, 'spring'],
      [0.3 + BEATS * BEAT, null],
    ],
    waves: [
      [0, null],
      ...Array.from({ length: BEATS }, (_, i) =>
        (['near', 'further', 'far', null] as const).map(
          (rings, k) => [0.28 + i * BEAT + k * 0.1, rings] as const,
        ),
      ).flat(),
    ],
  },
};

const leave = (seconds: number, mood: string): Animation => ({
  seconds,
  keys: [
    drive(0, 0),
    drive(0.12, -16),
    drive(seconds, AWAY, 'in'),
    sway(0.12, 2, 0.05),
    sway(0.3, -5, -0.03),
    sway(seconds, -3),
  ],
  show: { hatch: [[0, mood]] },
});

export const VAN_MOVES = {
  enter,
  idle,
  hear_phrase,
  // it is gone before the game takes it away
  win_exit: leave(0.72, 'glad'),
  lose_exit: leave(0.95, 'wary'),
};
