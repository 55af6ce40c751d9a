import type { Animation, Key } from '../../rigging/animation';
import { at, KNUCKLES, type Stance } from './stance';

// Heavy, slow to start, then too fast. Every movement but the last one begins and ends at rest, so that any can follow
// any. The ground shakes and the sounds strike when he comes down: those times belong together.

const blinks = (open: string, ...times: number[]) =>
  times.flatMap(
    (time) =>
      [
        [time, 'shut'],
        [time + 0.12, open],
      ] as const,
  );

/** Dust at each of the times, which spreads and is gone. */
const dustAt = (...times: number[]) =>
  times.flatMap(
    (time) =>
      [
        [time, 'dust'],
        [time + 0.1, 'thin'],
        [time + 0.22, 'last'],
        [time + 0.34, null],
      ] as const,
  );

const rest: Stance = {};
const breath: Stance = { squash: -0.022, head: { y: -4 } };

const Idle: Animation = {
  seconds: 4.8,
  isLoop: true,
  keys: [
    at(0, rest),
    at(1.2, { ...breath, head: { y: -4, rot: -2 } }),
    at(2.4, { head: { rot: -3 } }),
    at(3.2, { ...breath, head: { y: -4, rot: 2 }, fists: [KNUCKLES[0], [210, -112, -4]] }),
    at(3.34, { ...breath, head: { y: -3, rot: 2 } }, 'in'),
    at(3.5, { ...breath, head: { y: -4, rot: 2 }, fists: [KNUCKLES[0], [210, -110, -4]] }, 'out'),
    at(3.64, { squash: -0.01, head: { y: -2, rot: 1 } }, 'in'),
    at(4.8, rest),
  ],
  show: { eyes: [...blinks('rival', 1.5), ...blinks('grim', 2.9), ...blinks('rival', 4.1)] },
};

/** He goes down, then up: how far, and with his fists where. */
const crouch: Stance = {
  sink: 16,
  squash: 0.13,
  head: { y: 12 },
  fists: [
    [-214, -92, 0],
    [214, -92, 0],
  ],
};
const flying = (jump: number, high: number): Stance => ({
  jump,
  squash: -0.06,
  head: { y: -6 },
  fists: [
    [-214 - high * 0.1, -300 - high],
    [214 + high * 0.1, -300 - high],
  ],
  feet: [
    [-12, -4, 16],
    [12, -4, -16],
  ],
});
const stomp: Stance = {
  sink: 20,
  squash: 0.17,
  head: { y: 16 },
  fists: [
    [-236, -94, 0],
    [236, -94, 0],
  ],
  feet: [
    [-14, 0],
    [14, 0],
  ],
};

/** One heavy jump, from one landing to the next. */
const hop = (land: number, height: number, high: number): Key[] => [
  at(land - 0.3, flying(height * 0.6, high), 'out'),
  at(land - 0.2, flying(height, high), 'out'),
  at(land - 0.1, flying(height * 0.94, high)),
  at(land, stomp, 'in'),
];

/** Up on his knuckles, to see what he has done. */
const gloating: Stance = {
  sink: 4,
  squash: -0.05,
  lean: -3,
  head: { y: -8, rot: -5 },
  fists: [
    [-220, -98, 0],
    [188, -98, 0],
  ],
};

/** Three heavy jumps; the third is the highest. */
const Attack: Animation = {
  seconds: 2.5,
  keys: [
    at(0, rest),
    at(0.15, crouch, 'out'),
    ...hop(0.5, 50, 90),
    at(0.58, { ...stomp, squash: 0.1 }),
    ...hop(1, 66, 130),
    at(1.08, { ...stomp, squash: 0.1 }),
    ...hop(1.5, 90, 180),
    at(1.62, { ...stomp, squash: 0.06 }, 'out'),
    at(1.86, gloating, 'over'),
    at(2.2, { ...gloating, squash: -0.04 }),
    at(2.5, rest),
  ],
  show: {
    dust: dustAt(0.5, 1, 1.5),
    mouth: [
      [0.16, 'shout'],
      [0.5, 'grim'],
      [0.66, 'shout'],
      [1, 'grim'],
      [1.16, 'shout'],
      [1.7, 'grin'],
      [2.4, 'grim'],
    ],
    fistL: [0.2, 0.7, 1.2].flatMap((up) => [[up, 'up'] as const, [up + 0.24, 'down'] as const]),
    fistR: [0.2, 0.7, 1.2].flatMap((up) => [[up, 'up'] as const, [up + 0.24, 'down'] as const]),
  },
};

const thrown: Stance = {
  jump: 58,
  aside: 10,
  turn: 8,
  squash: -0.05,
  head: { rot: 4 },
  fists: [
    [-330, -270],
    [322, -310],
  ],
  feet: [
    [-16, -4, 24],
    [18, -10, -28],
  ],
};
const sitting: Stance = {
  sink: 50,
  squash: 0.1,
  head: { y: 12 },
  fists: [
    [-232, -98, 0],
    [232, -98, 0],
  ],
  feet: [
    [-52, -6, -34],
    [52, -6, 34],
  ],
};
const dazed = (rot: number): Stance => ({ ...sitting, squash: 0.06, head: { y: 8, rot } });

