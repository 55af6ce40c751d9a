// What the penguins do. A track never moves the bones of another one: the last pose of each stays while others play.
import type { Animation, Ease, Key } from '../../rigging/animation';
import type { Pose } from '../../rigging/rig';
import { INTRO_SECONDS, intro, PAN_SECONDS, pan } from './camera';
import { blinks, lasting, loops, moves, sfx, stays, vfx } from './cast';
import { ASIDE, captain, gunner, loader, lookout } from './ship';

type Pictures = readonly (readonly [time: number, picture: string | null])[];

/** A beak that opens and closes while its owner speaks. */
const talking = (...lines: (readonly [from: number, to: number])[]): Pictures => [
  [0, null],
  ...lines.flatMap(([from, to]) => {
    const count = Math.round((to - from) / 0.17);
    return Array.from(
      { length: count + (count % 2) },
      (_, i) => [from + i * 0.17, i % 2 ? null : 'glad'] as const,
    );
  }),
];

/** Crouch, jump, land and settle; the poses are those on the ground, in the air and before it all. */
const jump = (
  time: number,
  height: number,
  ground: Pose,
  air: Pose = ground,
  crouched: Pose = ground,
): Key[] => {
  const squashed = (pose: Pose, flat: number): Pose => ({
    ...pose,
    body: { ...pose.body, sx: 1 + flat * 0.7, sy: 1 - flat },
  });
  return [
    [time + 0.13, { ...squashed(crouched, 0.09), root: { y: 0 } }, 'out'],
    [
      time + 0.33,
      { ...squashed(air, -0.05), root: { y: -height }, footL: { rot: 16 }, footR: { rot: -16 } },
      'out',
    ],
    [time + 0.53, { ...squashed(ground, 0.07), root: { y: 0 }, footL: {}, footR: {} }, 'in'],
    [time + 0.7, { ...squashed(ground, -0.02), root: { y: 0 }, footL: {}, footR: {} }],
    [time + 0.85, { ...ground, body: ground.body ?? {}, root: { y: 0 } }],
  ];
};

// ---- the poses between which everyone moves; those of idling begin and end all others

const SPY: Pose = { body: { rot: -5 }, wingR: { rot: -112 }, wingL: {} };
const SCRUB: Pose = { body: { rot: 4 }, wingR: { rot: -38 }, wingL: { rot: 8 } };
const STAND: Pose = { body: {}, wingL: {}, wingR: {} };
const ORDER: Pose = { body: { rot: 5 }, wingR: { rot: -98 }, wingL: { rot: 12 } };
const SALUTE: Pose = { body: { rot: -3 }, wingL: { rot: 146 }, wingR: { rot: -14 } };
const DUCKED: Pose = { body: { y: 60, sy: 0.94, sx: 1.04 }, wingR: { rot: -30 }, wingL: { rot: 30 } };
const CHEER: Pose = { body: {}, wingL: { rot: 128 }, wingR: { rot: -128 } };
/** The captain's hat is wide, and flies. */
const HOORAY: Pose = { body: {}, wingL: { rot: 104 }, wingR: { rot: -104 }, hat: {} };
const HATS_OFF: Pose = { ...HOORAY, hat: { y: -62, rot: 12 } };
const SHRUG: Pose = { body: { rot: -5 }, wingL: { rot: 58 }, wingR: { rot: -58 } };
const SLUMP: Pose = {
  body: { sx: 1.05, sy: 0.92 },
  wingL: { rot: -12 },
  wingR: { rot: 12 },
  hat: { y: 8, rot: 12 },
};

// while the word lies open
const AWAY = { y: 190 }; // the ruler
const WIDE = { sy: 1.27 }; // the hold, so that the tallest letters fit in
const TALL = { y: -36, sy: 1.95 }; // behind the right word, too, which stands above the child's own
const open = (seconds: number) => [...stays('ruler', seconds, AWAY), ...stays('hold', seconds, TALL)];

