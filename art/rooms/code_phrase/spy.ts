// The spy: two moles in one coat. The upper one talks, the lower one walks and peeps out between the buttons.
import { eyes, mouth } from '../../drawing/figures/face';
import { moleEyes, moleHand, moleNose, muzzle } from '../../drawing/figures/mole';
import { paperHat } from '../../drawing/hats';
import { at, clip, fill, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, limb, oval, pebble } from '../../drawing/shapes';
import { type Rig, slot } from '../../rigging/rig';
import { armSlots, arms } from './arms';
import { CARDBOARD } from './cardboard';
import { type Mood, shadow, shutEyes } from './guards';

const MOLE = '#77709F';
const COAT = '#F0D9A6';
const NEWS = '#F4F1E8';

const boot = () => shape(box(-30, -60, 62, 66, 14) + pebble(14, -30, 106, 46, 0.6), C.denim, 6);
export const SPY_ARMS = arms({
  parent: 'coat',
  shoulder: [-96, -264],
  elbow: [-32, 48],
  wrist: [-9, 98],
  radii: [33, 31, 28],
});
const cuff = at(-6, 68, shape(box(-36, -14, 72, 28, 10), mix(COAT, C.earth, 0.35), 5), 1, 7);

const sleeve = (side: 'L' | 'R') => {
  const pictures = SPY_ARMS.pictures(COAT, cuff);
  return armSlots(side).map(([name, bone]) => slot(name, bone, pictures[name] ?? {}));
};

const BELT = mix(COAT, C.earth, 0.55);
const coat = () =>
  shape(
    'M-84 -306Q0 -332 84 -306Q114 -290 122 -220Q136 -110 146 -18Q148 4 124 6Q0 22 -124 6Q-148 4 -146 -18Q-136 -110 -122 -220Q-114 -290 -84 -306Z',
    COAT,
    13,
    {
      inside:
        stroke('M8 -130Q14 -60 8 30', mix(COAT, C.earth, 0.5), 6) +
        fill('M-170 -104Q0 -84 170 -104V-70Q0 -50 -170 -70Z', BELT) +
        fill(oval(-34, -30, 9) + oval(50, -30, 9), lineOf(COAT)),
    },
  ) + shape(box(-18, -108, 52, 48, 9), C.gold, 5, { inside: fill(box(-5, -96, 26, 24, 4), BELT) });

/** The gap between two buttons, with somebody in it who holds it open. */
const GAP = 'M6 -262Q-78 -244 -76 -186Q-70 -128 6 -116Q82 -128 88 -186Q90 -244 6 -262Z';
type Look = Mood | 'shut';
const LOWER_LOOKS: Record<Mood, Parameters<typeof eyes>[4]> = {
  rest: { look: [0.6, -0.2] },
  glad: { mood: 'glad' },
  wary: { look: [1, -0.4] },
  lost: { look: [0.2, -1] },
};
const lower = (mood: Look) => () =>
  stroke(GAP, lineOf(COAT), 11) +
  fill(GAP, '#3A2950') +
  clip(
    GAP,
    fill(pebble(6, -250, 176, 200, 0.6), MOLE) +
      (mood === 'shut'
        ? shutEyes(6, -190, 58, 1.1)
        : eyes(6, -190, 58, MOLE, { gap: 1.1, ...LOWER_LOOKS[mood] })) +
      at(8, -149, moleNose(), 0.66),
  ) +
  at(-74, -166, moleHand(), 0.52) +
  at(86, -166, moleHand(), 0.52);

const collar = () =>
  shape('M-100 -308Q-116 -350 -94 -360Q-40 -324 8 -306L-10 -250Q-66 -272 -100 -308Z', COAT, 7) +
  shape('M100 -308Q116 -350 94 -360Q44 -324 8 -306L26 -250Q74 -272 100 -308Z', COAT, 7);

