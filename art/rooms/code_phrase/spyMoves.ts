import type { Animation, Key } from '../../rigging/animation';
import type { Pose } from '../../rigging/rig';
import { bodyOf, keysOf, type Moods, type Point, type Stance, withBlinks } from './acting';
import { SPY_ARMS } from './spy';
import { leap, run } from './travel';

// Lengths are units of the drawing; hands are seen from the hem of the coat. Whoever holds the moustache in front of
// the nose is nobody that anybody knows.

type SpyStance = Stance & {
  /** Where the coat is: up on tiptoe, down on the grass. */
  coat?: Point;
  /** Height and degrees of the hat. */
  hat?: Point;
  /** Degrees of the moustache. */
  stick?: number;
};

const NOSE: Point = [56, -282];

function pose({
  coat = [0, 0],
  hat = [0, 0],
  left = [-144, -134],
  right = NOSE,
  turn = 0,
  stick = -11,
  ...stance
}: SpyStance): Pose {
  const { body, head } = bodyOf(stance);
  return {
    coat: { x: coat[0], y: coat[1], ...body },
    head,
    hat: { y: hat[0], rot: hat[1] },
    ...SPY_ARMS.left(left, turn),
    ...SPY_ARMS.right(right, 0),
    stick: { rot: stick - body.rot },
  };
}
const at = keysOf(pose);

/** Both moles always feel the same; the lower one blinks a little later. */
const faces = (moods: Moods, blinks: readonly number[] = []): NonNullable<Animation['show']> => ({
  eyes: withBlinks(moods, blinks),
  lower: withBlinks(moods, blinks, 0.1),
  mouth: moods.map(([time, mood]) => [time, mood === 'wary' ? 'rest' : mood] as const),
});

const BOOTS = { feet: ['bootL', 'bootR'] as const };

const incognito: SpyStance = {
  lean: -2,
  squash: 0.03,
  head: -3,
  nod: [0, 10],
  left: [-170, -150],
  right: [55, -272],
  stick: -6,
};
/** The moustache is on wrong, and there is no time to put it right. */
const caughtOut: SpyStance = {
  lean: -5,
  squash: 0.07,
  head: 2,
  nod: [0, 30],
  hat: [16, 0],
  left: [-178, -246],
  turn: 100,
  right: [67, -266],
  stick: 26,
};
const proud: SpyStance = {
  lean: 1,
  squash: -0.02,
  head: 4,
  nod: [0, -6],
  hat: [-6, -4],
  left: [-196, -216],
  turn: 84,
  right: [59, -276],
  stick: -10,
};
const cheering: SpyStance = {
  squash: -0.03,
  head: -5,
  nod: [0, -8],
  hat: [-18, -7],
  left: [-196, -346],
  turn: 150,
  right: [194, -350],
  stick: 18,
};
const seated: SpyStance = {
  lean: -7,
  squash: 0.06,
  coat: [-20, 52],
  head: 6,
  nod: [4, 8],
  hat: [6, 7],
  left: [-176, -296],
  turn: 140,
  right: [150, -150],
  stick: 64,
};
/** Legs stretched out on the grass. */
const LEGS: Pose = { bootL: { x: 104, y: -8, rot: -84 }, bootR: { x: 108, y: 2, rot: -58 } };
const IN_FRONT = { bootL: 'lower', bootR: 'lower' };

export const enter: Animation = {
  seconds: 1.4,
  keys: [
    ...run([0, -760], [0.62, 0], { ...BOOTS, steps: 8, stride: 30, lift: 22 }),
    at(0, { lean: 13, head: -4, left: [-190, -190], stick: -20 }),
    at(0.5, { lean: 12, head: -4, squash: -0.02, left: [-196, -200], stick: -20 }),
    // the boots stop, the rest of them does not
    at(0.72, { lean: 9, squash: -0.04, head: 8, coat: [14, -6], hat: [-16, 10], left: [-200, -240] }, 'out'),
    at(0.92, { lean: -7, squash: 0.07, head: -8, nod: [-4, 14], hat: [6, -4], left: [-150, -130], stick: 4 }),
    at(1.14, { ...incognito, lean: 0, squash: 0, head: 0, stick: -12 }),
    at(1.4, incognito),
    [0.7, { bootL: { rot: -10 }, bootR: { rot: -10 } }, 'out'],
    [0.88, { bootL: {}, bootR: {} }],
  ],
  show: faces(
    [
      [0, 'rest'],
      [0.7, 'lost'],
      [0.98, 'wary'],
    ],
    [1.1],
  ),
};