const pegs_idle = loops(4.8, {
  keys: [
    ...captain.keys(
      [0, STAND],
      [1.2, { ...STAND, body: { sx: 0.99, sy: 1.018 }, wingL: { rot: 5 }, wingR: { rot: -5 } }],
      [2.4, { ...STAND, body: { rot: 3 } }],
      [3.6, { ...STAND, body: { rot: 3, sx: 0.99, sy: 1.018 }, wingL: { rot: 5 }, wingR: { rot: -5 } }],
      [4.8, STAND],
    ),
    ...gunner.keys(
      ...Array.from(
        { length: 5 },
        (_, i): Key => [i * 0.6, i % 2 ? { ...SCRUB, wingR: { rot: -12 }, body: { rot: -2 } } : SCRUB],
      ),
      [3, { ...SCRUB, wingR: { rot: -8 }, body: { rot: -3, sy: 1.02 } }],
      [4.2, { ...SCRUB, wingR: { rot: -8 }, body: { rot: -3, sy: 1.02 } }],
      [4.8, SCRUB],
    ),
    ...lookout.keys(
      [0, SPY],
      [1.5, { ...SPY, body: { rot: -3 } }],
      [2.3, { ...SPY, body: { rot: 8 } }],
      [3.9, { ...SPY, body: { rot: 6 } }],
      [4.8, SPY],
    ),
    ...moves('curtain', [0, {}], [2.2, { rot: -1.2, sx: 1.03 }], [4.8, {}]),
  ],
  show: {
    ...captain.show({
      eyes: [[0, 'open'], ...blinks('open', 1.1), [2.2, 'right'], ...blinks('right', 3.4), [4.5, 'open']],
    }),
    ...gunner.show({
      held: [[0, 'brush']],
      eyes: [[0, 'down'], [2.8, 'open'], ...blinks('open', 3.5), [4.4, 'down']],
    }),
    ...lookout.show({ glass: [[0, 'glass']], eyes: [[0, 'right'], ...blinks('right', 1.9, 4.3)] }),
  },
});

/** The lookout cannot keep still, the captain gives his orders, the gunner salutes. */
const pegs_spot_target = lasting(4.4, {
  keys: [
    ...lookout.keys(
      [0, SPY],
      [0.22, { ...SPY, body: { rot: -2, sx: 0.95, sy: 1.07 } }, 'out'],
      [0.36, { ...SPY, body: { sx: 1.06, sy: 0.92 } }],
      [0.58, { body: { rot: 7, sx: 0.97, sy: 1.04 }, wingR: { rot: -100 }, wingL: { rot: 60 } }, 'over'],
      ...[0.8, 1.02, 1.24, 1.46].map(
        (time, i): Key => [
          time,
          { body: { rot: 7, y: i % 2 ? -16 : 0 }, wingR: { rot: i % 2 ? -112 : -94 }, wingL: { rot: 60 } },
        ],
      ),
      [2.3, { body: { rot: 7 }, wingR: { rot: -100 }, wingL: { rot: 50 } }],
      [2.8, { ...SPY, body: { sx: 1.03, sy: 0.96 }, wingR: { rot: -60 } }],
      [3.2, SPY, 'over'],
      [4.4, SPY],
    ),
    ...captain.keys(
      [0, STAND],
      [0.6, STAND],
      [0.9, { ...STAND, body: { rot: -7, sy: 1.03 }, wingL: { rot: 14 } }, 'over'],
      [1.8, { ...STAND, body: { rot: -7 }, wingL: { rot: 14 } }],
      [2.1, { body: { rot: -3, sx: 1.06, sy: 0.92 }, wingL: { rot: -8 }, wingR: { rot: 14 } }, 'out'],
      [2.38, { ...ORDER, body: { rot: 6, sx: 0.97, sy: 1.05 } }, 'over'],
      ...[2.7, 2.95, 3.2].map(
        (time, i): Key => [
          time,
          { ...ORDER, wingR: { rot: i % 2 ? -112 : -90 }, body: { rot: i % 2 ? 2 : 6 } },
        ],
      ),
      [3.8, ORDER],
      [4.4, STAND],
    ),
    ...gunner.keys(
      [0, SCRUB],
      ...jump(0.85, 26, { ...SCRUB, wingR: { rot: -20 } }, { ...SCRUB, wingL: { rot: 70 } }),
      [2.75, { ...SCRUB, wingR: { rot: -14 }, body: {} }],
      [2.95, { body: { sx: 1.04, sy: 0.95 }, wingL: { rot: -6 }, wingR: { rot: -14 } }, 'out'],
      [3.2, SALUTE, 'over'],
      [3.85, SALUTE],
      [4.4, SCRUB],
    ),
    // the ruler snaps into its place
    ...moves('ruler', [0, { y: 18 }], [0.32, {}, 'over'], [4.4, {}]),
  ],
  show: {
    ...lookout.show({
      glass: [
        [0, 'glass'],
        [0.36, null],
        [3, 'glass'],
      ],
      eyes: [[0, 'right'], ...blinks('right', 2.3)],
      mouth: talking([0.5, 1.5]),
    }),
    ...captain.show({
      eyes: [[0, 'open'], [0.75, 'up'], [2, 'right'], ...blinks('right', 3.6), [4.1, 'open']],
      mouth: talking([2.35, 3.4]),
    }),
    ...gunner.show({
      held: [[0, 'brush']],
      eyes: [[0, 'down'], [0.9, 'open'], ...blinks('open', 2.2), [3, 'glad'], [3.9, 'down']],
    }),
  },
  events: [sfx(0.5, 'targetSpotted', { side: -0.6 }), sfx(2.3, 'loadCannons')],
});

