import type { Animation, Key } from '../../rigging/animation';
import type { Pose } from '../../rigging/rig';
import { bodyOf, keysOf, type Moods, type Point, type Stance, withBlinks } from './acting';
import { armBefore } from './arms';
import { GUARD_ARMS } from './guards';
import { leap, run } from './travel';

// Lengths are units of the drawing; hands are seen from the body's pivot. The torch shines to the left at 0 degrees, to
// the ground at -90: onto boots, never into a face.

type GuardStance = Stance & {
  /** What covers the eyes: height and degrees. */
  cover?: Point;
  /** Degrees of what the left hand holds. */
  torch?: number;
};

const HANGING: Point = [204, -126];

function pose({
  cover = [0, 0],
  left = [-HANGING[0], HANGING[1]],
  right = HANGING,
  turn = 0,
  torch = -52,
  ...stance
}: GuardStance): Pose {
  const { body, head } = bodyOf(stance);
  return {
    body,
    head,
    cover: { y: cover[0], rot: cover[1] },
    ...GUARD_ARMS.left(left),
    ...GUARD_ARMS.right(right, turn),
    torch: { rot: torch - body.rot },
  };
}
const at = keysOf(pose);

/** The whole face, with blinks where the eyes can be seen. */
const faces = (moods: Moods, blinks: readonly number[] = []): NonNullable<Animation['show']> => {
  const shown = (part: string, list: readonly (readonly [number, string])[]) =>
    list.map(([time, mood]) => [time, `${mood}${part}`] as const);
  return {
    eyes: shown('Eyes', withBlinks(moods, blinks)),
    snout: shown('Snout', moods),
    cover: shown('Cover', moods),
  };
};
const dark = [[0, null]] as const;

const FEET = { feet: ['footL', 'footR'] as const };

const suspicious: GuardStance = {
  lean: -4,
  head: -5,
  nod: [-10, 8],
  left: [-246, -190],
  right: [222, -150],
  torch: -18,
};
/** Nothing to be seen, so the hands feel their way. */
const groping: GuardStance = {
  lean: 3,
  head: 4,
  nod: [4, 6],
  left: [-226, -262],
  right: [214, -196],
  turn: 40,
  torch: -64,
};
const friendly: GuardStance = {
  squash: -0.02,
  head: 4,
  nod: [0, -6],
  cover: [-20, 7],
  left: [-226, -150],
  right: [206, -330],
  turn: -112,
  torch: -58,
};
const dancing: GuardStance = {
  lean: -7,
  head: 8,
  nod: [0, -4],
  cover: [-14, -6],
  left: [-214, -318],
  right: [206, -250],
  turn: -70,
  torch: 70,
};
const otherWay: GuardStance = {
  lean: 7,
  head: -8,
  nod: [0, -4],
  cover: [-14, 6],
  left: [-222, -236],
  right: [206, -330],
  turn: -118,
  torch: 102,
};
const offering: GuardStance = {
  lean: -5,
  head: -7,
  nod: [-10, 2],
  left: [-244, -212],
  right: [208, -130],
  torch: -6,
};

export const enter: Animation = {
  seconds: 1.5,
  keys: [
    ...leap([0, 780], [0.36, 330], 150),
    ...leap([0.44, 330], [0.76, 0], 96),
    at(0, { lean: -10, squash: -0.06, left: [-230, -240], right: [222, -240] }),
    at(0.34, { lean: -4, squash: -0.05, left: [-236, -250], right: [228, -250], cover: [-12, 0] }),
    at(0.42, { squash: 0.13, nod: [0, 10], cover: [6, 0] }, 'out'),
    at(0.6, { lean: -7, squash: -0.06, left: [-230, -250], right: [226, -250], cover: [-26, 6] }),
    at(0.74, { lean: -2, squash: -0.03, left: [-232, -230], right: [226, -230], cover: [-8, 0] }),
    at(0.84, { squash: 0.14, nod: [0, 12], cover: [-30, -4] }, 'out'),
    at(0.98, { squash: -0.03, head: 4, cover: [4, 0], left: [-196, -120] }),
    at(1.18, { ...suspicious, lean: -6, head: -8, torch: -14 }, 'out'),
    at(1.5, suspicious),
  ],
  show: {
    ...faces([
      [0, 'rest'],
      [1, 'wary'],
    ]),
    beam: [
      [0, null],
      [1.06, 'beam'],
    ],
  },
};

