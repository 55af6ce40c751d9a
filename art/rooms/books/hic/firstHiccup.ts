import { at } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { cloud, ground } from '../../../drawing/scenery';
import { air, jetty, moored, sea, sunlight, town } from './places';
import { barrel, hiccup, paintPot, sign } from './things';
import { brush, zozirezi } from './zozirezi';

/** Six brushes, six colours, and the first hiccup. */
export const firstHiccup = () =>
  [
    air('#7CCBEC', '#FFF0D0', 210) + sunlight(236, 176, 420, '#FFF0B8'),
    cloud(420, 92, 0.8) + cloud(1010, 120, 0.95),
    town(372),
    sea(380, 620),
    moored(110, 500, 0.8, C.coral, 340) +
      moored(372, 452, 0.56, C.gold, 300) +
      moored(838, 456, 0.6, C.blue, 320) +
      moored(1090, 512, 0.86, C.purple, 350),
    jetty(600),
    // boards that wait for their words
    ground(180, 716, 330) +
      at(96, 640, sign([], { width: 330 }), 0.78, -8) +
      at(214, 664, sign([], { width: 330 }), 0.78, 5),
    ground(1010, 720, 300) +
      at(1060, 622, sign([], { width: 300, posts: 60 }), 0.86, 3) +
      at(940, 676, sign([], { width: 240 }), 0.74, -6),
    ground(620, 768, 260) + at(600, 762, barrel(), 0.96),
    at(
      600,
      650,
      zozirezi({
        says: 'hic',
        look: [0.3, -0.5],
        arms: [
          { way: '-50,-150 -150,-160 -214,-244 -196,-340', holds: brush(C.coral), turn: -10 },
          { way: '50,-150 150,-160 214,-244 196,-340', holds: brush(C.gold), turn: 10 },
          { way: '-60,-120 -170,-80 -262,-130 -290,-210', holds: brush(C.blue), turn: -28 },
          { way: '60,-120 170,-80 262,-130 290,-210', holds: brush(C.leaf), turn: 28 },
          { way: '-40,-110 -120,-12 -236,10 -318,-46', holds: brush(C.purple), turn: -52 },
          { way: '40,-110 120,-12 236,10 318,-46', holds: brush(C.orange), turn: 52 },
        ],
      }),
      0.86,
    ),
    hiccup(642, 476, 9) + hiccup(718, 418, 24, 30),
    ground(404, 764, 130) + at(396, 758, paintPot(), 0.9),
  ].join('');
