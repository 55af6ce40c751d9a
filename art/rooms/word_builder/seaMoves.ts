// What the sea and the crocodiles' ship do. A track never moves the bones of another one.
import type { Animation, Key } from '../../rigging/animation';
import type { Pose } from '../../rigging/rig';
import { INTRO_SECONDS, intro, PAN_SECONDS, pan } from './camera';
import { blinks, lasting, loops, moves, sfx, stays, vfx } from './cast';
import { CLOUDS, crests, RIPPLES } from './ocean';
import { FAR } from './places';
import { boy, captain, HARBOUR, mate } from './sea';

const TURN = 2 * Math.PI;

/** Goes round and round its place at rest; `shift` (0 to 1) is where in its round it begins. */
const heave = (
  seconds: number,
  bone: string,
  shift: number,
  pose: (up: number, aside: number) => Pose[string],
) =>
  moves(
    bone,
    ...Array.from({ length: 9 }, (_, i) => {
      const angle = TURN * (i / 8 + shift);
      return [(i * seconds) / 8, pose(Math.sin(angle), Math.cos(angle)), 'even'] as const;
    }),
  );

const SKY_SECONDS = 90;
const SKY_WIDTH = 1900;
/** Clouds drift to the right and come back on the left, out of sight. */
const clouds = loops(SKY_SECONDS, {
  isStiff: true,
  keys: [...CLOUDS.map(([x]) => x), 1460].flatMap((x, i) => {
    const left = 1640 - x; // to the edge behind which they vanish
    const back = (left / SKY_WIDTH) * SKY_SECONDS;
    return moves(
      `cloud${i + 1}`,
      [0, {}],
      [back, { x: left }, 'even'],
      [back + 0.01, { x: left - SKY_WIDTH }, 'jump'],
      [SKY_SECONDS, {}, 'even'],
    );
  }),
});

const waves = loops(8, {
  isStiff: true,
  keys: [
    ...crests.flatMap((_, i) =>
      heave(8, `crest${i + 1}`, i * 0.3, (up, aside) => ({
        x: aside * (8 + i * 7),
        y: up * (1.2 + i * 0.9),
      })),
    ),
    ...RIPPLES.flatMap((_, i) =>
      heave(8, `ripple${i + 1}`, i * 0.27, (up, aside) => ({ x: aside * 14, y: up * 3 })),
    ),
    ...[1, 2, 3, 4].flatMap((i) =>
      heave(8, `foam${i}`, i * 0.23, (up, aside) => ({ x: aside * 3, y: up * 1.6, sx: 1 + aside * 0.02 })),
    ),
    ...heave(8, 'island', 0.1, (up) => ({ y: up * 2, rot: up * 0.7 })),
  ],
});

// ---- where the ship is

const at = (x: number, y: number, size: number): Pose[string] => ({
  x: x - HARBOUR[0],
  y: y - HARBOUR[1],
  sx: size,
  sy: size,
});
const far = at(FAR.x, FAR.y, FAR.scale);

const ship_entry = lasting(3.4, {
  isStiff: true,
  keys: moves(
    'place',
    [0, at(980, FAR.y + 20, FAR.scale * 0.8)],
    [2.8, at(-14, FAR.y, FAR.scale), 'out'],
    [3.4, far],
  ),
  events: [sfx(0.1, 'shipEnter', { side: 0.5 }), sfx(2.5, 'crocLaugh', { loud: 60 })],
});
/** The ship jumps at the viewer. */
const ship_close_up = lasting(0.5, {
  isStiff: true,
  keys: moves('place', [0, at(0, -40, 0.8)], [0.34, at(0, 2, 1.03), 'out'], [0.5, at(0, 0, 1)]),
});
const ship_distant = lasting(0.1, { isStiff: true, keys: stays('place', 0.1, far) });
const ship_off_screen = lasting(0.1, {
  isStiff: true,
  keys: stays('place', 0.1, at(1500, FAR.y, FAR.scale)),
});

// ---- what it does there

