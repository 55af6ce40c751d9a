import { type Animation, type Ease, type Key, timelinesOf } from '../../rigging/animation';
import type { Pose } from '../../rigging/rig';
import { withTrails } from '../../rigging/trail';
import { CRAB, type Layer, pose, type Stance } from './figure';

type Moment = readonly [time: number, stance: Stance, ease?: Ease];
type Rest = Omit<Animation, 'seconds' | 'keys'> & { more?: readonly Key[] };

/** Stalks and hat follow late, also those that only this layer moves. */
const trailsOf = (layer: Layer) =>
  ({
    [`swingL${layer}`]: { end: [0, -66], stiffness: 1.5, weight: 0.5 },
    [`swingR${layer}`]: { end: [0, -66], stiffness: 1.5, weight: 0.5 },
    [`swingHat${layer}`]: { end: [0, -30], stiffness: 0.6, weight: 0.5 },
  }) as const;

function move(
  layer: Layer,
  seconds: number,
  moments: readonly Moment[],
  { more = [], ...rest }: Rest = {},
): Animation {
  const keys = [...moments.map(([time, stance, ease]): Key => [time, pose(layer, stance), ease]), ...more];
  const animation = { seconds, keys, ...rest };
  const followed = withTrails({ ...CRAB, trails: trailsOf(layer) }, animation, timelinesOf(animation));
  return {
    ...animation,
    isStiff: true,
    keys: Object.entries(followed).flatMap(([bone, line]) =>
      line.map(({ time, value, ease }): Key => [time, { [bone]: value }, ease]),
    ),
  };
}

/** From rest to rest. */
const fidget = (seconds: number, moments: readonly Moment[], rest?: Rest) =>
  move('Fidget', seconds, [[0, {}], ...moments, [seconds, {}]], rest);

type Shown = readonly (readonly [time: number, picture: string])[];
const bothEyes = (...shown: Shown) => ({ eyeL: shown, eyeR: shown });
const BLINK = 0.12;

/** Nobody turns its eyes without a blink. */
const glance = (time: number, picture: string) =>
  [
    [time, 'shut'],
    [time + 0.08, picture],
  ] as const;

const eyesBy = (left: Pose[string], right = left) => ({ eyes: [left, right] as const });

// legs

const STEP = 0.32;
const SAMPLES = 8;
/** On the ground a foot goes back as fast as the sand, in the air it hurries forward: the crab walks to the right. */
function legAt(share: number, way: 1 | -1) {
  const turn = share % 1;
  const isDown = turn < 0.5;
  const forward = isDown ? 1 - 4 * turn : 4 * turn - 3;
  return {
    x: 3 * forward,
    sx: 1 - 0.25 * way * forward,
    rot: isDown ? 0 : way * 20 * Math.sin((turn - 0.5) * 2 * Math.PI),
  };
}
const steps = Array.from({ length: SAMPLES + 1 }, (_, i): Key => {
  const legs = ([1, 2, 3] as const).flatMap((leg) => [
    [`legL${leg}`, legAt(i / SAMPLES + leg * 0.36, 1)],
    [`legR${leg}`, legAt(i / SAMPLES + leg * 0.36 + 0.5, -1)],
  ]);
  return [(i * STEP) / SAMPLES, Object.fromEntries(legs), 'even'];
});

const walk = move(
  'Walk',
  STEP,
  [
    [0, { body: { y: 0.7, rot: -0.5 } }],
    [STEP / 2, { body: { y: -0.7, rot: 0.5 } }],
    [STEP, { body: { y: 0.7, rot: -0.5 } }],
  ],
  { isLoop: true, more: steps },
);

