import type { Animation, Key } from '../../rigging/animation';
import type { Pose } from '../../rigging/rig';
import { ARM_L, ARM_R, FEET, held } from './figure';

const TURN = 2 * Math.PI;

/** The lower arms sway in the water, each joint a little after the one before it. */
function sway(seconds: number, { waves = 1, strength = 3.4, isLoop = false } = {}): Key[] {
  const steps = Math.round((seconds / waves) * 4) * waves;
  return Array.from({ length: steps + 1 }, (_, i): Key => {
    const share = i / steps;
    const fades = isLoop ? 1 : Math.min(1, share * 6, (1 - share) * 6);
    const pose = FEET.flatMap(({ bones }, arm) =>
      Object.keys(bones)
        .slice(0, -1)
        .map((bone, joint) => [
          bone,
          { rot: fades * strength * Math.sin(TURN * share * waves - joint * 0.5 - arm * 1.3) },
        ]),
    );
    return [share * seconds, Object.fromEntries(pose), 'even'];
  });
}

/** Up and down in the water. */
const float = (seconds: number, waves = 1): Key[] =>
  Array.from(
    { length: waves * 2 + 1 },
    (_, i): Key => [
      (i * seconds) / (waves * 2),
      { root: { y: i % 2 ? -9 : 0 }, body: i % 2 ? { sx: 0.99, sy: 1.015 } : {} },
    ],
  );

const blinks = (open: string, ...times: number[]) =>
  times.flatMap(
    (time) =>
      [
        [time, 'shut'],
        [time + 0.12, open],
      ] as const,
  );

const restL = ARM_L.bendTo(188, 78);
const restR = ARM_R.bendTo(-8, -78);
const rest: Pose = { ...restL, ...restR };

/** What each step of writing a word looks like; the next step begins where the one before it ends. */
const looking: Pose = {
  ...restL,
  ...held('R', ARM_R.reach([92, -228]), 20),
  face: { x: -4, y: -8 },
  body: { rot: -4 },
};
const speaking: Pose = {
  ...restL,
  ...held('R', ARM_R.along([98, -10], [156, 8], [204, -14], [206, -62], [166, -82]), -84),
  face: {},
  body: { rot: 2 },
};
const listening: Pose = {
  ...restL,
  ...held('R', ARM_R.reach([166, -130]), 10),
  face: { x: 8 },
  body: { rot: 8 },
};
/** Each arm lies over the eye on its side, so much lower. */
const overEyes = (lower = 0): Pose => {
  const way = (side: 1 | -1) =>
    [
      [108, -86],
      [140 + lower / 2, -106 + lower / 2],
      [104, -125 + lower],
      [18, -125 + lower],
    ].map(([x = 0, y = 0]) => [x * side, y] as const);
  return { ...ARM_L.along(...way(-1)), ...ARM_R.along(...way(1)) };
};
const covering: Pose = { ...overEyes(), face: { y: 4 }, body: { sx: 1.03, sy: 0.97 } };
const peeking: Pose = { ...overEyes(9), face: { y: -18 }, body: { rot: 4 } };
const slateHeld = held('L', ARM_L.along([-106, -26], [-150, 2], [-166, 44], [-142, 74], [-100, 76]), -8);
const writingAt = (x: number, y: number): Pose => ({
  ...slateHeld,
  ...held('R', ARM_R.along([106, -26], [150, 6], [x + 110, y + 8], [x + 80, y + 42], [x + 34, y + 44]), 250),
  face: { x: -2, y: 2 },
  body: { rot: -2 },
});
const writing = writingAt(52, 26);

const nothingHeld = [[0, null]] as const;

const Idle: Animation = {
  seconds: 4,
  isLoop: true,
  keys: [
    ...float(4),
    ...sway(4, { isLoop: true }),
    [0, rest],
    [1, { ...ARM_L.bendTo(194, 60), ...ARM_R.bendTo(-14, -60) }],
    [2, { ...ARM_L.bendTo(186, 90), ...ARM_R.bendTo(-6, -90) }],
    [3, { ...ARM_L.bendTo(180, 102), ...ARM_R.bendTo(0, -102) }],
    [4, rest],
  ],
  show: { eyes: blinks('open', 1.3, 3.1, 3.3) },
};

