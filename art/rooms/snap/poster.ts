import { clip, fill, soft, stroke } from '../../drawing/paint';
import { C, lineOf } from '../../drawing/palette';
import { box, oval } from '../../drawing/shapes';

/** The pencil that carries the poster, in a box of 43 by 146; its point sticks in the ground. */
export const post = () =>
  fill(oval(38, 134, 37, 8), C.dusk, 0.16) +
  fill(oval(21, 133, 23, 7), C.dusk, 0.34) +
  soft(box(4, -10, 35, 128, 2), C.gold, 5) +
  fill(box(16, -10, 11, 126), C.white, 0.28) +
  fill('M4 116Q10 122 16 116Q22 122 27 116Q33 122 39 116L31 134Q21 139 12 134Z', C.cream);

/** Two panels, 368 by 113 each: for the sign of the game and, below it, for the word. */
export const POSTER = { width: 368, height: 226, edge: 8 };
export function panels() {
  const { width, height } = POSTER;
  const outline = box(0, 0, width, height, 20);
  const header = fill(box(0, 0, width, height / 2), C.blue) + fill(box(0, 0, width, 7), C.white, 0.25);
  const pin = (x: number) =>
    fill(oval(x + 2, 21, 8), C.dusk, 0.25) +
    fill(oval(x, 18, 8), C.gold) +
    fill(oval(x - 2, 16, 3), C.white, 0.7);
  return (
    stroke(outline, lineOf(C.purple), 7) +
    fill(outline, C.white) +
    clip(outline, header + fill(box(0, height - 8, width, 8), '#DDD8E6')) +
    pin(24) +
    pin(width - 24)
  );
}

/** The sign of the game on the poster's header, 80 by 80. */
export const magnifier = () => stroke(oval(33, 33, 25), C.white, 11) + stroke('M53 53L72 72', C.white, 14);