/** As still as a bush, but the moustache will slip. */
export const suspicion_loop: Animation = {
  seconds: 3.6,
  isLoop: true,
  keys: [
    at(0, incognito),
    at(0.9, { ...incognito, squash: 0.04, right: [55, -266], stick: 2 }),
    at(1.7, { ...incognito, squash: 0.035, head: -1, right: [57, -252], stick: 14 }),
    at(1.9, { ...incognito, squash: 0.01, head: -6, hat: [-8, 0], right: [54, -286], stick: -16 }, 'out'),
    at(2.15, { ...incognito, right: [55, -272], stick: -4 }),
    at(2.8, { ...incognito, lean: 0, head: 2, squash: 0.045, left: [-164, -144] }),
    at(3.6, incognito),
  ],
  show: faces([[0, 'wary']], [0.6, 1.86]),
};

export const suspicion_start_from_alert: Animation = {
  seconds: 1.2,
  keys: [
    at(0, caughtOut),
    at(0.18, { ...caughtOut, squash: 0.1, nod: [0, 38], stick: 30 }),
    at(0.42, { squash: -0.04, head: -7, nod: [0, -6], hat: [-24, -5], right: [53, -292], stick: -24 }, 'out'),
    at(0.7, { ...incognito, squash: 0.06, head: 0, nod: [0, 16], left: [-150, -132], stick: 4 }),
    at(1.2, incognito),
  ],
  show: faces(
    [
      [0, 'lost'],
      [0.4, 'wary'],
    ],
    [0.62],
  ),
};

export const suspicion_start_from_trust: Animation = {
  seconds: 1.2,
  keys: [
    at(0, proud),
    at(0.18, { ...proud, squash: -0.06, nod: [0, -14], hat: [-26, -8], stick: -30 }, 'out'),
    at(0.48, { squash: 0.09, head: -2, nod: [0, 22], hat: [8, 0], left: [-148, -136], right: [57, -260] }),
    at(0.8, { ...incognito, squash: 0.01, head: -5, stick: -14 }),
    at(1.2, incognito),
  ],
  show: faces(
    [
      [0, 'glad'],
      [0.16, 'lost'],
      [0.52, 'wary'],
    ],
    [0.7],
  ),
};

export const alert_start: Animation = {
  seconds: 1.1,
  keys: [
    at(0, incognito),
    at(0.12, { ...incognito, squash: 0.09, nod: [0, 20] }),
    ...leap([0.12, 0], [0.44, 0], 74),
    at(
      0.27,
      { squash: -0.08, head: 5, hat: [-54, 12], left: [-206, -300], turn: 120, right: [96, -320], stick: 60 },
      'out',
    ),
    at(
      0.43,
      { squash: -0.03, hat: [-12, 4], left: [-200, -270], turn: 110, right: [70, -282], stick: 50 },
      'in',
    ),
    at(0.54, { ...caughtOut, squash: 0.14, nod: [0, 40], hat: [26, 0], stick: 10 }, 'out'),
    at(0.78, { ...caughtOut, squash: 0.05, nod: [0, 26], stick: 32 }),
    at(1.1, caughtOut),
  ],
  show: faces([
    [0, 'wary'],
    [0.12, 'lost'],
  ]),
};

/** Trembles from hat to boots. */
export const alert_loop: Animation = {
  seconds: 2.4,
  isLoop: true,
  keys: [
    ...Array.from({ length: 21 }, (_, i): Key => {
      const isHeld = i % 20 === 0;
      const shake = isHeld ? 0 : (i % 2 ? 1 : -1) * (i > 12 ? 1.6 : 3.2);
      const look = i > 8 && i < 17 ? 1 : 0;
      return at(i * 0.12, {
        ...caughtOut,
        coat: [shake, 0],
        head: 2 - look * 6,
        nod: [-shake - look * 4, 30],
        stick: 26 + shake * 2,
      });
    }),
  ],
  show: faces([[0, 'lost']], [1]),
};

