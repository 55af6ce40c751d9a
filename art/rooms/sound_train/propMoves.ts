import type { Animation, Key } from '../../rigging/animation';
import type { BonePose, Pose } from '../../rigging/rig';
import { DROPS } from './props';

type Moves = Record<string, Animation>;
type Show = readonly (readonly [time: number, picture: string | null])[];

/** Nothing moves until a child taps it. */
const idle: Animation = { seconds: 1, keys: [] };

/** To and fro, so many times, and weaker every time. */
const shaken = (bone: string, start: number, seconds: number, swings: number, degrees: number): Key[] =>
  Array.from({ length: swings + 2 }, (_, i): Key => {
    const strength = i === 0 || i > swings ? 0 : degrees * (1 - (i - 1) / swings) * (i % 2 ? 1 : -1);
    return [start + (seconds * i) / (swings + 1), { [bone]: { rot: strength, sx: 1 - strength / 240 } }];
  });

/** A way that is worked out for every moment. */
const along = (
  bone: string,
  start: number,
  seconds: number,
  where: (time: number) => BonePose,
  steps = 12,
): Key[] =>
  Array.from({ length: steps + 1 }, (_, i): Key => {
    const time = (seconds * i) / steps;
    return [start + time, { [bone]: where(time) }, 'even'];
  });

const flaps = (start: number, end: number, beat = 0.09): Show =>
  Array.from(
    { length: Math.ceil((end - start) / beat) },
    (_, i) => [start + i * beat, i % 2 ? 'down' : 'up'] as const,
  );

// the tree

const treeShaken = [...shaken('crown', 0, 1, 6, 7), ...shaken('trunk', 0, 0.9, 4, 1.6)];

/** Leaves come down from side to side and are gone behind the hedge. */
const LEAVES = { leaf0: 670, leaf1: 610, leaf2: 680, leaf3: 710 } as const;
const leavesFall = Object.entries(LEAVES).flatMap(([name, depth], i) =>
  along(name, 0.12 + i * 0.1, 1.4, (time) => ({
    x: Math.sin(time * 5 + i) * 46 * Math.min(1, time * 4),
    y: depth * (time / 1.4) ** 1.3,
    rot: Math.sin(time * 5 + i + 1.2) * 50,
  })),
);
const leavesShown = Object.fromEntries(
  Object.keys(LEAVES).map((name, i): [string, Show] => [
    name,
    [
      [0, null],
      [0.12 + i * 0.1, 'leaf'],
      [1.52 + i * 0.1, null],
    ],
  ]),
);
const shake: Animation = { seconds: 1.8, keys: [...treeShaken, ...leavesFall], show: leavesShown };

/** They come out of their hive, look round the tree for who it was, and go home again. */
const BEES = [
  [1.3, 190, 120],
  [1.42, -250, 170],
  [1.54, 270, 90],
  [1.66, -170, 230],
  [1.78, 120, 200],
] as const;
const shakeBees: Animation = {
  seconds: 4.6,
  keys: [
    ...shake.keys,
    ...shaken('hive', 0.95, 0.9, 7, 12),
    ...BEES.flatMap(([start, wide, high], i) =>
      along(
        `bee${i}`,
        start,
        2.6,
        (time) => {
          const share = time / 2.6;
          const out = Math.sin(Math.PI * share) ** 0.7;
          const turn = share * 2 * Math.PI * 2 + i;
          return {
            x: out * (wide * Math.sin(turn) - 60) + Math.sin(time * 23 + i) * 7 * out,
            y: out * (-high * Math.cos(turn) - 70) + Math.cos(time * 19 + i) * 9 * out,
            rot: Math.sin(time * 9 + i) * 14,
            sx: Math.min(1, share * 10, (1 - share) * 10) * (wide * Math.cos(turn) < 0 ? -1 : 1),
            sy: Math.min(1, share * 10, (1 - share) * 10),
          };
        },
        40,
      ),
    ),
  ],
  show: {
    ...leavesShown,
    ...Object.fromEntries(
      BEES.map(([start], i): [string, Show] => [
        `bee${i}`,
        [
          [0, null],
          [start, 'bee'],
          [start + 2.6, null],
        ],
      ]),
    ),
  },
};

