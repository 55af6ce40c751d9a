import type { Animation, Key } from '../../rigging/animation';
import type { BonePose, Pose } from '../../rigging/rig';
import { type Expression, reach } from './railwayman';

type Point = readonly [x: number, y: number];
type Stance = {
  body?: BonePose;
  face?: BonePose;
  cap?: BonePose;
  /** How far the ears hang, in degrees. */
  ears?: number;
  /** Where the paws are. */
  left?: Point;
  right?: Point;
};

/** Above the edge of the engine's cab, which hides all below: there he holds on. */
const EDGE = { left: [-138, -234], right: [138, -234] } as const;

const driving = ({ body = {}, face = {}, cap = {}, ears = 0, ...paws }: Stance = {}): Pose => ({
  body,
  face,
  cap,
  earL: { rot: -ears },
  earR: { rot: ears },
  antlerL: { rot: -ears * 0.15 },
  antlerR: { rot: ears * 0.15 },
  ...reach('armL', paws.left ?? EDGE.left, body),
  ...reach('armR', paws.right ?? EDGE.right, body),
});

/** The handle of the lever when it leans by so many degrees. */
const handle = (lean: number): Point => [
  214 + 226 * Math.sin((lean * Math.PI) / 180),
  8 - 226 * Math.cos((lean * Math.PI) / 180),
];

const switching = (lean: number, { body = {}, face = {}, cap = {}, ears = 0, left }: Stance = {}): Pose => ({
  body,
  face,
  cap,
  earL: { rot: -ears },
  earR: { rot: ears },
  lever: { rot: lean },
  ...reach('leverArmR', handle(lean), body),
  ...(left ? reach('leverArmL', left, body) : { leverArmL: {} }),
});

type Look = readonly [time: number, picture: Expression];

const blink = (time: number, then: Expression): Look[] => [
  [time, 'shut'],
  [time + 0.13, then],
];

/** He looks at the child, back at his wagons and ahead; the pointsman leans on his lever. */
const idleAt = (time: number, stance: Stance, lean = 4): Key => [
  time,
  { ...switching(lean, stance), ...driving(stance) },
];
const idle: Animation = {
  seconds: 4.8,
  isLoop: true,
  keys: [
    idleAt(0, {}),
    idleAt(0.8, { body: { sx: 0.99, sy: 1.016 }, ears: -2 }),
    idleAt(1.5, { body: { sx: 1.006, sy: 0.99 } }),
    idleAt(
      2,
      { body: { rot: -3, sx: 0.995, sy: 1.01 }, face: { x: -11, y: -2 }, cap: { rot: -2 }, ears: -3 },
      6,
    ),
    idleAt(2.9, { body: { rot: -3 }, face: { x: -11 }, cap: { rot: -2 } }, 5),
    idleAt(3.4, { body: { rot: 2.5, sx: 0.995, sy: 1.01 }, face: { x: 10, y: -2 }, cap: { rot: 2 } }, 3),
    idleAt(4.2, { body: { rot: 2.5 }, face: { x: 10 }, cap: { rot: 2 } }, 3),
    idleAt(4.8, {}),
  ],
  show: {
    face: [
      [0, 'calm'],
      ...blink(0.7, 'calm'),
      ...blink(1.66, 'back'),
      ...blink(3.02, 'ahead'),
      ...blink(4.4, 'calm'),
    ],
  },
};

/** The wind takes his ears and nearly his cap; he throws up his paws and cheers. */
const windy = (time: number, up: number, lean: number): Key => [
  time,
  driving({
    body: { rot: -8 + lean, y: -44 - up * 8, sy: 1 + up * 0.025, sx: 1 - up * 0.015 },
    face: { x: 4 },
    cap: { rot: -9 - lean * 2, y: -4 - up * 5 },
    left: [-262 - up * 8, -310 - up * 24],
    right: [158 + up * 10, -400 - up * 20],
  }),
];
const flapping: Key[] = [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => [
  i * 0.1,
  {
    earL: { rot: -26 + (i % 2) * 12 },
    earR: { rot: -40 + (i % 2) * 14 },
    antlerL: { rot: -5 },
    antlerR: { rot: -5 },
  },
]);
const withoutEars = ([time, { earL, earR, antlerL, antlerR, ...pose }, ease]: Key): Key => [time, pose, ease];
const speeding: Animation = {
  seconds: 0.8,
  isLoop: true,
  isStiff: true,
  keys: [
    ...[windy(0, 0, 0), windy(0.2, 1, -2), windy(0.4, 0, 0), windy(0.6, 1, 2), windy(0.8, 0, 0)].map(
      withoutEars,
    ),
    ...flapping,
  ],
  show: { face: [[0, 'glad']] },
};

