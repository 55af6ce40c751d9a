import { at, clip, shape, soft, stroke } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { box, limb, oval } from '../../../drawing/shapes';
import { sunlight } from '../hic/places';
import { goat } from '../nothing_happened/cast';
import { wash } from '../nothing_happened/things';
import { crocodileHand, mrsLund } from './mrsLund';
import { arm, SKIN as PELL, pell } from './pell';
import { flake, scissors } from './things';
import { air, house, PAGE, SKIES } from './town';
import { baker } from './townsfolk';

/** Seen by nobody but us: what her hand does behind her back. It points up from the wrist at (0, 0). */
const crossed = () =>
  shape(limb('15,4 16,30 -10,74', 10, 9), PELL, 4, { line: 8 }) +
  shape(limb('-9,4 -12,30 16,72', 10, 9), PELL, 4, { line: 8 });

/** Friday afternoon: the far side of the counter. */
export function toOrder() {
  const she = pell({
    isFromBehind: true,
    tilt: -3,
    left: { way: '-52,-396 -104,-338 -34,-276', hand: 'fist', held: crossed(), turn: -34 },
    right: null,
    behind: arm({ way: '52,-396 96,-330 40,-300' }),
  });
  const snippets = [
    [44, -372],
    [62, -468],
    [-30, -596],
    [-60, -238],
  ];
  return [
    wash(PAGE, '#8C7BB8', '#5A4A86', 0, 800),
    // the door, and the hottest June for years
    clip(
      box(250, 70, 520, 580),
      air(SKIES.noon, 620) +
        sunlight(600, 200, 420, '#FFF6D0') +
        at(330, 620, house(2, 150, 250, [0, 0, 0, 0])) +
        at(720, 620, house(0, 160, 200, [0, 0, 0, 0])),
    ),
    stroke('M250 660V70H770V660', '#7A4F5A', 34) + stroke('M250 660V70H770V660', '#A9744A', 18),
    at(720, 690, goat({ isBlowing: false }), 0.62),
    at(590, 700, baker({ look: [0.8, 0] }), 0.66),
    at(390, 800, mrsLund({ look: [0.8, 0.1], tilt: 3 }), 1.12),
    soft(box(-20, 640, 1240, 44, 6), '#C08A54', 6),
    wash('M-20 684H1220V820H-20Z', '#8E5A38', '#6A3F2E', 684, 800),
    [330, 446].map((x) => at(x, 646, crocodileHand(), 1.1, 180)).join(''),
    at(
      130,
      640,
      shape('M-50 0Q-50 -50 0 -50T50 0Z', C.gold, 6, { line: 9 }) +
        shape(oval(0, -54, 9), C.gold, 2, { line: 7 }),
    ),
    at(
      930,
      1030,
      she +
        snippets.map(([x = 0, y = 0], i) => at(x, y, flake(i), 1, i * 40)).join('') +
        at(-52, -196, scissors(0), 0.46, 186),
      1.42,
    ),
  ].join('');
}
