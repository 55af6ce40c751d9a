import { wing } from '../../../drawing/figures/penguin';
import { at, flip, shape, stroke } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { cloud, ground, hill } from '../../../drawing/scenery';
import { box } from '../../../drawing/shapes';
import { sailor } from './cast';
import { air, houses, jetty, sea, sunlight } from './places';
import { barrel, hiccup, PAINTS, sign } from './things';
import { brush, drop, zozirezi } from './zozirezi';

const carried = { wingL: null, wingR: null };

/** The penguins are so proud that nobody reads what they carry. */
export const goatTrips = () => {
  const hold = (x: number, y: number, turn: number) => at(x, y, wing(), 1.06, turn);
  return [
    air('#7FCFE9', '#E4F5EC', 300) + sunlight(120, 40, 420),
    cloud(250, 80, 0.7) + cloud(980, 66, 0.62, 0.8),
    sea(250, 640, '#9FE2E8', '#36A0C4'),
    hill('-20,252 160,214 360,252', C.haze, '#A4DCD2', 256) + houses('90,246,.42 170,246,.5 248,248,.4'),
    // their boat, folded from a page
    at(
      950,
      470,
      stroke('M-40 -330V-70', C.dusk, 0) +
        shape(box(-11, -400, 22, 330, 3), C.gold, 5, { line: 8 }) +
        shape('M-11 -400L0 -436L11 -400Z', C.cream, 3, { line: 8 }) +
        shape('M14 -384L128 -346L14 -306Z', C.coral, 6, { line: 8 }) +
        shape('M-110 -60L0 -172L110 -60Z', '#E9EEF6', 8, { line: 9, lit: 0 }) +
        shape('M-300 -128Q0 0 300 -128L206 70Q0 94 -206 70Z', '#FFF9EA', 12, {
          line: 10,
          lit: 0,
          inside: stroke('M-300 -70Q0 50 300 -70M-280 -30Q0 86 280 -30M-260 10Q0 122 260 10', '#9CC3E6', 5),
        }) +
        stroke('M-250 74Q-190 52 -130 76T-10 76T110 76T230 70', C.white, 10, 0.9),
      0.86,
    ),
    jetty(560),
    at(560, 570, barrel(), 0.5),
    at(
      560,
      510,
      zozirezi({
        says: 'hic',
        look: [-0.9, -0.3],
        arms: [
          { way: '-50,-140 -150,-110 -210,-40 -190,40' },
          { way: '50,-140 150,-110 210,-40 190,40' },
          { way: '50,-150 150,-190 220,-290 180,-390', holds: brush(PAINTS.blue), turn: -32 },
          { way: '-50,-150 -170,-190 -230,-280 -210,-360', holds: brush(C.gold), turn: -14 },
        ],
      }),
      0.46,
    ),
    hiccup(516, 400, 11) +
      hiccup(486, 366, 18, 40) +
      drop(682, 276, 9, PAINTS.blue, 40) +
      drop(712, 306, 7, PAINTS.blue, 60),
    ground(250, 764, 300) + ground(960, 770, 300),
    at(
      236,
      760,
      sailor(
        0,
        { body: { rot: -4 }, footR: { rot: -16, y: -10 }, face: { y: -8 }, hat: { rot: -4 } },
        { ...carried, eyes: 'shut' },
      ),
      1.04,
    ),
    at(
      968,
      764,
      sailor(
        1,
        { body: { rot: 4 }, footL: { rot: 16, y: -10 }, face: { y: -8 }, hat: { rot: 5 } },
        { ...carried, eyes: 'shut' },
      ),
      1.04,
    ),
    at(602, 618, sign(['GOAT', 'TRIPS'], { slip: [0, 0], width: 560, step: 158 }), 0.88, -1.5),
    hold(334, 548, -42) + at(870, 552, flip(wing), 1.06, 42),
  ].join('');
};
