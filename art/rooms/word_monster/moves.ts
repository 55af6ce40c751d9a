import type { Animation, Key } from '../../rigging/animation';
import { SCRAPS } from './figure';
import { at, faces, type Stance } from './stance';

/** Both hands beat on the table beside the plate. */
const onTable: Stance = { left: [-300, 4], right: [-150, 4] };
/** Over the plate, with a mouth as wide as the word that lies there. */
const over: Stance = { ...onTable, move: [-66, 10], lean: -21, squash: 0.03, lift: 30 };

/** It sees the word, gasps, beats on the table and has it. */
const bite: readonly Key[] = [
  at(0, {}),
  at(0.12, { squash: 0.05, look: [-0.7, 0.6], left: [0, 4], right: [0, 4] }, 'out'),
  at(
    0.34,
    {
      squash: -0.06,
      lean: -3,
      look: [-0.8, 0.7],
      lift: 12,
      mouth: [1.3, 1.3],
      left: [-150, -190, 40],
      right: [40, -200, -40],
    },
    'over',
  ),
  at(0.6, {
    squash: -0.05,
    lean: -5,
    look: [-0.8, 0.8],
    lift: 12,
    mouth: [1.2, 1.3],
    left: [-160, -200, 44],
    right: [34, -210, -44],
  }),
  at(0.78, {
    squash: -0.09,
    lean: 2,
    look: [-0.8, 0.8],
    lift: 44,
    mouth: [0.9, 0.8],
    left: [-210, -240, 30],
    right: [0, -250, -30],
  }),
  at(0.9, { ...onTable, squash: 0.06, lean: -8, look: [-0.8, 0.8], lift: 46, clatter: 0 }, 'in'),
  at(0.98, { ...over, lean: -14, lift: 50, mouth: [1.12, 1.08], look: [-0.6, 0.8], clatter: 26 }, 'out'),
  at(1.1, { ...over, mouth: [1.3, 1.16], lift: 24, look: [-0.6, 0.8], clatter: 8 }, 'out'),
  at(1.2, { ...over, squash: 0.1, mouth: [1.2, 0.5], lift: 0, look: [-0.6, 0.8] }, 'in'),
  at(1.3, { left: [-120, 0], right: [-60, 0], lean: -8, move: [-24, 0], squash: 0.07, cheeks: 0.08 }, 'out'),
  at(1.46, { left: [-20, 0], right: [-8, 0], squash: -0.035, lean: 1, cheeks: 0.04 }, 'smooth'),
];

/** Chews from side to side. */
const chew = (from: number, strokes: number, gap = 0.16): Key[] =>
  Array.from({ length: strokes }, (_, i) => {
    const side = i % 2 ? -1 : 1;
    return at(from + i * gap, {
      chew: side,
      lean: side * 1.5,
      squash: i % 2 ? 0.035 : 0,
      cheeks: i % 2 ? 0.05 : -0.01,
      left: [0, i % 2 ? -3 : 0],
      right: [0, i % 2 ? 0 : -3],
    });
  });

const WAYS = [
  [-210, -250],
  [170, -290],
  [-110, -340],
  [260, -230],
  [70, -360],
  [-290, -170],
] as const;

/** Scraps of the word fly up from the plate and fall. */
const scraps: readonly Key[] = SCRAPS.flatMap((name, i) => {
  const [x = 0, y = 0] = WAYS[i] ?? [];
  const start = 1.2 + (i % 3) * 0.07;
  const point = (time: number): Key => {
    const place = {
      x: x * time * 1.5,
      y: y * time * 1.5 + 640 * time * time,
      rot: 420 * time * Math.sign(x),
    };
    return [start + time, { [name]: place }, 'even'];
  };
  return [
    [0, { [name]: {} }],
    [start, { [name]: {} }, 'jump'],
    ...[0.12, 0.24, 0.36, 0.48, 0.6, 0.7].map(point),
  ] satisfies Key[];
});
const flying: NonNullable<Animation['show']> = Object.fromEntries(
  SCRAPS.map((name, i) => {
    const start = 1.2 + (i % 3) * 0.07;
    return [
      name,
      [
        [start, `scrap${i % 3}`],
        [start + 0.7, null],
      ],
    ];
  }),
);

const biting = [
  [0, 'calm'],
  [0.2, 'amazed'],
  [0.7, 'greedy'],
  [1.2, 'chewing'],
] as const;