const pegs_fire = lasting(2.6, {
  keys: [
    ...captain.keys(
      [0, STAND],
      [0.2, { body: { sx: 1.07, sy: 0.91 }, wingR: { rot: 14 }, wingL: { rot: -8 }, root: {} }, 'out'],
      [
        0.46,
        { body: { sx: 0.96, sy: 1.06 }, wingR: { rot: -116 }, wingL: { rot: 30 }, root: { y: -22 } },
        'over',
      ],
      [0.62, { body: { sy: 1.02 }, wingR: { rot: -116 }, wingL: { rot: 30 }, root: {} }, 'in'],
      [1, { body: { rot: -4 }, wingR: { rot: -122 }, wingL: { rot: 30 } }],
      [1.24, { ...ORDER, body: { rot: 9, sy: 0.97 } }, 'over'],
      [2.2, { ...ORDER, body: { rot: 7 } }],
      [2.6, ORDER],
    ),
    ...gunner.keys(
      [0, SCRUB],
      [1.2, { ...SCRUB, wingR: { rot: -14 }, body: {} }],
      [1.4, { body: { sx: 1.05, sy: 0.93 }, wingL: { rot: -6 }, wingR: { rot: -14 } }, 'out'],
      [1.62, SALUTE, 'over'],
      [2.3, SALUTE],
      [2.6, { ...CHEER, wingL: { rot: 40 }, wingR: { rot: -40 } }],
    ),
    ...lookout.keys(
      [0, SPY],
      [1.3, SPY],
      [1.5, { body: { y: -10, sy: 1.05 }, wingR: { rot: -80 }, wingL: { rot: 40 } }, 'out'],
      [1.85, DUCKED],
      [2.6, DUCKED],
    ),
  ],
  show: {
    ...captain.show({
      eyes: [[0, 'open'], [0.2, 'down'], [0.4, 'open'], ...blinks('open', 1), [1.2, 'right']],
      mouth: talking([0.4, 1.4]),
    }),
    ...gunner.show({
      held: [[0, 'brush']],
      eyes: [
        [0, 'down'],
        [1.2, 'open'],
        [1.6, 'glad'],
      ],
      mouth: talking([1.55, 2.4]),
    }),
    ...lookout.show({
      glass: [
        [0, 'glass'],
        [1.4, null],
      ],
      eyes: [
        [0, 'right'],
        [1.7, 'up'],
      ],
    }),
  },
  events: [sfx(0.4, 'pegsFire'), sfx(1.5, 'cannonResponse', { side: 0.5 })],
});