const idle_main = move(
  'Rest',
  3.2,
  [
    [0, {}],
    [0.8, { body: { sx: 1.008, sy: 1.03 }, eyes: [{ rot: -3, y: -2 }, { rot: -2 }] }],
    [1.6, { body: { sx: 1, sy: 0.99 }, eyes: [{ y: 1 }, { y: -1 }] }],
    [2.4, { body: { sx: 1.008, sy: 1.03 }, eyes: [{ rot: 2 }, { rot: 3, y: -2 }] }],
    [3.2, {}],
  ],
  { isLoop: true },
);

// eyes

const blink = { eyes: [{ y: 2 }, { y: 2 }] } as const;
const idle_blink_short = fidget(0.3, [[0.08, blink]], {
  show: bothEyes([0.04, 'shut'], [0.04 + BLINK, 'open']),
});
const idle_blink_double = fidget(
  0.6,
  [
    [0.08, blink],
    [0.22, {}],
    [0.34, blink],
  ],
  { show: bothEyes([0.04, 'shut'], [0.16, 'open'], [0.3, 'shut'], [0.42, 'open']) },
);

const looking = (way: 1 | -1): Stance => ({
  body: { x: 2 * way, rot: 1.5 * way },
  eyes: [
    { rot: 13 * way, y: -4 },
    { rot: 13 * way, y: -4 },
  ],
});
const lookAside = (way: 1 | -1) =>
  fidget(
    1.2,
    [
      [0.26, looking(way), 'over'],
      [0.86, looking(way)],
    ],
    { show: bothEyes(...glance(0.04, way < 0 ? 'left' : 'right'), ...glance(0.9, 'open')) },
  );
const idle_look_left_right = fidget(
  1.9,
  [
    [0.26, looking(-1), 'over'],
    [0.72, looking(-1)],
    [1.02, looking(1), 'over'],
    [1.5, looking(1)],
  ],
  { show: bothEyes(...glance(0.04, 'left'), ...glance(0.78, 'right'), ...glance(1.56, 'open')) },
);

/** One eye goes up like a submarine's, the other looks after it. */
function periscope(side: 'L' | 'R') {
  const high = (rot: number): Stance => {
    const [up, low] = [
      { y: -27, rot },
      { y: 3, rot: side === 'L' ? -5 : 5 },
    ];
    return { body: { rot: side === 'L' ? 1.5 : -1.5 }, eyes: side === 'L' ? [up, low] : [low, up] };
  };
  const other = side === 'L' ? 'R' : 'L';
  return fidget(
    1.6,
    [
      [0.14, eyesBy({ y: 5 })],
      [0.46, high(0), 'over'],
      [0.74, high(-8)],
      [1.08, high(8)],
      [1.26, high(0)],
    ],
    {
      show: {
        [`eye${side}`]: [[0.5, 'left'], ...glance(0.82, 'right'), ...glance(1.28, 'open')],
        [`eye${other}`]: [[0.36, 'up'], ...glance(1.36, 'open')],
      },
    },
  );
}
const idle_periscope_both = fidget(
  1.6,
  [
    [0.14, eyesBy({ y: 5 })],
    [0.46, eyesBy({ y: -24 }), 'over'],
    [0.76, eyesBy({ y: -24, rot: -7 })],
    [1.08, eyesBy({ y: -24, rot: 7 })],
    [1.26, eyesBy({ y: -24 })],
  ],
  { show: bothEyes([0.5, 'left'], ...glance(0.82, 'right'), ...glance(1.28, 'open')) },
);
const idle_periscope_stay = fidget(
  2.2,
  [
    [0.14, eyesBy({ y: 5 })],
    [0.36, eyesBy({ y: -10 }), 'over'],
    [0.62, eyesBy({ y: -10 })],
    [0.86, eyesBy({ y: -27, rot: -3 }, { y: -27, rot: 3 }), 'over'],
    [1.8, eyesBy({ y: -26, rot: 3 }, { y: -26, rot: -3 })],
    [2, eyesBy({ y: 4 }), 'in'],
  ],
  { show: bothEyes([1.2, 'shut'], [1.32, 'open'], [1.9, 'shut'], [2.06, 'open']) },
);

