// Four guards on one set of bones. None of them sees well: each wears something over the eyes, so they go by ear.
import { eyes, mouth } from '../../drawing/figures/face';
import { at, fill, flip, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, leaf, limb, oval, pebble, star } from '../../drawing/shapes';
import { type Rig, slot } from '../../rigging/rig';
import { armSlots, arms } from './arms';
import { CARDBOARD, glow } from './cardboard';

/** How somebody looks: `lost` in the dark is more than wary. */
export type Mood = 'rest' | 'glad' | 'wary' | 'lost';
type Pictures = Record<string, () => string>;

type Looks = {
  skin: string;
  belly?: string;
  paws: string;
  /** What a child drew on the cardboard armour. */
  emblem: string;
  ear: () => string;
  horns?: () => string;
  tail?: () => string;
  head: () => string;
  /** The hidden eyes: with the height at which they sit. */
  eyeLine: number;
  snout: Record<Mood, () => string>;
  /** What covers the eyes; it jumps up when the guard is glad. */
  cover: Record<Mood, () => string>;
  noseHorn?: () => string;
};

const METAL = '#B9C6D6';
/** What one guard has and another has not still needs a picture. */
const none = () => fill(box(0, 0, 2, 2), C.white, 0);
const same = (draw: () => string) => ({ rest: draw, glad: draw, wary: draw, lost: draw });
/** The same thing, so much further down. */
const slipped = (by: number, draw: () => string) => () => at(0, by, draw());
/** Eyes in the middle of a blink, in the place of those of `eyes`. */
export const shutEyes = (x: number, y: number, height: number, gap: number) =>
  [-1, 1]
    .map((side) => {
      const [middle, half] = [x + (side * height * gap) / 2, height * 0.34];
      return stroke(
        `M${middle - half} ${y}Q${middle} ${y + height * 0.34} ${middle + half} ${y}`,
        C.dusk,
        height * 0.12,
      );
    })
    .join('');
const oh = (x: number, y: number, width: number) =>
  stroke(oval(x, y, width / 2, width * 0.42), C.plum, 7) + fill(oval(x, y, width / 2, width * 0.42), C.plum);

const foot = (colour: string) => () => shape(pebble(0, -38, 128, 52, 0.6), colour, 7);
export const GUARD_ARMS = arms({
  parent: 'body',
  shoulder: [-126, -226],
  elbow: [-42, 46],
  wrist: [-36, 54],
  radii: [36, 34, 32],
});
const hand = (colour: string) => () =>
  shape(pebble(0, -34, 80, 72, 0.6), colour, 7) + stroke('M-12 14V28M10 14V28', lineOf(colour), 6);

/** Armour: a piece of a box on two strings. */
const armour = (emblem: string) => () =>
  stroke('M-72 -190L-80 -262M72 -190L80 -262', lineOf(C.cream), 13) +
  stroke('M-72 -190L-80 -262M72 -190L80 -262', C.cream, 5) +
  shape('M-98 -196L96 -202L104 -64Q0 -34 -102 -60Z', CARDBOARD, 8, {
    inside:
      stroke('M-110 -174L110 -180', mix(CARDBOARD, C.dusk, 0.22), 4) +
      fill(box(56, -214, 60, 30, 3), mix(CARDBOARD, C.white, 0.45)) +
      stroke(emblem, C.white, 13, 0.9),
  });

/** A torch that shines to the left. */
const torch = () =>
  shape(box(-60, -19, 138, 38, 12), C.blue, 6) +
  shape('M-52 -21L-98 -42Q-108 -45 -108 -34V34Q-108 45 -98 42L-52 21Z', C.gold, 7) +
  fill(oval(-107, 0, 9, 33), '#FFF6D2');

/** Its light, as long as a guard is high. */
const beam = () =>
  `<linearGradient id="beam" gradientUnits="userSpaceOnUse" x1="-108" y1="0" x2="-560" y2="0"><stop stop-color="#FFF0B8" stop-opacity=".4"/><stop offset="1" stop-color="#FFF0B8" stop-opacity="0"/></linearGradient>` +
  [22, 36]
    .map((half) =>
      fill(`M-108 ${-half}L-560 ${-half * 4.4}Q-600 0 -560 ${half * 4.4}L-108 ${half}Z`, 'url(#beam)'),
    )
    .join('');

const cowHorn = () =>
  shape(limb('0,0 -52,-2 -92,-40 -92,-96', 23, 10), '#F4E7D0', 7, {
    inside: fill(oval(-92, -100, 34, 40), '#8A6A66'),
  });

