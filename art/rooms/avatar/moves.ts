import type { Animation, Key } from '../../rigging/animation';
import { at, type Stance } from './stance';

// Every movement but the idle one begins and ends at rest, so that any can follow any.

const fingers = (side: 'L' | 'R') => [
  `finger${side}1Slot`,
  `finger${side}2Slot`,
  `finger${side}3Slot`,
  `thumb${side}Slot`,
  `hand${side}Slot`,
];
const ARMS = [...fingers('L'), ...fingers('R'), 'forearmsSlot', 'shirtForearmsSlot'];
const moved = (slots: readonly string[], behind: string) =>
  Object.fromEntries(slots.map((name) => [name, behind]));

/** Both arms in front of the body, or in front of the head too, for a while. */
const armsInFront = (from: number, to: number, of: 'body' | 'head' = 'body'): Animation['order'] => [
  [from, moved(ARMS, of === 'body' ? 'shirtTorsoSlot' : '')],
  [to, {}],
];

const blinks = (...times: number[]): Animation['show'] => ({
  lidsSlot: times.flatMap(
    (time) =>
      [
        [time, 'lids'],
        [time + 0.12, null],
      ] as const,
  ),
});
const eyesShut = (from: number, to: number): Animation['show'] => ({
  lidsSlot: [
    [from, 'lids'],
    [to, null],
  ],
});

/** Keys at equal distances, such as the strokes of a wave. */
const every = (from: number, gap: number, stances: readonly Stance[]): Key[] =>
  stances.map((stance, i) => at(from + i * gap, stance));

const swing = <T>(count: number, a: T, b: T) => Array.from({ length: count }, (_, i) => (i % 2 ? b : a));

/** Down before a jump. */
const crouch: Stance = { hip: [0, 30], squash: 0.1, arms: [30, 30], head: 2, look: [0, 0.3] };
const landing: Stance = { hip: [0, 28], squash: 0.1, arms: [44, 44] };

/** Crouch, stretch, land and settle; `high` is what the figure does in the air. */
const leap = (start: number, height: number, high: Stance, time = 0.44): Key[] => [
  at(start + 0.14, crouch, 'out'),
  at(start + 0.24, { squash: -0.06, ...high, jump: height * 0.5 }, 'in'),
  at(start + 0.14 + time / 2, { squash: -0.03, ...high, jump: height }, 'out'),
  at(start + 0.14 + time, { ...landing, jump: 0 }, 'in'),
  at(start + 0.3 + time, { squash: -0.04, hip: [0, -3], arms: [12, 12] }),
];

const Idle: Animation = {
  seconds: 4.8,
  isLoop: true,
  keys: [
    at(0, {}),
    at(1.2, { squash: -0.015, arms: [3, 3], head: 1 }),
    at(2.4, { look: [0.15, 0], head: 1.5 }),
    at(3.6, { squash: -0.015, arms: [3, 3], head: -1 }),
    at(4.8, {}),
  ],
  show: blinks(1.7, 4.1, 4.34),
};

const waving: Stance = { lean: -5, head: -5, look: [0.4, -0.3] };
const Wave01: Animation = {
  seconds: 2.2,
  keys: [
    at(0.14, { hip: [0, 8], squash: 0.05, lean: 2, arms: [4, -8] }),
    at(0.36, { ...waving, arms: [8, 116], hands: [0, 16] }, 'over'),
    ...every(
      0.54,
      0.18,
      swing(6, { ...waving, arms: [8, 96], hands: [0, -22] }, { ...waving, arms: [8, 118], hands: [0, 24] }),
    ),
    at(1.95, { squash: 0.03, arms: [-3, -8] }),
    at(2.2, {}),
  ],
  show: blinks(1.62),
};

const Wave02: Animation = {
  seconds: 2.4,
  keys: [
    at(0.16, crouch, 'out'),
    ...every(
      0.42,
      0.24,
      swing(
        6,
        { hip: [-10, -2], squash: -0.03, lean: -6, head: -5, arms: [112, 92], hands: [16, -16] },
        { hip: [10, -2], squash: -0.03, lean: 6, head: 5, arms: [92, 112], hands: [-16, 16] },
      ),
    ),
    at(2, { hip: [0, 10], squash: 0.05, arms: [20, 20] }),
    at(2.4, {}),
  ],
};