/** Hides behind its card until only the hat is left, and pops up again. */
const idle_pop = fidget(
  1.5,
  [
    [0.2, { body: { sy: 0.95 }, ...eyesBy({ y: 25 }) }, 'in'],
    [0.66, { body: { sy: 0.94 }, ...eyesBy({ y: 26 }) }],
    [
      0.84,
      { body: { sy: 1.05 }, ...eyesBy({ y: -26, rot: -6 }, { y: -26, rot: 6 }), hat: { y: -12, rot: -8 } },
      'out',
    ],
    [1, { body: { sy: 1 }, ...eyesBy({ y: -18 }), hat: { y: 0 } }, 'in'],
    [1.24, eyesBy({ y: -18 })],
  ],
  {
    show: {
      ...bothEyes([0.1, 'shut'], [0.7, 'up'], [1, 'open'], [1.3, 'shut'], [1.4, 'open']),
      mouth: [
        [0.7, 'glad'],
        [1.3, 'calm'],
      ],
    },
    events: [[0.72, 'CRAB_2']],
  },
);

// the whole body

const shaking = [-6, 6, -5, 5, -3, 2];
/** Sand in the shell. */
const idle_shake = fidget(
  1,
  [
    [0.14, { body: { sy: 0.95, sx: 1.03 } }],
    ...shaking.map((rot, i): Moment => [0.24 + i * 0.085, { body: { rot, x: rot / 3 }, hat: { y: -3 } }]),
  ],
  { show: bothEyes([0.1, 'shut'], [0.78, 'open']) },
);

/** There is a tune in its head. */
const idle_bob = fidget(
  1.7,
  [-1, 1, -1, 1].flatMap((way, i): Moment[] => [
    [
      0.2 + i * 0.36,
      { body: { rot: 4 * way, x: 3 * way, y: 2, sy: 0.97 }, ...eyesBy({ rot: 6 * way, y: -2 }) },
    ],
    [0.38 + i * 0.36, { body: { rot: 2 * way, sy: 1.02 }, ...eyesBy({ rot: 2 * way, y: -7 }) }],
  ]),
  {
    show: {
      ...bothEyes([0.16, 'shut'], [1.5, 'open']),
      mouth: [
        [0.16, 'glad'],
        [1.5, 'calm'],
      ],
    },
  },
);

const hop = (start: number, height: number): Moment[] => [
  [start + 0.12, { body: { sx: 1.04, sy: 0.92 }, ...eyesBy({ y: 4 }) }],
  [start + 0.28, { lift: height, body: { sx: 0.98, sy: 1.04 }, ...eyesBy({ y: -5 }) }, 'out'],
  [start + 0.44, { body: { sx: 1.03, sy: 0.94 }, ...eyesBy({ y: 4 }) }, 'in'],
];
const idle_bounce = fidget(1.3, [...hop(0, 10), ...hop(0.4, 7), [1.02, { body: { sy: 1.02 } }]], {
  show: {
    mouth: [
      [0.1, 'glad'],
      [1.1, 'calm'],
    ],
  },
});

/** Looks round the end of its card. */
function lean(way: 1 | -1) {
  const leaning: Stance = { body: { x: 9 * way, rot: 5 * way }, ...eyesBy({ rot: 18 * way, y: -3 }) };
  return fidget(
    1.4,
    [
      [0.14, { body: { x: -3 * way, rot: -1.5 * way }, ...eyesBy({ rot: -5 * way }) }],
      [0.44, leaning, 'over'],
      [1.02, leaning],
    ],
    { show: bothEyes(...glance(0.12, way < 0 ? 'left' : 'right'), ...glance(1.06, 'open')) },
  );
}