/** Listens with the head on one side, while the light feels its way over somebody's boots. */
export const suspicion_loop: Animation = {
  seconds: 4,
  isLoop: true,
  keys: [
    at(0, suspicious),
    at(0.7, { ...suspicious, head: -6, squash: 0.012, torch: -21 }),
    at(1.3, { ...suspicious, lean: -7, head: -11, nod: [-17, 12], left: [-252, -198], torch: -14 }),
    at(2.1, { ...suspicious, lean: -7, head: -10, nod: [-17, 13], left: [-252, -196], torch: -22 }),
    at(2.7, { ...suspicious, lean: -3, head: 4, nod: [-2, 4], cover: [-5, 3], torch: -20 }),
    at(3.4, { ...suspicious, lean: -3, head: 3, nod: [-3, 5], squash: 0.012, torch: -17 }),
    at(4, suspicious),
  ],
  show: faces([[0, 'wary']], [0.5, 2.45]),
};

/** Tosses the head until the cover is out of the way again. */
export const suspicion_start_from_alert: Animation = {
  seconds: 1.3,
  keys: [
    at(0, groping),
    at(0.2, { squash: 0.06, head: -10, nod: [-6, 18], left: [-216, -180], right: [214, -170], torch: -70 }),
    at(0.4, { squash: -0.05, head: 9, nod: [4, -10], cover: [-32, 8], right: [226, -190] }, 'out'),
    at(0.58, { squash: 0.03, head: -2, nod: [0, 8], cover: [6, -2] }, 'in'),
    at(0.9, { ...suspicious, lean: -7, head: -9, torch: -12 }, 'out'),
    at(1.3, suspicious),
  ],
  show: {
    ...faces(
      [
        [0, 'lost'],
        [0.36, 'wary'],
      ],
      [0.6],
    ),
  },
};

/** The hand stops in the middle of its wave. */
export const suspicion_start_from_trust: Animation = {
  seconds: 1.3,
  keys: [
    at(0, friendly),
    at(0.16, { ...friendly, squash: -0.05, head: 7, nod: [3, -12], cover: [-30, 10] }, 'out'),
    at(0.45, { ...friendly, squash: -0.03, head: 6, nod: [3, -8], cover: [-16, 6], right: [210, -312] }),
    at(0.66, { squash: 0.07, head: -4, nod: [-4, 14], cover: [6, 0], left: [-200, -130] }, 'in'),
    at(0.94, { ...suspicious, lean: -7, head: -9, torch: -12 }, 'out'),
    at(1.3, suspicious),
  ],
  show: faces(
    [
      [0, 'glad'],
      [0.18, 'rest'],
      [0.66, 'wary'],
    ],
    [0.84],
  ),
};

export const alert_start: Animation = {
  seconds: 1.2,
  keys: [
    at(0, suspicious),
    at(0.14, { ...suspicious, squash: 0.08, head: -3, nod: [-8, 16], torch: -30 }),
    ...leap([0.14, 0], [0.46, 0], 66),
    at(
      0.28,
      { squash: -0.07, head: 4, cover: [-46, 6], left: [-238, -270], right: [236, -280], turn: -60 },
      'out',
    ),
    at(0.44, { squash: -0.03, cover: [0, 0], left: [-240, -240], right: [238, -250], turn: -30 }, 'in'),
    at(0.54, { squash: 0.12, nod: [0, 16], cover: [8, 0], left: [-214, -170], right: [214, -170] }, 'out'),
    at(0.86, { ...groping, left: [-232, -280], head: 7 }, 'out'),
    at(1.2, groping),
  ],
  show: {
    ...faces([
      [0, 'wary'],
      [0.14, 'rest'],
      [0.44, 'lost'],
    ]),
    beam: [
      [0, 'beam'],
      [0.14, null],
      [0.7, 'beam'],
    ],
  },
};

export const alert_loop: Animation = {
  seconds: 2.8,
  isLoop: true,
  keys: [
    at(0, groping),
    at(0.45, {
      ...groping,
      lean: -4,
      head: -7,
      left: [-238, -206],
      right: [220, -262],
      turn: -30,
      torch: -70,
    }),
    at(0.8, {
      ...groping,
      lean: -5,
      head: -10,
      left: [-242, -214],
      right: [222, -256],
      turn: -22,
      torch: -66,
    }),
    at(1.3, { ...groping, lean: 4, head: 8, left: [-220, -268], right: [226, -190], turn: 30, torch: -74 }),
    at(1.7, { ...groping, lean: 6, head: 11, left: [-224, -262], right: [232, -198], turn: 24, torch: -70 }),
    at(2.2, {
      ...groping,
      lean: -2,
      head: -4,
      squash: 0.02,
      left: [-234, -228],
      right: [216, -232],
      turn: 0,
    }),
    at(2.8, groping),
  ],
  show: faces([[0, 'lost']]),
};

