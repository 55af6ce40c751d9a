// What words lie on: the moles' notice board and a writing pad in the grass. (0, 0) is the corner of the game's box.
import { at, clip, fill, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { tuft } from '../../drawing/scenery';
import { box, oval } from '../../drawing/shapes';

/** Beyond the box: beams, posts and rings. */
export const ROOM = { x: 28, above: 14, below: 82 };
const BOARD = { width: 966, height: 314 };
const PAD = { width: 966, height: 248 };
const WOOD = '#B9794C';
const FELT = '#EBCB98';

/** A round beam with the rings of its years at both ends. */
function beam(x: number, y: number, length: number, thick: number) {
  const end = (at: number) =>
    shape(oval(at, y + thick / 2, thick * 0.3, thick / 2), mix(WOOD, C.cream, 0.6), 0, {
      line: 6,
      lit: 0,
      shade: 0,
      inside: stroke(oval(at, y + thick / 2, thick * 0.13, thick * 0.22), mix(WOOD, C.cream, 0.2), 2),
    });
  const grain = stroke(
    `M${x + 60} ${y + thick * 0.62}h${length * 0.2}m${length * 0.12} ${-thick * 0.24}h${length * 0.16}m${length * 0.1} ${thick * 0.2}h${length * 0.12}`,
    mix(WOOD, C.dusk, 0.22),
    2.5,
    0.7,
  );
  return (
    shape(box(x, y, length, thick, thick * 0.4), WOOD, 4, { line: 6, inside: grain }) +
    end(x + 5) +
    end(x + length - 5)
  );
}

/** Rope that holds two beams together where they cross. */
const lashing = (x: number, y: number) =>
  at(
    x,
    y,
    [-9, -3, 3, 9]
      .map((shift) => stroke(`M${shift - 13} 13L${shift + 13} -13`, lineOf(C.paper), 8))
      .join('') +
      [-9, -3, 3, 9].map((shift) => stroke(`M${shift - 13} 13L${shift + 13} -13`, C.paper, 4.5)).join(''),
    0.92,
  );

const post = (x: number) =>
  shape(box(x - 15, 250, 30, 132, 6), mix(WOOD, C.dusk, 0.12), 5, { line: 6 }) +
  tuft(x - 16, 384, 0.8, '#6FB257') +
  tuft(x + 15, 385, 0.9, '#7DBB5F');

/** It stands on two posts. The moles look over its upper beam. */
export function board() {
  const { width, height } = BOARD;
  const face = box(4, 8, width - 8, height - 16, 10);
  const planks = [1, 2].map((row) => `M8 ${8 + (row * (height - 16)) / 3}H${width - 8}`).join('');
  return [
    post(118) + post(width - 118),
    shape(face, FELT, 8, {
      line: 6,
      lit: 0,
      shade: 0.12,
      inside: stroke(planks, mix(FELT, WOOD, 0.4), 3, 0.55),
    }),
    beam(-20, height - 18, width + 40, 20),
    beam(-20, 0, width + 40, 20),
  ].join('');
}
/** What holds the beams goes over them. */
export const ropes = () =>
  [10, BOARD.height - 8].map((y) => lashing(14, y) + lashing(BOARD.width - 14, y)).join('');

/** A pad of paper, bound with rings; the game rules its lines as high as the words need them. */
export function pad() {
  const { width, height } = PAD;
  const sheet = (x: number, y: number, colour: string, more = '') =>
    shape(box(x, y, width - 8, height - 8, 12), colour, 4, { line: 5, lit: 0, shade: 0.08, inside: more });
  return [
    fill(box(10, 16, width - 8, height - 6, 14), C.dusk, 0.2),
    sheet(8, 9, '#E3D3B4') + sheet(6, 6, '#F3E8CF'),
    sheet(4, 2, '#FFFEF9'),
  ].join('');
}

/** What holds the pad together goes over whatever lies on its upper edge. */
export const rings = () =>
  Array.from({ length: 20 }, (_, i) => 34 + i * 47.2)
    .map(
      (x) =>
        fill(oval(x, 11, 4.5), mix(C.dusk, C.white, 0.35)) +
        stroke(
          `M${x} 11C${x - 9} 2 ${x - 7} -11 ${x + 1} -11C${x + 7} -11 ${x + 6} -3 ${x + 5} 1`,
          '#7C8AA0',
          4.5,
        ) +
        stroke(`M${x - 5} -1C${x - 6} -8 ${x - 3} -10 ${x + 1} -10`, '#D5DEEA', 1.8),
    )
    .join('');

/** The words lie on slips, as high as letters of 60 need them: two ends and what is between, drawn as long as the word. */
export const SLIP = { end: 16, middle: 8, height: 76 };
const paper = (x: number, width: number) => {
  const { height } = SLIP;
  const outline = box(x + 1.5, 1.5, width - 3, height - 3, 11);
  return (
    fill(outline, '#C3A77B') +
    clip(outline, fill(box(x + 1.5, 1.5, width - 3, height - 9, 10), C.white)) +
    stroke(outline, '#8A6A52', 2.5)
  );
};
export const slipEnd = () => clip(box(0, 0, SLIP.end, SLIP.height), paper(0, 200));
export const slipMiddle = () => clip(box(0, 0, SLIP.middle, SLIP.height), paper(-100, 200));