/** Up and away, until the sky has them. */
const flight = (bone: string, start: number, wide: number): Key[] => [
  [start, { [bone]: {} }],
  [start + 0.1, { [bone]: { sy: 0.86, sx: 1.08 } }],
  ...along(
    bone,
    start + 0.2,
    1.7,
    (time) => {
      const share = time / 1.7;
      return {
        x: wide * share ** 1.2,
        y: -760 * share ** 1.25 + Math.sin(time * 17) * 16,
        rot: wide > 0 ? -12 : 10,
        sx: wide > 0 ? 1 : -1,
      };
    },
    20,
  ),
];
const shakeBirds: Animation = {
  seconds: 2.2,
  keys: [
    ...shake.keys,
    ...flight('bird', 0, -520),
    ...flight('birdR', 0.1, 620),
    ...flight('birdM', 0.22, 260),
  ],
  show: {
    ...leavesShown,
    bird: [[0, 'sitting'], ...flaps(0.12, 1.9), [1.9, null]],
    birdR: [[0, null], ...flaps(0.12, 2), [2, null]],
    birdM: [[0, null], ...flaps(0.24, 2.12), [2.12, null]],
  },
};

/** Apples fall one after another, jump once and lie still. */
const APPLES = { apple1: 480, apple2: 566, apple3: 706, apple4: 526, apple5: 800 } as const;
const shakeFruit: Animation = {
  seconds: 1.9,
  isStiff: true,
  keys: [
    ...shake.keys,
    ...Object.entries(APPLES).flatMap(([name, depth], i): Key[] => {
      const start = 0.22 + i * 0.12;
      const fall = Math.sqrt(depth) * 0.0175;
      const roll = i % 2 ? 34 : -34;
      const land = start + fall;
      return [
        [start, { [name]: {} }],
        [land, { [name]: { y: depth, rot: roll * 0.4 } }, 'in'],
        [land + 0.05, { [name]: { y: depth + 6, sx: 1.2, sy: 0.8, rot: roll * 0.5 } }, 'out'],
        [land + 0.19, { [name]: { x: roll * 0.5, y: depth - 74, rot: roll * 1.4 } }, 'out'],
        [land + 0.33, { [name]: { x: roll, y: depth, rot: roll * 2.4 } }, 'in'],
        [land + 0.5, { [name]: { x: roll * 1.3, y: depth, rot: roll * 3 } }, 'out'],
        [1.9, { [name]: { x: roll * 1.3, y: depth, rot: roll * 3 } }],
      ];
    }),
  ],
  show: leavesShown,
};

export const TREE_MOVES = { idle, shake, shakeBees, shakeBirds, shakeFruit } satisfies Moves;

// the ink-pot

type Splash = { at: readonly [x: number, y: number]; start: number; gap: number; to: number; up: number };

/** Drops fly in a bow from a point of the sheet, each a little later and farther than the one before. */
function splash({ at: [x, y], start, gap, to, up }: Splash) {
  const seconds = 0.95;
  const keys = DROPS.flatMap((name, i) =>
    along(
      name,
      start + i * gap,
      seconds,
      (time) => {
        const size = Math.min(1, time * 12) * (0.9 + ((i * 5) % 7) / 9);
        const speed = to * (0.55 + ((i * 4) % 9) / 9);
        const rise = up * (0.7 + ((i * 5) % 8) / 12);
        const fall = 2600 * time - rise;
        return {
          x: x + speed * time,
          y: y + 700 - rise * time + 1300 * time ** 2,
          rot: (-Math.atan2(speed, fall) * 180) / Math.PI,
          sx: size,
          sy: size * (1 + Math.min(0.4, Math.abs(fall) / 4000)),
        };
      },
      10,
    ),
  );
  const show = Object.fromEntries(
    DROPS.map((name, i): [string, Show] => [
      name,
      [
        [0, null],
        [start + i * gap, 'drop'],
        [start + i * gap + seconds, null],
      ],
    ]),
  );
  return { keys, show };
}

