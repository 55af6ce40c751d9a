import { at, fill } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { oval } from '../../../drawing/shapes';
import { zozirezi } from '../hic/zozirezi';
import { PAPERS, penguin } from '../nothing_happened/cast';
import { beach, pit, star } from './beach';
import { elder, hermit, nip, tuft } from './cast';
import { jerk, rope } from './things';

/** Here it can be seen by everybody but those who tug. */
export const elderHelps = () =>
  [
    beach('afternoon', { hasDune: false }),
    star(1060, 470, C.coral, 10),
    fill(oval(280, 690, 220, 22) + oval(590, 660, 170, 18) + oval(900, 640, 250, 16), C.dusk, 0.16),
    pit(1150, 600, 1090, 604),
    at(
      1044,
      630,
      nip({
        eyes: 'shut',
        mouth: 'round',
        left: { way: '-140,-62 -40,8 110,-4 176,-56', turn: 64 },
        right: { way: '140,-62 190,-50 230,-66', turn: 40 },
      }),
      0.44,
      -12,
    ),
    at(
      924,
      636,
      tuft(
        { eyes: 'shut', mouth: 'wavy', ears: -20 },
        '-124,-116 -40,-20 110,-20 206,-64',
        '124,-116 190,-146 230,-110',
      ),
      0.5,
      -12,
    ),
    at(826, 644, penguin({ wings: [14, 14], mood: 'glad' }), 0.5, -12),
    at(742, 650, penguin({ hat: PAPERS[2], wings: [14, 14], look: [-0.9, 0] }), 0.52, -12),
    at(
      590,
      624,
      zozirezi({
        mood: 'calm',
        look: [0.8, 0.2],
        arms: [
          { way: '-50,-130 -120,-90 -150,-20 -130,50' },
          { way: '50,-130 110,-110 170,-60 220,-60' },
          { way: '-20,-110 -30,-30 -20,10 -50,50' },
          { way: '30,-110 60,-20 80,20 120,50' },
        ],
      }),
      0.74,
      -8,
    ),
    rope('M200 610C60 590 20 650 60 712S260 762 480 748S860 764 1040 742S1176 690 1150 612', 20),
    at(
      276,
      690,
      elder({
        eyes: 'left',
        brows: 14,
        mouth: 'small',
        arms: ['-74,-286 -70,-190 80,-150 190,-150', '74,-286 170,-280 250,-200'],
        ears: [20, 0],
      }),
      0.86,
      -7,
    ),
    jerk('M84 520L48 510M84 566L40 572'),
    at(640, 734, hermit('', 'sad', [0, 0.8]), 0.7),
  ].join('');
