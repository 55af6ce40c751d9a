import { at, fill } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { oval } from '../../../drawing/shapes';
import { flying, hole, lip } from '../pop/things';
import { beach, star, toys } from './beach';
import { hermit, nip } from './cast';
import { drinksTea, trail } from './farOff';
import { rope, SAND, tassel } from './things';

/** The end of a rope, and far off, for those who look, the other one. */
export const nipDigs = () =>
  [
    beach('morning'),
    trail('760,640 860,560 800,490 880,440'),
    drinksTea(),
    toys(590, 452, 1.3) + star(1120, 560, C.coral, -14),
    fill(oval(420, 716, 260, 26), C.dusk, 0.16),
    at(730, 680, hole(SAND, 190, 46)),
    rope('M748 722Q690 610 750 520Q800 450 850 506', 24),
    at(730, 680, lip(SAND, 190, 46)),
    at(852, 508, tassel(), 1.1, -16),
    at(
      390,
      724,
      nip({
        eyes: 'right',
        mouth: 'round',
        left: { way: '-140,-62 -200,-100 -196,-170', turn: -8, isOpen: true },
        right: { way: '140,-62 196,-80 204,-150', turn: 20, isOpen: true },
      }),
      1.24,
    ),
    flying('930,600,16 700,420,11 900,430,13 960,500,10 650,540,13', SAND),
    at(1050, 740, hermit('', 'sad', [-0.6, 0.6]), 0.86),
  ].join('');