const wave: Animation = {
  seconds: 2.2,
  keys: [
    [0, driving()],
    [0.16, driving({ body: { y: 12, sx: 1.03, sy: 0.95 }, ears: 6 })],
    [0.42, driving({ body: { y: -58, rot: 4, sx: 0.98, sy: 1.03 }, left: [-214, -330], ears: -8 }), 'over'],
    ...[0, 1, 2, 3, 4].map(
      (i): Key => [
        0.62 + i * 0.2,
        driving({
          body: { y: -54, rot: i % 2 ? 5 : 2 },
          cap: { rot: i % 2 ? 2 : -1 },
          left: i % 2 ? [-236, -316] : [-160, -366],
        }),
      ],
    ),
    [1.72, driving({ body: { y: -50, rot: 2 }, left: [-190, -350] })],
    [1.98, driving({ body: { y: 6, sx: 1.02, sy: 0.975 }, ears: 5 })],
    [2.2, driving()],
  ],
  show: { face: [[0, 'calm'], [0.2, 'glad'], ...blink(1.78, 'calm')] },
};

/** Steam lifts his cap; it comes down askew, and he sets it right. */
const hat_pop: Animation = {
  seconds: 2.4,
  keys: [
    [0, driving()],
    [0.2, driving({ body: { y: 10, sx: 1.03, sy: 0.95 }, cap: { y: 5 }, ears: 8 })],
    [0.34, driving({ body: { y: -14, sx: 0.97, sy: 1.05 }, cap: { y: -70, rot: 8 }, ears: -10 }), 'out'],
    [0.62, driving({ body: { y: -16, sx: 0.99, sy: 1.02 }, cap: { y: -138, rot: 26 }, ears: -6 }), 'out'],
    [0.9, driving({ body: { y: -10 }, cap: { y: -20, rot: -8 } }), 'in'],
    [0.98, driving({ body: { y: 14, sx: 1.04, sy: 0.94 }, cap: { x: 8, y: 4, rot: 13 }, ears: 12 }), 'out'],
    [1.16, driving({ body: { y: -4, sx: 0.99, sy: 1.01 }, cap: { x: 8, y: 0, rot: 12 } })],
    [1.4, driving({ body: { y: -30, rot: -2 }, cap: { x: 8, y: 0, rot: 12 }, right: [150, -378] })],
    [1.56, driving({ body: { y: -30, rot: 1 }, cap: { rot: -3 }, right: [132, -398] }), 'over'],
    [1.86, driving({ body: { y: -30 }, cap: {}, right: [134, -394] })],
    [2.16, driving({ body: { y: 4, sy: 0.985 } })],
    [2.4, driving()],
  ],
  show: { face: [[0, 'calm'], [0.3, 'up'], ...blink(0.96, 'calm'), [1.5, 'glad'], ...blink(1.98, 'calm')] },
};

