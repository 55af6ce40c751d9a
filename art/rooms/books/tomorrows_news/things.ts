// What lies about in a newspaper's office, and in its reporter's bag.
import { at, fill, shape, stroke, text } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { box, limb, oval, pebble } from '../../../drawing/shapes';
import { INK, RIBBON } from './pell';

export const NEWSPRINT = '#F3EEDF';
const PRINT = '#4A4460';

/** Columns of small print. */
export const columns = (x: number, y: number, width: number, high: number, count: number, colour = PRINT) => {
  const gap = width * 0.05;
  const each = (width - gap * (count - 1)) / count;
  let d = '';
  for (let column = 0; column < count; column++)
    for (let row = 0; row < Math.floor(high / 11); row++) {
      const short = (row * 7 + column * 3) % 9 === 0 ? 0.55 : 1;
      d += `M${x + column * (each + gap)} ${y + row * 11}h${each * short}`;
    }
  return stroke(d, colour, 4, 0.45);
};

export const blot = (s: number, colour = INK) =>
  at(
    0,
    0,
    fill(
      pebble(0, -22, 44, 42, 0.5) +
        limb('0,0 22,-20', 7, 4) +
        limb('0,0 -26,-8', 7, 4) +
        limb('0,0 8,28', 6, 3) +
        oval(30, -26, 4) +
        oval(-34, 10, 4.5) +
        oval(12, 36, 3.5),
      colour,
    ),
    s,
  );

/** The front page, 300 wide; its upper left corner is (0, 0). */
export function frontPage(headline: readonly string[], { high = 400, size = 40 } = {}) {
  const rows = headline.map((line, i) =>
    text(150, 112 + i * size * 1.08, line, size, PRINT, { font: 'Roboto Black' }),
  );
  const below = 126 + (headline.length - 1) * size * 1.08;
  return shape(box(0, 0, 300, high, 3), NEWSPRINT, 6, {
    line: 8,
    lit: 0,
    shade: 0.14,
    inside:
      text(126, 46, 'The Evening', 34, PRINT, { font: 'Fredoka SemiBold' }) +
      at(258, 36, blot(0.62)) +
      stroke('M16 64H284', PRINT, 4) +
      rows.join('') +
      columns(20, below + 14, 260, high - below - 24, 3),
  });
}

/** Many of them, folded, one on the other; they lie on (0, 0). */
export const bundle = (count: number, width = 170, i = 0) =>
  Array.from({ length: count }, (_, place) => {
    const x = (((place + i) * 37) % 11) - 5;
    return shape(
      box(x - width / 2, -(place + 1) * 13, width, 13, 4),
      mix(NEWSPRINT, C.earth, (place % 3) * 0.07),
      2,
      {
        line: 5,
        lit: 0,
        shade: 0.1,
      },
    );
  }).join('') +
  shape(box(-8, -count * 13 - 1, 15, count * 13 + 1, 2), mix(C.earth, C.cream, 0.3), 2, { line: 4 });

/** Her scissors; they point up from (0, 0), where the blades cross. */
export const scissors = (open = 12, ribbon = true) => {
  const half = (s: number) =>
    at(
      0,
      0,
      shape(`M-9 12L-4 -112Q0 -122 5 -112L10 12Z`, '#C9D3DF', 4, { line: 8 }) +
        stroke(oval(s * 15, 58, 20, 27), lineOf(RIBBON), 19) +
        stroke(oval(s * 15, 58, 20, 27), '#3E4C86', 9) +
        shape(limb(`0,6 ${s * 7},34`, 8, 7), '#3E4C86', 2, { line: 8 }),
      1,
      -s * open,
    );
  return (
    half(-1) +
    half(1) +
    fill(oval(0, 0, 5), C.dusk) +
    (ribbon
      ? stroke('M22 84Q40 110 26 140M20 84Q6 116 12 146', lineOf(RIBBON), 13) +
        stroke('M22 84Q40 110 26 140M20 84Q6 116 12 146', RIBBON, 7)
      : '')
  );
};

/** It stands on its head; the handle ends at (0, 0), 190 below is the head. */
export const hammer = () =>
  shape(limb('0,0 0,80 0,170', 10, 12), '#C98F5A', 4, { line: 9 }) +
  shape(box(-52, 156, 104, 46, 8), '#7F8AA3', 6, { line: 10 }) +
  shape(box(-60, 152, 24, 54, 7), '#98A3BB', 4, { line: 9 });

/** It hangs from (0, 0) by its strap, 150 wide. */
export const satchel = (inside = '') =>
  inside +
  shape(box(-76, 0, 152, 116, 18), '#B0703F', 8, { line: 10 }) +
  shape('M-80 -6Q-80 -14 -72 -14H72Q80 -14 80 -6V44Q40 72 0 72T-80 44Z', '#C98450', 7, { line: 10 }) +
  shape(box(-13, 58, 26, 30, 6), C.gold, 3, { line: 7 });

export const notebook = (written = true) =>
  shape(box(-58, -40, 116, 80, 6), '#3E4C86', 4, { line: 9 }) +
  shape(box(-54, -38, 52, 74, 3) + box(2, -38, 52, 74, 3), C.white, 3, { line: 5, lit: 0, shade: 0.1 }) +
  (written ? stroke('M-46 -26h36M-46 -14h30M-46 -2h36M-46 10h24M10 -26h36M10 -14h20', INK, 3.5, 0.8) : '');

/** Held in the fist at (0, 0); it writes at its point, below. */
export const pen = (length = 70) =>
  shape(box(-7, -length * 0.8, 14, length, 3), C.gold, 3, { line: 7 }) +
  shape(`M-7 ${length * 0.2}H7L0 ${length * 0.2 + 22}Z`, C.cream, 2, { line: 6 });

export const flake = (i: number, colour = '#FFFDF4') => {
  const w = 15 + ((i * 7) % 9);
  return fill(
    `M${-w / 2} ${-w * 0.4}L${w * 0.45} ${-w * 0.5}L${w / 2} ${w * 0.4}L${-w * 0.4} ${w * 0.5}Z`,
    colour,
  );
};