/** The wide open mouth passes over its arms. */
const order: Animation['order'] = [
  [0.92, { armL: 'plate', armR: 'plate' }],
  [1.26, {}],
];

/** Something in it turns over: its body wobbles. */
const wobble = (from: number, strokes: number): Key[] =>
  Array.from({ length: strokes }, (_, i) => {
    const strength = 0.05 - i * 0.004;
    return at(from + i * 0.11, {
      squash: i % 2 ? strength : -strength,
      lean: i % 2 ? 1.6 : -1.6,
      look: [0, 0.9],
      face: [0, i % 2 ? 3 : 0],
    });
  });

const fallen: Stance = { squash: 0.2, face: [0, 14], left: [-60, 6, -8], right: [24, 6, 8] };
const eatWord1: Animation = {
  seconds: 5.1,
  order,
  keys: [
    ...bite,
    ...scraps,
    ...chew(1.58, 3),
    at(2.06, { squash: -0.02, look: [0, 0] }),
    ...wobble(2.22, 8),
    at(3.16, { squash: -0.07, left: [0, -50, 8], right: [0, -50, -8], look: [0, -0.3] }),
    at(3.3, { ...fallen, clatter: 0 }, 'in'),
    at(3.38, { ...fallen, squash: 0.17, clatter: 16 }, 'out'),
    at(3.5, { ...fallen, clatter: 0 }),
    at(3.75, fallen),
    // whimpers
    at(3.95, { ...fallen, squash: 0.15, look: [-0.5, 0.5], mouth: [0.8, 1] }, 'out'),
    at(4.1, { ...fallen, squash: 0.165, look: [-0.5, 0.5], mouth: [0.7, 0.9], lean: -1.2 }),
    at(4.25, { ...fallen, squash: 0.15, look: [-0.5, 0.5], mouth: [0.8, 1], lean: 1.2 }),
    at(4.4, { ...fallen, squash: 0.16, look: [0.2, 0.6], mouth: [0.75, 1] }),
    at(4.82, { squash: -0.03 }),
    at(5.1, {}),
  ],
  show: {
    ...faces(
      [
        ...biting,
        [1.98, 'doubting'],
        [2.2, 'queasy'],
        [3.26, 'squeezed'],
        [3.8, 'sorry'],
        [4.62, 'thinking'],
        [4.86, 'calm'],
      ],
      4.6,
    ),
    ...flying,
  },
};

const eatWord2: Animation = {
  seconds: 5.2,
  order,
  keys: [
    ...bite,
    ...scraps,
    ...chew(1.58, 7),
    at(2.74, { squash: 0.05 }),
    at(2.9, { squash: -0.06, face: [0, -6] }, 'out'),
    at(3.06, { look: [0.6, -0.7], lean: 3, left: [0, -34, 6] }),
    // tries the taste: a finger here, a finger there
    at(3.2, { look: [0.6, -0.7], lean: 4, right: [0, -36, -6] }, 'in'),
    at(3.4, { look: [-0.6, -0.7], lean: -4 }, 'in'),
    at(3.62, { look: [-0.6, -0.7], lean: -4 }),
    at(3.98, { squash: -0.08, look: [0, -0.2], left: [-90, -170, 26], right: [30, -180, -26] }, 'out'),
    at(4.2, { squash: 0.1, lift: 6, clatter: 0 }, 'in'),
    at(4.3, { squash: 0.06, lift: 8, clatter: 20 }, 'out'),
    at(4.42, { squash: -0.03, lift: 8, lean: 2 }),
    at(4.6, { squash: 0.02, lift: 8, lean: -2 }),
    at(4.85, { lift: 6 }),
    at(5.2, {}),
  ],
  show: {
    ...faces([...biting, [2.82, 'gulping'], [3, 'thinking'], [4.16, 'happy'], [4.95, 'calm']], 3.5),
    ...flying,
  },
};

