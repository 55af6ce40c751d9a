import { at, clip, fill, shape, soft, stroke, text } from '../../../drawing/paint';
import { C, tinted } from '../../../drawing/palette';
import { box } from '../../../drawing/shapes';
import { brush, zozirezi } from '../hic/zozirezi';
import { wash } from '../nothing_happened/things';
import { list } from './fourNames';
import { pell } from './pell';
import { air, house, LAMP, light, PAGE, SKIES, stars, tower } from './town';

const TINT = '#A79BDC';
const mirror = (body: string) => `<g transform="scale(-1 1)">${body}</g>`;
const PANE = box(360, 60, 800, 600, 10);

const board = (width: number, lines: readonly string[], colour: string) =>
  shape(box(-width / 2, -20, width, 30 + lines.length * 40, 6), '#FFF3D6', 6, { line: 9 }) +
  lines.map((line, i) => text(0, 24 + i * 40, line, 36, colour, { font: 'Fredoka SemiBold' })).join('');

const pot = (x: number, colour: string) =>
  at(
    x,
    0,
    shape(box(-26, -48, 52, 48, 6), '#C3CBDA', 4, {
      line: 8,
      inside: fill('M-40 -60H40V-30Q20 -18 8 -30T-40 -26Z', colour),
    }),
  );

const ARMS = [
  { way: '-60,-130 -130,-160 -170,-230 -140,-300', holds: brush(C.coral), turn: -14 },
  { way: '60,-130 150,-150 204,-220 180,-300', holds: brush(C.blue), turn: 14 },
  { way: '-60,-110 -150,-90 -196,-120 -210,-180', holds: brush(C.gold), turn: -12 },
  { way: '60,-110 180,-90 250,-110 270,-170', holds: brush(C.leaf), turn: 24 },
  { way: '-30,-100 -80,-30 -140,-14 -180,-40' },
  { way: '30,-100 80,-30 150,-14 210,-40' },
];

/** Out of Zozirezi's workshop into the street: all that is written on the pane stands the wrong way round here. */
export function throughTheGlass() {
  const writing = {
    left: { way: '52,-396 104,-330 40,-292', hand: 'fist', isTurned: true },
    right: { way: '-52,-396 -110,-324 -56,-262', hand: 'fist' },
  } as const;
  const street = [
    air(SKIES.dusk, 560),
    stars('450,110,4 590,170,3 1010,120,4 1090,230,3'),
    at(440, 610, house(1, 170, 300, [1, 0, 0, 1], TINT)),
    at(1090, 610, house(3, 170, 260, [0, 1, 0, 0], TINT)),
    at(610, 622, tinted(tower({ time: [9, 10] }), TINT), 0.54),
    soft(box(300, 596, 900, 100), '#6A5A92', 4),
    light(830, 300, 380, LAMP, 0.55),
    at(840, 830, tinted(pell({ look: [-0.2, 0.9], lid: 0.34, ...writing }), '#DCD0F0'), 1.02),
    at(912, 476, mirror(list({ isCrossed: true, last: 'Pell' })), 0.44, 2),
    mirror(
      text(-770, 168, 'SIGNS', 118, '#FFD98A', {
        font: 'Baloo 2 ExtraBold',
        more: 'letter-spacing="26" fill-opacity="0.92"',
      }),
    ),
    fill('M980 60H1060L760 660H680ZM1090 60H1110L810 660H790Z', C.white, 0.08),
  ].join('');
  return [
    wash(PAGE, '#4A3C78', '#2A1F50', 0, 800),
    light(760, 360, 620, '#F5A27C', 0.22),
    clip(PANE, street),
    stroke(PANE, '#5A3A48', 30) + stroke(PANE, '#8A5F5A', 16),
    soft(box(330, 664, 860, 34, 6), '#8A5F5A', 5),
    at(1010, 664, pot(0, C.coral) + pot(64, C.blue) + pot(128, C.gold)),
    tinted(
      at(170, 90, board(236, ['BACK SOON'], C.press), 1, -3) +
        at(180, 200, board(210, ['WET', 'PAINT'], C.wrong), 1, 2),
      '#CFC3EA',
    ),
    at(196, 812, tinted(zozirezi({ arms: ARMS, look: [0.9, -0.2], lid: 0.14 }), '#E9E0F8'), 0.84),
  ].join('');
}