const Look: Animation = {
  seconds: 2,
  keys: [
    ...sway(2),
    [0, rest],
    [0.25, { ...restL, ...ARM_R.bendTo(30, -24), face: { y: 4 }, body: { sx: 1.03, sy: 0.96 } }],
    [0.7, looking, 'over'],
    [1.3, { ...looking, face: { x: 4, y: -8 }, body: { rot: 2 } }],
    [2, looking],
  ],
  show: { itemR: [[0.2, 'telescope']], eyes: [[0.45, 'wink']], mouth: [[0.5, 'calm']] },
};

const Say: Animation = {
  seconds: 1.2,
  keys: [
    ...sway(1.2),
    [0, looking],
    [0.3, { ...restL, ...ARM_R.bendTo(20, -48) }],
    [0.7, speaking, 'over'],
    [1.2, speaking],
  ],
  show: {
    itemR: [
      [0, 'telescope'],
      [0.24, 'microphone'],
    ],
    eyes: [[0, 'open']],
    mouth: [
      [0.6, 'small'],
      [0.74, 'wide'],
      [0.94, 'small'],
      [1.06, 'wide'],
    ],
  },
};

const SayIdle: Animation = {
  seconds: 2.4,
  keys: [
    ...sway(2.4),
    [0, speaking],
    [0.6, { ...speaking, body: { rot: -3 }, face: { x: -3 } }],
    [1.2, { ...speaking, body: { rot: 4 }, face: { x: 3 } }],
    [1.8, { ...speaking, body: { rot: -2 }, face: { x: -2 } }],
    [2.4, speaking],
  ],
  show: {
    itemR: [[0, 'microphone']],
    eyes: blinks('open', 1.5),
    mouth: [
      ...[0, 0.18, 0.34, 0.5, 0.72, 0.88, 1.1, 1.28, 1.46, 1.7, 1.86].map(
        (time, i) => [time, i % 2 ? 'wide' : 'small'] as const,
      ),
      [2.05, 'calm'],
    ],
  },
};

const Listen: Animation = {
  seconds: 1.2,
  keys: [
    ...sway(1.2),
    [0, rest],
    [0.3, { ...restL, ...ARM_R.bendTo(24, -36), body: { rot: -4 } }],
    [0.75, listening, 'over'],
    [1.2, listening],
  ],
  show: { itemR: [[0.2, 'shell']], eyes: [[0.5, 'up']] },
};

const ListenIdle: Animation = {
  seconds: 2.4,
  keys: [
    ...sway(2.4),
    [0, listening],
    [0.8, { ...listening, body: { rot: 11 } }],
    [1.6, { ...listening, body: { rot: 7 } }],
    [2.4, listening],
  ],
  show: { itemR: [[0, 'shell']], eyes: [[0, 'up'], ...blinks('up', 1)] },
};

const Cover: Animation = {
  seconds: 1.6,
  keys: [
    ...sway(1.6),
    [0, speaking],
    [0.22, { ...ARM_L.bendTo(160, 60), ...ARM_R.bendTo(20, -60), face: {}, body: { sx: 0.98, sy: 1.03 } }],
    [0.46, covering, 'over'],
    [0.56, covering],
    [0.66, peeking],
    [0.84, peeking],
    [0.94, covering],
    [1.6, covering],
  ],
  show: {
    itemR: [
      [0, 'microphone'],
      [0.2, null],
    ],
    eyes: [
      [0.32, 'shut'],
      [0.6, 'up'],
      [0.9, 'shut'],
    ],
    mouth: [
      [0, 'calm'],
      [0.32, 'glad'],
    ],
  },
};

const Write: Animation = {
  seconds: 1.1,
  keys: [
    ...sway(1.1),
    [0, covering],
    [0.3, { ...ARM_L.bendTo(150, 84), ...ARM_R.bendTo(30, -84), face: {}, body: {} }],
    [0.75, writing, 'over'],
    [1.1, writing],
  ],
  show: {
    itemL: [[0.28, 'slate']],
    itemR: [[0.28, 'pencil']],
    eyes: [
      [0, 'shut'],
      [0.3, 'down'],
    ],
    mouth: [
      [0, 'glad'],
      [0.3, 'calm'],
    ],
  },
};

