import { hud } from '../../drawing/hud';
import { at, fill, flip } from '../../drawing/paint';
import { spark } from '../../drawing/things';
import { drawRig } from '../../rigging/preview';
import { heart, lifeBoard } from './boards';
import { BUSH } from './bush';
import { FAR_SIDES } from './farSides';
import { hole } from './guests';
import { FALLEN, FRONTS } from './nearThings';
import { LEFT_SIDES, RIGHT_SIDES } from './sides';

/** The ground of the levels, one after another. */
export const GROUNDS = ['#b39178', '#b2af60', '#79aab3', '#898fb3', '#b39278', '#79b324'] as const;

/** What is left of a right card. */
const STARS = [
  [-132, -34, 12],
  [-96, -92, 16],
  [-38, 8, 12],
  [52, 20, 15],
  [104, -84, 14],
  [138, -22, 16],
  [150, -120, 10],
  [-150, -130, 11],
  [8, 44, 10],
] as const;

/** The sound was "sh": one is found and cheers, the next holds its card up. `kinds` chooses the scenery. */
export const phonemeWhack = (
  ground: string = GROUNDS[5],
  [far, left, right, fallen, front]: readonly number[] = [0, 0, 0, 0, 0],
) =>
  [
    fill('M0 0H1280V768H0Z', ground),
    FAR_SIDES[far ?? 0]?.(),
    at(499, -33, lifeBoard() + [0, 1, 2].map((i) => at(76.5 + i * 39, 51, heart(i < 2))).join('')),
    hole([214, 226], 0.8, 0, ground),
    hole([442, 238], 0.8, 1, ground, { frame: 14, kind: 2, fur: '#E09439', horn: '#943737', sound: 'ch' }),
    hole([674, 222], 0.8, 2, ground),
    hole([902, 234], 0.8, 0, ground, { frame: 5, kind: 0, fur: '#D05757', horn: '#C0614B' }),
    LEFT_SIDES[left ?? 0]?.(),
    RIGHT_SIDES[right ?? 0]?.(),
    FALLEN[fallen ?? 0]?.(),
    at(0, 500, drawRig(BUSH, {}, {}, 'bush2')) +
      at(
        1280,
        500,
        flip(() => drawRig(BUSH, {}, {}, 'bush1')),
      ),
    hole([148, 545], 1, 2, ground, { frame: 14, kind: 1, fur: '#CD6035', horn: '#BB713F', sound: 'sh' }),
    hole([405, 500], 1, 1, ground),
    hole([661, 566], 1, 0, ground, { frame: 84, kind: 3, fur: '#E5693E', horn: '#B54526' }),
    hole([917, 520], 1, 2, ground),
    STARS.map(([x, y, r], i) => spark(767 + x, 542 + y, r, i * 23)).join(''),
    FRONTS[front ?? 0]?.(),
    hud(16 / 24),
  ].join('');