/** The ruler throws him up, and he comes down on his seat before his cone does. */
const Hit: Animation = {
  seconds: 2.8,
  keys: [
    at(0, rest),
    at(0.05, { squash: 0.16, sink: 12, head: { y: 12 } }, 'out'),
    at(0.16, { ...thrown, jump: 50, cone: { y: -50, x: 30, rot: 14 } }, 'out'),
    at(0.28, { ...thrown, cone: { y: -88, x: 62, rot: 34 } }, 'out'),
    at(0.42, { ...sitting, squash: 0.2, head: { y: 24 }, cone: { y: -184, x: 74, rot: 80 } }, 'in'),
    at(0.56, { ...sitting, jump: 14, squash: 0.02, cone: { y: -206, x: 66, rot: 160 } }, 'out'),
    at(0.72, { ...sitting, cone: { y: -196, x: 40, rot: 262 } }, 'in'),
    at(0.94, { ...dazed(-4), cone: { y: 4, x: 0, rot: 344 } }, 'in'),
    at(0.95, { ...dazed(-4), cone: { y: 4, x: 0, rot: -16 } }, 'jump'), // all the way round
    at(1.02, { ...sitting, squash: 0.13, head: { y: 20 }, cone: { y: 16, x: -4, rot: -16 } }, 'out'),
    at(1.2, { ...dazed(7), cone: { y: 12, x: -6, rot: -14 } }),
    at(1.42, { ...dazed(-7), cone: { y: 12, x: -6, rot: -14 } }),
    at(1.62, { ...dazed(5), cone: { y: 12, x: -6, rot: -14 } }),
    at(1.84, { ...dazed(0), cone: { y: 12, x: -6, rot: -14 } }),
    at(2.08, { sink: 10, squash: 0.12, head: { y: 14 }, cone: { y: 10, x: -4, rot: -10 } }, 'in'),
    at(2.3, { squash: -0.05, head: { y: -8 }, cone: { y: -10, rot: 3 } }, 'out'),
    at(2.46, { squash: 0.03 }),
    at(2.8, rest),
  ],
  show: {
    dust: dustAt(0.06, 0.42),
    eyes: [
      [0.05, 'wide'],
      [0.42, 'ouch'],
      [0.58, 'wide'],
      [0.94, 'ouch'],
      [1.2, 'sad'],
      ...blinks('sad', 1.5),
      [1.9, 'shut'],
      [2.24, 'rival'],
    ],
    brows: [
      [0.05, 'raised'],
      [0.94, 'sorry'],
      [2.2, 'cross'],
    ],
    mouth: [
      [0.05, 'shout'],
      [0.94, 'sulk'],
      [2.2, 'grim'],
    ],
  },
};

const BEAT = 0.35; // the ground shakes in it
const laughing = (side: 1 | -1, up: boolean): Stance => {
  const high = [250, up ? -440 : -400] as const;
  const low = [292, up ? -196 : -180] as const;
  const [left, right] = side < 0 ? [high, low] : [low, high];
  return {
    sink: up ? -4 : 12,
    squash: up ? -0.04 : 0.07,
    lean: side * 5,
    head: { y: up ? -10 : 2, rot: side * 6 },
    fists: [[-left[0], left[1]], right],
    feet: up
      ? side < 0
        ? [
            [-10, 0],
            [14, -26, -14],
          ]
        : [
            [-14, -26, 14],
            [10, 0],
          ]
      : [
          [-10, 0],
          [10, 0],
        ],
  };
};

/** He laughs with his head back and stamps, one fist high, then the other. */
const Happy: Animation = {
  seconds: 3.1,
  keys: [
    at(0, rest),
    at(0.12, crouch, 'out'),
    ...([-1, 1, -1, 1, -1, 1] as const).flatMap((side, i) => [
      at(0.1 + BEAT * (i + 0.62), laughing(side, true), 'out'),
      at(0.1 + BEAT * (i + 1), laughing(side, false), 'in'),
    ]),
    at(
      2.42,
      {
        ...flying(0, 170),
        feet: [
          [0, 0],
          [0, 0],
        ],
        squash: -0.07,
        head: { y: -12 },
      },
      'over',
    ),
    at(2.76, {
      ...flying(0, 160),
      feet: [
        [0, 0],
        [0, 0],
      ],
      squash: -0.05,
      head: { y: -10 },
    }),
    at(2.92, { squash: 0.06, sink: 6, head: { y: 6 } }, 'in'),
    at(3.1, rest),
  ],
  show: {
    eyes: [
      [0.14, 'glad'],
      [2.84, 'rival'],
    ],
    brows: [
      [0.14, null],
      [2.84, 'cross'],
    ],
    mouth: [
      [0.14, 'laugh'],
      [2.84, 'grin'],
      [3, 'grim'],
    ],
    fistL: Array.from({ length: 3 }, (_, i) => 0.24 + BEAT * 2 * i)
      .flatMap((up) => [[up, 'up'] as const, [up + BEAT, 'down'] as const])
      .concat([
        [2.3, 'up'],
        [2.86, 'down'],
      ]),
    fistR: Array.from({ length: 3 }, (_, i) => 0.24 + BEAT * (2 * i + 1))
      .flatMap((up) => [[up, 'up'] as const, [up + BEAT, 'down'] as const])
      .slice(0, 5)
      .concat([[2.86, 'down']]),
  },
};