const burst = splash({ at: [-900, -250], start: 0.98, gap: 0.014, to: -330, up: 900 });
const fall: Animation = {
  seconds: 2.2,
  keys: [
    [0, { tower: {} }],
    [0.16, { tower: { rot: 3 } }],
    [0.34, { tower: { rot: -4 } }],
    [0.5, { tower: { rot: 1.5 } }],
    [1, { tower: { rot: -84 } }, 'in'],
    [1.14, { tower: { rot: -77 } }, 'out'],
    [1.28, { tower: { rot: -84 } }, 'in'],
    [1.36, { tower: { rot: -82 } }, 'out'],
    [1.44, { tower: { rot: -84 } }, 'in'],
    [2.2, { tower: { rot: -84 } }],
    [0.98, { stopper: {}, water: {} }],
    [1.16, { water: { sy: 0.03 } }, 'out'],
    [1.2, { stopper: { x: 147, y: -136, rot: -60 } }, 'out'],
    [1.5, { stopper: { x: -140, y: -186, rot: -150 } }, 'in'],
    [2.2, { stopper: { x: -140, y: -186, rot: -150 }, water: { sy: 0.03 } }],
    ...burst.keys,
  ],
  show: { ...burst.show, water: [[1.16, null]] },
};

const gush = splash({ at: [150, -870], start: 0.56, gap: 0.055, to: 420, up: 560 });
const spill: Animation = {
  seconds: 2.4,
  keys: [
    [0, { tower: {}, pot: {}, stopper: {}, water: {} }],
    [0.2, { tower: { rot: -1.5 }, pot: { rot: -4 } }],
    [0.52, { tower: { rot: 3 }, pot: { rot: 17, x: 8 }, stopper: {}, water: { rot: -9 } }, 'over'],
    [0.74, { stopper: { x: 70, y: -190, rot: 70 } }, 'out'],
    [
      1.2,
      {
        tower: { rot: 3 },
        pot: { rot: 15, x: 8 },
        stopper: { x: 330, y: 760, rot: 320 },
        water: { rot: -8, sy: 0.6 },
      },
      'in',
    ],
    [1.46, { tower: { rot: -1.4 }, pot: { rot: -5 }, water: { rot: 3, sy: 0.5 } }],
    [1.7, { tower: { rot: 0.7 }, pot: { rot: 2.5 }, water: { rot: -2, sy: 0.52 } }],
    [1.95, { tower: {}, pot: {}, water: { sy: 0.5 } }],
    [2.4, { tower: {}, pot: {}, stopper: { x: 330, y: 760, rot: 320 }, water: { sy: 0.5 } }],
    ...gush.keys,
  ],
  show: gush.show,
};

/** The tap opens by itself. */
const waterflow: Animation = {
  seconds: 3,
  keys: [
    [0, { pot: {}, handle: {}, tap: {}, water: {}, flow: { sy: 0 } }],
    [0.14, { handle: { rot: -30 }, tap: { rot: -4 } }],
    [0.34, { handle: { rot: 180 }, tap: { rot: 5 }, pot: { sx: 1.02, sy: 0.98 } }],
    [0.36, { flow: { sy: 0 }, water: {} }],
    [0.6, { flow: { sx: 1.1, sy: 1 }, tap: {}, pot: { sx: 0.99, sy: 1.01 } }, 'in'],
    [0.8, { pot: {} }],
    ...[0, 1, 2, 3, 4, 5, 6].map((i): Key => [0.75 + i * 0.2, { flow: { sx: i % 2 ? 1.12 : 0.92 } }]),
    [2.1, { flow: { sx: 0.7 }, handle: { rot: 180 } }],
    [2.3, { handle: {}, water: { sy: 0.46 } }],
    [2.5, { flow: { sx: 0.1, y: 260, sy: 0.5 } }, 'in'],
    [3, { pot: {}, handle: {}, tap: {}, water: { sy: 0.46 }, flow: { sx: 0.1, y: 260, sy: 0.5 } }],
  ],
  show: {
    flow: [
      [0, null],
      [0.37, 'flow'],
      [2.49, null],
    ],
  },
};

export const TOWER_MOVES = { idle, fall, spill, waterflow } satisfies Moves;

// the hen house