const idle_deep_breath = fidget(
  2,
  [
    [0.7, { body: { sx: 1.05, sy: 1.13 }, ...eyesBy({ y: -5, rot: -4 }, { y: -5, rot: 4 }) }],
    [1, { body: { sx: 1.055, sy: 1.14 }, ...eyesBy({ y: -5, rot: -4 }, { y: -5, rot: 4 }) }],
    [1.4, { body: { sx: 1.02, sy: 0.93 }, ...eyesBy({ y: 3 }) }],
    [1.62, { body: { sx: 1.02, sy: 0.94 }, ...eyesBy({ y: 3 }) }],
  ],
  {
    show: {
      ...bothEyes([0.3, 'shut'], [1.5, 'open']),
      mouth: [
        [1.02, 'round'],
        [1.6, 'calm'],
      ],
    },
  },
);

/** Nods off and starts up. */
const idle_sleepy = fidget(
  2.5,
  [
    [
      0.6,
      {
        body: { sy: 0.98 },
        eyes: [
          { y: 5, rot: -6 },
          { y: 6, rot: -4 },
        ],
      },
    ],
    [
      0.8,
      {
        eyes: [
          { y: 2, rot: -4 },
          { y: 3, rot: -2 },
        ],
      },
    ],
    [
      1.4,
      {
        body: { sy: 0.95, rot: -2 },
        eyes: [
          { y: 11, rot: -12 },
          { y: 12, rot: -10 },
        ],
        hat: { rot: -10 },
      },
    ],
    [
      1.76,
      {
        body: { sy: 0.95, rot: -2 },
        eyes: [
          { y: 12, rot: -12 },
          { y: 13, rot: -10 },
        ],
        hat: { rot: -10 },
      },
    ],
    [1.92, { body: { sy: 1.05 }, ...eyesBy({ y: -16 }), hat: { y: -6 } }, 'out'],
    [2.2, eyesBy({ y: -8 })],
  ],
  {
    show: {
      ...bothEyes([0.3, 'drowsy'], [1.1, 'shut'], [1.8, 'open'], [2.2, 'shut'], [2.3, 'open']),
      mouth: [
        [0.5, 'round'],
        [1.1, 'calm'],
      ],
    },
    events: [[1.8, 'CRAB_3']],
  },
);

/** Pulls itself up by one end of the card; its legs walk on in the air. */
function pullUp(way: 1 | -1) {
  const up = (lift: number): Stance => ({
    lift,
    body: { rot: -5 * way, x: 3 * way, sx: 0.98, sy: 1.03 },
    ...eyesBy({ y: -4, rot: 3 * way }),
  });
  return fidget(
    1.5,
    [
      [0.16, { body: { y: 2, sx: 1.03, sy: 0.94 }, ...eyesBy({ y: 4 }) }],
      [0.36, up(8), 'out'],
      [0.48, up(7)],
      [0.68, up(16), 'out'],
      [1.04, up(15)],
      [1.2, { body: { sx: 1.05, sy: 0.9 }, ...eyesBy({ y: 5 }) }, 'in'],
      [1.34, { body: { sy: 1.02 } }],
    ],
    { show: bothEyes([0.4, 'up'], [1.08, 'shut'], [1.24, 'open']) },
  );
}

/** Lets go of the card, clacks twice and takes hold again. */
function clack(side: 'L' | 'R') {
  const way = side === 'L' ? -1 : 1;
  const raised = (turn: number, up = 19): Stance => {
    const claws = [{ out: 5, up, turn }, {}] as const;
    return {
      lift: 3,
      body: { rot: 2 * way },
      ...eyesBy({ rot: 8 * way, y: -2 }),
      claws: side === 'L' ? claws : [claws[1], claws[0]],
    };
  };
  return fidget(
    1.4,
    [
      [0.12, { body: { sy: 0.97 } }],
      [0.34, raised(14), 'over'],
      [0.46, raised(4, 21)],
      [0.6, raised(16)],
      [0.72, raised(4, 21)],
      [1.06, raised(8)],
    ],
    {
      show: {
        [`claw${side}`]: [
          [0.2, 'open'],
          [0.44, 'shut'],
          [0.56, 'open'],
          [0.7, 'shut'],
          [1.1, 'open'],
          [1.32, 'shut'],
        ],
        ...bothEyes(...glance(0.16, way < 0 ? 'left' : 'right'), ...glance(1.1, 'open')),
      },
      events: [[0.43, 'CRAB_1']],
    },
  );
}

