// The penguins that sail a bath tub. The figure stands on (0, 0); the game's ship carries three of them.
import { eyes, type Face, mouth } from '../../drawing/figures/face';
import { beak, foot, trunk, wing } from '../../drawing/figures/penguin';
import { telescope } from '../../drawing/figures/zozirezi';
import { captainsHat, eyePatch, paperHat } from '../../drawing/hats';
import { at, fill, flip, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, limb } from '../../drawing/shapes';
import { drawRig } from '../../rigging/preview';
import { type Bones, type Pose, type Rig, slot } from '../../rigging/rig';

const bones: Bones = {
  root: ['', 0, 0],
  footL: ['root', -54, -4],
  footR: ['root', 54, -4],
  body: ['root', 0, -8],
  wingL: ['body', -104, -196],
  wingR: ['body', 104, -196],
  held: ['wingR', 52, 116],
  face: ['body', 0, -244],
  beak: ['face', 0, 41],
  glass: ['face', 34, 0],
  hat: ['body', 0, -322],
};

/** A bathing suit of the last century, in stripes. */
const stripes = [-150, -112, -74, -36]
  .map((y) => `M-140 ${y}Q0 ${y + 22} 140 ${y}v18Q0 ${y + 40} -140 ${y + 18}Z`)
  .join('');
const body = (suit: string) => () =>
  at(
    0,
    8,
    trunk({ clothes: at(0, -8, fill('M-140 -158Q0 -134 140 -158V20H-140Z', C.white) + fill(stripes, suit)) }),
  );
const look = (face: Face) => () => eyes(0, 0, 74, C.denim, face);

const shut = () => stroke('M-62 -2Q-36 18 -10 -2M10 -2Q36 18 62 -2', C.dusk, 10);

/** Held upright by the middle. */
const brush = () =>
  shape(limb('0,-150 0,40', 8, 9), C.earth, 4, { line: 9 }) +
  shape(box(-46, 36, 92, 26, 10), C.coral, 5, { line: 9 }) +
  shape('M-40 60H40L46 92H-46Z', C.cream, 4, {
    line: 8,
    inside: stroke('M-24 58V96M-8 58V96M8 58V96M24 58V96', C.earth, 4, 0.6),
  });
/** A telescope from the eye to the upper right. */
const glass = () => at(62, -16, telescope(), 1.15, 75);

const penguinRig = (suit: string, hat: () => string, isCaptain = false): Rig => ({
  bones,
  slots: [
    slot('footL', 'footL', () => at(0, 4, foot())),
    slot('footR', 'footR', () => at(0, 4, flip(foot))),
    slot('wingL', 'wingL', wing),
    slot('wingR', 'wingR', () => flip(wing)),
    slot('body', 'body', body(suit)),
    slot('eyes', 'face', {
      open: look({}),
      up: look({ look: [0.2, -1] }),
      right: look({ look: [1, 0.1] }),
      down: look({ look: [0.2, 1] }),
      glad: look({ mood: 'glad' }),
      sad: look({ mood: 'sad', look: [0, 0.8] }),
      shut,
    }),
    ...(isCaptain ? [slot('patch', 'face', eyePatch)] : []),
    slot('mouth', 'beak', { glad: () => mouth(0, 11, 50, 'glad') }, { shown: null }),
    slot('beak', 'beak', beak),
    slot('hat', 'hat', hat),
    slot('glass', 'glass', { glass }, { shown: null }),
    slot('held', 'held', { brush }, { shown: null }),
  ],
  trails: { hat: { end: [0, -80], stiffness: 0.7 } },
});

export const CAPTAIN = penguinRig(C.ink, () => at(0, 30, captainsHat()), true);
export const GUNNER = penguinRig(C.coral, () => at(0, -6, paperHat('#FFF7E4'), 0.96, -4));
export const LOOKOUT = penguinRig(mix(C.sprout, C.dusk, 0.1), () => at(0, -6, paperHat('#E3F1FB'), 0.96, 5));

type Moment = { pose: Pose; show?: Record<string, string | null> };

/** The strong poses between which the crew moves. */
export const PENGUIN_POSES = {
  /** The captain points the way. */
  order: { pose: { wingR: { rot: -96 }, wingL: { rot: 10 } }, show: { eyes: 'down' } },
  spy: { pose: { wingR: { rot: -112 } }, show: { eyes: 'right', glass: 'glass' } },
  scrub: {
    pose: { wingR: { rot: -34 }, body: { rot: 3 } },
    show: { eyes: 'glad', mouth: 'glad', held: 'brush' },
  },
  /** The other ship goes under. */
  cheer: {
    pose: {
      root: { y: -26 },
      wingL: { rot: 128 },
      wingR: { rot: -128 },
      footL: { rot: 14 },
      footR: { rot: -14 },
      hat: { y: -30, rot: 10 },
    },
    show: { eyes: 'glad', mouth: 'glad' },
  },
  /** It got away with a plaster. */
  shrug: {
    pose: { body: { rot: -5 }, wingL: { rot: 52 }, wingR: { rot: -52 }, hat: { rot: -8 } },
    show: { eyes: 'up' },
  },
  /** Nothing but splashes: the hat slips, the wings hang, and a moment later it is over. */
  slump: {
    pose: { body: { sy: 0.93, sx: 1.05 }, wingL: { rot: -14 }, wingR: { rot: 14 }, hat: { y: 4, rot: 12 } },
    show: { eyes: 'sad' },
  },
} satisfies Record<string, Moment>;

export const penguinIn = (rig: Rig, moment: keyof typeof PENGUIN_POSES) => {
  const { pose, show }: Moment = PENGUIN_POSES[moment];
  return drawRig(rig, pose, show);
};