/** It crouches, jumps and lands on its pencils. */
const hop = (start: number, high: number, lean: number): Key[] => {
  const coop = (value: BonePose): Pose => ({ coop: value });
  return [
    [start, coop({})],
    [start + 0.16, coop({ sx: 1.05, sy: 0.9, rot: -lean * 0.3 })],
    [start + 0.3, coop({ y: -high * 0.8, sx: 0.96, sy: 1.07, rot: lean * 0.7 }), 'out'],
    [start + 0.4, coop({ y: -high, rot: lean }), 'out'],
    [start + 0.56, coop({ sx: 1.01, sy: 0.98, rot: lean * 0.3 }), 'in'],
    [start + 0.64, coop({ sx: 1.07, sy: 0.88 }), 'out'],
    [start + 0.78, coop({ sx: 0.98, sy: 1.03 })],
    [start + 0.92, coop({})],
  ];
};
/** The roof is a book: it comes off a little and claps shut again. */
const roofClaps = (start: number, high: number): Key[] => [
  [start, { roof: {} }],
  [start + 0.18, { roof: { y: -high, rot: 5 } }, 'out'],
  [start + 0.34, { roof: { sy: 0.95 } }, 'in'],
  [start + 0.46, { roof: {} }],
];

/** Out of her window, over the roof and on to its top, where she has a look round. */
const TOP = { x: 0, y: -292 };
const chicken_jump: Animation = {
  seconds: 2.4,
  keys: [
    ...hop(0, 40, 0),
    [0, { hen: {} }],
    [0.16, { hen: { y: 26, sy: 0.9 } }],
    [0.3, { hen: { y: -10, sx: 0.9, sy: 1.14 } }, 'out'],
    [0.62, { hen: { x: 66, y: -440, rot: 14, sx: 1.06, sy: 1.06 } }, 'out'],
    [0.98, { hen: { ...TOP, rot: -4 } }, 'in'],
    [1.06, { hen: { ...TOP, sx: 1.14, sy: 0.82 } }, 'out'],
    [1.22, { hen: { ...TOP, sx: 0.96, sy: 1.06 } }],
    [1.36, { hen: TOP }],
    [1.62, { hen: TOP }],
    [1.7, { hen: { ...TOP, rot: 12 } }],
    [2, { hen: { ...TOP, rot: 12 } }],
    [2.1, { hen: { ...TOP, sx: 1.04, sy: 0.95 } }],
    [2.24, { hen: TOP }],
    [2.4, { hen: TOP }],
    [0.98, { roof: {} }],
    [1.06, { roof: { sy: 0.93 } }, 'out'],
    [1.3, { roof: {} }],
  ],
  show: { hen: [[0, 'peeping'], ...flaps(0.22, 1), [1, 'standing']] },
  order: [[0.22, { hen: '' }]],
};
const coop_jump: Animation = {
  seconds: 1.7,
  keys: [
    ...hop(0, 110, 0),
    ...roofClaps(0.36, 66),
    [0.3, { hen: {} }],
    [0.48, { hen: { y: -10, sy: 1.06 } }, 'out'],
    [0.64, { hen: { y: 22, sy: 0.9 } }, 'in'],
    [0.86, { hen: { y: -8, sy: 1.05 } }, 'over'],
    [1.4, { hen: {} }],
  ],
};
/** A dance: left, right and home. */
const coop_jump2: Animation = {
  seconds: 2,
  keys: [
    ...hop(0, 70, -9).filter(([time]) => time < 0.7),
    ...hop(0.64, 90, 10).slice(1),
    ...roofClaps(0.34, 34),
    ...roofClaps(0.98, 52),
    [0.2, { hen: {} }],
    [0.44, { hen: { x: -8, y: -8, rot: -8 } }],
    [0.66, { hen: { y: 14, sy: 0.92 } }],
    [1.06, { hen: { x: 8, y: -8, rot: 8 } }],
    [1.3, { hen: { y: 16, sy: 0.9 } }],
    [1.6, { hen: {} }],
  ],
};

export const COOP_MOVES = { idle, chicken_jump, coop_jump, coop_jump2 } satisfies Moves;