export const trust_start: Animation = {
  seconds: 1.1,
  keys: [
    at(0, incognito),
    at(0.22, { ...incognito, squash: 0.09, nod: [0, 22], stick: 4 }),
    at(
      0.46,
      { ...proud, squash: -0.07, nod: [0, -16], hat: [-36, -8], left: [-202, -240], stick: -22 },
      'out',
    ),
    at(0.7, { ...proud, squash: 0.03, nod: [0, 4], hat: [0, 0], turn: 60 }),
    at(1.1, proud),
  ],
  show: faces([
    [0, 'wary'],
    [0.2, 'rest'],
    [0.4, 'glad'],
  ]),
};

export const trust_loop: Animation = {
  seconds: 2.8,
  isLoop: true,
  keys: [
    at(0, proud),
    at(0.35, { ...proud, turn: 58, squash: 0.01, nod: [0, 0], stick: -2 }),
    at(0.7, { ...proud, turn: 92, squash: -0.025, stick: -14 }),
    at(1.05, { ...proud, turn: 58, squash: 0.01, nod: [0, 0], stick: -2 }),
    at(1.4, { ...proud, turn: 86, stick: -12 }),
    at(2.1, { ...proud, head: -3, lean: -2, squash: 0.015, left: [-190, -200], turn: 74, stick: -4 }),
    at(2.8, proud),
  ],
  show: faces([[0, 'glad']]),
};

export const win_start: Animation = {
  seconds: 1.2,
  keys: [
    at(0, proud),
    at(0.24, { squash: 0.13, nod: [0, 26], left: [-150, -130], right: [90, -220], stick: -20 }),
    ...leap([0.3, 0], [0.76, 0], 104),
    at(0.52, { ...cheering, squash: -0.09, hat: [-66, -12] }, 'out'),
    at(0.75, { ...cheering, squash: -0.03, hat: [-26, -4] }, 'in'),
    at(0.86, { ...cheering, squash: 0.12, nod: [0, 16], hat: [6, 0], left: [-206, -310] }, 'out'),
    at(1.2, cheering),
  ],
  show: faces([[0, 'glad']]),
};

/** Jumps for joy, and waves the moustache. */
const JUMP = 0.56;
export const win_loop: Animation = {
  seconds: 3 * JUMP,
  isLoop: true,
  keys: [
    ...[0, 1, 2].flatMap((i): Key[] => {
      const time = i * JUMP;
      const way = i === 1 ? -1 : 1;
      return [
        at(time, cheering),
        at(time + 0.12, { ...cheering, squash: 0.07, nod: [0, 10], hat: [0, 0], stick: -14 * way }),
        at(
          time + 0.3,
          { ...cheering, squash: -0.05, lean: 3 * way, hat: [-34, -8 * way], stick: 34 * way },
          'out',
        ),
        ...leap([time + 0.14, 0], [time + 0.48, 0], 44),
      ];
    }),
    at(3 * JUMP, cheering),
  ],
  show: faces([[0, 'glad']]),
};

/** One mole wants to run left, the other right: down they go. */
export const lose_start: Animation = {
  seconds: 1.8,
  keys: [
    at(0, caughtOut),
    at(0.2, {
      lean: 10,
      squash: -0.03,
      head: 8,
      hat: [-8, 6],
      left: [-196, -250],
      turn: 90,
      right: [56, -292],
    }),
    at(0.42, {
      lean: -13,
      squash: -0.04,
      head: -10,
      hat: [-14, -8],
      left: [-206, -300],
      turn: 120,
      right: [196, -320],
      stick: 40,
    }),
    at(
      0.68,
      { ...seated, lean: -14, squash: 0.16, nod: [0, 22], hat: [-30, -6], left: [-190, -200], stick: 70 },
      'in',
    ),
    at(0.9, { ...seated, lean: -3, squash: 0, hat: [72, 4], left: [-160, -130], turn: 20 }, 'out'),
    at(1.3, { ...seated, squash: 0.07, hat: [70, 6], left: [-160, -130], turn: 20 }),
    at(1.8, seated),
    [0.2, { bootL: { rot: 8 }, bootR: { x: 10, y: -26, rot: -24 } }],
    [0.42, { bootL: { x: 30, y: -34, rot: -30 }, bootR: { x: 60, y: -46, rot: -50 } }],
    [0.68, { bootL: { ...LEGS.bootL, y: -40, rot: -84 }, bootR: { ...LEGS.bootR, y: -26, rot: -78 } }, 'in'],
    [0.86, LEGS, 'out'],
    [1.8, LEGS],
    [0.42, { shadow: {} }],
    [0.7, { shadow: { x: 36, sx: 1.1 } }],
    [1.8, { shadow: { x: 36, sx: 1.1 } }],
  ],
  order: [
    [0, {}],
    [0.42, IN_FRONT],
  ],
  show: faces(
    [
      [0, 'lost'],
      [1.4, 'glad'],
    ],
    [0.68, 1.1],
  ),
};