// feelings: they lie over everything else

function feeling(
  mood: 'glad' | 'sad',
  seconds: number,
  moments: readonly Moment[],
  events?: Animation['events'],
) {
  const [from, to] = [0.06, seconds - 0.16];
  const everyday = ['everydayL', 'everydayR', 'everydayMouth'];
  const scaled = (size: number) => Object.fromEntries(everyday.map((bone) => [bone, { sx: size, sy: size }]));
  const shown = [
    [from, mood],
    [to, null],
  ] as const;
  return move('Feeling', seconds, [[0, {}], ...moments, [seconds, {}]], {
    more: [
      [0, scaled(1)],
      [from, scaled(0), 'jump'],
      [to, scaled(1), 'jump'],
      [seconds, scaled(1)],
    ],
    show: { feltEyeL: shown, feltEyeR: shown, feltMouth: shown },
    events,
  });
}

const cheering = (lift: number, rot: number): Stance => ({
  lift,
  body: { sx: 0.97, sy: 1.06, rot },
  eyes: [
    { rot: -13, y: -6 },
    { rot: 13, y: -6 },
  ],
  hat: { y: -16, rot: -14 },
});
const landed: Stance = {
  body: { sx: 1.05, sy: 0.91 },
  eyes: [
    { rot: -4, y: 3 },
    { rot: 4, y: 3 },
  ],
};
const correct = feeling(
  'glad',
  1.5,
  [
    [0.12, { body: { sx: 1.05, sy: 0.9 }, ...eyesBy({ y: 6 }) }],
    [0.32, cheering(12, -3), 'out'],
    [0.5, landed, 'in'],
    [0.7, cheering(10, 3), 'out'],
    [0.88, landed, 'in'],
    [
      1.02,
      {
        lift: 3,
        body: { sy: 1.03 },
        eyes: [
          { rot: -9, y: -4 },
          { rot: 9, y: -4 },
        ],
      },
    ],
    [
      1.3,
      {
        body: { sy: 1.01 },
        eyes: [
          { rot: -7, y: -3 },
          { rot: 7, y: -3 },
        ],
      },
    ],
  ],
  [[0.14, 'CRAB_2']],
);

const sorry = (rot: number): Stance => ({
  body: { y: 1, sx: 1.02, sy: 0.95, rot: rot / 3 },
  eyes: [
    { y: -1, rot: rot + 6 },
    { y: -1, rot: rot - 6 },
  ],
});
const wrong = feeling('sad', 1.2, [
  [0.16, sorry(0), 'out'],
  [0.3, sorry(-9)],
  [0.46, sorry(9)],
  [0.62, sorry(-7)],
  [0.76, sorry(0)],
  [0.98, sorry(0)],
]);

export const MOVES = {
  walk,
  idle_main,
  idle_blink_short,
  idle_blink_double,
  idle_look_left_right,
  idle_periscope_left: periscope('L'),
  idle_periscope_right: periscope('R'),
  idle_periscope_both,
  idle_periscope_stay,
  idle_look_left: lookAside(-1),
  idle_look_right: lookAside(1),
  idle_shake,
  idle_bob,
  idle_pop,
  idle_claw_clack_left: clack('L'),
  idle_claw_clack_right: clack('R'),
  idle_lean_left: lean(-1),
  idle_lean_right: lean(1),
  idle_deep_breath,
  idle_sleepy,
  idle_pullup_left: pullUp(-1),
  idle_pullup_right: pullUp(1),
  idle_bounce,
  correct,
  wrong,
};
