// Who drifts under a page of an exercise book: crocodiles or penguins. (0, 0) is the neck.
import { CROCODILE_SKINS, crocodileHead } from '../../drawing/figures/crocodile';
import type { Face } from '../../drawing/figures/face';
import { foot, penguinFace, trunk, crest as tuft } from '../../drawing/figures/penguin';
import { at, fill, flip, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { leaf, limb, pebble } from '../../drawing/shapes';
import type { Pose, Rig } from '../../rigging/rig';
import { slot } from '../../rigging/rig';

/** Three of each: whoever hangs side by side differs a little. */
export type Kind = 0 | 1 | 2;
const SCARVES = [C.coral, C.gold, C.purple] as const;

const LINE = 13;

/** A face for every picture of the animation. */
const FACES = {
  calm: { look: [0, 0.2] },
  aside: { look: [-0.8, 0.4] },
  up: { look: [0.3, -0.8] },
  glad: { mood: 'glad' },
  sad: { mood: 'sad', look: [0, 0.8] },
} as const satisfies Record<string, Face>;
const faces = (draw: (face: Face) => string) =>
  Object.fromEntries(Object.entries(FACES).map(([name, face]) => [name, () => draw(face)]));

const arm = (skin: string) => () =>
  shape(limb('0,0 -62,-16 -92,-74', 25, 23), skin, 7, { line: LINE, open: [0, 0, 33] }) +
  shape(pebble(-95, -112, 62, 60, 0.6), skin, 6, { line: LINE }) +
  stroke('M-106 -108V-92M-90 -110V-94', lineOf(skin), 6);

const leg = (skin: string) => () =>
  shape(limb('0,0 -6,72', 31, 26), skin, 7, { line: LINE }) +
  shape(pebble(-14, 60, 88, 46, 0.6), skin, 6, { line: LINE });

const body = (skin: string) => () =>
  shape(pebble(0, -30, 176, 178, 0.66, 0.8), skin, 10, {
    line: LINE,
    inside:
      fill(pebble(0, -10, 104, 152, 0.7, 0.8), C.cream) +
      stroke('M-50 52Q0 64 50 52M-50 88Q0 100 50 88', mix(C.cream, C.earth, 0.5), 6),
  });

const tail = (skin: string) => () =>
  shape(leaf(104, 8, 44, 36, 60) + leaf(136, -30, 44, 34, 74) + leaf(146, -76, 38, 30, 84), C.deep, 4, {
    line: LINE,
  }) + shape(limb('0,0 62,26 122,-20 128,-104', 40, 11), skin, 8, { line: LINE });

/** It flies aside: the wind comes from below. */
const scarf = (colour: string) => () => {
  const ribbon = limb('-40,46 -104,66 -160,34 -214,50', 19, 25);
  const stripes = stroke('M-172 -20V90M-198 -20V90', C.white, 11);
  return shape(ribbon, colour, 6, { line: LINE, inside: stripes });
};
const collar = (colour: string) => () => shape(limb('-66,36 0,62 66,36', 19), colour, 6, { line: LINE });

const bones: Rig['bones'] = {
  root: ['', 0, 0],
  body: ['root', 0, 0],
  tail: ['body', 40, 104],
  legL: ['body', -40, 100],
  legR: ['body', 40, 100],
  armL: ['body', -62, 20],
  armR: ['body', 62, 20],
  scarf: ['body', 0, 0],
  head: ['root', 0, 0],
};

export function crocodile(kind: Kind): Rig {
  const skin = CROCODILE_SKINS[kind];
  return {
    bones,
    slots: [
      slot('tail', 'tail', tail(skin)),
      slot('scarf', 'scarf', scarf(SCARVES[kind])),
      slot('legL', 'legL', leg(skin)),
      slot('legR', 'legR', () => flip(leg(skin))),
      slot('body', 'body', body(skin)),
      slot('armL', 'armL', arm(skin)),
      slot('armR', 'armR', () => flip(arm(skin))),
      slot('collar', 'body', collar(SCARVES[kind])),
      slot(
        'head',
        'head',
        faces((face) => at(0, 30, crocodileHead({ skin, line: LINE, ...face }))),
      ),
    ],
    trails: { scarf: { end: [-214, 50], stiffness: 0.4 }, tail: { end: [128, -104], stiffness: 0.7 } },
  };
}

/** Wings that reach up to the strings. */
const wing = () => shape(leaf(0, 0, 150, 58, -48, 0.1), C.denim, 8, { line: LINE });

/** Head and body are one: when it shakes its head, all of it turns. */
export function penguin(kind: Kind): Rig {
  const colour = SCARVES[kind];
  return {
    bones: {
      ...bones,
      body: ['head', 0, 0],
      legL: ['root', -48, 168],
      legR: ['root', 48, 168],
      armL: ['root', -96, -6],
      armR: ['root', 96, -6],
    },
    slots: [
      slot('scarf', 'scarf', scarf(colour)),
      slot('legL', 'legL', () => foot({ line: LINE })),
      slot('legR', 'legR', () => flip(() => foot({ line: LINE }))),
      slot('armL', 'armL', wing),
      slot('armR', 'armR', () => flip(wing)),
      slot('body', 'body', () => at(0, 172, tuft({ line: LINE }) + trunk({ line: LINE }))),
      slot('collar', 'body', () => shape(limb('-112,8 0,46 112,8', 20), colour, 6, { line: LINE })),
      slot(
        'head',
        'head',
        // lids would look cross on its white face: it looks down instead
        faces((face) => at(0, -80, penguinFace(face.mood === 'sad' ? { look: [0, 1] } : face))),
      ),
    ],
    trails: { scarf: { end: [-214, 50], stiffness: 0.4 } },
  };
}

export const POSES = {
  // drift and sway follow each other fast: only what the wind takes may differ
  drift: { root: { rot: 2 }, legL: { rot: 8 }, legR: { rot: -3 }, scarf: { rot: -5 } },
  sway: { root: { rot: 2 }, legL: { rot: 4 }, legR: { rot: -7 }, scarf: { rot: 8 }, tail: { rot: 3 } },
  shake: { head: { rot: -12, x: -8 }, legL: { rot: -8 }, legR: { rot: 12 } },
  fall: {
    root: { rot: -10 },
    armL: { rot: 18 },
    armR: { rot: -18 },
    legL: { rot: 34 },
    legR: { rot: -34 },
    tail: { rot: -24 },
    scarf: { rot: 22 },
  },
} satisfies Record<string, Pose>;
