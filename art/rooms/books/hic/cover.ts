import { at, fill, shape, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { box, oval } from '../../../drawing/shapes';
import { painted } from './lettering';
import { hiccup, PAINTS } from './things';
import { brush, drop, zozirezi } from './zozirezi';

/** 600 by 800. The title is a sign, and its last mark has slipped. */
export const cover = () => {
  const rope = (d: string) => stroke(d, lineOf('#E0B070'), 13) + stroke(d, '#E0B070', 7);
  const [blue, red, gold, green, orange] = [PAINTS.blue, PAINTS.red, C.gold, C.leaf, C.orange];
  const hung = (x: number, y: number, turn: number, letter: string) =>
    at(x, y, painted(letter, red), 1.5, turn);
  return [
    fill('M0 0H600V800H0Z', '#8FDDE0'),
    fill(Array.from({ length: 9 }, (_, i) => box(i * 72 - 10, 0, 36, 800)).join(''), C.white, 0.13),
    fill('M0 650Q150 620 300 634T600 620V800H0Z', '#4FB4C4'),
    fill(oval(70, 690, 40, 9) + oval(96, 700, 24, 7), orange) +
      fill(oval(150, 762, 46, 10), blue) +
      fill(oval(470, 768, 42, 9), gold) +
      fill(oval(540, 690, 38, 9), green),
    fill(oval(320, 764, 200, 20), C.dusk, 0.22),
    rope('M150 -10L122 60') + rope('M450 -10L478 60'),
    shape(box(52, 48, 496, 214, 24), '#FFF1D2', 11, {
      line: 13,
      shade: 0.16,
      inside: stroke('M40 155H560', mix('#FFF1D2', C.earth, 0.3), 4),
    }),
    hung(128, 152, -3, 'H') + hung(238, 156, 2, 'I') + hung(344, 152, -1, 'C'),
    // its nail still holds, but only one
    fill(oval(470, 84, 7), C.earth) + hung(486, 196, 27, '!'),
    at(
      300,
      752,
      zozirezi({
        look: [0.5, -1],
        arms: [
          { way: '-50,-250 -170,-230 -220,-310 -206,-380', holds: brush(blue), turn: -8 },
          { way: '50,-250 170,-230 220,-310 206,-380', holds: brush(gold), turn: 8 },
          { way: '-50,-170 -170,-130 -246,-170 -252,-226', holds: brush(orange), turn: -16 },
          { way: '50,-170 170,-130 246,-170 252,-226', holds: brush(green), turn: 16 },
          { way: '40,-120 80,-30 150,-8 204,-30', holds: brush(red), turn: 62 },
          {
            way: '-40,-120 -100,-44 -180,-30 -208,-98 -160,-168 -70,-188 26,-186',
            over: 'M-400 -400H400V-160H-60L-86 -140L-122 -80H-400Z',
          },
        ],
      }),
      0.98,
    ),
    drop(64, 420, 9, blue) +
      drop(100, 452, 6, blue) +
      drop(532, 430, 9, gold) +
      drop(22, 610, 9, orange) +
      drop(574, 590, 8, green) +
      drop(574, 764, 8, red),
    hiccup(420, 520, 17) + hiccup(452, 476, 10, 40),
  ].join('');
};
