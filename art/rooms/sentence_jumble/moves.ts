import type { Animation, Key } from '../../rigging/animation';
import type { Pose } from '../../rigging/rig';

// The head behind the edge and the hands in front of it have movements of the same names and lengths: play both.

type Stance = {
  /** How far it is down behind the edge; 340 hides all of it, 176 all but the cap. */
  down?: number;
  tilt?: number;
  squash?: number;
  /** Where the face turns: right and down, -1 to 1. */
  look?: readonly [number, number];
  /** How high the cap hops, and how far it has turned. */
  cap?: readonly [number, number];
};

const pose = ({ down = 0, tilt = 0, squash = 0, look = [0, 0], cap = [0, 0] }: Stance): Pose => ({
  body: { y: down, rot: tilt, sx: 1 + squash * 0.5, sy: 1 - squash },
  face: { x: look[0] * 13, y: look[1] * 9 },
  cap: { y: -cap[0], rot: cap[1] },
});
const at = (time: number, stance: Stance, ease?: Key[2]): Key => [time, pose(stance), ease];

const HIDDEN = 340;
const CAP_ONLY = 176;

type Eyes = readonly (readonly [number, string])[];
const blink = (time: number, then: string): Eyes => [
  [time, 'shut'],
  [time + 0.12, then],
];

/** Reads along the lines, back and forth. */
const idle: Animation = {
  seconds: 6,
  isLoop: true,
  keys: [
    at(0, { look: [-0.8, 0.6] }),
    at(1.3, { look: [0, 0.7], squash: 0.012 }),
    at(2.5, { look: [0.9, 0.6], tilt: 1.5 }),
    at(3.1, { look: [0.9, 0.6], tilt: 1.5, squash: 0.012 }),
    at(3.5, { look: [-0.8, 0.9], tilt: -1 }),
    at(4.6, { look: [0, 0.9], squash: 0.012 }),
    at(5.4, { look: [0.4, 0.8] }),
    at(6, { look: [-0.8, 0.6] }),
  ],
  show: {
    eyes: [
      [0, 'left'],
      [0.8, 'down'],
      [1.9, 'right'],
      ...blink(3.22, 'left'),
      [4.1, 'down'],
      ...blink(5.64, 'left'),
    ],
  },
};

/** An ear towards the sentence, for as long as it sounds. */
const listen: Animation = {
  seconds: 2.4,
  isLoop: true,
  keys: [
    at(0, { tilt: -8, look: [0.3, -0.6] }),
    at(1.2, { tilt: -10, look: [0.4, -0.7], squash: -0.015 }),
    at(2.4, { tilt: -8, look: [0.3, -0.6] }),
  ],
  show: { eyes: [[0, 'up'], ...blink(1.7, 'up')] },
};

/** A word flies down: the eyes go with it. */
const follow: Animation = {
  seconds: 1.1,
  keys: [
    at(0.14, { look: [0, -0.8], squash: -0.03 }, 'out'),
    at(0.5, { look: [0, 1], squash: 0.05, down: 6 }),
    at(0.8, { look: [0, 1], squash: 0.04, down: 5 }),
    at(1.1, {}),
  ],
  show: {
    eyes: [
      [0, 'up'],
      [0.24, 'down'],
    ],
  },
};

/** It nods, and the cap hops. */
const right: Animation = {
  seconds: 1.1,
  keys: [
    at(0.12, { squash: 0.07, look: [0, 0.6] }, 'out'),
    at(0.3, { squash: -0.05, look: [0, -0.6], cap: [46, -10] }, 'out'),
    at(0.5, { squash: 0.07, look: [0, 0.9], cap: [0, 4] }, 'in'),
    at(0.68, { squash: -0.025, look: [0, -0.3], cap: [12, 0] }, 'out'),
    at(0.86, { squash: 0.02, look: [0, 0.3] }),
    at(1.1, {}),
  ],
  show: {
    eyes: [
      [0, 'down'],
      [0.12, 'glad'],
      [0.94, 'down'],
    ],
    mouth: [
      [0, 'calm'],
      [0.12, 'glad'],
      [0.94, 'calm'],
    ],
  },
};

/** It ducks until only the cap shows, peeps out, and comes up again. */
const wrong: Animation = {
  seconds: 2.2,
  keys: [
    at(0.08, { squash: -0.03, down: -8 }, 'out'),
    at(0.26, { down: CAP_ONLY + 12, squash: 0.05 }, 'in'),
    at(0.38, { down: CAP_ONLY }),
    at(0.92, { down: CAP_ONLY }),
    at(1.14, { down: 84, tilt: -3, look: [-0.8, 0] }, 'out'),
    at(1.34, { down: 84, tilt: -3, look: [-0.8, 0] }),
    at(1.5, { down: 82, tilt: 3, look: [0.8, 0] }),
    at(1.7, { down: 82, tilt: 3, look: [0.8, 0] }),
    at(1.92, { down: -9, squash: -0.03 }, 'out'),
    at(2.06, { squash: 0.025 }),
    at(2.2, {}),
  ],
  show: {
    eyes: [
      [0, 'down'],
      [0.08, 'shut'],
      [0.9, 'left'],
      [1.42, 'right'],
      [1.8, 'down'],
    ],
  },
};