/** The hip comes out to meet the fist. */
const onHip: Stance = {
  hip: [14, 2],
  lean: -7,
  arms: [10, -24],
  bent: [0, 0.3],
  hands: [0, -50],
  fists: [0, 1],
  look: [0.6, 0],
};
const loiter_hand_on_hip: Animation = {
  seconds: 4.2,
  keys: [
    at(0.5, onHip, 'over'),
    ...every(0.9, 0.22, swing(7, { ...onHip, feet: [[0, 0, 22]], head: 5 }, { ...onHip, head: 4 })),
    at(2.9, { ...onHip, look: [-0.7, -0.1], head: -3 }),
    at(3.5, { ...onHip, look: [-0.7, -0.1], head: -3 }),
    at(4.2, {}),
  ],
  order: armsInFront(0.06, 3.85),
  show: blinks(1.4, 2.74),
};

const scratching: Stance = { lean: 3, head: 10, look: [-0.4, -0.5] };
const loiter_head_scratch: Animation = {
  seconds: 3.4,
  keys: [
    at(0.5, { ...scratching, arms: [4, 116], hands: [0, 44] }, 'over'),
    ...every(
      0.7,
      0.13,
      swing(
        12,
        { ...scratching, arms: [4, 110], hands: [0, 58] },
        { ...scratching, arms: [4, 120], hands: [0, 36] },
      ),
    ),
    at(2.6, { head: -4, look: [0.3, -0.6], arms: [4, 60] }),
    at(3, { squash: 0.03, arms: [0, -5] }),
    at(3.4, {}),
  ],
  show: blinks(2.4),
};

const reaching: Stance = { hip: [0, -4], squash: -0.05, arms: [122, 122], hands: [20, 20] };
const loiter_stretch_bend: Animation = {
  seconds: 4.2,
  keys: [
    at(0.3, { hip: [0, 12], squash: 0.06, arms: [10, 10] }),
    at(0.9, { ...reaching, head: 0, look: [0, -0.8] }, 'out'),
    at(1.3, { ...reaching, look: [0, -0.8] }),
    at(1.9, { ...reaching, hip: [12, 0], lean: -15, head: -4 }),
    at(2.7, { ...reaching, hip: [-12, 0], lean: 15, head: 4 }),
    at(3.2, reaching),
    at(3.7, { hip: [0, 16], squash: 0.08, arms: [20, 20] }),
    at(4.2, {}),
  ],
  show: eyesShut(0.7, 1.5),
};

const watching: Stance = {
  lean: 2,
  head: 8,
  look: [-0.6, 0.9],
  arms: [-80, 4],
  bent: [0.2, 0],
  fists: [0.8, 0],
};
const loiter_broken_watch: Animation = {
  seconds: 4.4,
  keys: [
    at(0.24, { arms: [-26, 2], bent: [1, 0], head: 4, look: [-0.3, 0.5] }),
    at(0.55, watching, 'out'),
    at(1.2, watching),
    ...every(
      1.3,
      0.08,
      swing(9, { ...watching, arms: [-90, 4], head: 9 }, { ...watching, arms: [-70, 4], head: 7 }),
    ),
    at(2.08, { ...watching, arms: [-20, 4], bent: [1, 0] }),
    at(2.4, { ...watching, arms: [116, 4], bent: [0, 0], hands: [50, 0], head: -12, look: [-0.8, 0] }), // does it tick?
    at(3.1, { ...watching, arms: [116, 4], bent: [0, 0], hands: [50, 0], head: -12, look: [-0.8, 0] }),
    at(3.6, { arms: [44, 44], hands: [30, 30], squash: 0.03, head: 3 }), // it does not
    at(4, { arms: [44, 44], hands: [30, 30], squash: 0.03, head: 3 }),
    at(4.4, {}),
  ],
  order: armsInFront(0.06, 2.2),
  show: blinks(0.9, 3.3),
};

const Attack01: Animation = {
  seconds: 1.5,
  keys: [
    at(
      0.18,
      { hip: [-16, 14], squash: 0.07, lean: -10, head: 4, arms: [30, -30], fists: [1, 1], look: [0.8, 0] },
      'out',
    ),
    at(
      0.32,
      {
        hip: [18, 6],
        squash: -0.03,
        lean: 12,
        head: -6,
        arms: [36, 78],
        fists: [1, 1],
        look: [0.9, 0],
        feet: [undefined, [16, 0]],
      },
      'in',
    ),
    at(
      0.7,
      {
        hip: [15, 6],
        lean: 11,
        head: -5,
        arms: [30, 74],
        fists: [1, 1],
        look: [0.9, 0],
        feet: [undefined, [16, 0]],
      },
      'over',
    ),
    at(1.1, { hip: [0, 12], squash: 0.05, arms: [16, 16] }),
    at(1.5, {}),
  ],
  order: armsInFront(0.24, 1),
};

