import { paperHat } from '../../../drawing/hats';
import { at, fill, shape } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { limb, oval } from '../../../drawing/shapes';
import { zozirezi } from '../hic/zozirezi';
import { PAPERS, penguin } from '../nothing_happened/cast';
import { beach, pit } from './beach';
import { hermit, nip, tuft } from './cast';
import { holdsOn, trail } from './farOff';
import { jerk } from './things';

/** The end of an arm about somebody's belly. */
const round = (x: number, y: number, wide: number) =>
  shape(limb(`${x - wide},${y - 10} ${x},${y + 10} ${x + wide},${y - 14}`, 15, 13), C.purple, 5);

export const sixArms = () =>
  [
    beach('afternoon'),
    trail('1120,640 1160,580 1060,500 980,440'),
    holdsOn(),
    fill(oval(240, 746, 220, 22) + oval(680, 752, 330, 20) + oval(940, 742, 120, 14), C.dusk, 0.16),
    pit(1136, 664, 960, 690),
    at(
      230,
      690,
      zozirezi({
        mood: 'glad',
        arms: [
          { way: '-50,-130 -150,-110 -190,-20 -170,60' },
          { way: '-30,-110 -70,-30 -60,30 -110,66' },
          { way: '30,-140 170,-300 480,-450 680,-300 720,0' },
          { way: '40,-140 170,-240 380,-320 500,-200 525,0' },
          { way: '40,-130 160,-190 290,-260 360,-160 372,0' },
          { way: '40,-110 110,-140 180,-170 232,-110 240,0' },
        ],
      }),
    ),
    at(
      946,
      740,
      nip({
        eyes: 'shut',
        mouth: 'round',
        left: { way: '-140,-62 -40,8 110,-4 176,-56', turn: 64 },
        right: { way: '140,-62 190,-50 230,-66', turn: 40 },
      }),
      0.66,
      -14,
    ),
    at(
      762,
      746,
      tuft(
        { eyes: 'shut', mouth: 'puffed', ears: -20 },
        '-124,-116 -40,-20 110,-20 206,-64',
        '124,-116 190,-146 230,-110',
      ),
      0.7,
      -12,
    ),
    at(590, 750, penguin({ wings: [14, 14], look: [-0.9, 0] }), 0.68, -12),
    at(460, 750, penguin({ hat: PAPERS[2], wings: [14, 14], look: [-0.9, 0] }), 0.68, -12),
    round(466, 680, 66) + round(600, 680, 66) + round(770, 690, 92) + round(956, 724, 84),
    jerk('M40 300L10 276M26 380H-6'),
    at(1120, 784, hermit(at(0, 0, paperHat(PAPERS[1]), 0.66), 'glad'), 0.7),
  ].join('');
