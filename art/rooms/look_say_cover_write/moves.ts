import { type Animation, type Ease, type Key, poseAt, timelinesOf } from '../../rigging/animation';
import type { BonePose, Pose } from '../../rigging/rig';
import { LENGTHS } from './figure';

// It is big, soft and slow; lamp, ears and tail follow late. Its light hardly moves: a word is read in it.

/** What it does, in words that a movement is told in; everything left out is at rest. */
type Stance = {
  up?: number;
  tilt?: number;
  squash?: number;
  /** Fins on the blanket's hem: they go with it. */
  fins?: readonly [BonePose, BonePose];
  /** How far the blanket is pulled up. */
  cover?: number;
  /** Degrees that the lamp is turned down. */
  lamp?: number;
  tail?: number;
  doll?: BonePose;
  face?: BonePose;
  pad?: BonePose;
  pen?: BonePose;
};

const pose = ({
  up = 0,
  tilt = 0,
  squash = 0,
  fins = [{}, {}],
  cover = 0,
  lamp = 0,
  tail = 0,
  ...more
}: Stance): Pose => ({
  body: { y: -up, rot: tilt, sx: 1 + squash * 0.7, sy: 1 - squash },
  eyes: more.face ?? {},
  mouth: more.face ?? {},
  blanket: { y: -cover },
  finL: fins[0],
  finR: fins[1],
  shade: { rot: lamp },
  tail: { rot: tail },
  doll: more.doll ?? {},
  pad: more.pad ?? {},
  pen: more.pen ?? {},
});
const at = (time: number, stance: Stance, ease?: Ease): Key => [time, pose(stance), ease];

type Shown = NonNullable<Animation['show']>;

/** Says of every picture that changes what is there from the start, and which length the blanket has when. */
function told(animation: Animation): Animation {
  const line = { blanket: timelinesOf(animation).blanket ?? [] };
  const blanket: [number, string][] = [];
  for (let time = 0; time <= animation.seconds; time += 1 / 240) {
    const pulled = -(poseAt(line, time).blanket?.y ?? 0);
    const [name] = LENGTHS.find(([, , until]) => pulled < until) ?? LENGTHS[3];
    if (blanket.at(-1)?.[1] !== name) blanket.push([time, name]);
  }
  const atFirst = { eyes: 'ahead', mouth: 'lips', shade: 'lit', light: 'light', pad: null, pen: null };
  const show: Shown = Object.fromEntries(
    Object.entries(atFirst).map(([slot, picture]) => {
      const changes = animation.show?.[slot] ?? [];
      return [slot, changes[0]?.[0] === 0 ? changes : [[0, picture], ...changes]];
    }),
  );
  return { ...animation, show: { ...show, blanket } };
}

const blinks = (open: string, ...times: number[]) =>
  times.flatMap((time) => [[time, 'shut'] as const, [time + 0.12, open] as const]);

const breath: Stance = { up: 3, squash: -0.014, fins: [{ rot: 2 }, { rot: -2 }] };

/** Awake in bed, with time to look about. */
const idle: Animation = {
  seconds: 4.8,
  isLoop: true,
  keys: [
    at(0, {}),
    at(1.2, { ...breath, tail: -5 }),
    at(2.4, { tail: 4 }),
    at(2.7, { squash: 0.004, tail: 20 }, 'out'),
    at(2.95, { squash: 0.002, tail: -12 }),
    at(3.6, { ...breath, tail: 3 }),
    at(4.8, {}),
  ],
  show: {
    eyes: [[0, 'ahead'], ...blinks('ahead', 1.2), ...blinks('aside', 2.3), ...blinks('ahead', 3.5)],
  },
};

/** Eyes up to the word; it reads along from left to right. */
const look: Animation = {
  seconds: 2.4,
  isLoop: true,
  keys: [
    at(0, { up: 3, squash: -0.012, lamp: 4, face: { x: -3, y: -5 } }),
    at(1.1, {
      up: 5,
      squash: -0.018,
      lamp: 5,
      face: { x: 4, y: -6 },
      tail: -5,
      fins: [{ rot: 3 }, { rot: -3 }],
    }),
    at(1.7, { up: 4, squash: -0.015, lamp: 4, face: { x: 4, y: -5 }, tail: 3 }),
    at(2.4, { up: 3, squash: -0.012, lamp: 4, face: { x: -3, y: -5 } }),
  ],
  show: { eyes: [[0, 'up'], ...blinks('up', 1.8)] },
};