const Attack02: Animation = {
  seconds: 1.6,
  keys: [
    ...leap(
      0,
      90,
      {
        arms: [104, 104],
        fists: [1, 1],
        turn: 0,
        feet: [
          [-10, 26],
          [10, 26],
        ],
        head: -3,
      },
      0.46,
    ),
    at(1.06, { hip: [0, 10], lean: -6, arms: [46, 64], fists: [1, 1], head: 3 }, 'over'),
    at(1.24, { hip: [0, 10], lean: -6, arms: [46, 64], fists: [1, 1], head: 3 }),
    at(1.6, {}),
  ],
};

const Hit01: Animation = {
  seconds: 1.3,
  keys: [
    at(
      0.1,
      {
        hip: [-24, 2],
        squash: -0.03,
        lean: -18,
        head: 12,
        arms: [66, 58],
        hands: [20, 20],
        look: [0.3, 0.4],
        feet: [undefined, [0, 18, 24]],
      },
      'out',
    ),
    at(0.34, { hip: [-18, 10], squash: 0.05, lean: -12, head: 4, arms: [50, 40] }),
    at(0.62, { hip: [8, 10], lean: 5, head: -4, arms: [24, 24] }),
    at(0.9, { hip: [-3, 2], lean: -2, head: 2, arms: [8, 8] }),
    at(1.3, {}),
  ],
  show: eyesShut(0.04, 0.4),
};

const Hit02: Animation = {
  seconds: 1.9,
  keys: [
    at(0.12, { hip: [0, 34], squash: 0.14, arms: [54, 54], head: 3, look: [0, 0.6] }, 'out'),
    at(0.3, { hip: [0, 2], squash: -0.04, arms: [30, 30] }),
    ...every(0.52, 0.24, [
      { hip: [14, 4], lean: 7, head: 9, arms: [30, 14], look: [0.6, -0.5] },
      { hip: [-12, 4], lean: -6, head: -8, arms: [14, 30], look: [-0.6, -0.5] },
      { hip: [8, 3], lean: 4, head: 5, arms: [20, 10], look: [0.4, -0.3] },
      { hip: [-4, 2], lean: -2, head: -2, arms: [8, 10] },
    ]),
    at(1.9, {}),
  ],
  show: eyesShut(0.06, 0.36),
};

const cheer: Stance = { arms: [108, 108], hands: [10, 10], head: 0, look: [0, -0.6] };
const Victory01: Animation = {
  seconds: 2.4,
  keys: [
    ...leap(
      0,
      130,
      {
        ...cheer,
        feet: [
          [-14, 30, 10],
          [14, 30, 10],
        ],
      },
      0.5,
    ),
    ...leap(
      0.66,
      100,
      {
        ...cheer,
        feet: [
          [-14, 24, 10],
          [14, 24, 10],
        ],
        head: 5,
      },
      0.46,
    ),
    at(1.6, { ...cheer, squash: -0.03, hip: [0, -2] }, 'over'),
    at(2, { ...cheer, squash: -0.02 }),
    at(2.4, {}),
  ],
  show: eyesShut(1.56, 2.05),
};

const Victory02: Animation = {
  seconds: 2.6,
  keys: [
    ...every(0.2, 0.22, [
      {
        hip: [-16, 14],
        squash: 0.05,
        lean: -7,
        head: 6,
        arms: [96, 16],
        fists: [1, 1],
        feet: [undefined, [0, 8, 16]],
      },
      { hip: [-4, 0], squash: -0.03, lean: -2, arms: [70, 30], fists: [1, 1] },
      { hip: [16, 14], squash: 0.05, lean: 7, head: -6, arms: [16, 96], fists: [1, 1], feet: [[0, 8, 16]] },
      { hip: [4, 0], squash: -0.03, lean: 2, arms: [30, 70], fists: [1, 1] },
      {
        hip: [-16, 14],
        squash: 0.05,
        lean: -7,
        head: 6,
        arms: [96, 16],
        fists: [1, 1],
        feet: [undefined, [0, 8, 16]],
      },
      { hip: [0, 18], squash: 0.08, arms: [30, 30] },
    ]),
    at(1.5, { ...cheer, squash: -0.04, hip: [0, -4] }, 'over'),
    at(2.15, { ...cheer, squash: -0.02 }),
    at(2.6, {}),
  ],
  show: eyesShut(1.46, 2.1),
};