const rocking = (seconds: number, strength: number): Key[] => [
  ...heave(seconds, 'boat', 0, (up, aside) => ({ rot: aside * strength, y: up * strength * 1.6 })),
  ...heave(seconds, 'mast1', 0.12, (up) => ({ rot: up * strength * 0.6 })),
  ...heave(seconds, 'mast2', 0.2, (up) => ({ rot: up * strength * 0.6 })),
  ...heave(seconds, 'wake', 0.3, (up, aside) => ({ sx: 1 + aside * 0.012, sy: 1 + up * 0.05 })),
];
const LOOK: Pose = { body: {}, armL: {}, armR: {} };
/** Behind the boat's edge. */
const DUCKED: Pose = { root: { y: 168, sy: 0.42 } };
const WAVE: Pose = { armL: { rot: 40 }, armR: { rot: -112 } };

const ship_idle_far = loops(3.2, {
  keys: [
    ...rocking(3.2, 2.2),
    ...captain.keys(
      [0, LOOK],
      [0.8, { ...LOOK, body: { rot: -6 } }],
      [2.2, { ...LOOK, body: { rot: 7 } }],
      [3.2, LOOK],
    ),
    ...mate.keys([0, LOOK], [1.4, { ...LOOK, body: { y: -12, rot: 5 } }], [3.2, LOOK]),
    ...boy.keys(
      [0, LOOK],
      [0.9, { ...LOOK, body: { rot: 4 } }],
      [2, { ...LOOK, body: { y: -14, rot: -5 } }],
      [3.2, LOOK],
    ),
  ],
  show: {
    ...captain.show({ eyes: [[0, 'open'], ...blinks('open', 1.5)] }),
    ...mate.show({ eyes: [[0, 'open'], ...blinks('open', 0.6)] }),
    ...boy.show({ eyes: [[0, 'away'], ...blinks('away', 2.4)] }),
  },
});

/** The captain has gone below, to his post. */
const ship_idle_near = loops(3.2, {
  keys: [
    ...rocking(3.2, 1.2),
    ...captain.keys([0, DUCKED], [3.2, DUCKED]),
    ...mate.keys(
      [0, LOOK],
      [0.8, { ...LOOK, body: { y: 26, rot: -4 } }],
      [1.6, { ...LOOK, body: { y: 34 } }],
      [2.5, { ...LOOK, body: { y: -8 } }],
      [3.2, LOOK],
    ),
    ...boy.keys(
      [0, LOOK],
      [0.8, { ...LOOK, body: { y: -8, rot: 4 } }],
      [1.7, { ...LOOK, body: { y: 30 } }],
      [2.4, { ...LOOK, body: { y: 34 } }],
      [3.2, LOOK],
    ),
  ],
  show: {
    ...mate.show({ eyes: [[0, 'up'], ...blinks('up', 1.2), [2.3, 'open']] }),
    ...boy.show({ eyes: [[0, 'open'], [1.5, 'up'], ...blinks('up', 2.1), [2.9, 'open']] }),
  },
});

const GLEE: Pose = { armL: { rot: 84 }, armR: { rot: -84 }, footL: { rot: 20 }, footR: { rot: -20 } };
/** Up, over the edge and into the water, `side` -1 to the left. */
const overboard = (time: number, side: number): Key[] => [
  [0, { root: {}, ...LOOK }],
  [time, { root: { sy: 0.86, sx: 1.06 }, ...LOOK }, 'out'],
  [
    time + 0.3,
    {
      root: { x: side * 300, y: -560, rot: side * 30, sy: 1.06, sx: 0.96 },
      ...GLEE,
    },
    'out',
  ],
  [time + 0.5, { root: { x: side * 470, y: -540, rot: side * 80 }, ...GLEE }, 'even'],
  [time + 0.86, { root: { x: side * 620, y: 560, rot: side * 170 }, ...GLEE }, 'in'],
  [time + 0.88, { root: { x: side * 620, y: 560, sx: 0, sy: 0 }, ...GLEE }, 'jump'],
  [4.4, { root: { x: side * 620, y: 560, sx: 0, sy: 0 }, ...GLEE }],
];
const swims = (bone: string, time: number): Key[] =>
  moves(
    bone,
    [0, { y: 70, sx: 0.8, sy: 0.6 }],
    [time, { y: 70, sx: 0.8, sy: 0.6 }],
    [time + 0.3, { y: -16, sy: 1.08 }, 'out'],
    [time + 0.55, { y: 6, sy: 0.96 }],
    ...[0.9, 1.3, 1.7, 2.1].map(
      (after, i) => [time + after, { y: i % 2 ? 4 : -5, rot: i % 2 ? -5 : 5 }] as const,
    ),
    [4.4, {}],
  );

