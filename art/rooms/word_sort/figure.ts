import { eyes, mouth } from '../../drawing/figures/face';
import { fill, flip, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { leaf, limb, oval, pebble } from '../../drawing/shapes';
import { type Rig, slot } from '../../rigging/rig';

const SKIN = '#8E7FB4';
const MUZZLE = '#E9DDF0';
const WOOL = '#F0838A';

const body = () =>
  shape(pebble(0, -304, 300, 308, 0.7, 0.86), SKIN, 14, {
    inside: fill(oval(0, -20, 96, 84), mix(SKIN, C.white, 0.3)),
  });
const tail = () => shape(leaf(0, 0, 92, 56, 52, 0.1) + leaf(0, 0, 92, 54, 92, -0.1), SKIN, 7);
/** Its line begins where it leaves the body: later when it hangs down than when it is raised. */
const flipper = (joint: number) => () =>
  shape(leaf(0, 0, 124, 74, 196, 0.1), SKIN, 8, { open: [10, 2, joint] }) +
  stroke('M-40 84L-46 104M-22 88L-25 108', lineOf(SKIN), 6);
const hanging = flipper(40);
const raised = flipper(27);

const scarf = () =>
  shape(limb('-122,-104 -60,-82 0,-76 60,-82 122,-104', 19), WOOL, 6, {
    inside: stroke(
      'M-96 -120L-88 -70M-44 -104L-40 -58M10 -100V-54M62 -106L56 -58M106 -124L96 -74',
      C.white,
      9,
      0.6,
    ),
  });

/** A tusk that is a pencil. */
const tusk = (colour: string) => () =>
  shape('M-15 0H15V62L0 100L-15 62Z', C.cream, 5, {
    line: 10,
    inside: fill('M-20 -4H20V56L10 64L0 56L-10 64L-20 56Z', colour) + fill('M-8 80H8V110H-8Z', C.dusk),
  });

const muzzle = () =>
  shape(pebble(-38, -36, 88, 72, 0.56) + pebble(38, -36, 88, 72, 0.56), MUZZLE, 6, {
    line: 10,
    shade: 0.18,
  }) +
  fill(
    [-1, 1].map((s) => [0, 1, 2].map((i) => oval(s * (34 + (i % 2) * 18), -6 + i * 13, 4)).join('')).join(''),
    lineOf(MUZZLE),
    0.8,
  ) +
  shape(pebble(0, -46, 56, 36, 0.42), C.plum, 5, { lit: 0.5, line: 6 });

/** An open book against the snow. */
const book = () =>
  shape('M-132 34L-6 -46Q0 -50 6 -46L132 34L116 50L0 -18L-116 50Z', C.orange, 7) +
  shape('M-112 26L0 -44L112 26L100 38L0 -26L-100 38Z', '#F7F3EA', 5, { line: 7 });
const snow = () =>
  shape(pebble(-10, -20, 108, 36, 0.7, 0.9) + pebble(30, -10, 60, 28, 0.7, 0.9), C.white, 5, {
    shade: 0.14,
    line: 8,
  });

const look = (face: Parameters<typeof eyes>[4]) => () => eyes(0, 0, 66, SKIN, { gap: 1.3, ...face });

/** The keeper of the cave: a walrus with pencils for tusks and a book for a roof. It sits on (0, 0). */
export const WALRUS: Rig = {
  bones: {
    root: ['', 0, 0],
    body: ['root', 0, 0],
    tail: ['body', 96, -22],
    face: ['body', 0, -166],
    tuskL: ['face', -36, 24],
    tuskR: ['face', 36, 24],
    eyes: ['face', 0, -56],
    flipperL: ['body', -122, -132],
    flipperR: ['body', 122, -132],
    book: ['body', 0, -280],
    snow: ['book', 0, -46],
  },
  slots: [
    slot('shadow', 'root', () => fill(oval(22, -3, 175, 20), C.dusk, 0.22)),
    slot('tail', 'tail', tail),
    slot('body', 'body', body),
    slot('scarf', 'body', scarf),
    slot('book', 'book', book),
    slot('snow', 'snow', snow),
    slot('eyes', 'eyes', {
      open: look({}),
      right: look({ look: [0.9, -0.7] }),
      left: look({ look: [-0.9, -0.7] }),
      glad: look({ mood: 'glad' }),
      sorry: look({ mood: 'sad', look: [0, 0.8] }),
      asleep: () => stroke('M-72 -14Q-44 8 -16 -14M16 -14Q44 8 72 -14', C.dusk, 10),
    }),
    slot('mouth', 'face', { glad: () => mouth(0, 30, 46, 'glad') }, { shown: null }),
    slot('tuskL', 'tuskL', tusk('#E8604C')),
    slot('tuskR', 'tuskR', tusk(C.blue)),
    slot('muzzle', 'face', muzzle),
    slot('flipperL', 'flipperL', { hanging, raised }),
    slot('flipperR', 'flipperR', { hanging: () => flip(hanging), raised: () => flip(raised) }),
  ],
  trails: { tail: { end: [80, 0], stiffness: 0.7 }, snow: { end: [0, -30], stiffness: 0.9 } },
};