export const trust_start: Animation = {
  seconds: 1.2,
  keys: [
    at(0, suspicious),
    at(0.22, { squash: 0.08, head: -3, nod: [-2, 16], cover: [6, 0], left: [-206, -136], torch: -50 }),
    at(
      0.44,
      { ...friendly, squash: -0.07, head: 8, nod: [0, -14], cover: [-58, 14], right: [202, -338] },
      'out',
    ),
    at(0.64, { ...friendly, squash: 0.03, head: 1, nod: [0, 2], cover: [-12, 4], turn: -86 }, 'in'),
    at(0.86, { ...friendly, turn: -128, head: 6 }),
    at(1.2, friendly),
  ],
  show: faces([
    [0, 'wary'],
    [0.2, 'rest'],
    [0.36, 'glad'],
  ]),
};

export const trust_loop: Animation = {
  seconds: 3.2,
  isLoop: true,
  keys: [
    at(0, friendly),
    at(0.3, { ...friendly, turn: -84, head: 2, lean: 1 }),
    at(0.6, { ...friendly, turn: -126, head: 6, lean: 2, squash: 0 }),
    at(0.9, { ...friendly, turn: -84, head: 3, lean: 1 }),
    at(1.2, { ...friendly, turn: -118, head: 5, lean: 0 }),
    at(1.7, {
      ...friendly,
      head: -4,
      lean: -3,
      squash: 0.02,
      nod: [-4, 2],
      cover: [-10, 0],
      right: [214, -306],
    }),
    at(2.4, {
      ...friendly,
      head: -5,
      lean: -3,
      squash: 0,
      nod: [-4, 0],
      cover: [-13, 2],
      right: [214, -308],
    }),
    at(3.2, friendly),
  ],
  show: faces([[0, 'glad']]),
};

/** The dance begins on one foot. */
const ON_ONE_FOOT: Pose = { footR: { y: -26, x: 11, rot: 17.6 }, hop: { x: -22, y: -5 } };
const CHIN = { ...armBefore('L', ''), torch: '', handL: '' };
const spooky: GuardStance = {
  squash: 0.03,
  head: -3,
  nod: [0, 10],
  left: [-34, -152],
  right: [196, -250],
  turn: -60,
  torch: 90,
};
/** First a ghost's face over the torch, as one does in every den; then a dance. */
export const win_start: Animation = {
  seconds: 1.9,
  keys: [
    at(0, friendly),
    at(0.26, { ...spooky, squash: 0.09, nod: [0, 18], left: [-60, -140], torch: 70 }),
    at(0.46, { ...spooky, squash: -0.01, head: 4 }, 'out'),
    at(0.95, { ...spooky, squash: 0.01, head: 5, turn: -90 }),
    at(1.16, { squash: 0.12, nod: [0, 16], left: [-196, -130], right: [202, -130], torch: -30 }),
    ...leap([1.2, 0], [1.62, 0], 84),
    at(
      1.38,
      { squash: -0.07, cover: [-50, 0], left: [-206, -336], right: [206, -336], turn: -140, torch: 84 },
      'out',
    ),
    at(1.6, {
      squash: -0.03,
      cover: [-16, 0],
      left: [-210, -322],
      right: [210, -322],
      turn: -120,
      torch: 96,
    }),
    at(1.7, { ...dancing, lean: -3, squash: 0.1, cover: [4, 0] }, 'out'),
    at(1.9, dancing),
    [1.9, ON_ONE_FOOT],
  ],
  order: [
    [0.16, CHIN],
    [1.06, {}],
  ],
  show: {
    ...faces([[0, 'glad']]),
    beam: [
      [0, 'beam'],
      [0.03, null],
      [1.5, 'beam'],
    ],
    shine: [
      [0, null],
      [0.36, 'shine'],
      [1.04, null],
    ],
  },
};

/** From one foot to the other, the torch a searchlight in the sky. */
const STEP = 0.44;
export const win_loop: Animation = {
  seconds: 4 * STEP,
  isLoop: true,
  keys: [
    ...[0, 1, 2, 3].flatMap((i): Key[] => {
      const [here, next] = i % 2 ? [otherWay, dancing] : [dancing, otherWay];
      const time = i * STEP;
      const lifted = i % 2 ? 'footL' : 'footR';
      const side = i % 2 ? 22 : -22;
      return [
        at(time, here),
        at(time + STEP * 0.4, { ...next, lean: 0, head: 0, squash: 0.06, nod: [0, 8], cover: [0, 0] }),
        [time, { [lifted]: { y: -26, x: side * -0.5, rot: side * -0.8 }, hop: { x: side, y: -5 } }],
        [time + STEP * 0.42, { [lifted]: {}, hop: {} }],
        [time + STEP, { [lifted]: {} }],
      ];
    }),
    at(4 * STEP, dancing),
    [4 * STEP, { ...ON_ONE_FOOT, footL: {} }],
  ],
  show: faces([[0, 'glad']]),
};

