// The radio van: a box on paper plates that pretends to sell ice cream. The cone on its roof is the loudspeaker.
import { vaveriza } from '../../drawing/figures/vaveriza';
import { at, clip, fill, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, oval, pebble } from '../../drawing/shapes';
import { type Rig, slot } from '../../rigging/rig';
import { CARDBOARD } from './cardboard';
import { shadow } from './guards';

type Mood = 'rest' | 'glad' | 'wary';

const PAINT = '#EE8F8B';
const METAL = '#B9C6D6';

const wheel = () =>
  shape(oval(0, 0, 54), '#F3F0F6', 7, {
    shade: 0.18,
    inside:
      stroke(oval(0, 0, 36), '#C9C5DA', 5) +
      stroke(
        'M0 -48V-40M0 48V40M-48 0H-40M48 0H40M34 -34L28 -28M-34 34L-28 28M34 34L28 28M-34 -34L-28 -28',
        '#C9C5DA',
        5,
      ),
  }) + shape(oval(0, 0, 15), C.gold, 4, { line: 8 });

const SIDE =
  'M-258 -40V-262Q-258 -286 -234 -286H96Q116 -286 126 -270L184 -176L240 -164Q262 -158 262 -134V-40Q262 -26 248 -26H-244Q-258 -26 -258 -40Z';
const body = () =>
  shape(SIDE, CARDBOARD, 12, {
    inside:
      fill('M-280 -118Q-220 -142 -160 -118T-40 -118T80 -118T200 -118T320 -118V0H-280Z', PAINT) +
      stroke('M-280 -118Q-220 -142 -160 -118T-40 -118T80 -118T200 -118T320 -118', C.white, 9) +
      fill(box(-270, -290, 40, 60, 4), mix(CARDBOARD, C.white, 0.4), 0.8) +
      stroke('M84 -286V-26', mix(CARDBOARD, C.dusk, 0.25), 5),
  }) +
  shape('M102 -256L152 -176H102Z', '#BFE3EE', 5, { line: 9 }) +
  shape(oval(250, -128, 13, 22), '#FFF0B8', 4, { line: 9 });

/** The folds of the blind, which comes down when somebody looks this way. */
const BLIND = stroke('M-220 -198H40M-220 -188H40', mix(CARDBOARD, C.dusk, 0.2), 4);
const HATCH = box(-214, -236, 250, 118, 12);
const phones = () =>
  stroke('M-104 -300Q-96 -402 0 -404Q96 -402 104 -300', lineOf(C.blue), 30) +
  stroke('M-104 -300Q-96 -402 0 -404Q96 -402 104 -300', C.blue, 16) +
  shape(pebble(-122, -330, 62, 84, 0.5) + pebble(122, -330, 62, 84, 0.5), C.blue, 7);
const hatch = (mood: Mood) => () =>
  stroke(HATCH, lineOf(CARDBOARD), 12) +
  fill(HATCH, '#FFDF9C') +
  clip(
    HATCH,
    fill(oval(-90, -200, 120, 70), C.white, 0.45) +
      at(
        -90,
        -30,
        vaveriza({
          fur: '#C4605A',
          horn: '#9C6650',
          mood: mood === 'glad' ? 'glad' : 'calm',
          look: [-0.8, 0.2],
        }) + phones(),
        0.44,
      ),
  ) +
  (mood === 'wary'
    ? shape(box(-212, -250, 246, 72, 8), mix(CARDBOARD, C.white, 0.16), 5, { line: 9, inside: BLIND })
    : '') +
  shape(box(-228, -128, 278, 20, 8), mix(CARDBOARD, C.white, 0.3), 4);
const awning = () =>
  shape(
    'M-216 -262H38L58 -214Q44 -192 24 -212Q6 -190 -14 -212Q-32 -190 -52 -212Q-70 -190 -90 -212Q-108 -190 -128 -212Q-146 -190 -166 -212Q-184 -190 -204 -212Q-224 -192 -236 -214Z',
    C.white,
    5,
    {
      line: 10,
      shade: 0.16,
      inside: fill(
        [-204, -128, -52, 24].map((x) => `M${x - 20} -262H${x + 18}V-180H${x - 20}Z`).join(''),
        PAINT,
      ),
    },
  );

const cone = () =>
  shape('M-42 -60L-8 22Q0 34 8 22L42 -60Q0 -76 -42 -60Z', '#E7AE5C', 6, {
    line: 10,
    inside: stroke('M-46 -44L20 30M-20 -70L30 -8M46 -44L-20 30M20 -70L-30 -8', '#B97B3B', 5),
  });
const scoops = () =>
  shape(pebble(-24, -42, 62, 50) + pebble(24, -42, 62, 50) + pebble(0, -66, 66, 56), '#FBE9DA', 7, {
    line: 10,
  }) + shape(oval(4, -70, 12), '#E35B66', 4, { line: 8 });
/** The phrase, on its way to whoever knows where to listen. */
const waves = (count: number) => () =>
  [66, 90, 114]
    .slice(0, count)
    .map((r, i) =>
      stroke(
        `M${-r * 0.86} ${-r * 0.5}A${r} ${r} 0 0 0 ${-r * 0.86} ${r * 0.5}M${r * 0.86} ${-r * 0.5}A${r} ${r} 0 0 1 ${r * 0.86} ${r * 0.5}`,
        '#FFF3CF',
        10 - i,
        0.95 - i * 0.22,
      ),
    )
    .join('');
const spring = () => stroke('M0 0L-14 -8L14 -16L-14 -24L14 -32L0 -40', '#7C7A97', 7);

export const VAN: Rig = {
  bones: {
    root: ['', 0, 0],
    shadow: ['root', -14, -4],
    body: ['root', 0, -12],
    wheelL: ['root', -150, -54],
    wheelR: ['root', 160, -54],
    aerial: ['body', 60, -284],
    cone: ['body', -112, -292],
    scoops: ['cone', 0, -58],
  },
  slots: [
    slot('shadow', 'shadow', shadow(580)),
    slot(
      'aerial',
      'aerial',
      () =>
        stroke('M0 0L14 -92', lineOf(METAL), 15) +
        stroke('M0 0L14 -92', METAL, 6) +
        shape(oval(15, -96, 13), C.gold, 4, { line: 8 }),
    ),
    slot(
      'waves',
      'cone',
      {
        near: () => at(0, -92, waves(1)()),
        further: () => at(0, -92, waves(2)()),
        far: () => at(0, -92, waves(3)()),
      },
      { shown: null },
    ),
    slot('spring', 'cone', { spring: () => at(0, -58, spring()) }, { shown: null }),
    slot('scoops', 'scoops', scoops),
    slot('cone', 'cone', cone),
    slot('body', 'body', body),
    slot('hatch', 'body', { rest: hatch('rest'), glad: hatch('glad'), wary: hatch('wary') }),
    slot('awning', 'body', awning),
    slot('wheelL', 'wheelL', wheel),
    slot('wheelR', 'wheelR', wheel),
  ],
  trails: { aerial: { end: [14, -90], stiffness: 0.7 }, scoops: { end: [0, -80] } },
  skins: { van_1: {} },
};