/** The paper grows soft: it leans over and goes down, and all aboard have a bathe. */
const ship_sink = lasting(4.4, {
  keys: [
    ...moves(
      'boat',
      [0, {}],
      [0.3, { rot: -5, y: 4 }],
      [0.7, { rot: 6, y: 14 }],
      [1.2, { rot: 9, y: 40 }],
      [1.6, { rot: 12, y: 70 }],
      [2.7, { rot: 20, y: 440 }, 'in'],
      [2.72, { rot: 20, y: 440, sx: 0, sy: 0 }, 'jump'],
      [4.4, { rot: 20, y: 440, sx: 0, sy: 0 }],
    ),
    ...moves('mast1', [0, {}], [0.8, { rot: 5 }], [1.6, { rot: -9 }], [4.4, { rot: -9 }]),
    ...moves('mast2', [0, {}], [0.8, { rot: -4 }], [1.6, { rot: 8 }], [4.4, { rot: 8 }]),
    ...moves(
      'wake',
      [0, {}],
      [1.2, { sx: 1.1, sy: 1.15 }],
      [1.8, { sx: 1.06, sy: 1.5 }],
      [2.3, { sx: 1.14, sy: 1.2 }],
      [2.7, { sx: 1, sy: 1.4 }],
      [3.1, { sx: 0.5, sy: 0.5 }],
      [3.3, { sx: 0, sy: 0 }, 'in'],
      [4.4, { sx: 0, sy: 0 }],
    ),
    ...captain.keys([0, DUCKED], [4.4, DUCKED]),
    ...mate.keys(...overboard(0.3, -1)),
    ...boy.keys(...overboard(0.55, 1)),
    ...swims('swimmer1', 1.5),
    ...swims('swimmer2', 1.8),
  ],
  show: {
    ...mate.show({ eyes: [[0, 'glad']] }),
    ...boy.show({
      eyes: [
        [0, 'up'],
        [0.4, 'glad'],
      ],
      tail: [[0.7, 'tail']],
    }),
    swimmer1: [
      [0, null],
      [1.5, 'swimmer'],
    ],
    swimmer2: [
      [0, null],
      [1.8, 'swimmer'],
    ],
  },
  events: [sfx(0.3, 'crocAbandonShip'), sfx(0.9, 'shipSink'), vfx(1.3, 'shipSink')],
});

/** Mended and in good spirits it sails away to the right. */
const ship_exit = lasting(4.6, {
  keys: [
    ...moves(
      'boat',
      [0, {}],
      [0.5, { rot: 3, y: 4 }],
      [0.9, { rot: -5 }, 'over'],
      ...[1.6, 2.3, 3, 3.7].map((time, i) => [time, { rot: i % 2 ? -4 : -1, y: i % 2 ? 3 : -4 }] as const),
      [4.6, {}],
    ),
    ...moves('course', [0, {}], [0.7, { x: -26 }], [4.6, { x: 1900 }, 'in']),
    ...moves('mast1', [0, {}], [0.9, { rot: 5 }], [4.6, { rot: 4 }]),
    ...moves('mast2', [0, {}], [0.9, { rot: 5 }], [4.6, { rot: 4 }]),
    ...moves('wake', [0, {}], [1, { sx: 1.04, sy: 1.2 }], [4.6, { sx: 1.06, sy: 1.25 }]),
    ...captain.keys([0, DUCKED], [4.6, DUCKED]),
    ...[mate, boy].flatMap(({ keys }, who) =>
      keys(
        [0, LOOK],
        [0.35 + who * 0.15, { ...LOOK, body: { y: 20, sy: 0.95 } }, 'out'],
        ...Array.from(
          { length: 10 },
          (_, i): Key => [
            0.7 + who * 0.15 + i * 0.3,
            {
              ...WAVE,
              armR: { rot: i % 2 ? -88 : -116 },
              body: { y: i % 2 ? -78 : -92, rot: i % 2 ? 4 : -4 },
            },
          ],
        ),
        [4.6, LOOK],
      ),
    ),
  ],
  show: {
    ...mate.show({
      eyes: [
        [0, 'up'],
        [0.4, 'glad'],
      ],
    }),
    ...boy.show({
      eyes: [
        [0, 'open'],
        [0.5, 'glad'],
      ],
    }),
  },
  events: [sfx(0.3, 'crocLaugh'), sfx(1, 'shipExit', { side: 0.3 })],
});