/** A mane that hangs over the face, parted so that a little can be seen. */
const FRINGE = '#F2B55E';
const fringe = (locks: readonly (readonly [x: number, length: number, degrees: number])[]) => () =>
  shape(
    locks.map(([x, length, degrees]) => leaf(x, -8, length, 66, degrees, 0.05)).join('') +
      pebble(0, -44, 190, 70, 0.6),
    FRINGE,
    8,
  ) +
  shape('M-84 -34Q-80 -118 0 -120Q80 -118 84 -34Q0 -16 -84 -34Z', METAL, 9) +
  fill(
    [-50, -17, 17, 50].map((x) => oval(x, -62, 6)).join('') +
      [-34, 0, 34].map((x) => oval(x, -86, 6)).join(''),
    mix(METAL, C.dusk, 0.6),
  ) +
  shape(box(-100, -44, 200, 18, 9), mix(METAL, C.white, 0.3), 4);

const cow: Looks = {
  skin: '#DE9440',
  paws: '#8A5A4E',
  emblem: star(0, -116, 34),
  ear: () =>
    at(
      4,
      44,
      shape(leaf(0, 0, 92, 52, -104, 0.1), '#DE9440', 6, {
        inside: fill(leaf(-12, 2, 60, 26, -104, 0.1), C.coral, 0.6),
      }),
    ),
  horns: () => at(-92, -180, cowHorn()) + at(92, -180, flip(cowHorn)),
  tail: () =>
    shape(limb('0,0 60,-14 92,-70', 10, 8), '#DE9440', 4) + shape(leaf(88, -60, 66, 44, 16), FRINGE, 5),
  head: () => shape(pebble(0, -236, 246, 240, 0.56, 0.86), '#DE9440', 12),
  eyeLine: -4,
  snout: {
    rest: () => muzzle() + at(0, 84, mouth(0, 0, 40)),
    glad: () => muzzle() + at(0, 78, mouth(0, 0, 62, 'glad')),
    wary: () => muzzle() + at(-8, 92, stroke('M-22 0Q-10 -12 2 0T24 -2', C.plum, 7)),
    lost: () => muzzle() + oh(0, 96, 34),
  },
  cover: {
    rest: fringe([
      [-76, 158, 184],
      [-40, 160, 180],
      [0, 148, 178],
      [38, 158, 180],
      [76, 156, 176],
    ]),
    glad: fringe([
      [-80, 96, 262],
      [-60, 78, 236],
      [-14, 44, 200],
      [26, 46, 158],
      [66, 84, 122],
      [82, 96, 96],
    ]),
    wary: fringe([
      [-82, 92, 240],
      [-52, 52, 214],
      [2, 136, 170],
      [36, 156, 172],
      [74, 160, 175],
    ]),
    lost: slipped(
      34,
      fringe([
        [-80, 150, 188],
        [-42, 168, 182],
        [0, 160, 179],
        [40, 168, 178],
        [80, 150, 172],
      ]),
    ),
  },
};
const muzzle = () =>
  shape(pebble(0, 26, 208, 108, 0.5, 0.8), '#F3B7A4', 9) +
  fill(oval(-42, 56, 11, 8) + oval(42, 56, 11, 8), C.plum);

const OWL = '#4E9DA6';
const cosy = (low: number) => () =>
  stroke('M-120 -86C-196 -112 -196 -18 -130 -26', lineOf('#E8736F'), 32) +
  stroke('M-120 -86C-196 -112 -196 -18 -130 -26', '#E8736F', 20) +
  shape(`M-142 ${low}Q-150 -128 0 -134Q150 -128 142 ${low}Q0 ${low + 22} -142 ${low}Z`, '#E8736F', 11, {
    inside:
      stroke('M-170 -40Q0 -12 170 -40M-170 -84Q0 -58 170 -84', '#FBE3BE', 17) +
      stroke(`M-170 ${low - 2}Q0 ${low + 20} 170 ${low - 2}`, '#C9525A', 26),
  }) +
  shape(pebble(0, -174, 62, 58, 0.5), '#FBE3BE', 6) +
  shape(limb('128,-64 170,-70 186,-104', 15, 13), '#E8736F', 5);
const owl: Looks = {
  skin: OWL,
  belly: '#DCEBDD',
  paws: mix(OWL, C.dusk, 0.2),
  emblem: 'M16 -152A40 40 0 1 0 34 -92A34 34 0 0 1 16 -152Z',
  ear: none,
  head: () =>
    shape(pebble(0, -232, 300, 246, 0.6, 0.9), OWL, 13, {
      inside: fill(oval(-62, -92, 74, 78) + oval(62, -92, 74, 78), '#E6F0DF'),
    }),
  eyeLine: 6,
  snout: same(() => shape(leaf(0, 26, 62, 52, 180), C.gold, 5)),
  cover: { rest: cosy(66), glad: cosy(6), wary: cosy(46), lost: slipped(66, cosy(66)) },
};

