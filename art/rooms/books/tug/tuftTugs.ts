import { at, fill } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { oval } from '../../../drawing/shapes';
import { pillow } from '../pop/things';
import { beach, pit, toys } from './beach';
import { hermit, nip, tuft } from './cast';
import { losesHat, trail } from './farOff';
import { jerk, parasol, sandal } from './things';

export const tuftTugs = () =>
  [
    beach('noon'),
    trail('1090,650 1160,560 1060,490 1000,440'),
    losesHat(),
    at(120, 560, parasol(C.coral), 0.66, -7) + at(64, 560, pillow(), 0.7, 8),
    toys(520, 450, 1.2),
    fill(oval(400, 746, 200, 20) + oval(760, 740, 170, 18), C.dusk, 0.16),
    pit(1100, 664, 800, 676),
    at(
      760,
      738,
      nip({
        eyes: 'shut',
        mouth: 'round',
        left: { way: '-140,-62 -40,8 110,-4 176,-56', turn: 64 },
        right: { way: '140,-62 190,-50 250,-66', turn: 40 },
      }),
      0.88,
      -12,
    ),
    at(
      400,
      744,
      tuft(
        { eyes: 'shut', mouth: 'wavy', ears: -14 },
        '-124,-116 -40,-34 110,-24 206,-56',
        '124,-116 190,-130 254,-84',
      ),
      1.04,
      -11,
    ),
    jerk('M168 650L124 646M176 700L132 708'),
    at(1110, 782, hermit(sandal(), 'calm', [0, 0.7]), 0.84),
  ].join('');
