import type { Animation, Key } from '../../rigging/animation';
import type { Pose } from '../../rigging/rig';
import { PLANET_VIEWS } from './figure';

// The body moves on one track, the staff's planet on a second and the eyelids on a third: none may touch the others'.

type Stance = {
  /** Degrees of the head and the body. */
  head?: number;
  lean?: number;
  squash?: number;
  look?: readonly [number, number];
  /** Degrees by which the free hand is raised, and by which it waves. */
  hand?: number;
  wave?: number;
  /** How far the free arm is bent towards the viewer, 0 to 1: it looks shorter. */
  bent?: number;
  /** How far the free arm begins beside the beard. */
  aside?: number;
  /** How far the staff is lifted, and how far it leans. */
  staff?: readonly [number, number];
  brows?: number;
};

function pose({
  head = 0,
  lean = 0,
  squash = 0,
  look = [0, 0],
  hand = 0,
  wave = 0,
  bent = 0,
  aside = 0,
  staff = [0, 0],
  brows = 0,
}: Stance): Pose {
  const [lift, tilt] = staff;
  // the staff stays upright however its arm turns
  const arm = -lift * 0.42;
  const short = 1 - 0.4 * bent;
  return {
    body: { rot: lean, sx: 1 + squash * 0.6, sy: 1 - squash },
    head: { rot: head, sy: 1 + squash * 0.5 },
    face: { x: look[0] * 14, y: look[1] * 8 },
    brows: { y: -brows },
    armL: { rot: hand, x: -0.3 * Math.max(0, hand) - aside, sx: short, sy: short },
    handL: { rot: wave, sx: 1 / short, sy: 1 / short },
    armR: { rot: arm },
    staff: { rot: tilt - arm - lean },
  };
}

const at = (time: number, stance: Stance, ease?: Key[2]): Key => [time, pose(stance), ease];
const every = (from: number, gap: number, stances: readonly Stance[]) =>
  stances.map((stance, i) => at(from + i * gap, stance));

/** The mouth moves as long as he speaks. */
const talking = (...spells: readonly (readonly [from: number, to: number])[]) =>
  spells.flatMap(([from, to]) => [
    ...Array.from(
      { length: Math.floor((to - from) / 0.15) },
      (_, i) => [from + i * 0.15, ['small', 'wide', 'calm'][i % 3] ?? 'calm'] as const,
    ),
    [to, 'calm'] as const,
  ]);

const HAND = { sleeveL: 'head', handL: 'head' };
const handInFront = (from: number, to: number): Animation['order'] => [
  [from, HAND],
  [to, {}],
];

const Idle: Animation = {
  seconds: 4.8,
  isLoop: true,
  keys: [
    at(0, {}),
    at(1.2, { squash: -0.014, head: 1 }),
    at(2.4, { head: 2, look: [0.2, 0] }),
    at(3.6, { squash: -0.014, head: -1 }),
    at(4.8, {}),
  ],
};

const greeting: Stance = { hand: 52, head: -5, lean: -2, brows: 10 };
const inviting: Stance = { hand: 14, head: 5, lean: 3, look: [0.8, -0.2], staff: [18, 8], brows: 6 };
const welcome: Animation = {
  seconds: 11,
  keys: [
    at(0.25, { squash: 0.05, hand: -10 }),
    at(0.55, greeting, 'over'),
    ...every(
      0.8,
      0.22,
      [0, 1, 2, 3, 4, 5].map((i) => ({ ...greeting, wave: i % 2 ? 24 : -20, hand: i % 2 ? 56 : 46 })),
    ),
    at(2.3, { hand: 6, head: 2 }),
    at(3.9, { head: -3, look: [-0.3, 0] }),
    at(4.3, { hand: 26, head: 4, lean: 2, brows: 8 }),
    at(5, { hand: 10, head: -3, look: [-0.5, 0.2] }),
    at(5.7, { hand: 24, head: 3, brows: 6 }),
    at(6.6, { head: 0 }),
    at(7.6, {}),
    at(8, inviting, 'over'),
    at(9.6, { ...inviting, head: 3 }),
    at(10.2, { squash: 0.03, head: 4 }),
    at(11, {}),
  ],
  order: handInFront(0.4, 2.1),
  show: {
    mouth: talking([0.7, 1.9], [4.1, 5.9], [7.9, 9.6]),
    eyes: [
      [0, 'open'],
      [0.5, 'glad'],
      [1.5, 'open'],
      [8, 'right'],
      [9.8, 'open'],
    ],
  },
  events: [
    [0.6, 'showSpeechBubble'],
    [4.1, 'Praise'],
    [7.9, 'Select'],
  ],
};