const pegs_fire_loop = loops(1.2, {
  keys: [
    ...captain.keys(
      [0, ORDER],
      [0.3, { ...ORDER, root: { y: -12 }, body: { rot: 3, sy: 1.03 } }],
      [0.6, { ...ORDER, root: {}, body: { rot: 5, sy: 0.98 } }],
      [0.9, { ...ORDER, root: { y: -12 }, body: { rot: 7, sy: 1.03 } }],
      [1.2, { ...ORDER, root: {} }],
    ),
    ...gunner.keys(
      ...[0, 0.3, 0.6, 0.9, 1.2].map(
        (time, i): Key => [
          time,
          {
            root: { y: i % 2 ? -14 : 0 },
            body: { sy: i % 2 ? 1.03 : 1 },
            wingL: { rot: i % 2 ? 64 : 40 },
            wingR: { rot: i % 2 ? -64 : -40 },
          },
        ],
      ),
    ),
    ...lookout.keys([0, DUCKED], [0.6, { ...DUCKED, body: { y: 44, sx: 1.02, sy: 0.97 } }], [1.2, DUCKED]),
  ],
  show: {
    ...captain.show({ eyes: [[0, 'right']] }),
    ...gunner.show({ held: [[0, 'brush']], eyes: [[0, 'glad']], mouth: [[0, 'glad']] }),
    ...lookout.show({ eyes: [[0, 'up']] }),
  },
});

// ---- how the crew takes the result; the word lies open meanwhile

const feedback = (keys: readonly Key[], show: Animation['show'], words: 'sunk' | 'damaged' | 'missed') =>
  lasting(3.2, {
    keys: [...keys, ...open(3.2)],
    show: show ?? {},
    events: [sfx(0.2, `${words}Prefix`), sfx(1.3, `${words}Suffix`)],
  });
const reaction = (keys: readonly Key[], show: Animation['show']) =>
  loops(2.4, { keys: [...keys, ...open(2.4)], show: show ?? {} });
const LINES = [
  [0.2, 1.1],
  [1.3, 2.3],
] as const;

const WAVING: Pose = { body: { rot: 4 }, wingR: { rot: -136 }, wingL: { rot: 60 } };
const sway = (time: number, pose: Pose, rot: number, ease?: Ease): Key => [
  time,
  { ...pose, body: { ...pose.body, rot } },
  ease,
];

const pegs_feedback_sunk = feedback(
  [
    ...captain.keys(
      [0, STAND],
      ...jump(0, 64, HOORAY, HATS_OFF, STAND),
      ...jump(0.95, 44, HOORAY, HATS_OFF),
      [2.2, HOORAY],
      ...jump(2.2, 30, HOORAY),
      [3.2, HOORAY],
    ),
    ...gunner.keys(
      [0, STAND],
      ...jump(0.15, 50, CHEER, CHEER, STAND),
      ...jump(1.1, 60, CHEER),
      ...jump(2.05, 40, CHEER),
      [3.2, CHEER],
    ),
    ...lookout.keys(
      [0, DUCKED],
      [0.35, { ...WAVING, body: { y: -18, sy: 1.05 } }, 'over'],
      ...[0.7, 1, 1.3, 1.6, 1.9, 2.2, 2.5, 2.8].map((time, i) => sway(time, WAVING, i % 2 ? 7 : -7)),
      [3.2, WAVING],
    ),
  ],
  {
    ...captain.show({
      eyes: [
        [0, 'open'],
        [0.12, 'glad'],
      ],
      mouth: [
        [0, null],
        [0.15, 'glad'],
      ],
    }),
    ...gunner.show({
      eyes: [
        [0, 'open'],
        [0.25, 'glad'],
      ],
      mouth: [
        [0, null],
        [0.25, 'glad'],
      ],
    }),
    ...lookout.show({ eyes: [[0, 'glad']], mouth: [[0, 'glad']] }),
  },
  'sunk',
);
const pegs_feedback_sunk_loop = reaction(
  [
    ...captain.keys(
      [0, HOORAY],
      ...[0.3, 0.6, 0.9, 1.2].map((time, i) => sway(time, HOORAY, i % 2 ? 0 : i ? 6 : -6)),
      ...jump(1.2, 34, HOORAY, HATS_OFF),
      [2.4, HOORAY],
    ),
    ...gunner.keys([0, CHEER], ...jump(0.1, 36, CHEER), ...jump(1.3, 36, CHEER), [2.4, CHEER]),
    ...lookout.keys(
      [0, WAVING],
      ...[0.4, 0.7, 1, 1.3, 1.6].map((time, i) => sway(time, WAVING, i % 2 ? 7 : -3)),
      [1.9, WAVING],
      [2.4, WAVING],
    ),
  ],
  Object.assign(
    {},
    ...[captain, gunner, lookout].map(({ show }) => show({ eyes: [[0, 'glad']], mouth: [[0, 'glad']] })),
  ),
);

