import type { Animation, Key } from '../../rigging/animation';
import type { Pose } from '../../rigging/rig';

/** It sits and shows where the next word belongs. */
const rest: Pose = {
  body: {},
  face: {},
  book: {},
  flipperL: {},
  flipperR: { rot: -34 },
  tuskL: { rot: 4 },
  tuskR: { rot: -4 },
};

const blinks = (open: string, ...times: number[]) =>
  times.flatMap(
    (time) =>
      [
        [time, 'asleep'],
        [time + 0.12, open],
      ] as const,
  );

/** Breathes slowly; now and then it looks at the child. */
const Idle: Animation = {
  seconds: 6,
  isLoop: true,
  keys: [
    [0, rest],
    [1.5, { ...rest, body: { sx: 0.992, sy: 1.018 }, flipperL: { rot: 4 }, flipperR: { rot: -40 } }],
    [3, { ...rest, face: { x: -3, y: 2 } }],
    [
      4.5,
      {
        ...rest,
        body: { sx: 0.992, sy: 1.018 },
        flipperL: { rot: 4 },
        flipperR: { rot: -30 },
        face: { x: -3 },
      },
    ],
    [6, rest],
  ],
  show: {
    eyes: [
      [0, 'right'],
      ...blinks('right', 1.2),
      [2.7, 'asleep'],
      [2.82, 'open'],
      ...blinks('open', 3.9),
      [4.8, 'asleep'],
      [4.92, 'right'],
    ],
    mouth: [[0, null]],
  },
};

/** Its eyes go with a card from the left column to the right one. */
const Watch: Animation = {
  seconds: 0.9,
  keys: [
    [0, rest],
    [0.16, { ...rest, face: { x: -10, y: -2 }, body: { rot: -2 } }, 'out'],
    [0.3, { ...rest, face: { x: -10, y: -2 }, body: { rot: -2 } }],
    [0.6, { ...rest, face: { x: 10, y: -2 }, body: { rot: 2 }, flipperR: { rot: -46 } }],
    [0.9, rest],
  ],
  show: {
    eyes: [
      [0, 'left'],
      [0.38, 'open'],
      [0.48, 'right'],
    ],
    mouth: [[0, null]],
  },
};

const flippers = (lift: number): Pose => ({ flipperL: { rot: lift }, flipperR: { rot: -lift } });

const raised = [
  [0, 'hanging'],
  [0.17, 'raised'],
  [1.54, 'hanging'],
] as const;

/** Up go the flippers; the book and the snow on it hop and land a little later. */
const Correct: Animation = {
  seconds: 1.7,
  keys: [
    [0, rest],
    [0.14, { ...rest, ...flippers(-8), body: { sx: 1.05, sy: 0.93 }, face: { y: 4 }, book: { y: 3 } }, 'out'],
    [
      0.36,
      { ...rest, ...flippers(112), body: { sx: 0.96, sy: 1.06 }, face: { y: -6 }, book: { y: -6 } },
      'over',
    ],
    [0.48, { book: { y: -22, rot: -4 }, snow: { y: -12 } }, 'out'],
    [0.62, { ...flippers(92), body: { sx: 1.03, sy: 0.97 }, face: {} }],
    [0.72, { book: { y: 4 }, snow: { y: -16 } }, 'in'],
    [0.84, { ...flippers(114), body: { sx: 0.98, sy: 1.03 }, snow: {}, book: {} }],
    [1.04, { ...flippers(94), body: { sx: 1.015, sy: 0.985 } }],
    [1.22, { ...flippers(108), body: {} }],
    [1.7, rest],
  ],
  show: {
    eyes: [
      [0, 'right'],
      [0.12, 'glad'],
      [1.45, 'right'],
    ],
    mouth: [
      [0, null],
      [0.14, 'glad'],
      [1.5, null],
    ],
    flipperL: raised,
    flipperR: raised,
  },
};

const sunk: Pose = {
  ...rest,
  flipperL: { rot: -8 },
  flipperR: { rot: 6 },
  body: { sx: 1.025, sy: 0.945 },
  face: { y: 10 },
  book: { y: 5 },
};

/** A sigh, not a scolding. */
const Wrong: Animation = {
  seconds: 1.3,
  keys: [
    [0, rest],
    [0.12, { ...rest, body: { sx: 0.985, sy: 1.02 }, flipperR: { rot: -40 } }],
    [0.36, sunk, 'out'],
    [0.54, { ...sunk, face: { x: -6, y: 10 } }],
    [0.72, { ...sunk, face: { x: 6, y: 10 } }],
    [0.86, sunk],
    [1.3, rest],
  ],
  show: {
    eyes: [
      [0, 'right'],
      [0.14, 'sorry'],
      [1, 'right'],
    ],
    mouth: [[0, null]],
  },
};

const asleep: Pose = {
  ...rest,
  flipperL: { rot: -4 },
  flipperR: { rot: 4 },
  body: { sx: 1.02, sy: 0.96 },
  face: { y: 14, rot: 3 },
  book: { y: 4, rot: 2 },
  tuskL: {},
  tuskR: {},
};

/** Nods off, starts up once more, and is gone. */
const DozeOff: Animation = {
  seconds: 2.6,
  keys: [
    [0, rest],
    [0.9, { ...asleep, face: { y: 12 } }],
    [1.15, { ...rest, flipperR: { rot: -12 }, face: { y: 2 } }, 'out'],
    [1.5, { ...rest, flipperR: { rot: -10 }, face: { y: 3 } }],
    [2.6, asleep],
  ],
  show: {
    eyes: [
      [0, 'open'],
      [0.45, 'sorry'],
      [0.75, 'asleep'],
      [1.05, 'open'],
      [1.6, 'sorry'],
      [2, 'asleep'],
    ],
    mouth: [[0, null]],
  },
};

const breath = (share: number): Pose => ({
  ...asleep,
  body: { sx: 1.02 - 0.025 * share, sy: 0.96 + 0.045 * share },
  face: { y: 14 - 5 * share, rot: 3 },
});
const Dozing: Animation = {
  seconds: 4,
  isLoop: true,
  keys: [
    [0, breath(0)],
    [1.7, breath(1)],
    [4, breath(0)],
    ...[0, 1, 2, 3, 4].map((time): Key => {
      const sway = time % 2 ? 5 * (2 - time) : 0;
      return [time, { tuskL: { rot: sway }, tuskR: { rot: sway } }];
    }),
  ],
  show: { eyes: [[0, 'asleep']], mouth: [[0, null]] },
};

const WakeUp: Animation = {
  seconds: 0.9,
  keys: [
    [0, asleep],
    [
      0.18,
      { ...rest, ...flippers(24), body: { sx: 0.97, sy: 1.05 }, face: { y: -6 }, book: { y: -12 } },
      'out',
    ],
    [0.42, { ...rest, body: { sx: 1.02, sy: 0.98 }, book: { y: 2 } }],
    [0.9, rest],
  ],
  show: {
    eyes: [
      [0, 'asleep'],
      [0.1, 'open'],
      [0.6, 'asleep'],
      [0.72, 'right'],
    ],
    mouth: [[0, null]],
  },
};

export const WALRUS_MOVES = { Idle, Watch, Correct, Wrong, DozeOff, Dozing, WakeUp };
