import { eyes, mouth } from '../../drawing/figures/face';
import { paperHat } from '../../drawing/hats';
import { at, fill, flip, pair, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, limb, oval, pebble } from '../../drawing/shapes';
import { drawRig } from '../../rigging/preview';
import { type Pose, type Rig, slot } from '../../rigging/rig';

// The dormouse that looks after the letters: a compositor's paper hat, and always a tile or two in its cheeks.

const FUR = '#a394c4';
const PALE = '#efe3f2';

const tail = () =>
  shape(limb('0,0 84,6 128,-62 108,-150 58,-176', 26, 46), FUR, 12, {
    inside: stroke('M70 -10Q118 -60 100 -140', mix(FUR, C.white, 0.3), 14),
  });

/** The right cheek holds a tile: it has corners. */
const head = () =>
  shape(
    pebble(0, -176, 236, 190, 0.64, 0.84) +
      pebble(-92, -84, 88, 80, 0.55) +
      'M66 -92Q70 -104 82 -102L140 -90Q152 -87 149 -75L138 -20Q135 -8 123 -10L66 -20Z',
    FUR,
    12,
    {
      inside:
        fill(pebble(0, -68, 136, 68, 0.5), PALE) +
        fill(oval(-108, -46, 17, 11), C.coral, 0.5) +
        stroke('M96 -78L132 -70L125 -32L92 -39', mix(FUR, C.dusk, 0.3), 5, 0.7),
    },
  );

const hat = () => at(0, -8, paperHat('#fbfdff', { isPrinted: true }));

const ear = () => shape(oval(0, 0, 42, 44), FUR, 7, { inside: fill(oval(4, 6, 24, 27), C.coral, 0.6) });
/** Paws on the chest, or one high in the air. */
const ARMS = {
  folded: () => shape(limb('0,0 -24,28 34,34', 19, 21), FUR, 6, { open: [0, 0, 29] }),
  raised: () => shape(limb('0,0 -58,6 -116,-44', 20, 22), FUR, 6, { open: [0, 0, 30] }),
};
const arm = (name: 'armL' | 'armR') =>
  slot(
    name,
    name,
    name === 'armL' ? ARMS : { folded: () => flip(ARMS.folded), raised: () => flip(ARMS.raised) },
  );

const DORMOUSE: Rig = {
  bones: {
    root: ['', 0, 0],
    tail: ['root', 52, -34],
    body: ['root', 0, -12],
    head: ['body', 0, -150],
    hat: ['head', 4, -158],
    armL: ['body', -58, -124],
    armR: ['body', 58, -124],
  },
  slots: [
    slot('tail', 'tail', tail),
    slot('feet', 'root', () =>
      pair(() => shape(pebble(0, -30, 84, 34, 0.6), mix(FUR, C.coral, 0.4), 5), 46, 0),
    ),
    slot('body', 'body', () =>
      shape(pebble(0, -182, 188, 190, 0.66, 0.8), FUR, 12, { inside: fill(oval(-4, -66, 64, 70), PALE) }),
    ),
    arm('armR'),
    arm('armL'),
    slot('ears', 'head', () => pair(ear, 88, -142)),
    slot('head', 'head', head),
    slot('face', 'head', {
      calm: () => face([0, 0]),
      up: () => face([-0.7, -0.9]),
      aside: () => face([-0.9, 0.3]),
      glad: () => eyes(0, -106, 72, FUR, { mood: 'glad' }) + nose() + mouth(0, -46, 44, 'glad'),
    }),
    slot('hat', 'hat', hat),
  ],
};

const nose = () => shape(pebble(0, -68, 34, 22, 0.42), C.plum, 3, { line: 5, lit: 0.5 });
const face = (look: [number, number]) =>
  eyes(0, -106, 72, FUR, { look }) +
  shape(box(-12, -42, 12, 20, 3) + box(0, -42, 12, 20, 3), C.white, 2, { line: 5 }) +
  stroke('M-22 -46Q-10 -36 0 -46Q10 -36 22 -46', C.plum, 6) +
  nose();

type Look = { mood?: 'calm' | 'up' | 'aside' | 'glad'; raised?: 'armL' | 'armR'; pose?: Pose };
export const dormouse = ({ mood = 'calm', raised, pose = {} }: Look = {}) =>
  drawRig(DORMOUSE, pose, { face: mood, ...(raised && { [raised]: 'raised' }) });