/** Well, here we are: good evening. */
export const lose_loop: Animation = {
  seconds: 2.8,
  isLoop: true,
  keys: [
    ...[0, 1, 2, 3].map((i) => at(i * 0.35, { ...seated, turn: i % 2 ? 104 : 140, head: i % 2 ? 3 : 6 })),
    at(1.6, { ...seated, turn: 124, squash: 0.075, head: 1, stick: 58 }),
    at(2.2, { ...seated, turn: 120, squash: 0.055, head: 2, stick: 70 }),
    at(2.8, seated),
    [0, { ...LEGS, shadow: { x: 36, sx: 1.1 } }],
    [1.4, { ...LEGS, shadow: { x: 36, sx: 1.1 } }],
    [1.7, { bootL: { ...LEGS.bootL, rot: -70 }, bootR: { ...LEGS.bootR, rot: -46 } }],
    [2, { bootL: { ...LEGS.bootL, rot: -56 }, bootR: { ...LEGS.bootR, rot: -62 } }],
    [2.8, { ...LEGS, shadow: { x: 36, sx: 1.1 } }],
  ],
  order: [[0, IN_FRONT]],
  show: faces([[0, 'glad']]),
};

/** Away on quick light boots, past whoever has made room. */
export const win_exit: Animation = {
  seconds: 1.45,
  keys: [
    at(0, cheering),
    at(0.16, { lean: -6, squash: 0.1, nod: [0, 18], left: [-180, -180], right: [65, -254], stick: -10 }),
    ...run([0.18, 0], [1.45, 1620], { ...BOOTS, steps: 13, stride: 36, lift: 26 }),
    ...Array.from({ length: 12 }, (_, i) =>
      at(0.3 + i * 0.1, {
        lean: i % 2 ? 13 : 10,
        squash: i % 2 ? 0.02 : -0.03,
        head: -5,
        hat: [i % 2 ? -4 : -14, -6],
        left: [i % 2 ? -196 : -186, i % 2 ? -196 : -170],
        stick: i % 2 ? -18 : -10,
      }),
    ),
    at(1.45, { lean: 12, head: -5 }),
  ],
  show: faces([[0, 'glad']]),
};

export const lose_exit: Animation = {
  seconds: 1.5,
  keys: [
    at(0, seated),
    at(0.24, { ...seated, squash: 0.12, nod: [0, 18], left: [-170, -150], turn: 30 }),
    at(
      0.46,
      { lean: 6, squash: -0.06, head: 6, hat: [-26, 6], left: [-200, -270], turn: 100, right: [196, -300] },
      'out',
    ),
    ...run([0.56, 0], [1.5, -760], { ...BOOTS, steps: 10, stride: 32, lift: 24 }),
    ...Array.from({ length: 9 }, (_, i) =>
      at(0.6 + i * 0.1, {
        lean: i % 2 ? -13 : -10,
        squash: i % 2 ? 0.02 : -0.03,
        head: 6,
        hat: [i % 2 ? -4 : -14, 6],
        left: [-190, -220],
        turn: 70,
        right: [i % 2 ? 206 : 200, i % 2 ? -300 : -270],
        stick: i % 2 ? 40 : 24,
      }),
    ),
    at(1.5, { lean: -12, right: [200, -280], stick: 30 }),
    [0, { ...LEGS, shadow: { x: 36, sx: 1.1 } }],
    [0.24, { ...LEGS, shadow: { x: 36, sx: 1.1 } }],
    [0.46, { bootL: { y: -14 }, bootR: { y: -14 }, shadow: {} }],
    [1.5, { shadow: {} }],
  ],
  order: [
    [0, IN_FRONT],
    [0.4, {}],
  ],
  show: faces([
    [0, 'glad'],
    [0.24, 'lost'],
  ]),
};