/** It says the word along with the voice: each swell of the body is a syllable. */
const call = (side: 1 | -1): Stance => ({
  up: 12,
  squash: -0.045,
  tilt: side * 0.8,
  face: { y: -6 },
  fins: [
    { rot: side < 0 ? 44 : 22, y: -6 },
    { rot: side < 0 ? -22 : -44, y: -6 },
  ],
  tail: side * 8,
});
const say: Animation = {
  seconds: 1.6,
  isLoop: true,
  keys: [
    at(0, { squash: 0.02 }),
    at(0.24, call(-1), 'out'),
    at(0.5, { ...call(-1), up: 9, squash: -0.03 }),
    at(0.8, { squash: 0.02 }),
    at(1.04, call(1), 'out'),
    at(1.3, { ...call(1), up: 9, squash: -0.03 }),
    at(1.6, { squash: 0.02 }),
  ],
  show: {
    eyes: [[0, 'up']],
    mouth: [0, 0.8].flatMap((start) => [
      [start, 'lips'] as const,
      [start + 0.08, 'small'] as const,
      [start + 0.16, 'singing'] as const,
      [start + 0.52, 'small'] as const,
      [start + 0.66, 'lips'] as const,
    ]),
  },
};

/** Under the blanket: only the top of its head looks out. */
const hidden: Stance = {
  up: -6,
  squash: 0.03,
  cover: 148,
  lamp: 73,
  doll: { x: 18, rot: 8 },
  fins: [{ rot: 10 }, { rot: -10 }],
};

/** It takes hold of the hem, and up it goes over its head; the lamp goes out. Nothing of the word can be seen. */
const cover: Animation = {
  seconds: 1,
  keys: [
    at(0, {}),
    at(
      0.16,
      {
        up: 6,
        squash: -0.02,
        fins: [
          { rot: -12, y: 8 },
          { rot: 12, y: 8 },
        ],
        cover: 0,
        face: { y: 5 },
      },
      'out',
    ),
    at(0.46, { ...hidden, cover: 162, squash: 0.07, up: -10, lamp: 90, tail: -16 }),
    at(0.64, { ...hidden, cover: 144, lamp: 64, tail: 10 }),
    at(0.8, { ...hidden, cover: 150, lamp: 76, tail: -3 }),
    at(1, hidden),
  ],
  show: {
    eyes: [
      [0, 'up'],
      [0.08, 'down'],
      [0.3, 'shut'],
    ],
    shade: [
      [0, 'lit'],
      [0.34, 'dark'],
    ],
    light: [
      [0, 'light'],
      [0.34, null],
    ],
  },
};

/** Pad and pencil in its fins, as it writes. */
const writing = (along: number, press = 0): Stance => ({
  fins: [
    { rot: -6, x: 12 },
    { rot: 14 + press, x: -34 + along, y: -11 + press * 0.5 },
  ],
  pen: { rot: 13 + press * 1.4, y: 5 },
  face: { x: along * 0.1, y: 5 + press * 0.2 },
  squash: 0.012 + press * 0.0008,
});
const away = { y: 62, sy: 0.12 };

/** The blanket comes down, the light goes on, and it reaches for pad and pencil. */
const uncover: Animation = {
  seconds: 1,
  keys: [
    at(0, { ...hidden, pad: away }),
    at(
      0.1,
      {
        ...hidden,
        up: -8,
        cover: 156,
        squash: 0.05,
        lamp: 79,
        fins: [{ rot: 14 }, { rot: -14 }],
        doll: { x: 16, rot: 4 },
        pad: { y: 60, sy: 0.1 },
      },
      'out',
    ),
    at(
      0.34,
      { up: 12, squash: -0.04, cover: 0, lamp: -8, fins: [{ rot: -10 }, { rot: 10 }], pad: away, tail: 12 },
      'smooth',
    ),
    at(0.54, {
      squash: 0.04,
      up: -4,
      lamp: 3,
      fins: [
        { y: 50, rot: -20 },
        { y: 52, rot: 20 },
      ],
      pen: { rot: 66, y: 26 },
      pad: away,
      face: { y: 6 },
    }),
    at(0.8, { ...writing(-6), squash: -0.02, up: 4, pad: { y: -8, sy: 1.08 } }, 'out'),
    at(1, writing(-6)),
  ],
  show: {
    eyes: [
      [0, 'shut'],
      [0.24, 'ahead'],
      [0.46, 'down'],
    ],
    shade: [
      [0, 'dark'],
      [0.16, 'lit'],
    ],
    light: [
      [0, null],
      [0.16, 'light'],
    ],
    pad: [
      [0, null],
      [0.54, 'pad'],
    ],
    pen: [
      [0, null],
      [0.54, 'pen'],
    ],
  },
};