const RHINO = '#A79BD0';
const glasses = (glass: string, alpha: number) => () =>
  fill(oval(-58, 80, 50) + oval(58, 80, 50), glass, alpha) +
  stroke(
    `${oval(-58, 80, 50)}${oval(58, 80, 50)}M-8 76Q0 68 8 76M-108 74L-140 62M108 74L140 62`,
    lineOf(C.gold),
    18,
  ) +
  stroke(`${oval(-58, 80, 50)}${oval(58, 80, 50)}M-8 76Q0 68 8 76M-108 74L-140 62M108 74L140 62`, C.gold, 8) +
  stroke('M-86 66L-64 48M30 66L52 48', C.white, 9, 0.9);
const noseHorn = () =>
  shape('M-46 62Q-40 4 -16 -44H20Q40 4 46 62Q0 84 -46 62Z', '#F3EAD8', 8) +
  shape('M-30 -84H34L26 -36H-22Z', '#D39A62', 6, {
    inside: fill(oval(-8, -68, 4) + oval(10, -54, 4) + oval(16, -72, 3), '#8E5D3A'),
  });
const rhinoSnout = (smile: string) => () =>
  shape(pebble(0, 18, 236, 124, 0.55, 0.8), mix(RHINO, C.white, 0.16), 10) + smile;
const rhino: Looks = {
  skin: RHINO,
  paws: mix(RHINO, C.dusk, 0.16),
  emblem: 'M0 -152V-84M-34 -118H34M-24 -142L24 -94M24 -142L-24 -94',
  ear: () =>
    shape(leaf(20, -30, 84, 56, -24), RHINO, 6, { inside: fill(leaf(18, -36, 54, 30, -24), C.coral, 0.6) }),
  tail: () => shape(limb('0,0 50,-8 82,-50', 12, 9), RHINO, 4),
  head: () => shape(pebble(0, -228, 276, 236, 0.6, 0.84), RHINO, 13),
  eyeLine: -14,
  snout: {
    rest: rhinoSnout(at(0, 100, mouth(0, 0, 46))),
    glad: rhinoSnout(at(0, 92, mouth(0, 0, 66, 'glad'))),
    wary: rhinoSnout(stroke('M-24 106Q-12 94 0 106T24 104', C.plum, 7)),
    lost: rhinoSnout(oh(0, 108, 32)),
  },
  noseHorn,
  cover: {
    rest: glasses('#EAF4FA', 0.94),
    glad: glasses('#EAF4FA', 0.12),
    wary: glasses('#EAF4FA', 0.3),
    lost: glasses('#F7FBFD', 1),
  },
};

const FROG = '#94BE45';
const POT = '#D97B52';
const pot = () =>
  stroke('M0 -112V-150', '#4d8a4f', 9) +
  shape(leaf(0, -118, 44, 22, -62) + leaf(2, -124, 40, 20, 60), C.leaf, 3, { line: 8 }) +
  shape([0, 72, 144, 216, 288].map((a) => leaf(0, -164, 34, 28, a)).join(''), C.white, 3, { line: 8 }) +
  fill(oval(0, -164, 10), C.gold) +
  shape('M-92 -8L-66 -116Q0 -126 66 -116L92 -8Z', POT, 10) +
  shape(box(-112, -22, 224, 42, 12), mix(POT, C.white, 0.12), 7);
const frog: Looks = {
  skin: FROG,
  belly: '#E9EDB4',
  paws: mix(FROG, C.dusk, 0.1),
  emblem: 'M-36 -96Q-40 -122 -16 -124Q-6 -150 18 -138Q44 -136 38 -108Q46 -92 26 -90H-26Q-36 -90 -36 -96Z',
  ear: none,
  head: () =>
    shape(
      pebble(0, -196, 330, 212, 0.66, 0.84) + pebble(-64, -238, 122, 120) + pebble(64, -238, 122, 120),
      FROG,
      13,
      {
        inside: fill(oval(-118, -56, 24, 15) + oval(118, -56, 24, 15), C.coral, 0.5),
      },
    ),
  eyeLine: -64,
  snout: {
    rest: () => stroke('M-104 44Q0 82 104 44', C.plum, 9),
    glad: () => at(0, 30, mouth(0, 0, 168, 'glad')),
    wary: () => stroke('M-72 56Q-46 40 -20 54T30 54T76 50', C.plum, 9),
    lost: () => oh(0, 58, 92),
  },
  cover: { ...same(pot), glad: slipped(-20, pot), lost: slipped(78, pot) },
};

