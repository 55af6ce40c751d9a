import { at, fill, glow, shape, stroke, text } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, oval } from '../../../drawing/shapes';
import { dice } from '../../../sounding/samples';
import { silent, traveller } from './letters';
import { ALL, edges, wash } from './stage';

const WOOD = '#A06A48';

/** A metal letter that lies in its box: seen from above, and the wrong way round. */
const sort = (x: number, y: number, letter: string, turn: number) =>
  at(
    x,
    y,
    shape(box(-15, -21, 30, 42, 4), '#A9A6B8', 4, { line: 6 }) +
      `<g transform="scale(-1 1)">${text(0, 10, letter, 31, '#2E2547', { font: 'ABeeZee' })}</g>`,
    1,
    turn,
  );

const ROWS = ['abcde', 'fghik', 'lmnop', 'qrst '];

/** One box is empty, and y is ready to help. */
export function thorn() {
  const chance = dice(8);
  const boxes = ROWS.flatMap((row, r) =>
    [...row].map((letter, c) => {
      const [x, y] = [70 + c * 166, 78 + r * 166];
      const inside =
        letter === ' '
          ? text(x + 76, y + 108, 'þ', 108, '#F6E4B8', { font: 'ABeeZee', more: 'fill-opacity=".5"' })
          : Array.from({ length: 7 }, () =>
              sort(x + 30 + chance() * 92, y + 36 + chance() * 80, letter, chance() * 130 - 65),
            ).join('');
      return (
        fill(box(x, y, 152, 152, 8), mix(WOOD, C.dusk, 0.55)) +
        fill(box(x + 8, y + 12, 144, 140, 6), mix(WOOD, C.dusk, 0.4)) +
        inside
      );
    }),
  );
  return [
    wash(ALL, '#5B4152', '#33233B'),
    stroke('M0 200H1200M0 420H1200M0 640H1200', '#3F2C44', 5),
    fill(box(50, 64, 870, 720, 16), C.dusk, 0.4),
    shape(box(36, 44, 866, 706, 16), WOOD, 14),
    boxes.join(''),
    glow(820, 650, 200, '#FFE3A0', 0.4),
    // outside, where he is still at work
    shape(box(930, 50, 240, 214, 10), '#7D5340', 8) +
      wash('M946 66H1154V248H946Z', '#F0A06E', '#FFE0A8', 66, 248),
    stroke('M946 92H1100', '#4A3357', 9) + stroke('M980 92V116M1090 92V116', '#4A3357', 4),
    shape(box(958, 116, 160, 104, 8), '#3F6B5A', 5, { line: 8 }),
    text(1038, 160, 'Ye Olde', 33, '#FFE9B0', { font: 'Baloo 2 ExtraBold' }),
    text(1038, 200, 'Tea Shoppe', 26, '#FFE9B0', { font: 'Baloo 2 ExtraBold' }),
    // the friend and its mask
    at(1040, 640, silent('y', '#D9A441', { eyesAt: [4, -116], size: 44, lid: 0.2, look: [-0.8, 0] }), 1.28),
    at(
      978,
      426,
      stroke('M20 92L42 190', '#7D4F37', 13) +
        shape(oval(0, 0, 100, 106), '#FFF3D2', 8, { lit: 0, shade: 0.14 }) +
        text(0, 52, 'þ', 168, '#3A2E55', { font: 'ABeeZee' }),
      0.94,
      -8,
    ),
    at(
      640,
      760,
      traveller({
        look: [0.9, -0.1],
        lid: 0.1,
        arms: ['-56,-120 -90,-90 -70,-60', '56,-120 110,-120 140,-150'],
      }),
      0.72,
    ),
    edges(700, 460, 860, '#170E2E', 0.55),
  ].join('');
}
