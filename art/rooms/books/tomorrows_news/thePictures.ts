import { at, clip, fill, shape, soft, stroke, text } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, limb, oval } from '../../../drawing/shapes';
import { scatter, wash } from '../nothing_happened/things';
import { firstLetter } from './firstLetter';
import { fourNames } from './fourNames';
import { moss } from './moss';
import { INK, pell } from './pell';
import { snow } from './snow';
import { flake } from './things';
import { thirteen } from './thirteen';
import { throughTheGlass } from './throughTheGlass';
import { toOrder } from './toOrder';
import { PAGE } from './town';

/** What the pictures of that week did not leave out, and where. */
const PROOF = [
  [firstLetter, 800, 140, 100, 96],
  [thirteen, 612, 268, 96, 100],
  [fourNames, 790, 640, 130, 110],
  [throughTheGlass, 880, 620, 96, 60],
  [toOrder, 950, 650, 130, 90],
  [snow, 706, 268, 96, 100],
] as const;

const broom = () =>
  shape(limb('0,-420 0,-60', 9), '#C98F5A', 4, { line: 9 }) +
  shape('M-22 -70H22L64 30Q0 46 -64 30Z', '#E0B45A', 6, {
    line: 10,
    inside: stroke('M-12 -60L-34 50M0 -60V50M12 -60L34 50', mix('#E0B45A', C.dusk, 0.3), 5),
  }) +
  shape(box(-28, -84, 56, 22, 7), C.coral, 3, { line: 8 });

/** When the water turns, and the boats with it: for whoever looks. */
const tides = () =>
  fill(box(5, 8, 190, 176), C.dusk, 0.3) +
  shape(box(0, 0, 190, 176, 3), '#FFFBEF', 5, { line: 6, lit: 0, shade: 0.08 }) +
  text(95, 36, 'TIDES', 27, C.press, { font: 'Roboto Black' }) +
  ['high   5.10', 'low   11.20', 'high   17.30', 'low   23.40']
    .map((line, i) => text(95, 68 + i * 30, line, 25, INK, { font: 'Patrick Hand' }))
    .join('') +
  soft(oval(95, 2, 9), C.wrong, 3);

/** The wall of the office, in July. */
export function thePictures() {
  const cork = Array.from({ length: 160 }, (_, i) =>
    oval(scatter(i) * 1200, scatter(i + 200) * 560, 4, 3),
  ).join('');
  const pinned = PROOF.map(([picture, x, y, rx, ry], i) => {
    const [column, row] = [i % 3, Math.floor(i / 3)];
    const print =
      fill(box(-20, -14, 1240, 840), C.dusk, 0.3) +
      fill(box(-36, -36, 1272, 872), '#FFFBEF') +
      clip(box(0, 0, 1200, 800), picture()) +
      stroke(`${oval(x, y, rx, ry)}M${x - rx} ${y}q6 ${ry * 0.9} ${rx} ${ry * 1.06}`, C.wrong, 18);
    return at(
      92 + column * 362 + row * 10,
      46 + row * 262,
      print + at(600, -20, soft(oval(0, 0, 26), C.wrong, 8)),
      0.27,
      [-2, 1.5, 2.4, 1.6, -1.8, -1][i],
    );
  });
  return [
    wash(PAGE, '#D9A86A', '#B98450', 0, 800),
    fill(cork, '#9A6A3C', 0.4),
    pinned.join(''),
    at(560, 604, tides(), 1, -2),
    at(230, 840, moss({}, { eyes: 'up' }), 0.96),
    at(900, 1010, pell({ mouth: 'wry', look: [-0.3, 0] }), 0.84),
    at(1060, 820, broom(), 0.9, 6),
    Array.from({ length: 10 }, (_, i) =>
      at(1000 + scatter(i) * 180, 760 + scatter(i + 8) * 36, flake(i), 0.9, i * 40),
    ).join(''),
  ].join('');
}
