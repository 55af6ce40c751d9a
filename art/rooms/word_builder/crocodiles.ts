// The crew of the other ship: bathers in paper hats, who like nothing better than to fall into the water.
import * as croc from '../../drawing/figures/crocodile';
import type { Face } from '../../drawing/figures/face';
import { paperHat } from '../../drawing/hats';
import { at, clip, fill, flip, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { limb, oval } from '../../drawing/shapes';
import { drawRig } from '../../rigging/preview';
import { type Bones, type Pose, type Rig, slot } from '../../rigging/rig';

const bones: Bones = {
  root: ['', 0, 0],
  footL: ['root', -62, -10],
  footR: ['root', 62, -10],
  body: ['root', 0, -20],
  tail: ['body', 60, -34],
  ring: ['body', 0, -84],
  armL: ['body', -88, -172],
  armR: ['body', 88, -172],
  head: ['body', 0, -220],
  snout: ['head', 0, -50],
  hat: ['head', 0, -186],
};

const arm = (skin: string) => () => shape(limb('0,0 -52,36 -66,108', 24, 26), skin, 7);

const TUBE = oval(0, 0, 164, 60);
const tube = (colour: string, isFront: boolean) => () => {
  const stripes = [-150, -62, 30, 120].map((x) => `M${x} -90h44v180h-44Z`).join('');
  return isFront
    ? clip('M-400 -6H400V300H-400Z', shape(TUBE, colour, 10, { inside: fill(stripes, C.white) }))
    : shape(TUBE, mix(colour, C.dusk, 0.25), 8);
};

const crocodileRig = (skin: string, ring: string, hat: () => string): Rig => {
  const look = (face: Face) => () => croc.look(face, skin);
  return {
    bones,
    slots: [
      slot('tail', 'tail', () => croc.tail({ skin })),
      slot('footL', 'footL', () => at(0, 10, croc.foot({ skin }))),
      slot('footR', 'footR', () => flip(() => at(0, 10, croc.foot({ skin })))),
      slot('ringBehind', 'ring', tube(ring, false)),
      slot('armL', 'armL', arm(skin)),
      slot('armR', 'armR', () => flip(arm(skin))),
      slot('body', 'body', () => at(0, 20, croc.trunk({ skin }))),
      slot('ring', 'ring', tube(ring, true)),
      slot('jaw', 'snout', () => at(0, 50, croc.jaw({ skin }))),
      slot('head', 'head', () => croc.skull({ skin })),
      slot('eyes', 'head', {
        open: look({}),
        away: look({ look: [-0.6, 0.5] }),
        up: look({ look: [-0.2, -1] }),
        glad: look({ mood: 'glad' }),
        sad: look({ mood: 'sad', look: [0, 0.6] }),
        shut: () => stroke('M-78 -138Q-52 -118 -26 -138M26 -138Q52 -118 78 -138', C.dusk, 10),
      }),
      slot('teeth', 'snout', () => at(0, 50, croc.teeth())),
      slot('snout', 'snout', () => at(0, 50, croc.snout({ skin }))),
      slot('hat', 'hat', hat),
    ],
    trails: { hat: { end: [0, -90], stiffness: 0.7 }, tail: { end: [180, -100], stiffness: 0.5 } },
  };
};

const [DARK, GRASSY, BLUISH] = croc.CROCODILE_SKINS;
export const CROC_CAPTAIN = crocodileRig(DARK, C.gold, () =>
  at(0, -6, paperHat(C.gold, { mark: fill(oval(0, -34, 15), C.wrong, 0.85) }), 1.06, -4),
);
export const CROC_MATE = crocodileRig(GRASSY, C.wrong, () => at(0, -6, paperHat(), 0.88, 6));
export const CROC_BOY = crocodileRig(BLUISH, C.purple, () => at(0, -6, paperHat('#E3F1FB'), 0.82, -8));

/** Thrown overboard and glad of it. */
export const thrown = (who: Rig, pose: Pose = {}) =>
  drawRig(
    who,
    { armL: { rot: 82 }, armR: { rot: -82 }, footL: { rot: 14, y: 10 }, footR: { rot: -14, y: 10 }, ...pose },
    { eyes: 'glad' },
  );
