import { at, fill, shape, stroke, text } from '../../../drawing/paint';
import { C, tinted } from '../../../drawing/palette';
import { oval, pebble } from '../../../drawing/shapes';
import { INK, pellHead, SKIN } from './pell';
import { blot, columns, NEWSPRINT } from './things';
import { air, house, light, moon, SKIES, stars, tower } from './town';

const TINT = '#7E86CC';
const PRINT = '#3E3A58';

const fingers = (isLeft: boolean) =>
  shape(
    [0, 1, 2].map((i) => pebble((isLeft ? -1 : 1) * (i * 3 - 4), i * 27 - 44, 58, 32, 0.5)).join(''),
    SKIN,
    5,
    { line: 9, inside: isLeft ? fill(oval(20, 30, 26, 30), INK, 0.85) : '' },
  );

const title = (line: string, y: number, size: number) =>
  text(300, y, line, size, C.cream, {
    font: 'Baloo 2 ExtraBold',
    more: `stroke="#101C4C" stroke-width="16" stroke-linejoin="round" paint-order="stroke"`,
  });

/** Somebody reads the news. */
export const cover = () =>
  [
    air(SKIES.night, 620),
    stars('40,250,4 110,210,3 330,230,3 560,330,4 250,300,3 590,220,3 30,400,3'),
    moon(500, 270, 42),
    at(70, 640, house(2, 130, 190, [0, 1, 0, 0], TINT)),
    at(560, 640, house(1, 150, 220, [1, 0, 0, 0], TINT)),
    at(150, 690, tinted(tower({ time: [12, 0] }), TINT), 0.56),
    light(320, 520, 330, '#FFD98A', 0.35),
    at(330, 548, pellHead({ look: [0, -0.1], lid: 0.26, brows: 3 }), 1.06),
    at(
      300,
      474,
      shape('M-236 0Q-120 -16 0 4Q120 -16 236 0L250 360H-250Z', NEWSPRINT, 9, {
        line: 10,
        lit: 0,
        shade: 0.12,
        inside:
          text(-26, 62, 'The Evening', 50, PRINT, { font: 'Fredoka SemiBold' }) +
          at(170, 48, blot(0.9)) +
          stroke('M-220 84H220', PRINT, 5) +
          text(0, 150, 'CLOCK WILL', 64, PRINT, { font: 'Roboto Black' }) +
          text(0, 214, 'STRIKE 13', 64, PRINT, { font: 'Roboto Black' }) +
          columns(-206, 244, 412, 110, 3, PRINT) +
          stroke('M0 0V360', '#CFC6B0', 5, 0.7),
      }),
    ),
    at(66, 600, fingers(false)) + at(534, 600, fingers(true)),
    title('Tomorrow’s', 100, 96) + title('News', 184, 96),
  ].join('');