const cross: Stance = {
  hip: [0, 10],
  squash: 0.06,
  lean: 3,
  head: 5,
  arms: [28, 28],
  hands: [-16, -16],
  fists: [1, 1],
  look: [0, 0.5],
};
const Angry: Animation = {
  seconds: 2,
  keys: [
    at(0.24, { squash: -0.04, arms: [40, 40], fists: [1, 1], look: [0, -0.4] }),
    at(0.42, cross, 'in'),
    ...every(
      0.52,
      0.09,
      swing(9, { ...cross, lean: 4, arms: [32, 26] }, { ...cross, lean: 2, arms: [26, 32] }),
    ),
    at(1.6, { squash: 0.04, arms: [6, 6], look: [0, 0.3] }),
    at(2, {}),
  ],
};

const slumped: Stance = { hip: [0, 14], squash: 0.07, lean: 3, head: 9, look: [0.2, 1], arms: [-6, -6] };
const Loss: Animation = {
  seconds: 2.6,
  keys: [
    at(0.3, { squash: -0.03, look: [0, -0.5], arms: [6, 6] }),
    at(0.8, slumped, 'out'),
    at(1.2, { ...slumped, head: -6, look: [-0.4, 1] }),
    at(1.6, { ...slumped, head: 7 }),
    at(2, { ...slumped, squash: 0.09 }),
    at(2.6, {}),
  ],
  show: eyesShut(1, 1.5),
};

const tapping: Stance = { hip: [-12, 2], lean: -5, head: 4, arms: [20, 26], fists: [1, 1], look: [0.2, 0.5] };
const Footstamp: Animation = {
  seconds: 1.9,
  keys: [
    ...[0.1, 0.52, 0.94].flatMap((start) => [
      at(start + 0.16, { ...tapping, feet: [undefined, [4, 44, 12]] }, 'out'),
      at(start + 0.26, { ...tapping, hip: [-4, 12], squash: 0.06, lean: 3, feet: [undefined, [4, 0]] }, 'in'),
    ]),
    at(1.5, { ...tapping, hip: [-4, 6] }),
    at(1.9, {}),
  ],
};

const wide: Stance = { arms: [72, 72], hands: [18, 18], look: [0, -0.4] };
/** One hand on the heart. */
const bow: Stance = { hip: [0, 18], squash: 0.08, lean: 2, head: 9, bent: [0, 0.1], look: [0, 0.8] };
const mc_flourish_1: Animation = {
  seconds: 1.7,
  keys: [
    at(0.2, { hip: [0, 16], squash: 0.07, arms: [24, 24], head: 3, look: [0, 0.4] }),
    at(0.46, { ...wide, squash: -0.04, hip: [0, -3] }, 'over'),
    at(0.85, wide),
    at(0.98, { hip: [0, 8], squash: 0.04, lean: 1, head: 4, arms: [64, -26], bent: [0, 1], look: [0, 0.4] }),
    at(1.15, { ...bow, arms: [60, -84] }, 'out'),
    at(1.32, { ...bow, arms: [58, -82] }),
    at(1.48, { hip: [0, 8], squash: 0.04, arms: [26, -26], bent: [0, 1] }),
    at(1.7, {}),
  ],
  order: armsInFront(0.9, 1.58),
};

/** A turn on the heel: the figure is flat, so it grows thin and wide again. */
const mc_flourish_2: Animation = {
  seconds: 1.6,
  isStiff: true,
  keys: [
    at(0.16, { hip: [0, 18], squash: 0.08, arms: [40, 40] }, 'out'),
    [0.34, { ...at(0, { squash: -0.05, arms: [64, 64], jump: 26 })[1], root: { sx: 0.08, y: -26 } }, 'in'],
    [0.48, { ...at(0, { squash: -0.05, arms: [64, 64], jump: 34 })[1], root: { sx: -1, y: -34 } }, 'out'],
    [0.62, { ...at(0, { squash: -0.05, arms: [64, 64], jump: 22 })[1], root: { sx: -0.08, y: -22 } }, 'in'],
    at(0.8, { ...wide, hip: [0, 12], squash: 0.05 }, 'out'),
    at(0.98, { ...wide, squash: -0.03 }, 'over'),
    at(1.25, wide),
    at(1.6, {}),
  ],
};