const THINKING: Pose = { body: { rot: 4 }, wingL: { rot: -6 }, wingR: { rot: -20 } };
const pegs_feedback_crippled = feedback(
  [
    ...captain.keys(
      [0, STAND],
      [0.2, { ...STAND, body: { sx: 1.05, sy: 0.94 } }, 'out'],
      [0.5, { ...SHRUG, body: { rot: -5, sy: 1.04 }, hat: { y: -10 } }, 'over'],
      [1.3, { ...SHRUG, hat: {} }],
      [1.6, { ...SHRUG, body: { rot: 5 }, hat: {} }],
      [2.5, { ...SHRUG, body: { rot: 4 }, hat: {} }],
      [3.2, { ...THINKING, hat: {} }],
    ),
    ...gunner.keys(
      [0, STAND],
      [0.4, STAND],
      [0.7, SHRUG, 'over'],
      [1.5, SHRUG],
      [2, { ...SALUTE, wingL: { rot: 134 } }],
      ...[2.2, 2.4, 2.6].map((time, i): Key => [time, { ...SALUTE, wingL: { rot: i % 2 ? 134 : 146 } }]),
      [3.2, THINKING],
    ),
    ...lookout.keys([0, DUCKED], [0.5, SPY, 'over'], [1.6, { ...SPY, body: { rot: 6 } }], [3.2, SPY]),
  ],
  {
    ...captain.show({
      eyes: [[0, 'open'], [0.3, 'up'], ...blinks('up', 1.4), [1.6, 'right'], [2.8, 'open']],
      mouth: talking(...LINES),
    }),
    ...gunner.show({ eyes: [[0, 'open'], [0.6, 'up'], [1.9, 'open'], ...blinks('open', 2.7)] }),
    ...lookout.show({
      glass: [
        [0, null],
        [0.3, 'glass'],
      ],
      eyes: [[0, 'right']],
    }),
  },
  'damaged',
);
const pegs_feedback_crippled_loop = reaction(
  [
    ...captain.keys([0, THINKING], [1.2, { ...THINKING, body: { rot: -3, sy: 1.015 } }], [2.4, THINKING]),
    ...gunner.keys([0, THINKING], [0.9, { ...THINKING, body: { rot: -4, sy: 1.015 } }], [2.4, THINKING]),
    ...lookout.keys([0, SPY], [1.2, { ...SPY, body: { rot: 5 } }], [2.4, SPY]),
  ],
  {
    ...captain.show({ eyes: [[0, 'open'], ...blinks('open', 0.9), [1.3, 'right'], [2.2, 'open']] }),
    ...gunner.show({ eyes: [[0, 'open'], ...blinks('open', 1.6)] }),
    ...lookout.show({ glass: [[0, 'glass']], eyes: [[0, 'right']] }),
  },
);