/** It writes a word of its own, thinks, and goes on. */
const write: Animation = {
  seconds: 3.2,
  isLoop: true,
  keys: [
    at(0, writing(-6)),
    ...[0, 1, 2, 3, 4, 5].map((i) => at(0.16 + i * 0.16, writing(-4 + i * 4, i % 2 ? -5 : 5))),
    at(1.3, { ...writing(18, -3), face: { y: 2 } }),
    at(1.6, { ...writing(16, -16), up: 4, squash: -0.014, face: { x: -2, y: -4 }, tail: -6 }),
    at(2.3, { ...writing(16, -14), up: 5, squash: -0.016, face: { x: 3, y: -4 }, tail: 6 }),
    at(2.6, writing(2, -4)),
    at(2.76, writing(-2, 5)),
    at(2.92, writing(4, -5)),
    at(3.2, writing(-6)),
  ],
  show: {
    eyes: [[0, 'down'], [1.4, 'up'], ...blinks('up', 1.9), [2.44, 'shut'], [2.54, 'down']],
    pad: [[0, 'pad']],
    pen: [[0, 'pen']],
  },
};

/** Pad and pencil go back behind the foot of the bed. */
const putAway: Stance = {
  squash: 0.07,
  up: -8,
  fins: [
    { y: 50, rot: -20 },
    { y: 52, rot: 20 },
  ],
  pen: { rot: 66, y: 26 },
  pad: away,
  face: { y: 6 },
};
const gone = {
  pad: [
    [0, 'pad'],
    [0.24, null],
  ],
  pen: [
    [0, 'pen'],
    [0.24, null],
  ],
} as const;

const cheer = (isUp: boolean, side: 1 | -1): Stance => ({
  up: isUp ? 24 : 0,
  squash: isUp ? -0.05 : 0.06,
  tilt: side * (isUp ? 1 : 0.4),
  fins: [
    { rot: 130 + side * 14, y: isUp ? -14 : 8 },
    { rot: -130 + side * 14, y: isUp ? -14 : 8 },
  ],
  tail: side * 22,
  doll: { y: isUp ? -24 : 0, rot: side * 8, sy: isUp ? 1.06 : 0.92 },
  pad: away,
});

/** Fins up: it bounces in its bed, and the doll with it. */
const right: Animation = {
  seconds: 2.3,
  keys: [
    at(0, writing(-6)),
    at(0.24, putAway),
    at(0.54, cheer(true, -1)),
    at(0.76, cheer(false, -1), 'in'),
    at(0.98, cheer(true, 1), 'out'),
    at(1.2, cheer(false, 1), 'in'),
    at(1.42, cheer(true, -1), 'out'),
    at(1.64, { ...cheer(false, -1), squash: 0.03, tilt: 0 }, 'in'),
    at(1.86, { up: 6, squash: -0.02, fins: [{ rot: 26 }, { rot: -26 }], tail: 6, pad: away }),
    at(2.3, {}),
  ],
  show: {
    ...gone,
    eyes: [
      [0, 'down'],
      [0.14, 'shut'],
      [0.3, 'glad'],
      [1.94, 'ahead'],
    ],
    mouth: [
      [0, 'lips'],
      [0.3, 'glad'],
      [1.94, 'lips'],
    ],
  },
};

/** It sinks a little and the lamp with it; then it looks up to the right word. */
const sunk: Stance = {
  up: -16,
  squash: 0.055,
  lamp: 24,
  face: { y: 5 },
  fins: [
    { rot: -8, y: 5 },
    { rot: 8, y: 5 },
  ],
  tail: -14,
  doll: { rot: -7 },
  pad: away,
};
const wrong: Animation = {
  seconds: 1.8,
  keys: [
    at(0, writing(-6)),
    at(0.24, { ...putAway, squash: 0.03 }),
    at(0.5, { ...sunk, squash: 0.07, lamp: 30 }),
    at(0.72, sunk),
    at(1.1, { ...sunk, up: -14, lamp: 20 }),
    at(1.4, { up: 6, squash: -0.022, lamp: -4, face: { y: -5 }, tail: 5, pad: away }),
    at(1.8, {}),
  ],
  show: {
    ...gone,
    eyes: [
      [0, 'down'],
      [0.2, 'sad'],
      [1.16, 'shut'],
      [1.28, 'up'],
    ],
    mouth: [
      [0, 'lips'],
      [0.24, 'sorry'],
      [1.26, 'lips'],
    ],
  },
};

const MOVES_AS_TOLD = { idle, look, say, cover, uncover, write, right, wrong };
type Move = keyof typeof MOVES_AS_TOLD;

/** After `cover` comes `uncover`, then `write`; `right` and `wrong` begin with pad and pencil in its fins. */
export const MOVES = Object.fromEntries(
  Object.entries(MOVES_AS_TOLD).map(([name, animation]) => [name, told(animation)]),
) as Record<Move, Animation>;
