import { at, clip, soft, stroke } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { box } from '../../../drawing/shapes';
import { sunlight } from '../hic/places';
import { wash } from '../nothing_happened/things';
import { moss } from './moss';
import { pell } from './pell';
import { cup, kettle } from './press';
import { scissors } from './things';
import { air, house, PAGE, tower } from './town';

/** Sunday, four o'clock. */
export function twoCups() {
  const pane = box(420, 70, 380, 330, 8);
  return [
    wash(PAGE, '#F0C79A', '#D99A7C', 0, 700),
    sunlight(610, 230, 620, '#FFF3CC'),
    clip(
      pane,
      air(['#8CC4DC', '#CFE6DC', '#FFE9BC'], 380) +
        at(470, 400, house(2, 110, 100, [0, 0, 0, 0])) +
        at(610, 440, tower({ time: [4, 0] }), 0.46) +
        at(760, 400, house(0, 110, 130, [0, 0, 0, 0])),
    ),
    stroke(pane, '#8A5F4A', 26) + stroke('M610 80V390M430 240H790', '#8A5F4A', 10),
    at(930, 700, moss({}, { eyes: 'left' }), 1.42),
    at(250, 860, pell({ look: [0.8, 0.1], worry: 0.5, mouth: 'wry' }), 1.02),
    soft(box(-20, 640, 1240, 50, 8), '#C08A54', 8),
    wash('M-20 690H1220V820H-20Z', '#A9744A', '#7D4F37', 690, 800),
    at(414, 656, cup(C.coral), 1.2),
    at(716, 656, cup(C.blue), 1.2),
    at(574, 662, kettle(), 1.05),
    stroke(
      'M424 560Q410 536 428 514T420 470M448 562Q466 540 450 520M690 560Q676 536 694 514T686 470M712 562Q730 540 714 520',
      C.white,
      7,
      0.55,
    ),
    at(880, 668, scissors(4), 0.62, 82),
  ].join('');
}
