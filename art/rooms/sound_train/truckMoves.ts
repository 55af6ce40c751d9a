import type { Animation, Key } from '../../rigging/animation';

/** Its motor runs. */
const truck_idle: Animation = {
  seconds: 1.2,
  isLoop: true,
  keys: [0, 1, 2, 3, 4, 5, 6].map((i) => [
    i * 0.2,
    {
      frame: { y: i % 2 ? -3 : 0 },
      cabin: { rot: i % 2 ? 0.5 : -0.3 },
      envelope: { y: i % 2 ? 0 : -2.5, sy: i % 2 ? 1 : 1.008 },
      flap: { sy: 1 + 0.05 * Math.sin((i / 6) * 2 * Math.PI) },
    },
  ]),
};

const WHEELS = ['wheelRear', 'wheelFront'] as const;
const wheels = (value: { y?: number; sx?: number; sy?: number }) =>
  Object.fromEntries(WHEELS.map((name) => [name, value]));

/** Half of its dance: down on its springs and up, with the weight on one end. */
const jump = (start: number, lean: number): Key[] => [
  [start, { frame: {}, cabin: {}, envelope: {}, flap: {}, ...wheels({}) }],
  [
    start + 0.1,
    {
      frame: { y: 10 },
      cabin: { sx: 1.03, sy: 0.95 },
      envelope: { sx: 1.03, sy: 0.94 },
      flap: { sy: 0.62 },
      ...wheels({ sx: 1.05, sy: 0.95 }),
    },
  ],
  [
    start + 0.28,
    {
      frame: { y: -24, rot: lean * 2 },
      cabin: { sx: 0.98, sy: 1.05, rot: lean },
      envelope: { y: -5, sx: 0.985, sy: 1.05 },
      flap: { sy: 1.34, rot: lean * 4 },
      ...wheels({ y: -12 }),
    },
    'out',
  ],
  [
    start + 0.42,
    {
      frame: { y: 6 },
      cabin: { sx: 1.01, sy: 0.98 },
      envelope: { sy: 0.97 },
      flap: { sy: 0.9, rot: -lean * 2 },
      ...wheels({ sx: 1.03, sy: 0.97 }),
    },
    'in',
  ],
];

/** It jumps for joy on its wheels and waves with the flap of its envelope. */
const truck_wave: Animation = {
  seconds: 1.04,
  isLoop: true,
  keys: [...jump(0, -1), ...jump(0.52, 1), ...jump(1.04, 1).slice(0, 1)],
};

export const TRUCK_MOVES = { truck_idle, truck_wave };