const blissful: Stance = { squash: 0.1, lean: 5, face: [4, -4], left: [30, 6], right: [14, 6] };
const cheering = (way: number): Stance => ({
  squash: -0.06,
  lean: way * 4,
  lift: 14,
  left: [-150 + way * 16, -230, 34],
  right: [46 + way * 16, -236, -34],
});
const eatWord3: Animation = {
  seconds: 5,
  order,
  keys: [
    ...bite,
    ...scraps,
    ...chew(1.58, 5),
    at(2.42, { squash: 0.05 }),
    at(2.56, { squash: -0.07, face: [0, -6] }, 'out'),
    at(2.76, { squash: -0.08, lean: 2, face: [0, -8] }),
    // sinks back with a sigh
    at(3.16, { ...blissful, mouth: [0.8, 0.8] }, 'out'),
    at(3.3, { ...blissful, squash: 0.13 }),
    at(3.46, { ...cheering(0), move: [0, -26] }, 'out'),
    at(3.62, { ...cheering(-1), squash: 0.02 }, 'in'),
    at(3.8, { ...cheering(1), move: [0, -14] }, 'out'),
    at(3.98, { ...cheering(-1), squash: 0.02 }, 'in'),
    at(4.16, cheering(1), 'out'),
    at(4.42, { squash: 0.07, lift: 8, clatter: 0 }, 'in'),
    at(4.52, { squash: 0.02, lift: 8, clatter: 12 }, 'out'),
    at(4.64, { squash: -0.02, lift: 6 }),
    at(5, {}),
  ],
  show: {
    ...faces([...biting, [2.46, 'gulping'], [2.74, 'sighing'], [3.36, 'happy'], [4.8, 'calm']]),
    ...flying,
  },
};

/** Hungry, but patient: its fingers are less so. */
const drumming: Stance = { squash: -0.012, lean: -2, look: [-0.7, 0.7], face: [-3, 0] };
const idle1: Animation = {
  seconds: 5.6,
  isLoop: true,
  keys: [
    at(0, {}),
    at(1.1, { squash: -0.026, face: [0, -2] }),
    at(2.2, { squash: 0.008, lean: 1 }),
    at(2.7, drumming, 'out'),
    ...[0, 1, 2, 3].flatMap((i) => [
      at(2.86 + i * 0.2, { ...drumming, left: [0, -13, 4] }, 'out'),
      at(2.95 + i * 0.2, { ...drumming, left: [0, 2], squash: -0.016 }, 'in'),
    ]),
    at(4.1, { ...drumming, squash: -0.026 }),
    at(4.6, { look: [0, -0.1], squash: 0.006 }),
    at(5.6, {}),
  ],
  show: faces([[0, 'calm']], 1.9, 2.5, 4.36),
};

/** Where is the food? */
const idle2: Animation = {
  seconds: 3.4,
  keys: [
    at(0, {}),
    at(0.2, { squash: 0.04, look: [0, 0.4] }, 'out'),
    at(0.55, { squash: -0.05, lean: -8, face: [-12, -4], look: [-1, -0.1], left: [-30, 0] }, 'over'),
    at(1.15, { squash: -0.05, lean: -8, face: [-12, -4], look: [-1, 0.1], left: [-30, 0] }),
    at(1.35, { squash: 0.02, look: [0, 0.5] }),
    at(1.7, { squash: -0.05, lean: 8, face: [12, -4], look: [1, -0.1], right: [16, 0] }, 'over'),
    at(2.25, { squash: -0.05, lean: 8, face: [12, -4], look: [1, 0.1], right: [16, 0] }),
    at(2.6, { squash: 0.05, look: [-0.6, 0.8] }),
    at(2.95, { squash: -0.02, look: [0, 0] }),
    at(3.4, {}),
  ],
  show: faces(
    [
      [0, 'calm'],
      [0.3, 'thinking'],
      [2.7, 'calm'],
    ],
    1.28,
    2.52,
  ),
};

const scratching = (down: number): Stance => ({
  lean: 5,
  look: [0.7, -0.8],
  face: [4, 0],
  right: [8, -300 + down, -66],
});
const idle3: Animation = {
  seconds: 3.2,
  keys: [
    at(0, {}),
    at(0.16, { squash: 0.03, right: [0, 4] }, 'out'),
    at(0.5, scratching(0), 'over'),
    ...Array.from({ length: 10 }, (_, i) => at(0.66 + i * 0.13, scratching(i % 2 ? 0 : 30))),
    at(2.2, { lean: 2, look: [0, 0.2], right: [20, -120, -30] }),
    at(2.5, { squash: 0.04, right: [0, 4] }, 'in'),
    at(2.72, { squash: -0.02 }),
    at(3.2, {}),
  ],
  show: faces(
    [
      [0, 'calm'],
      [0.4, 'thinking'],
      [2.1, 'calm'],
    ],
    2.05,
  ),
};

export const MOVES = { idle1, idle2, idle3, eatWord1, eatWord2, eatWord3 };
