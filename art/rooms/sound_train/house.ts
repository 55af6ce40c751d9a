// Where the student waits: a terrace of books before the house, and the truck that fetches the pictures.
import { at, fill, shape, soft, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { bookHouse, bush, flower } from '../../drawing/scenery';
import { box, oval, pebble } from '../../drawing/shapes';
import { many } from '../../drawing/valley';
import { wheel } from './carts';
import { jointed } from './jointed';

const book = (x: number, y: number, width: number, height: number, cover: string) =>
  soft(box(x, y, width, height, 12), cover, 6) +
  fill(box(x + 18, y + 10, width - 28, height - 20, 4), '#fbfdff') +
  stroke(
    `M${x + 20} ${y + height / 2 - 5}h${width - 34}M${x + 20} ${y + height / 2 + 5}h${width - 34}`,
    '#c6d3e0',
    2.5,
  ) +
  fill(box(x, y, 48, height, 12), cover) +
  fill(box(x + 26, y, 8, height), mix(cover, C.white, 0.4));

/** The house with its terrace, 900 by 250. The sign from (380, 5) to (540, 165) is left blank. */
export function house() {
  const petals = [C.white, C.coral, C.gold, '#b88acb'];
  return [
    book(262, 66, 626, 48, mix(C.coral, C.white, 0.1)) +
      book(246, 114, 640, 50, mix(C.purple, C.white, 0.2)) +
      book(262, 164, 630, 60, mix(C.gold, C.white, 0.1)),
    bush(86, 236, 0.72, '#4FB06E'),
    fill(oval(176, 232, 150, 10), C.dusk, 0.14),
    bookHouse(152, 230, 1.4, C.blue),
    bush(284, 238, 0.7, '#4FB06E'),
    soft(box(404, 150, 16, 80, 3), C.gold, 4) + soft(box(500, 150, 16, 80, 3), C.gold, 4),
    shape(box(380, 5, 160, 160, 30), C.purple, 5, { line: 7 }) + fill(box(389, 14, 142, 142, 22), C.white),
    many('330,228,0 356,234,1 566,230,2 592,226,3 620,232,0', (x, y, i) =>
      flower(x, y, 0.9, petals[i] ?? C.white),
    ),
  ].join('');
}

const PAPER = '#FFF6DF';
const FOLD = mix(PAPER, C.earth, 0.45);

const cabin = () =>
  shape(
    'M296 392V214Q296 190 320 190H392Q412 190 424 208L462 276L480 286Q492 292 492 308V392Z',
    C.orange,
    9,
  ) +
  shape('M322 282V228Q322 216 334 216H384Q394 216 400 226L432 282Z', '#CFEFF6', 5, {
    line: 9,
    inside: stroke('M346 290L384 206', C.white, 14, 0.7),
  }) +
  fill(oval(474, 328, 12, 15), C.gold) +
  stroke('M340 318H366', lineOf(C.orange), 8);

const envelope = () =>
  shape(box(10, 234, 280, 144, 12), PAPER, 8, {
    inside: stroke('M4 390L118 300M296 390L182 300M4 228L150 330L296 228', FOLD, 6),
  }) + shape(pebble(150, 292, 52, 48, 0.5), C.coral, 4, { line: 8 });

const wheelAt = (x: number) => () => at(x, 426, wheel(50, '#A9BBDD'));

/** The truck carries an open envelope, into which the pictures fall. Drawn at twice its size, on a sheet of 500 by 486. */
export const TRUCK = jointed(200, 486, {
  flap: ['envelope', 150, 250, () => shape('M14 250L150 130L286 250Z', mix(PAPER, C.earth, 0.2), 6)],
  frame: ['root', 250, 390, () => shape(box(270, 372, 214, 34, 10) + box(4, 372, 300, 34, 10), C.denim, 5)],
  cabin: ['frame', 394, 390, cabin],
  envelope: ['frame', 150, 376, envelope],
  wheelRear: ['root', 84, 426, wheelAt(84)],
  wheelFront: ['root', 402, 426, wheelAt(402)],
});
