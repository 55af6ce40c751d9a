// Two Vaverizas of the railway on the same bones: one drives the engine, one works the points. (0, 0) is the ground.
import { eyes, type Face, mouth } from '../../drawing/figures/face';
import { antler, ear, hole } from '../../drawing/figures/vaveriza';
import { driversCap, strawHat } from '../../drawing/hats';
import { at, flip, shape, stroke } from '../../drawing/paint';
import { C, lineOf } from '../../drawing/palette';
import { box, limb, oval, pebble } from '../../drawing/shapes';
import { type BonePose, type Bones, type Pose, placeBones, type Rig, slot } from '../../rigging/rig';

const TOP = -384;
const bones: Bones = {
  root: ['', 0, 0],
  body: ['root', 0, 0],
  antlerL: ['body', -50, TOP + 22],
  antlerR: ['body', 50, TOP + 22],
  earL: ['body', -114, TOP + 80],
  earR: ['body', 114, TOP + 80],
  face: ['body', 0, TOP + 92],
  cap: ['body', 0, TOP + 20],
  armL: ['body', -124, -176],
  armR: ['body', 124, -176],
  // the pointsman's own arms: he rests while the driver holds on to his engine
  lever: ['root', 214, 8],
  leverArmL: ['body', -124, -176],
  leverArmR: ['body', 124, -176],
};

type Point = readonly [x: number, y: number];
type Arm = 'armL' | 'armR' | 'leverArmL' | 'leverArmR';

const degrees = ([x, y]: Point) => (Math.atan2(y, x) * 180) / Math.PI;

const HAND: Point = [64, 103];
const LENGTH = Math.hypot(...HAND);

/** Lays a paw on a point of the ground that the figure stands on, wherever its body leans. */
export function reach(arm: Arm, [x, y]: Point, body: BonePose = {}): Pose {
  const side = arm.endsWith('L') ? -1 : 1;
  const [, px, py] = bones[arm] ?? ['', 0, 0];
  const [a, b, c, d, left, top] = placeBones(bones, { body }).body ?? [1, 0, 0, 1, 0, 0];
  const [dx, dy, size] = [x - left, y - top, a * d - b * c];
  const [across, down] = [(d * dx - c * dy) / size - px, (a * dy - b * dx) / size - py];
  // what lies too near for a straight arm is held from below
  const isNear = down < 0 && Math.hypot(across, down) < LENGTH * 0.8;
  const drop = isNear ? down + Math.sqrt(LENGTH ** 2 - across ** 2) : 0;
  const way: Point = [across, down - drop];
  const turn = degrees(way) - degrees([side * HAND[0], HAND[1]]);
  // an arm rises on its own side, never across the belly
  const rot = turn * side > 110 ? turn - 360 * side : turn;
  const stretch = Math.max(0.8, Math.min(1.25, Math.hypot(...way) / LENGTH));
  return { [arm]: { rot, y: drop, sx: stretch, sy: stretch } };
}

type Look = { fur: string; horn: string; scarf: string; cap: () => string };

const look = ({ fur, horn, scarf, cap }: Look) => {
  const arm = () =>
    shape(limb('0,0 -46,36 -62,98', 34, 30), fur, 6, { open: [10, -4, 44] }) +
    shape(pebble(-64, 74, 64, 58, 0.6), C.cream, 6) +
    stroke('M-74 112V124M-56 112V124', lineOf(C.cream), 5);
  const face = (o: Face & { isShut?: boolean }) => () =>
    [
      shape(oval(0, 80, 100, 68), C.cream, 5, { line: 0, lit: 0.2, shade: 0.1 }),
      o.isShut ? stroke('M-70 6Q-40 36 -12 6M12 6Q40 36 70 6', C.dusk, 11) : eyes(0, 0, 88, fur, o),
      shape(pebble(0, 26, 82, 52, 0.42), C.plum, 6, { lit: 0.5, line: 6 }),
      mouth(0, o.mood === 'glad' ? 84 : 92, o.mood === 'glad' ? 64 : 48, o.mood),
    ].join('');
  return {
    antlerL: { antlerL: () => antler(horn) },
    antlerR: { antlerR: () => flip(() => antler(horn)) },
    earL: { earL: () => ear(fur) },
    earR: { earR: () => flip(() => ear(fur)) },
    body: {
      body: () =>
        shape(pebble(0, TOP, 334, 16 - TOP, 0.66, 0.8), fur, 14) +
        shape('M-158 -176Q0 -104 158 -176Q172 -150 156 -132Q0 -62 -156 -132Q-172 -150 -158 -176Z', scarf, 6),
    },
    face: {
      calm: face({}),
      shut: face({ isShut: true }),
      up: face({ look: [0.2, -1] }),
      ahead: face({ look: [0.9, 0.1] }),
      back: face({ look: [-0.9, 0.3] }),
      glad: face({ mood: 'glad' }),
      sad: face({ mood: 'sad', look: [0, 0.9] }),
    },
    cap: { cap },
    armL: { armL: arm },
    armR: { armR: () => flip(arm) },
  };
};

const driver = look({ fur: '#E09439', horn: '#943737', scarf: C.blue, cap: driversCap });
const pointsman = look({ fur: '#C9574F', horn: '#8E4A32', scarf: C.gold, cap: strawHat });

/** The lever is a pencil that stands on its point. */
const lever = () =>
  shape(box(-46, -30, 92, 40, 12), '#9fb0cc', 6) +
  at(
    0,
    0,
    shape('M-15 -50L0 -14L15 -50Z', C.cream, 3) +
      shape(box(-16, -226, 32, 180, 4), C.blue, 6) +
      shape(box(-16, -252, 32, 34, 10), C.coral, 4),
  );

const { armL, armR, ...head } = driver;
const { armL: leverArmL, armR: leverArmR, ...pointsmansHead } = pointsman;

/** Slots that only one of the two fills. */
const own = (name: string) => slot(name, bones[name] ? name : 'root', {}, { shown: name });

export const RAILWAYMAN: Rig = {
  bones,
  slots: [
    own('hole'),
    ...(['antlerL', 'antlerR', 'earL', 'earR', 'body', 'face', 'cap'] as const).map((name) =>
      slot(name, name, head[name]),
    ),
    ...['lever', 'armL', 'armR', 'leverArmL', 'leverArmR'].map(own),
  ],
  skins: {
    engineer: { armL, armR },
    switchOperator: {
      ...pointsmansHead,
      hole: { hole },
      lever: { lever },
      leverArmL: { leverArmL: leverArmL.armL },
      leverArmR: { leverArmR: leverArmR.armR },
    },
  },
  trails: {
    earL: { end: [-91, -41], weight: 0.8 },
    earR: { end: [91, -41], weight: 0.8 },
  },
};

export type Expression = keyof typeof driver.face;
