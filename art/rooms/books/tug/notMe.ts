import { at, fill } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { oval } from '../../../drawing/shapes';
import { zozirezi } from '../hic/zozirezi';
import { hatAlone, PAPERS, penguin, quill } from '../nothing_happened/cast';
import { beach, star } from './beach';
import { elderInPants, hermit, nip, tuft } from './cast';
import { newSail } from './justABelt';
import { rope } from './things';

/** He has nothing to hide, and hides nothing. */
export const notMe = () =>
  [
    beach('evening', { hasDune: false }),
    newSail(1010, 330),
    star(890, 440, C.coral, 10),
    fill(oval(640, 752, 260, 24) + oval(180, 750, 240, 20) + oval(1010, 750, 240, 20), C.dusk, 0.18),
    at(
      150,
      640,
      zozirezi({
        look: [0.9, -0.1],
        says: 'hic',
        arms: [
          { way: '-50,-130 -130,-80 -150,-20 -120,60' },
          { way: '-20,-110 -50,-20 -60,20 -90,66' },
          { way: '20,-110 50,-20 60,20 90,66' },
          { way: '50,-130 130,-80 160,-20 190,50' },
        ],
      }),
      0.8,
    ),
    at(346, 750, penguin({ look: [0.9, -0.4], wings: [10, 10] }), 0.62),
    at(1122, 716, penguin({ hat: PAPERS[2], look: [-0.9, -0.3], wings: [0, 0] }), 0.58),
    at(1012, 748, tuft({ eyes: 'open', look: [-0.9, -0.4], mouth: 'glad', ears: -10 }), 0.62),
    at(
      630,
      748,
      elderInPants({
        hat: 'none',
        eyes: 'shut',
        mouth: 'wide',
        brows: 8,
        arms: ['-94,-276 -216,-214 -134,-150', '94,-276 216,-214 134,-150'],
      }),
      1.02,
    ),
    at(420, 790, hermit(at(0, 0, at(40, -94, quill()) + hatAlone(), 0.9), 'glad'), 0.7),
    at(
      846,
      786,
      nip({ eyes: 'left', mouth: 'round', right: { way: '140,-62 200,-70 200,-110', turn: 10 } }),
      0.52,
    ),
    rope('M946 780Q924 740 946 704Q974 684 982 716Q976 750 1000 776', 17),
  ].join('');