/** Short, and then the captain is ready for the next one. */
const pegs_feedback_missed = feedback(
  [
    ...captain.keys(
      [0, STAND],
      [0.16, { ...STAND, body: { sy: 1.04 }, hat: { y: -12 } }, 'out'],
      [0.5, SLUMP, 'over'],
      [1.2, { ...SLUMP, body: { sx: 1.05, sy: 0.92, rot: 3 } }],
      [1.5, SLUMP],
      [1.8, { ...ORDER, body: { sx: 0.98, sy: 1.04 }, wingR: { rot: -114 }, hat: {} }, 'over'],
      [2.6, { ...ORDER, wingR: { rot: -114 }, hat: {} }],
      [3.2, { ...THINKING, hat: {} }],
    ),
    ...gunner.keys(
      [0, STAND],
      [0.3, STAND],
      [0.65, SLUMP, 'over'],
      [1.9, SLUMP],
      [2.3, { ...SALUTE, hat: {} }, 'over'],
      [2.8, { ...SALUTE, hat: {} }],
      [3.2, { ...THINKING, hat: {} }],
    ),
    ...lookout.keys(
      [0, DUCKED],
      [0.6, { ...SLUMP, body: { y: 12, sx: 1.03, sy: 0.95 } }],
      [1.8, { ...SLUMP, body: { y: 12, sx: 1.03, sy: 0.95 } }],
      [2.3, { ...SPY, hat: {} }, 'over'],
      [3.2, { ...SPY, hat: {} }],
    ),
  ],
  {
    ...captain.show({
      eyes: [[0, 'open'], [0.3, 'sad'], [1.55, 'open'], ...blinks('open', 2.7)],
      mouth: talking(...LINES),
    }),
    ...gunner.show({ eyes: [[0, 'open'], [0.5, 'sad'], [2, 'open'], ...blinks('open', 2.9)] }),
    ...lookout.show({
      glass: [
        [0, null],
        [2.2, 'glass'],
      ],
      eyes: [
        [0, 'up'],
        [0.5, 'sad'],
        [2.1, 'right'],
      ],
    }),
  },
  'missed',
);

/** Come on, once more! */
const CHEERING_ON: Pose = { body: {}, wingL: { rot: 30 }, wingR: { rot: -66 } };
const pegs_feedback_missed_loop = reaction(
  [
    ...captain.keys(
      [0, THINKING],
      [0.3, THINKING],
      [0.7, { ...CHEERING_ON, body: { rot: -3, sy: 1.03 } }, 'over'],
      ...[0.95, 1.2, 1.45].map(
        (time, i): Key => [
          time,
          { ...CHEERING_ON, wingR: { rot: i % 2 ? -66 : -92 }, body: { rot: i % 2 ? -3 : 2 } },
        ],
      ),
      [1.9, THINKING],
      [2.4, THINKING],
    ),
    ...gunner.keys(
      [0, THINKING],
      [0.8, THINKING],
      ...jump(0.9, 18, THINKING, { ...THINKING, wingL: { rot: 40 }, wingR: { rot: -40 } }),
      [2.4, THINKING],
    ),
    ...lookout.keys([0, SPY], [1.2, { ...SPY, body: { rot: 5 } }], [2.4, SPY]),
  ],
  {
    ...captain.show({ eyes: [[0, 'open'], ...blinks('open', 2)] }),
    ...gunner.show({ eyes: [[0, 'open'], ...blinks('open', 0.5), [1, 'glad'], [1.7, 'open']] }),
    ...lookout.show({ glass: [[0, 'glass']], eyes: [[0, 'right']] }),
  },
);

// ---- the cannons

const GUNS = [1, 2, 3, 4, 5];
const shotAt = (i: number) => +(0.6 + i * 0.28).toFixed(2);
const TAPS = ['tap1', 'tap2', 'tap3'];

const cannon_idle = loops(3, {
  isStiff: true,
  keys: [
    ...[...GUNS.map((i) => `gun${i}`), ...TAPS].flatMap((bone, i) =>
      moves(bone, [0, {}], [1 + (i % 3) * 0.3, { sx: 1.015, sy: 0.98 }], [1.8 + (i % 3) * 0.3, {}], [3, {}]),
    ),
  ],
});

