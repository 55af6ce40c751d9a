import { at, fill } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { oval } from '../../../drawing/shapes';
import { PAPERS, penguin } from '../nothing_happened/cast';
import { beach, pit, star } from './beach';
import { hermit, nip, tuft } from './cast';
import { slides, trail } from './farOff';
import { iceCream, jerk } from './things';

export const penguinsTug = () =>
  [
    beach('noon'),
    trail('1110,650 1160,580 1060,500 980,440'),
    slides(),
    star(520, 470, C.coral, -10),
    fill(
      oval(150, 744, 120, 14) + oval(330, 748, 120, 14) + oval(580, 746, 160, 17) + oval(850, 742, 140, 15),
      C.dusk,
      0.16,
    ),
    pit(1120, 668, 880, 684),
    at(
      850,
      740,
      nip({
        eyes: 'shut',
        mouth: 'round',
        left: { way: '-140,-62 -40,8 110,-4 176,-56', turn: 64 },
        right: { way: '140,-62 190,-50 250,-66', turn: 40 },
      }),
      0.76,
      -14,
    ),
    at(
      600,
      744,
      tuft(
        { eyes: 'open', look: [-0.8, 0], mouth: 'wavy', ears: -20 },
        '-124,-116 -40,-40 110,-40 206,-84',
        '124,-116 190,-146 240,-126',
      ),
      0.86,
      -12,
    ),
    at(372, 748, penguin({ hat: PAPERS[1], wings: [10, 14], mood: 'glad' }), 0.74, -12),
    at(178, 744, penguin({ hat: PAPERS[2], wings: [20, 14], look: [0.9, 0] }), 0.74, -12),
    jerk('M52 510L24 494M42 556L12 550'),
    at(1120, 784, hermit(iceCream(), 'glad'), 0.84),
  ].join('');
