import { vaveriza } from '../drawing/figures/vaveriza';
import { at, fill, shape, stroke } from '../drawing/paint';
import { C, mix } from '../drawing/palette';
import { box, oval, pebble } from '../drawing/shapes';
import { image } from '../making/image';

const LINES = [
  [104, 88],
  [152, 88],
  [200, 64],
] as const;

/** A list that is done: every line has its tick. */
const sheet = () =>
  shape(box(42, 52, 196, 258, 10), C.white, 6, { line: 7 }) +
  LINES.map(
    ([y, length]) =>
      stroke(`M72 ${y}L84 ${y + 14}L106 ${y - 14}`, C.right, 11) +
      stroke(`M128 ${y}H${128 + length}`, '#b9c3ce', 12),
  ).join('');

const holder = () =>
  shape(`M76 62V42Q76 22 98 22H106Q108 -14 140 -14T174 22H182Q204 22 204 42V62Z`, C.orange, 8, { line: 9 }) +
  fill(oval(140, 10, 11), mix(C.earth, C.dusk, 0.15));

const clipboard = () =>
  at(54, 36, shape(box(16, 22, 248, 314, 24), C.earth, 10, { line: 10 }) + sheet() + holder(), 0.94, -5);

/** Its tip is at (0, 0). */
const pencil = () =>
  shape(box(28, -13, 150, 26, 3), C.gold, 5, { line: 8 }) +
  shape('M30 -13L0 0L30 13Z', C.cream, 3, { line: 8 }) +
  fill('M11 -5L0 0L11 5Z', C.dusk);

/** A Vaveriza has come out to write a card: no word stands on it yet. */
const firstWord = () =>
  at(
    228,
    474,
    vaveriza({ word: ' ', look: [-0.3, 0.8] }) +
      stroke('M-140 -86H140', '#d5dde5', 6) +
      at(-30, -98, pencil(), 1.2, -23) +
      shape(pebble(182, -216, 70, 64, 0.6), C.fur, 7),
  );

export default {
  clipboard: image(360, 360, clipboard, { density: 2 }),
  firstWord: image(456, 470, firstWord, { density: 1.25 }),
};