/** Praise begins with a word and a gesture of its own. */
const praise = (seconds: number, keys: Key[], more: Partial<Animation> = {}): Animation => ({
  seconds,
  keys: [...keys, at(seconds, {})],
  events: [[0.4, 'showSpeechBubble']],
  ...more,
  show: {
    mouth: talking([0.4, seconds - 0.9]),
    eyes: [
      [0, 'open'],
      [0.35, 'glad'],
      [seconds - 0.8, 'open'],
    ],
    ...more.show,
  },
});

const praise1 = praise(
  3.2,
  [
    at(0.18, { squash: 0.06 }),
    at(0.42, { squash: -0.04, hand: 50, staff: [40, 0], brows: 12 }, 'over'),
    ...every(
      0.75,
      0.24,
      [0, 1, 2, 3, 4, 5].map((i) => ({
        hand: i % 2 ? 54 : 42,
        staff: [i % 2 ? 44 : 26, 0] as const,
        head: i % 2 ? 5 : -5,
        brows: 10,
      })),
    ),
    at(2.5, { hand: 10 }),
  ],
  { order: handInFront(0.3, 2.4) },
);
const praise2 = praise(3, [
  ...every(
    0.25,
    0.3,
    [0, 1, 2, 3, 4, 5, 6].map((i) => ({
      head: i % 2 ? 7 : -1,
      look: [0, i % 2 ? 0.6 : -0.2] as const,
      squash: i % 2 ? 0.03 : -0.01,
      hand: 12,
      brows: 8,
    })),
  ),
]);
const praise3 = praise(
  3.2,
  [
    at(0.2, { squash: 0.05 }),
    at(0.5, { lean: -6, head: 8, hand: 58, brows: 12 }, 'over'),
    at(1.1, { lean: 6, head: -8, hand: 46, wave: 20, staff: [30, 10], brows: 12 }),
    at(1.7, { lean: -6, head: 8, hand: 58, wave: -10, brows: 12 }),
    at(2.3, { lean: 0, hand: 20 }),
  ],
  { order: handInFront(0.3, 2.3) },
);
/** A deep bow. */
const praise4 = praise(3.2, [
  at(0.35, { squash: -0.03, hand: 20, head: -4 }),
  at(0.9, { squash: 0.1, lean: -3, head: -13, hand: -14, look: [0, 1] }),
  at(1.6, { squash: 0.1, lean: -3, head: -12, hand: -14, look: [0, 1] }),
  at(2.2, { squash: -0.02, hand: 18, head: -3 }),
]);