const PROTECTED: Pose = { body: { sx: 1.04, sy: 0.94 }, wingL: { rot: 138 }, wingR: { rot: -138 } };
/** The ruler slides away and the letters drop in; then one cannon after another goes off, the near one last. */
const cannon_fire = lasting(3, {
  isStiff: true,
  keys: [
    ...GUNS.flatMap((gun, i) => {
      const time = shotAt(i);
      return moves(
        `gun${gun}`,
        [0, {}],
        [time - 0.22, {}],
        [time - 0.02, { sx: 1.12, sy: 0.84, rot: 3 }],
        [time + 0.06, { sx: 0.9, sy: 1.14, rot: -16, x: -9 }, 'out'],
        [time + 0.26, { sx: 1.06, sy: 0.94, rot: 4, x: 2 }],
        [time + 0.44, { sx: 0.98, sy: 1.02, rot: -1 }],
        [time + 0.6, {}],
        [3, {}],
      );
    }),
    ...loader.keys(
      [0, STAND],
      [0.34, PROTECTED, 'over'],
      ...GUNS.flatMap((_, i): Key[] => [
        [shotAt(i), { ...PROTECTED, root: {}, hat: {} }],
        [
          shotAt(i) + 0.1,
          { ...PROTECTED, root: { y: -20 }, body: { sx: 0.98, sy: 1.03 }, hat: { y: -14 } },
          'out',
        ],
        [shotAt(i) + 0.22, { ...PROTECTED, root: {}, hat: {} }, 'in'],
      ]),
      [2.1, PROTECTED],
      [2.4, { ...CHEER, root: { y: -24 } }, 'over'],
      [2.6, { ...CHEER, root: {} }, 'in'],
      [3, CHEER],
    ),
    ...moves('ruler', [0, {}], [0.3, AWAY, 'in'], [3, AWAY]),
    ...moves('hold', [0, {}], [0.34, WIDE, 'over'], [3, WIDE]),
  ],
  show: loader.show({
    eyes: [
      [0, 'open'],
      [0.3, 'shut'],
      [2.2, 'glad'],
    ],
    mouth: [
      [0, null],
      [2.2, 'glad'],
    ],
  }),
  events: [
    sfx(0.05, 'holderOpen'),
    ...GUNS.flatMap((gun, i) => [
      sfx(shotAt(i), 'cannonBlast', { loud: 60 + i * 10, side: [-0.3, -0.1, 0.1, 0.4, 0.7][i] }),
      vfx(shotAt(i), 'cannon', gun),
    ]),
  ],
});

// ---- the camera

/** Whoever speaks while the camera is on him rocks a little. */
const speaks = (bone: string, from: number, to: number) => {
  const count = Math.round((to - from) / 0.44);
  return moves(
    bone,
    [0, {}],
    [from - 0.1, {}],
    ...Array.from(
      { length: count },
      (_, i) => [from + 0.12 + i * 0.44, { sx: 0.975, sy: 1.04, rot: i % 2 ? 3 : -3 }] as const,
    ),
    ...Array.from({ length: count }, (_, i) => [from + 0.34 + i * 0.44, { sx: 1.02, sy: 0.98 }] as const),
    [to + 0.2, {}],
    [INTRO_SECONDS, {}],
  );
};
const intro_sequence = lasting(INTRO_SECONDS, {
  isStiff: true,
  keys: [...intro(1), ...speaks('captain', 0.6, 2.3), ...speaks('gunner', 3.1, 4.5)],
  show: { 'captain/talk': talking([0.6, 2.3]), 'gunner/talk': talking([3.1, 4.5]) },
  events: [sfx(0.6, 'introReride'), sfx(3.1, 'introCannon', { side: 0.3 })],
});
const pan_to_cannon_deck = lasting(PAN_SECONDS, {
  isStiff: true,
  keys: pan('deck', ASIDE),
  events: [sfx(0, 'panWhoosh')],
});
/** The deck comes up from below. */
const switch_to_main_deck = lasting(0.5, {
  isStiff: true,
  keys: moves('deck', [0, { y: 80 }], [0.3, { y: -8 }, 'out'], [0.5, {}]),
});

export const SHIP_MOVES = {
  cannon_idle,
  cannon_fire,
  pegs_idle,
  pegs_spot_target,
  pegs_fire,
  pegs_fire_loop,
  pegs_feedback_sunk,
  pegs_feedback_sunk_loop,
  pegs_feedback_crippled,
  pegs_feedback_crippled_loop,
  pegs_feedback_missed,
  pegs_feedback_missed_loop,
  intro_sequence,
  pan_to_cannon_deck,
  switch_to_main_deck,
};

export const FOREGROUND_MOVES = {
  intro_sequence: lasting(INTRO_SECONDS, { isStiff: true, keys: intro(1.25) }),
};