const head = () =>
  shape(pebble(0, -216, 240, 222, 0.62, 0.8), MOLE, 12, {
    inside: at(20, -82, muzzle(MOLE)),
  });
const hat = () => at(0, -14, paperHat(NEWS, { isPrinted: true }), 1.24);
const periscope = () =>
  shape(box(-20, -112, 40, 124, 6), CARDBOARD, 6, {
    inside: stroke('M-30 -70L30 -88M-30 -34L30 -52', mix(CARDBOARD, C.dusk, 0.2), 5),
  }) +
  shape(box(-22, -144, 78, 46, 9), CARDBOARD, 6) +
  shape(oval(58, -121, 13, 22), C.sky, 4, { line: 9 }) +
  stroke('M54 -132Q58 -134 60 -130', C.white, 5);

/** A moustache on a stick: the whole disguise. */
const moustache = () =>
  shape(limb('0,28 0,-56', 7), C.earth, 3, { line: 9 }) +
  at(
    0,
    -67,
    shape(
      'M0 -14C-22 -30 -52 -24 -64 -4C-72 8 -86 4 -92 -10C-98 20 -70 34 -44 27C-24 22 -10 12 0 6C10 12 24 22 44 27C70 34 98 20 92 -10C86 4 72 8 64 -4C52 -24 22 -30 0 -14Z',
      '#6B4037',
      5,
      { line: 9 },
    ),
    1,
    8,
  );

export const SPY: Rig = {
  bones: {
    root: ['', 0, -21],
    shadow: ['root', 0, -4],
    hop: ['root', 0, 0],
    bootL: ['hop', -52, -18],
    bootR: ['hop', 46, -18],
    coat: ['hop', 0, -62],
    ...SPY_ARMS.bones,
    stick: ['handR', 0, 4],
    head: ['coat', 0, -296],
    face: ['head', 8, -104],
    hat: ['head', 0, -190],
    scope: ['hat', 36, -66],
  },
  slots: [
    slot('shadow', 'shadow', shadow(338)),
    slot('bootL', 'bootL', boot),
    slot('bootR', 'bootR', boot),
    ...sleeve('L'),
    slot('handL', 'handL', moleHand),
    slot('coat', 'coat', coat),
    slot('lower', 'coat', {
      rest: lower('rest'),
      glad: lower('glad'),
      wary: lower('wary'),
      lost: lower('lost'),
      shut: lower('shut'),
    }),
    slot('scope', 'scope', periscope),
    slot('head', 'head', head),
    slot('eyes', 'face', {
      rest: () => at(0, -20, moleEyes(MOLE, { look: [0.7, 0] })),
      glad: () => at(0, -20, moleEyes(MOLE, { mood: 'glad' })),
      wary: () => at(0, -20, moleEyes(MOLE, { look: [1, -0.2] })),
      lost: () => at(0, -20, moleEyes(MOLE, { look: [0.4, 0.3] })),
      shut: () => shutEyes(0, -20, 74, 1.1),
    }),
    slot('mouth', 'face', {
      rest: () => at(14, 58, mouth(0, 0, 40)),
      glad: () => at(14, 52, mouth(0, 0, 62, 'glad')),
      lost: () => at(14, 66, stroke('M-24 0Q-14 -10 -4 0T14 0T30 -2', C.plum, 6)),
    }),
    slot('nose', 'face', () => at(20, 22, moleNose())),
    slot('hat', 'hat', hat),
    slot('collar', 'coat', collar),
    ...sleeve('R'),
    slot('stick', 'stick', moustache),
    slot('handR', 'handR', moleHand),
  ],
  trails: { scope: { end: [0, -130], stiffness: 1.2 } },
  skins: { spy_1: {} },
};

/** At ease, incognito: signs show him so. */
export const SPY_POSES = {
  rest: { ...SPY_ARMS.left([-144, -134]), ...SPY_ARMS.right([56, -282]), stick: { rot: -11 } },
};
