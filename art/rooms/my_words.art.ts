import { at, fill, shape, stroke } from '../drawing/paint';
import { C, mix } from '../drawing/palette';
import { box, oval } from '../drawing/shapes';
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

export default { clipboard: image(360, 360, clipboard, { density: 2 }) };
