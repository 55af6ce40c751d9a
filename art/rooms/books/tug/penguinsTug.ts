import { at, clip, fill, stroke } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { oval } from '../../../drawing/shapes';
import { castle, towel } from '../../static_words/holiday';
import { croc, hen } from '../hic/cast';
import { PAPERS, penguin } from '../nothing_happened/cast';
import { walrus } from '../pop/guests';
import { beach, pit } from './beach';
import { hermit, nip, tuft } from './cast';
import { slides, trail } from './farOff';
import { iceCream, parasol } from './things';

/** Who else is here, and has the better view. */
const onlookers = () =>
  [
    // up to its chest in the water
    clip('M0 0H1200V322H0Z', at(700, 372, walrus(), 0.42)),
    stroke('M608 322Q630 314 652 322T700 322T748 322T796 322', C.white, 6, 0.9),
    at(92, 548, parasol(C.blue), 0.42, -6),
    at(150, 562, towel(0, 0, -4), 1.7),
    at(156, 556, croc({ mood: 'glad', look: [0.9, 0] }), 0.4),
    at(470, 470, castle(0, 0), 1.1),
    at(382, 486, hen('#F3E3C8'), 0.46) + at(562, 490, hen('#D98A4E'), 0.42),
  ].join('');

export const penguinsTug = () =>
  [
    beach('noon'),
    trail('1070,690 1150,610 1060,510 980,440'),
    slides(),
    onlookers(),
    fill(
      oval(350, 744, 90, 11) + oval(480, 748, 90, 11) + oval(640, 746, 130, 13) + oval(840, 742, 110, 12),
      C.dusk,
      0.16,
    ),
    pit(1070, 700, 880, 708),
    at(
      836,
      744,
      nip({
        eyes: 'shut',
        mouth: 'round',
        left: { way: '-140,-62 -40,8 110,-4 176,-56', turn: 64 },
        right: { way: '140,-62 190,-50 250,-66', turn: 40 },
      }),
      0.56,
      -14,
    ),
    at(
      650,
      746,
      tuft(
        { eyes: 'open', look: [-0.8, 0], mouth: 'wavy', ears: -20 },
        '-124,-116 -40,-40 110,-40 206,-70',
        '124,-116 190,-136 244,-106',
      ),
      0.64,
      -12,
    ),
    at(484, 748, penguin({ hat: PAPERS[1], wings: [10, 14], mood: 'glad' }), 0.56, -12),
    at(344, 746, penguin({ hat: PAPERS[2], wings: [20, 14], look: [0.9, 0] }), 0.56, -12),
    at(1010, 780, hermit(iceCream(), 'glad'), 0.66),
  ].join('');