// ---- shots at it, and its own

/** A hole, a jolt, and half a second later a plaster. */
const damage = (place: number): Animation => {
  const [blow, tear] = [`blow${place}`, `tear${place}`];
  const side = place % 2 ? 1 : -1;
  return lasting(1.2, {
    isStiff: true,
    keys: [
      ...moves(
        blow,
        [0, {}],
        [0.08, { rot: side * 4.5, y: 9 }, 'out'],
        [0.3, { rot: side * -2.6, y: -3 }],
        [0.52, { rot: side * 1.4 }],
        [0.8, {}],
        [1.2, {}],
      ),
      ...moves(
        tear,
        [0, { sx: 0.3, sy: 0.3 }],
        [0.16, { sx: 1.25, sy: 1.25 }, 'over'],
        [0.5, { sx: 1.1, sy: 1.1 }],
        [0.6, { sx: 1.3, sy: 0.8 }, 'out'],
        [0.78, {}, 'over'],
        [1.2, {}],
      ),
      ...(place > 4
        ? moves(
            `mast${place - 4}Blow`,
            [0, {}],
            [0.12, { rot: side * -20 }, 'out'],
            [0.36, { rot: side * -6 }],
            [0.6, { rot: side * -14 }],
            [0.84, { rot: side * -9 }],
            [1.2, { rot: side * -10 }],
          )
        : []),
    ],
    show: {
      [tear]: [
        [0, 'torn'],
        [0.54, 'mended'],
      ],
    },
    events: [vfx(0, 'hit', place - 1)],
  });
};

const ship_fire = lasting(2.4, {
  isStiff: true,
  keys: moves(
    'guns',
    [0, {}],
    [0.13, { sx: 1.03, sy: 0.95, y: 5 }],
    [0.22, { sx: 0.97, sy: 1.05, y: -12 }, 'out'],
    [0.45, { sx: 1.015, sy: 0.98, y: 3 }],
    [0.7, {}],
    [2.4, {}],
  ),
  events: [
    sfx(0.15, 'shipFire', { loud: 70 }),
    vfx(0.15, 'incomingFireFlash'),
    sfx(0.5, 'shipFireWhistle', { loud: 35 }),
    sfx(1.6, 'cannonballSplash', { loud: 50 }),
    vfx(1.6, 'incomingFireSplash'),
  ],
});

export const SEA_MOVES = {
  clouds,
  waves,
  intro_sequence: lasting(INTRO_SECONDS, { isStiff: true, keys: intro(0.35) }),
  pan_to_cannon_deck: lasting(PAN_SECONDS, { isStiff: true, keys: pan('camera', 340) }),
  switch_to_main_deck: lasting(0.5, { isStiff: true, keys: [] }),
  ship_idle_far,
  ship_idle_near,
  ship_sink,
  ship_exit,
  ship_entry,
  ship_close_up,
  ship_distant,
  ship_off_screen,
  ship_damage1: damage(1),
  ship_damage2: damage(2),
  ship_damage3: damage(3),
  ship_damage4: damage(4),
  ship_damage_mast_1: damage(5),
  ship_damage_mast_2: damage(6),
  ship_damage_reset: lasting(0.1, { isStiff: true, keys: [] }),
  ship_fire,
};