/** The sentence is whole: the cap flies up, turns over and comes down on the head. */
const whole: Animation = {
  seconds: 2.3,
  isStiff: true,
  keys: [
    at(0.16, { squash: 0.12, down: 10 }, 'out'),
    at(0.32, { squash: -0.05, down: 6, cap: [110, 20] }, 'out'),
    at(0.62, { squash: 0.05, down: 44, cap: [165, 180] }, 'out'),
    at(0.88, { down: 26, tilt: -3, cap: [128, 320] }, 'in'),
    at(1.08, { squash: 0.09, down: 6, cap: [0, 360] }, 'in'),
    at(1.28, { squash: -0.06, down: -12, tilt: 4, cap: [20, 360] }, 'out'),
    at(1.52, { squash: 0.06, cap: [0, 360] }, 'in'),
    at(1.7, { squash: -0.04, down: -8, tilt: -4, cap: [8, 360] }, 'out'),
    at(1.9, { squash: 0.035, cap: [0, 360] }),
    at(2.3, { cap: [0, 360] }),
  ],
  show: {
    eyes: [
      [0, 'down'],
      [0.2, 'glad'],
      [2.1, 'down'],
    ],
    mouth: [
      [0, 'calm'],
      [0.2, 'glad'],
      [2.1, 'calm'],
    ],
  },
};

/** Up from behind the edge, once that has appeared. */
const come: Animation = {
  seconds: 0.9,
  keys: [
    at(0, { down: HIDDEN }),
    at(0.34, { down: -20, squash: -0.07 }, 'out'),
    at(0.52, { down: 5, squash: 0.05 }),
    at(0.7, { down: -3, squash: -0.015 }),
    at(0.9, {}),
  ],
  show: {
    eyes: [
      [0, 'up'],
      [0.5, 'down'],
    ],
  },
};
/** Away before the edge goes; it stays hidden. */
const leave: Animation = {
  seconds: 0.4,
  keys: [at(0.1, { down: -12, squash: -0.04 }, 'out'), at(0.4, { down: HIDDEN }, 'in')],
  show: {
    eyes: [
      [0, 'down'],
      [0.1, 'shut'],
    ],
  },
};

export const HEAD_MOVES = { idle, listen, follow, right, wrong, whole, come, leave };

/** Both hands: how far up, how wide, and degrees outwards. */
type Grip = readonly [up: number, size?: number, turn?: number];
const hands = (time: number, left: Grip, other: Grip = left, ease?: Key[2]): Key => {
  const hand = ([up, size = 1, turn = 0]: Grip, side: number) => ({
    y: -up,
    sx: size,
    sy: size,
    rot: turn * side,
  });
  return [time, { left: hand(left, -1), right: hand(other, 1) }, ease];
};
const REST: Grip = [0];
const GONE: Grip = [0, 0.001];

export const HAND_MOVES: Record<keyof typeof HEAD_MOVES, Animation> = {
  /** It taps the edge once in a while. */
  idle: {
    seconds: 6,
    isLoop: true,
    keys: [
      hands(0, REST),
      hands(2.6, REST),
      hands(2.72, [9, 1, 8], REST),
      hands(2.82, REST),
      hands(2.94, [9, 1, 8], REST),
      hands(3.04, REST),
      hands(6, REST),
    ],
  },
  listen: { seconds: 2.4, isLoop: true, keys: [hands(0, REST), hands(2.4, REST)] },
  follow: { seconds: 1.1, keys: [hands(0.5, [-2, 1.04]), hands(0.8, [-2, 1.04]), hands(1.1, REST)] },
  right: {
    seconds: 1.1,
    keys: [
      hands(0.3, [14, 1, 10], [14, 1, 10], 'out'),
      hands(0.5, [-2, 1.05]),
      hands(0.68, REST),
      hands(1.1, REST),
    ],
  },
  /** It holds on tight while it hides. */
  wrong: {
    seconds: 2.2,
    keys: [hands(0.2, [-3, 1.08]), hands(1, [-3, 1.08]), hands(1.2, REST), hands(2.2, REST)],
  },
  whole: {
    seconds: 2.3,
    keys: [
      hands(0.16, [-3, 1.06]),
      hands(0.4, [40, 1, 24], [40, 1, 24], 'out'),
      hands(0.62, [-3, 1.05], [-3, 1.05], 'in'),
      hands(0.84, [30, 1, 18], [30, 1, 18], 'out'),
      hands(1.06, [-3, 1.05], [-3, 1.05], 'in'),
      hands(1.34, [26, 1, 16], [26, 1, 16], 'out'),
      hands(1.54, REST, REST, 'in'),
      hands(2.3, REST),
    ],
  },
  come: {
    seconds: 0.9,
    keys: [
      hands(0, GONE),
      hands(0.3, GONE, GONE, 'even'),
      hands(0.42, [12, 1.1], GONE, 'out'),
      hands(0.52, REST, [12, 1.1]),
      hands(0.62, REST),
      hands(0.9, REST),
    ],
  },
  leave: { seconds: 0.4, keys: [hands(0.14, [10, 0.9]), hands(0.22, GONE, GONE, 'in'), hands(0.4, GONE)] },
};
