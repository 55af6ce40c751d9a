import { paperHat } from '../../../drawing/hats';
import { at, clip, fill, shape } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { limb, oval, pebble } from '../../../drawing/shapes';
import { zozirezi } from '../hic/zozirezi';
import { PAPERS, penguin } from '../nothing_happened/cast';
import { beach, pit } from './beach';
import { hermit, nip, tuft } from './cast';
import { holdsOn, trail } from './farOff';
import { jerk } from './things';

/** An arm goes round the body with this outline, so high above its feet. */
const round = (body: string, y: number, thick = 19) =>
  clip(body, shape(limb(`-190,${y - 16} -80,${y + 6} 80,${y + 6} 190,${y - 16}`, thick), C.purple, 6));
const PENGUIN = pebble(0, -356, 252, 352, 0.66, 0.76);
const TUFT = pebble(0, -312, 320, 330, 0.64, 0.78);
const NIP = pebble(0, -136, 316, 132, 0.6, 0.84);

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
          { way: '30,-190 170,-300 480,-450 680,-300 720,0' },
          { way: '40,-190 170,-250 380,-320 500,-200 525,0' },
          { way: '40,-180 160,-200 290,-260 360,-160 372,0' },
          { way: '40,-170 110,-160 180,-170 232,-110 240,0' },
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
      }) + round(NIP, -108, 15),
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
      ) + round(TUFT, -40),
      0.7,
      -12,
    ),
    at(590, 750, penguin({ wings: [14, 14], look: [-0.9, 0] }) + round(PENGUIN, -100), 0.68, -12),
    at(
      460,
      750,
      penguin({ hat: PAPERS[2], wings: [14, 14], look: [-0.9, 0] }) + round(PENGUIN, -100),
      0.68,
      -12,
    ),
    jerk('M40 300L10 276M26 380H-6'),
    at(1120, 784, hermit(at(0, 0, paperHat(PAPERS[1]), 0.66), 'glad'), 0.7),
  ].join('');