const mc_error_2: Animation = {
  seconds: 1.7,
  keys: [
    at(0.2, { hip: [0, 6], squash: -0.03, arms: [118, 118], hands: [56, 56], look: [0, 0.4] }, 'over'),
    ...every(
      0.4,
      0.17,
      swing(
        5,
        { arms: [116, 120], hands: [56, 56], head: -8, look: [-0.6, 0.3] },
        { arms: [120, 116], hands: [56, 56], head: 8, look: [0.6, 0.3] },
      ),
    ),
    at(1.36, { squash: 0.05, arms: [4, 4], look: [0, 0.5] }),
    at(1.7, {}),
  ],
  show: eyesShut(0.2, 1),
};

const Hop: Animation = {
  seconds: 1.9,
  keys: [
    ...leap(
      0,
      90,
      {
        arms: [60, 60],
        feet: [
          [-8, 18, -12],
          [8, 18, -12],
        ],
      },
      0.42,
    ),
    ...leap(
      0.56,
      110,
      {
        arms: [70, 70],
        feet: [
          [-8, 22, -12],
          [8, 22, -12],
        ],
        head: 4,
      },
      0.46,
    ),
    at(1.5, { squash: 0.02, arms: [6, 6] }),
    at(1.9, {}),
  ],
};

const pulled: Stance = {
  hip: [8, 22],
  squash: 0.09,
  lean: 5,
  head: -3,
  arms: [26, 22],
  fists: [1, 1],
};
const shop_arm_pump: Animation = {
  seconds: 1.8,
  keys: [
    ...[0.1, 0.6].flatMap((start) => [
      at(
        start + 0.18,
        { hip: [0, -4], squash: -0.04, lean: -4, arms: [14, 116], fists: [1, 1], look: [0.4, -0.6] },
        'out',
      ),
      at(start + 0.34, pulled, 'in'),
    ]),
    at(1.3, pulled),
    at(1.8, {}),
  ],
  show: eyesShut(0.94, 1.4),
};

const shop_hand_circles: Animation = {
  seconds: 2.2,
  keys: [
    at(0.14, { arms: [-30, -30], bent: [1.2, 1.2], fists: [0.8, 0.8] }),
    ...every(
      0.3,
      0.12,
      Array.from({ length: 13 }, (_, i): Stance => {
        const sin = Math.sin((i * Math.PI) / 2);
        return {
          hip: [8 * sin, 6],
          lean: 3 * sin,
          head: -3 * sin,
          arms: [-98 + 16 * sin, -98 - 16 * sin],
          bent: [0.6, 0.6],
          fists: [0.8, 0.8],
        };
      }),
    ),
    at(1.94, { arms: [-30, -30], bent: [1.2, 1.2], fists: [0.8, 0.8] }),
    at(2.2, {}),
  ],
  order: armsInFront(0.06, 2.06),
};

/** A wave that runs from one hand through the shoulders to the other. */
const shop_arm_waves: Animation = {
  seconds: 2.4,
  keys: [
    at(0.3, { arms: [62, 62] }, 'out'),
    ...every(
      0.45,
      0.15,
      Array.from({ length: 10 }, (_, i): Stance => {
        const wave = (delay: number) => Math.sin(((i - delay) * Math.PI) / 2.5);
        return {
          hip: [6 * wave(1), 4],
          lean: 5 * wave(1),
          head: -4 * wave(1.4),
          arms: [62 + 26 * wave(0), 62 - 26 * wave(2)],
          hands: [34 * wave(-1), -34 * wave(3)],
        };
      }),
    ),
    at(2.4, {}),
  ],
};

export const MOVES = {
  Idle,
  Wave01,
  Wave02,
  loiter_hand_on_hip,
  loiter_head_scratch,
  loiter_stretch_bend,
  loiter_broken_watch,
  Attack01,
  Attack02,
  Hit01,
  Hit02,
  Victory01,
  Victory02,
  Angry,
  Loss,
  Footstamp,
  mc_flourish_1,
  mc_flourish_2,
  mc_error_2,
  Hop,
  shop_arm_pump,
  shop_hand_circles,
  shop_arm_waves,
};
