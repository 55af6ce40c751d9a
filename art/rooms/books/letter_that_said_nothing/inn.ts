import { at, fill, glow, shape, stroke, text } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { box, pebble } from '../../../drawing/shapes';
import { candle } from '../nothing_happened/things';
import { beams } from './cast';
import { silent, suitcase, traveller } from './letters';
import { ALL, edges, flame, stars, wash } from './stage';

const mug = () =>
  stroke('M26 -50Q58 -46 50 -20Q44 -8 28 -10', '#8B93AA', 11) +
  shape(box(-30, -62, 60, 62, 8), '#AEB6CC', 6, {
    line: 8,
    inside: stroke('M-40 -44H40M-40 -14H40', '#8B93AA', 5),
  }) +
  fill(pebble(0, -78, 64, 24, 0.5), '#FFF6E0');

/** Hinged over the eyes of a knight. */
const helmet = () =>
  shape('M-62 0C-66 -70 -30 -92 0 -92S66 -70 62 0Z', '#B9C2D6', 7, {
    line: 9,
    inside: stroke('M0 -100V0', '#8B93AA', 7),
  }) + stroke('M0 -92C20 -140 66 -130 78 -96', C.wrong, 15);

const fire = () =>
  [
    shape('M-150 0V-250H150V0H104V-150Q104 -196 0 -196T-104 -150V0Z', '#7D6F86', 10, {
      inside: stroke(
        'M-160 -60H-100M-160 -124H-100M160 -60H100M160 -124H100M-70 -250V-190M0 -250V-196M70 -250V-190M-160 -206H160',
        '#5C4F68',
        5,
      ),
    }),
    fill('M-104 0V-150Q-104 -196 0 -196T104 -150V0Z', '#2A1730'),
    glow(0, -60, 150, '#FF8A3A', 0.6) +
      flame(-30, -46, 40, 0) +
      flame(22, -58, 54, 0) +
      flame(62, -36, 32, 0),
    stroke('M-70 -8L70 -18M-60 -20L60 -6', '#6A4232', 17),
  ].join('');

/** Nobody says a word. */
export function inn() {
  return [
    wash(ALL, '#4A3148', '#2C1C34'),
    stroke('M0 150H1200M0 300H1200M0 450H1200', '#3A2540', 4),
    beams('M-20 40H1220', 40, '#6E4A42') + beams('M250 40V560M900 40V560', 30, '#6E4A42'),
    glow(1050, 420, 560, '#FF9C4A', 0.5),
    at(1056, 572, fire(), 1.06),
    // he opens the door
    fill(box(40, 150, 190, 420, 8), '#1A2250') +
      at(-20, 140, `<g transform="scale(.2 .45)">${stars(60, 800)}</g>`),
    fill('M230 570L420 640H40L40 570Z', '#6C78B8', 0.22),
    shape('M230 146L282 118V604L230 570Z', '#8A5A44', 7),
    at(
      146,
      590,
      traveller({
        look: [0.9, 0.1],
        held: [suitcase(), undefined],
        arms: ['-56,-130 -84,-96 -72,-70', '56,-130 90,-130 104,-96'],
      }),
      0.9,
    ),
    wash('M-20 560H1220V820H-20Z', '#5E3E40', '#37232F', 560, 800),
    // what there is to eat
    stroke('M520 150L560 196M680 150L640 196', '#8A5A44', 6),
    shape(box(440, 190, 322, 214, 10), '#8A5A44', 8),
    fill(box(458, 208, 286, 178, 4), '#2B3A3A'),
    ['PSOUP', 'KNOODLES', 'WRICE']
      .map((dish, i) => text(600, 262 + i * 50, dish, 40, '#EDE6D2', { font: 'ABeeZee' }))
      .join(''),
    // the guests
    at(
      452,
      572,
      silent('k', '#7C93D0', { eyesAt: [-8, -120], size: 40, lid: 0.4, look: [0.4, 0.4] }) +
        at(-40, -196, helmet(), 0.8, -6),
    ),
    at(
      640,
      572,
      silent('t', '#C58A4A', { eyesAt: [-6, -142], size: 40, lid: 0.45, look: [-0.5, 0.4] }),
      0.96,
    ),
    at(824, 572, silent('w', '#9A76B4', { eyesAt: [0, -140], size: 42, lid: 0.4, look: [0.3, 0.5] }), 0.92),
    shape('M330 566H960L1000 640H290Z', '#A8714E', 9, { inside: stroke('M300 604H990', '#7D4F37', 5) }),
    shape(box(344, 640, 32, 140, 6) + box(914, 640, 32, 140, 6), '#7D4F37', 6),
    at(414, 592, mug(), 0.8) + at(560, 598, mug(), 0.8) + at(892, 596, mug(), 0.8),
    at(730, 606, candle(0.55), 0.6),
    // the b of debt, alone at the front, and his note
    at(
      1070,
      736,
      silent('b', '#63A999', { eyesAt: [18, -118], size: 50, lid: 0.3, look: [-0.9, -0.1] }),
      1.18,
    ),
    shape('M566 728H1230V830H520Z', '#8F5D44', 9, { inside: stroke('M500 786H1230', '#6A4232', 5) }),
    at(
      770,
      762,
      shape('M-150 -34L146 -40L156 28L-146 36Z', '#FFF3D2', 6, { lit: 0, shade: 0.12, line: 8 }) +
        at(2, 12, text(0, 0, 'ASK THE PRINTERS', 31, '#3A2E55', { font: 'ABeeZee' }), 1, -1),
    ),
    at(956, 770, mug(), 1),
    edges(640, 470, 930, '#140B22', 0.6),
  ].join('');
}