/** A shrug, a look behind the back, and a biscuit for whoever was caught. */
const BEHIND = { ...armBefore('L', 'tail'), torch: 'tail', handL: 'tail' };
export const lose_start: Animation = {
  seconds: 2.2,
  keys: [
    at(0, groping),
    at(0.2, { squash: 0.06, head: -8, nod: [-4, 18], cover: [4, 0], left: [-210, -150], right: [210, -150] }),
    at(0.38, { squash: -0.05, head: 6, nod: [0, -8], cover: [-34, 4], left: [-220, -170] }, 'out'),
    at(
      0.6,
      {
        squash: 0.03,
        nod: [0, 22],
        cover: [2, 0],
        left: [-236, -226],
        right: [236, -226],
        turn: -70,
        torch: -80,
      },
      'out',
    ),
    at(0.95, {
      squash: 0.03,
      head: 5,
      nod: [4, 22],
      left: [-238, -230],
      right: [238, -230],
      turn: -76,
      torch: -80,
    }),
    at(1.25, { lean: 5, head: 9, nod: [6, 6], left: [-92, -96], right: [204, -140], torch: -60 }),
    at(1.45, { lean: 6, head: 11, nod: [6, 8], left: [-84, -90], right: [204, -140], torch: -60 }),
    at(1.78, { ...offering, lean: -8, head: -10, left: [-250, -222] }, 'out'),
    at(2.2, offering),
  ],
  order: [
    [1.08, BEHIND],
    [1.56, {}],
  ],
  show: {
    ...faces([
      [0, 'lost'],
      [0.34, 'rest'],
      [1.6, 'glad'],
    ]),
    beam: dark,
    torch: [
      [0, 'torch'],
      [1.3, 'biscuit'],
    ],
  },
};

export const lose_loop: Animation = {
  seconds: 2.8,
  isLoop: true,
  keys: [
    at(0, offering),
    at(0.4, { ...offering, left: [-252, -226], head: -4, lean: -7, cover: [-8, 0] }),
    at(0.75, { ...offering, left: [-240, -206], head: -9, squash: 0.025, torch: -12 }),
    at(1.1, { ...offering, left: [-252, -226], head: -4, lean: -7, cover: [-8, 0] }),
    at(1.5, { ...offering, head: -7, squash: 0.01 }),
    at(2.2, { ...offering, head: -10, nod: [-12, 5], squash: 0.018 }),
    at(2.8, offering),
  ],
  show: { ...faces([[0, 'glad']]), beam: dark, torch: [[0, 'biscuit']] },
};

/** Bows, and makes room. */
export const win_exit: Animation = {
  seconds: 1.5,
  keys: [
    at(0, dancing),
    [0, ON_ONE_FOOT],
    [0.18, { footR: {}, hop: {} }],
    at(0.2, { squash: 0.11, head: -8, nod: [-8, 22], left: [-236, -150], right: [150, -120], torch: -40 }),
    at(0.42, { squash: 0.1, lean: 4, head: -4, nod: [0, 18], left: [-210, -130], right: [226, -170] }),
    ...leap([0.46, 0], [0.78, 300], 96),
    ...leap([0.84, 300], [1.2, 820], 120),
    at(
      0.62,
      { lean: 9, squash: -0.06, cover: [-30, 6], left: [-216, -260], right: [216, -300], turn: -90 },
      'out',
    ),
    at(0.81, { squash: 0.1, nod: [0, 10], cover: [2, 0] }),
    at(
      1.02,
      { lean: 10, squash: -0.06, cover: [-34, 6], left: [-216, -270], right: [216, -310], turn: -90 },
      'out',
    ),
    at(1.5, { lean: 4 }),
    [1.5, { root: { x: 820 }, hop: {}, shadow: {} }],
  ],
  show: { ...faces([[0, 'glad']]), beam: dark },
};

/** Runs after the guests: they have forgotten their biscuit. */
export const lose_exit: Animation = {
  seconds: 1.6,
  keys: [
    at(0, offering),
    at(0.16, { squash: 0.08, lean: 5, head: 4, nod: [4, 10], left: [-214, -180], torch: -4 }),
    ...run([0.2, 0], [1.6, -1620], { ...FEET, steps: 10, stride: 46, lift: 30 }),
    ...Array.from({ length: 10 }, (_, i) =>
      at(0.3 + i * 0.13, {
        lean: i % 2 ? -12 : -8,
        head: i % 2 ? 4 : 8,
        squash: i % 2 ? 0.03 : -0.02,
        cover: [i % 2 ? -16 : -4, 4],
        left: [-250, i % 2 ? -246 : -226],
        right: [i % 2 ? 216 : 226, i % 2 ? -200 : -140],
        torch: 0,
      }),
    ),
    at(1.6, { lean: -10, left: [-250, -236], torch: 0 }),
  ],
  show: { ...faces([[0, 'glad']]), beam: dark, torch: [[0, 'biscuit']] },
};
