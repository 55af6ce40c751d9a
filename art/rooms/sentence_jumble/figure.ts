import { mouth } from '../../drawing/figures/face';
import { moleEyes, moleHand, moleNose, muzzle, whiskers } from '../../drawing/figures/mole';
import { acornCap } from '../../drawing/hats';
import { at, flip, shape, stroke } from '../../drawing/paint';
import { lineOf } from '../../drawing/palette';
import { pebble } from '../../drawing/shapes';
import { type Rig, slot } from '../../rigging/rig';

/** The skins: every mole has a fur of its own. */
const FURS = { violet: '#6F6A9C', rose: '#A06C84', slate: '#5E7F8C' } as const;

/** All that shows the fur, and the eyes with their lids. */
function furry(fur: string) {
  const look = (face: Parameters<typeof moleEyes>[1]) => () => at(0, -60, moleEyes(fur, face));
  return {
    body: {
      body: () => shape(pebble(0, -236, 256, 300, 0.6, 0.86), fur, 13, { inside: at(0, -74, muzzle(fur)) }),
    },
    eyes: {
      down: look({ look: [0, 1] }),
      right: look({ look: [0.9, 0.7] }),
      left: look({ look: [-0.9, 0.7] }),
      up: look({ look: [0.3, -0.9] }),
      glad: look({ mood: 'glad' }),
      shut: () => stroke('M-68 -58Q-41 -34 -14 -58M14 -58Q41 -34 68 -58', lineOf(fur), 9),
    },
    nose: { nose: () => whiskers(fur) + moleNose() },
  };
}

const { body, eyes, nose } = furry(FURS.violet);

/** A tree mole, which looks over an edge at (0, 0) and wears a cap of acorn against falling words. */
export const MOLE: Rig = {
  bones: {
    root: ['', 0, 0],
    body: ['root', 0, 0],
    face: ['body', 0, -78],
    cap: ['body', 0, -186],
  },
  slots: [
    slot('body', 'body', body),
    slot('eyes', 'face', eyes),
    slot('mouth', 'face', { calm: () => mouth(0, 38, 46), glad: () => mouth(0, 32, 56, 'glad') }),
    slot('nose', 'face', nose),
    slot('cap', 'cap', acornCap),
  ],
  skins: Object.fromEntries(Object.entries(FURS).map(([name, fur]) => [name, furry(fur)])),
  trails: { cap: { end: [0, -90], stiffness: 0.9, weight: 0.5 } },
};

/** Its hands lie over the edge, in front of what hides the body. */
export const HANDS: Rig = {
  bones: { root: ['', 0, 0], left: ['root', -124, 0], right: ['root', 124, 0] },
  slots: [slot('left', 'left', moleHand), slot('right', 'right', () => flip(moleHand))],
};