const thinking: Stance = { bent: 0.7, aside: 44, head: 4, look: [0.4, -0.8] };
/** Strokes his beard and thinks. */
const loiter1: Animation = {
  seconds: 4,
  keys: [
    at(0.25, { hand: -50, bent: 1, aside: 44, head: 2, look: [0.2, -0.4] }),
    at(0.55, { ...thinking, hand: -120 }),
    ...every(
      0.9,
      0.4,
      [0, 1, 2, 3, 4].map((i) => ({
        ...thinking,
        hand: i % 2 ? -112 : -132,
        brows: i % 2 ? 6 : 0,
      })),
    ),
    at(2.9, { hand: -50, bent: 1, aside: 44, head: 2 }),
    at(3.3, { hand: 4 }),
    at(4, {}),
  ],
  order: [
    [0.15, { sleeveL: 'moustache', handL: 'moustache' }],
    [3.1, {}],
  ],
  show: {
    eyes: [
      [0, 'open'],
      [0.4, 'up'],
      [3, 'open'],
    ],
  },
};
/** Admires his planet. */
const loiter2: Animation = {
  seconds: 4,
  keys: [
    at(0.5, { head: 9, look: [0.9, -0.3], staff: [26, 4] }),
    at(1.6, { head: 11, look: [0.9, -0.4], staff: [34, 6], brows: 10 }),
    at(2.8, { head: 9, look: [0.9, -0.3], staff: [24, 3] }),
    at(4, {}),
  ],
  show: {
    eyes: [
      [0, 'open'],
      [0.3, 'right'],
      [3.2, 'open'],
    ],
  },
};
/** Nods off, and starts. */
const loiter3: Animation = {
  seconds: 5.4,
  keys: [
    at(1.2, { head: -9, squash: 0.03, look: [0, 0.8] }),
    at(1.6, { head: -5, squash: 0.02, look: [0, 0.6] }),
    at(3, { head: -15, squash: 0.06, lean: -2, look: [0, 1] }),
    at(3.5, { head: -16, squash: 0.06, lean: -2, look: [0, 1] }),
    at(3.66, { head: 5, squash: -0.05, hand: 30, brows: 16 }, 'out'),
    at(4.4, { head: -3, hand: 6 }),
    at(5.4, {}),
  ],
  show: {
    eyes: [
      [0, 'open'],
      [0.5, 'down'],
      [2.2, 'shut'],
      [3.6, 'open'],
    ],
  },
};
/** Looks about. */
const loiter4: Animation = {
  seconds: 4,
  keys: [
    at(0.5, { head: -6, look: [-1, 0] }),
    at(1.4, { head: -7, look: [-1, 0.1], brows: 8 }),
    at(2, { head: 6, look: [1, 0] }),
    at(3, { head: 7, look: [1, 0.1] }),
    at(4, {}),
  ],
  show: {
    eyes: [
      [0, 'open'],
      [0.3, 'left'],
      [1.7, 'right'],
      [3.4, 'open'],
    ],
  },
};
/** Taps the floor with his staff. */
const loiter5: Animation = {
  seconds: 3,
  keys: [
    ...[0.4, 1, 1.6].flatMap((time) => [
      at(time, { staff: [44, 0], squash: -0.02, head: -2 }, 'out'),
      at(time + 0.18, { staff: [0, 0], squash: 0.04, head: 3 }, 'in'),
    ]),
    at(3, {}),
  ],
};
/** Stretches his old back. */
const loiter6: Animation = {
  seconds: 3.6,
  keys: [
    at(0.5, { squash: 0.05, head: 5, hand: -8 }),
    at(1.3, { squash: -0.05, lean: -5, head: -8, hand: 60, look: [0, -0.8], brows: 8 }),
    at(2.2, { squash: -0.05, lean: -6, head: -9, hand: 62, look: [0, -0.8], brows: 8 }),
    at(2.8, { squash: 0.04, hand: 4 }),
    at(3.6, {}),
  ],
  order: handInFront(0.8, 2.6),
  show: {
    eyes: [
      [0, 'open'],
      [1, 'glad'],
      [2.5, 'open'],
    ],
  },
};

const staff_planet_loop: Animation = {
  seconds: 4,
  isLoop: true,
  isStiff: true,
  keys: [
    [0, { planet: {} }],
    [1, { planet: { rot: 5, y: -4 } }],
    [2, { planet: { y: 0 } }],
    [3, { planet: { rot: -5, y: -4 } }],
    [4, { planet: {} }],
  ],
  show: { planet: PLANET_VIEWS.map((name, i) => [(i * 4) / PLANET_VIEWS.length, name] as const) },
};

const blink = (...moments: readonly (readonly [time: number, lids: string | null])[]): Animation => ({
  seconds: (moments.at(-1)?.[0] ?? 0) + 0.02,
  isStiff: true,
  keys: [],
  show: { lids: moments },
});

export const MOVES = {
  Idle,
  welcome,
  praise1,
  praise2,
  praise3,
  praise4,
  loiter1,
  loiter2,
  loiter3,
  loiter4,
  loiter5,
  loiter6,
  staff_planet_loop,
  blink1: blink([0, 'half'], [0.04, 'shut'], [0.12, 'half'], [0.16, null]),
  blink2: blink([0, 'shut'], [0.1, null], [0.22, 'shut'], [0.32, null]),
  blink3: blink([0, 'half'], [0.12, 'shut'], [0.4, 'half'], [0.54, null]),
};