const strokes = [
  [42, 24],
  [58, 14],
  [44, 32],
  [60, 22],
  [48, 38],
  [62, 30],
] as const;
const WriteIdle: Animation = {
  seconds: 2.4,
  isLoop: true,
  keys: [
    ...sway(2.4, { isLoop: true }),
    [0, writing],
    ...strokes.map(([x, y], i): Key => [0.2 + i * 0.22, writingAt(x, y)]),
    [1.7, { ...writing, face: { x: 6, y: -4 }, body: { rot: 3 } }],
    [2.1, { ...writing, face: { x: 6, y: -4 }, body: { rot: 3 } }],
    [2.4, writing],
  ],
  show: {
    itemL: [[0, 'slate']],
    itemR: [[0, 'pencil']],
    eyes: [
      [0, 'down'],
      [1.55, 'up'],
      [2.16, 'down'],
    ],
  },
};

const armsUp = (curl: number): Pose => ({
  ...ARM_L.bendTo(196, 36 + curl),
  ...ARM_R.bendTo(-16, -36 - curl),
});
const CorrectResult: Animation = {
  seconds: 2.6,
  keys: [
    ...sway(2.6, { waves: 3, strength: 4 }),
    [0, { ...rest, root: {} }],
    [
      0.16,
      { ...ARM_L.bendTo(160, 72), ...ARM_R.bendTo(20, -72), root: { y: 18 }, body: { sx: 1.07, sy: 0.92 } },
      'out',
    ],
    [0.5, { ...armsUp(10), root: { y: -60 }, body: { sx: 0.95, sy: 1.06 } }, 'out'],
    [0.85, { ...armsUp(56), root: { y: 6 }, body: { sx: 1.05, sy: 0.95, rot: 5 } }, 'in'],
    [1.2, { ...armsUp(10), root: { y: -44 }, body: { sx: 0.97, sy: 1.04, rot: -5 } }, 'out'],
    [1.55, { ...armsUp(56), root: { y: 4 }, body: { sx: 1.04, sy: 0.96 } }, 'in'],
    [1.85, { ...armsUp(20), root: { y: -10 }, body: {} }],
    [2.2, { ...armsUp(40), root: {}, body: {} }],
    [2.6, { ...rest, root: {}, body: {} }],
  ],
  show: {
    itemL: nothingHeld,
    itemR: nothingHeld,
    eyes: [
      [0, 'open'],
      [0.14, 'glad'],
      [2.3, 'open'],
    ],
    mouth: [
      [0, 'calm'],
      [0.14, 'glad'],
      [2.4, 'calm'],
    ],
  },
};

const drooping: Pose = {
  ...ARM_L.bendTo(146, 54),
  ...ARM_R.bendTo(34, -54),
  root: { y: 16 },
  face: { y: 8 },
  body: { sx: 1.03, sy: 0.94 },
};
const WrongResult: Animation = {
  seconds: 2.2,
  keys: [
    ...sway(2.2, { strength: 2 }),
    [0, { ...rest, root: {} }],
    [0.5, drooping, 'out'],
    [0.9, { ...drooping, body: { sx: 1.03, sy: 0.94, rot: -5 } }],
    [1.3, { ...drooping, body: { sx: 1.03, sy: 0.94, rot: 5 } }],
    [1.7, drooping],
    [2.2, { ...rest, root: {}, face: {}, body: {} }],
  ],
  show: {
    itemL: nothingHeld,
    itemR: nothingHeld,
    eyes: [
      [0, 'open'],
      [0.16, 'sad'],
      [1.9, 'open'],
    ],
    mouth: [
      [0, 'calm'],
      [0.16, 'sad'],
      [1.9, 'calm'],
    ],
  },
};

export const MOVES = {
  Idle,
  Look,
  Listen,
  ListenIdle,
  Say,
  SayIdle,
  Cover,
  Write,
  WriteIdle,
  CorrectResult,
  WrongResult,
};