const moodEyes = ({ skin, eyeLine }: Looks): Record<Mood | 'shut', () => string> => ({
  rest: () => eyes(0, eyeLine, 80, skin, { gap: 1.34, look: [-0.5, 0.7] }),
  glad: () => eyes(0, eyeLine, 80, skin, { gap: 1.34, mood: 'glad' }),
  wary: () => eyes(0, eyeLine, 80, skin, { gap: 1.34, look: [-1, 0.3], lid: 0.16 }),
  lost: () => eyes(0, eyeLine, 80, skin, { gap: 1.34, look: [0.3, -0.3] }),
  shut: () => shutEyes(0, eyeLine, 80, 1.34),
});

/** Within a skin no two pictures share a name: "gladEyes", "gladSnout". */
const named = (part: string, pictures: Pictures): Pictures =>
  Object.fromEntries(Object.entries(pictures).map(([mood, draw]) => [`${mood}${part}`, draw]));
const picturesOf = (looks: Looks): Record<string, Pictures> => ({
  tail: { tail: looks.tail ?? none },
  footL: { footL: foot(looks.paws) },
  footR: { footR: foot(looks.paws) },
  body: {
    body: () =>
      shape(pebble(0, -296, 330, 302, 0.64, 0.84), looks.skin, 14, {
        inside: fill(pebble(0, -210, 220, 220, 0.6), looks.belly ?? mix(looks.skin, C.white, 0.3)),
      }),
  },
  armour: { armour: armour(looks.emblem) },
  ...Object.fromEntries(
    Object.entries(GUARD_ARMS.pictures(looks.skin)).map(([name, draw]) => [name, { [name]: draw }]),
  ),
  handL: { handL: hand(looks.paws) },
  handR: { handR: hand(looks.paws) },
  horns: { horns: looks.horns ?? none },
  earL: { earL: looks.ear },
  earR: { earR: () => flip(looks.ear) },
  head: { head: looks.head },
  eyes: named('Eyes', moodEyes(looks)),
  snout: named('Snout', looks.snout),
  cover: named('Cover', looks.cover),
  noseHorn: { noseHorn: looks.noseHorn ?? none },
});

const looksOf = { adversary_1: cow, adversary_2: owl, adversary_4: rhino, adversary_3: frog };
export type GuardSkin = keyof typeof looksOf;
const first = picturesOf(cow);
const dressed = (name: string, bone: string) => slot(name, bone, first[name] ?? {});

/** Reads as friendly from across the room. */
const biscuit = () =>
  shape(oval(0, -52, 54), '#E0A45E', 7, {
    inside: fill(
      oval(-20, -74, 8) + oval(16, -80, 9) + oval(-4, -48, 8) + oval(30, -48, 7) + oval(-34, -42, 6),
      '#7A4A33',
    ),
  });

/** The shadow lies a little to the right, away from the light. */
export const shadow = (width: number) => () =>
  fill(oval(width * 0.1, 0, width / 2, width * 0.07), C.dusk, 0.2);

export const GUARD: Rig = {
  bones: {
    root: ['', 0, -18],
    shadow: ['root', 0, -4],
    hop: ['root', 0, 0],
    footL: ['hop', -70, -26],
    footR: ['hop', 70, -26],
    body: ['hop', 0, -40],
    tail: ['body', 128, -46],
    ...GUARD_ARMS.bones,
    torch: ['handL', 0, 0],
    head: ['body', 0, -246],
    earL: ['head', -92, -180],
    earR: ['head', 92, -180],
    face: ['head', 0, -88],
    cover: ['head', 0, -186],
  },
  slots: [
    slot('shadow', 'shadow', shadow(356)),
    slot('beam', 'torch', beam),
    dressed('tail', 'tail'),
    dressed('footL', 'footL'),
    dressed('footR', 'footR'),
    dressed('body', 'body'),
    dressed('armour', 'body'),
    ...armSlots('R').map(([name, bone]) => dressed(name, bone)),
    dressed('handR', 'handR'),
    ...armSlots('L').map(([name, bone]) => dressed(name, bone)),
    slot('torch', 'torch', { torch, biscuit }),
    dressed('handL', 'handL'),
    dressed('horns', 'head'),
    dressed('earL', 'earL'),
    dressed('earR', 'earR'),
    dressed('head', 'head'),
    dressed('eyes', 'face'),
    dressed('snout', 'face'),
    dressed('cover', 'cover'),
    dressed('noseHorn', 'face'),
    slot('shine', 'face', { shine: () => glow(0, 60, 180, 160, 0.42) }, { shown: null, blend: 'additive' }),
  ],
  skins: Object.fromEntries(Object.entries(looksOf).map(([name, looks]) => [name, picturesOf(looks)])),
  trails: {
    tail: { end: [80, -50], stiffness: 0.6 },
    earL: { end: [-90, -30], stiffness: 0.9 },
    earR: { end: [90, -30], stiffness: 0.9 },
  },
};