const clapping = (time: number, isTogether: boolean, lift: number): Key => [
  time,
  driving({
    body: { y: -66 - lift, sx: isTogether ? 1.02 : 0.99, sy: isTogether ? 0.985 : 1.02 },
    cap: { y: isTogether ? 2 : -7 },
    left: isTogether ? [-18, -246 - lift] : [-206, -296 - lift],
    right: isTogether ? [18, -246 - lift] : [206, -296 - lift],
    ears: isTogether ? 6 : -6,
  }),
];
const clap: Animation = {
  seconds: 2,
  keys: [
    [0, driving()],
    [0.14, driving({ body: { y: 14, sx: 1.04, sy: 0.94 }, ears: 8 })],
    clapping(0.36, false, 10),
    ...[0, 1, 2, 3, 4].flatMap((i): Key[] => [
      clapping(0.48 + i * 0.22, true, i % 2 ? 8 : 0),
      clapping(0.59 + i * 0.22, false, i % 2 ? 12 : 4),
    ]),
    [1.76, driving({ body: { y: 8, sx: 1.02, sy: 0.97 }, ears: 5 })],
    [2, driving()],
  ],
  show: { face: [[0, 'calm'], [0.16, 'glad'], ...blink(1.7, 'calm')] },
};

/** His cap slides over his eyes; he shakes his head, peeps out and takes heart again. */
const sorry = { y: 22, sx: 1.03, sy: 0.95 };
const incorrect: Animation = {
  seconds: 2.4,
  keys: [
    [0, driving()],
    [0.18, driving({ body: { y: -16, sx: 0.98, sy: 1.03 }, ears: -12 })],
    [0.5, driving({ body: sorry, cap: { y: 50, rot: 3 }, ears: 34 }), 'over'],
    [
      0.72,
      driving({
        body: { ...sorry, rot: -3 },
        face: { x: -12, y: 4 },
        cap: { x: -8, y: 50, rot: -2 },
        ears: 36,
      }),
    ],
    [
      0.98,
      driving({ body: { ...sorry, rot: 3 }, face: { x: 12, y: 4 }, cap: { x: 8, y: 50, rot: 5 }, ears: 36 }),
    ],
    [1.2, driving({ body: sorry, face: { y: 3 }, cap: { y: 50, rot: 3 }, ears: 34 })],
    [1.44, driving({ body: { y: 8 }, cap: { y: 6, rot: 3 }, ears: 26, right: [128, -330] }), 'over'],
    [1.84, driving({ body: { y: 8 }, cap: { y: 4, rot: 2 }, ears: 24, right: [128, -328] })],
    [2.16, driving({ body: { y: -6, sx: 0.99, sy: 1.015 }, ears: -4 })],
    [2.4, driving()],
  ],
  show: { face: [[0, 'calm'], [0.2, 'sad'], ...blink(2.02, 'calm')] },
};

/** He swings back, throws his whole weight on the lever, holds it and lets it come home. */
const lever_pull: Animation = {
  seconds: 2.6,
  keys: [
    [0, switching(4)],
    [
      0.3,
      switching(-5, { body: { rot: -7, sx: 1.02, sy: 0.96 }, face: { x: 8 }, left: [-214, -100], ears: 8 }),
    ],
    [
      0.42,
      switching(-5, { body: { rot: -8, sx: 1.02, sy: 0.95 }, face: { x: 8 }, left: [-216, -100], ears: 8 }),
    ],
    [
      0.66,
      switching(25, {
        body: { rot: 13, sx: 0.98, sy: 1.03 },
        face: { x: 12 },
        cap: { rot: 7 },
        left: [-170, -250],
      }),
      'over',
    ],
    [1.3, switching(24, { body: { rot: 12 }, face: { x: 12 }, cap: { rot: 4 }, left: [-174, -240] })],
    [1.8, switching(8, { body: { rot: 2, sy: 0.985 }, left: [-200, -90] })],
    [2.2, switching(3, { body: { rot: -1, sy: 1.01 } })],
    [2.6, switching(4)],
  ],
  show: { face: [[0, 'calm'], [0.1, 'ahead'], ...blink(0.62, 'glad'), [1.5, 'calm'], ...blink(2.1, 'calm')] },
};

export const RAILWAYMAN_MOVES = { idle, speeding, wave, hat_pop, clap, incorrect, lever_pull };

/** The driver as still pictures show him. */
export const AT_THE_EDGE = {
  driving: { pose: driving(), face: 'ahead' },
  watching: { pose: driving({ body: { rot: -3 }, face: { x: -8 } }), face: 'back' },
} satisfies Record<string, { pose: Pose; face: Expression }>;
