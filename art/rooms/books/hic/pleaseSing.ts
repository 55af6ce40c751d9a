import { at, shape } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { bush, cloud, flower, ground, hill, observatory, ruled, tuft } from '../../../drawing/scenery';
import { box, limb } from '../../../drawing/shapes';
import { air, houses, meadow, moored, path, sea, sunlight } from './places';
import { bell, fence, gate, hiccup, PAINTS, paintPot, sign } from './things';
import { brush, zozirezi } from './zozirezi';

/** The brass bell has nothing to do with what the gate now asks. */
export const pleaseSing = () => {
  const way = '900,600 880,690 760,724 600,722 430,750 280,830';
  return [
    air('#86D2EA', '#EAF7E6', 420) + sunlight(200, 70, 420),
    cloud(330, 110, 0.8) + cloud(690, 70, 0.56, 0.8),
    sea(330, 600, '#B4E8E8', '#4FB4CE'),
    hill('-20,340 120,300 260,336', C.haze, '#A4DCD2', 346),
    moored(80, 420, 0.36, C.coral, 280) +
      moored(210, 440, 0.42, C.blue, 280) +
      moored(340, 408, 0.3, C.gold, 280),
    hill('-20,470 160,450 330,480 520,560', C.vale, '#7CC78E', 800) +
      houses('60,478,.5 150,470,.6 250,482,.46'),
    meadow('-20,760 140,690 330,600 540,500 760,410 960,366 1220,350', '#A4DA7C', '#4FA45B'),
    ruled('-20,760 140,690 330,600 540,500 760,410 960,366 1220,350', 0.28),
    observatory(930, 420, 1.36) + bush(1150, 400, 0.9, '#5CB768') + bush(760, 440, 0.6, '#5CB768'),
    path(way, 54, 46),
    fence(700, 640, 1, 1, 170) + fence(1166, 664, 1, 3, 170),
    ground(900, 668, 560),
    at(
      900,
      664,
      gate(
        at(0, -150, sign(['PLEASE', 'SING'], { slip: [1, 0], colour: PAINTS.purple, width: 590 }), 0.66, 1.5),
      ),
    ),
    // the bell on its post
    shape(box(612, 300, 40, 372, 8), C.earth, 7) +
      shape(limb('632,318 580,306 548,318', 10), C.earth, 4, { line: 9 }),
    at(548, 396, bell(), 0.98),
    flower(1010, 742, 1.3, C.white) +
      flower(1060, 764, 1.4, C.coral) +
      flower(1120, 744, 1.3, C.gold) +
      flower(700, 776, 1.2, C.coral) +
      flower(748, 762, 1.1, C.white),
    tuft(860, 770, 1.3, '#3F9A5C') + tuft(120, 742, 1.2, '#5FB45F'),
    ground(262, 752, 260),
    at(
      250,
      744,
      zozirezi({
        look: [-0.9, 0.1],
        arms: [
          { way: '-50,-140 -120,-100 -170,-50 -224,-40' },
          { way: '-20,-120 -50,-60 -76,-20 -110,-12' },
          { way: '20,-120 30,-60 60,-20 110,-10' },
          { way: '50,-140 110,-90 150,-40 210,-50' },
          {
            way: '50,-160 150,-150 220,-200 226,-280',
            holds:
              at(-30, 8, brush(PAINTS.red), 1, -20) + brush(PAINTS.purple) + at(30, 8, brush(C.gold), 1, 20),
            turn: 16,
          },
          { way: '-50,-150 -150,-150 -220,-190 -246,-150', holds: at(0, 160, paintPot()) },
        ],
      }),
      0.62,
    ),
    [
      [352, 452, 25],
      [408, 398, 21],
      [452, 350, 17],
      [486, 306, 14],
      [516, 270, 11],
      [546, 244, 8],
    ]
      .map(([x = 0, y = 0, r = 0], i) => hiccup(x, y, r, i * 40))
      .join(''),
  ].join('');
};