/** Cross through and through: it builds up, and then the cone goes up on a fire of its own. */
const boiling = (i: number, lift: number): Stance => ({
  aside: i % 2 ? 3 : -3,
  sink: 10,
  squash: 0.09,
  head: { y: 18, rot: i % 2 ? 2 : -2 },
  fists: [
    [-262, -112 - (i % 2) * 8, 10],
    [262, -112 - ((i + 1) % 2) * 8, -10],
  ],
  cone: { y: -lift, rot: i % 2 ? 3 : -3 },
});
const Angry: Animation = {
  seconds: 2.8,
  keys: [
    at(0, rest),
    at(0.14, {
      squash: -0.05,
      head: { y: -10 },
      fists: [
        [-236, -120, 6],
        [236, -120, -6],
      ],
    }),
    ...Array.from({ length: 7 }, (_, i) => at(0.26 + i * 0.06, boiling(i, i * 2))),
    at(0.74, { ...boiling(0, 110), squash: -0.03, sink: 0, head: { y: 4 } }, 'out'),
    ...Array.from({ length: 12 }, (_, i) =>
      at(0.82 + i * 0.08, { ...boiling(i, 84 + (i % 3) * 12), squash: 0.05 }),
    ),
    at(1.86, { ...boiling(0, 96), squash: 0.05 }),
    at(2.02, { squash: 0.12, sink: 12, head: { y: 18 }, cone: { y: 8 } }, 'in'),
    at(2.16, { squash: 0.02, head: { y: 4 }, cone: { y: -14 } }, 'out'),
    at(2.28, { squash: 0.05, sink: 4, head: { y: 8 } }, 'in'),
    at(2.8, rest),
  ],
  show: {
    eyes: [
      [0.2, 'grim'],
      [2.02, 'shut'],
      [2.3, 'rival'],
    ],
    mouth: [
      [0.7, 'shout'],
      [1.9, 'grim'],
    ],
    daisy: [
      [0.5, null],
      [1.98, 'daisy'],
    ],
    blast: [
      [0.66, 'blast'],
      ...Array.from({ length: 13 }, (_, i) => [0.74 + i * 0.09, i % 2 ? 'blast' : 'flicker'] as const),
      [1.92, null],
    ],
  },
};

/** Beaten: he drops on his seat, the cone slips over one eye, and so he stays. */
const beaten: Stance = {
  sink: 50,
  squash: 0.11,
  head: { y: 24, rot: -6 },
  fists: [
    [-228, -96, 0],
    [228, -96, 0],
  ],
  feet: [
    [-46, -4, -28],
    [46, -4, 28],
  ],
  cone: { rot: -19, x: -20, y: 38 },
};
const Loss: Animation = {
  seconds: 2.2,
  keys: [
    at(0, rest),
    at(
      0.1,
      {
        squash: -0.07,
        turn: 3,
        head: { y: -10 },
        fists: [
          [-250, -150],
          [250, -160],
        ],
      },
      'out',
    ),
    at(0.28, { ...beaten, squash: 0.2, head: { y: 24 }, cone: { y: -10 } }, 'in'),
    at(0.42, { ...beaten, jump: 12, squash: 0.04, head: { y: 8 }, cone: { y: -34, rot: -6 } }, 'out'),
    at(0.56, { ...beaten, squash: 0.14, head: { y: 20 }, cone: { y: 10, x: -6, rot: -9 } }, 'in'),
    at(0.9, { ...beaten, squash: 0.04, head: { y: 8, rot: 2 }, cone: { y: 6, x: -6, rot: -9 } }),
    at(1.3, beaten),
    at(1.7, { ...beaten, squash: 0.08, head: { y: 20, rot: -5 } }),
    at(2.2, beaten),
  ],
  show: {
    dust: dustAt(0.28),
    eyes: [
      [0.06, 'wide'],
      [0.28, 'ouch'],
      [0.56, 'sad'],
    ],
    brows: [
      [0.06, 'raised'],
      [0.5, 'sorry'],
    ],
    mouth: [
      [0.06, 'shout'],
      [0.5, 'sulk'],
    ],
  },
};

export const MOVES = { Idle, Attack, Hit, Happy, Angry, Loss };
