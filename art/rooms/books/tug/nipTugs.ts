import { at, fill, shape } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { oval } from '../../../drawing/shapes';
import { pillow, snore } from '../pop/things';
import { bust } from '../pop/tuft';
import { beach, pit, star } from './beach';
import { hermit, nip } from './cast';
import { spillsTea, trail } from './farOff';
import { jerk, mug, parasol, rope, tassel } from './things';

/** Tuft has had himself buried in the sand, which is as good as a bed. */
const tuftInSand = () =>
  at(0, -196, pillow(), 1.5) +
  at(0, -60, bust({ eyes: 'shut', mouth: 'small', ears: 14 }), 0.84) +
  shape(
    'M-250 30C-236 -66 -150 -96 -70 -92Q0 -70 70 -92C150 -96 236 -66 250 30Q0 70 -250 30Z',
    '#EFD6A2',
    12,
    {
      line: 0,
    },
  );

export const nipTugs = () =>
  [
    beach('morning'),
    trail('1090,650 1160,560 1060,490 1000,440'),
    spillsTea(),
    at(330, 690, parasol(C.coral), 0.98, -7),
    fill(oval(250, 716, 290, 30), C.dusk, 0.14),
    at(236, 690, tuftInSand(), 0.94),
    snore(360, 440, 0.7, 8) + snore(404, 392, 0.95, 14),
    fill(oval(680, 730, 180, 18), C.dusk, 0.16),
    pit(1080, 664, 880, 664),
    at(
      700,
      728,
      nip({
        eyes: 'left',
        mouth: 'round',
        left: { way: '-140,-62 -40,8 110,-4 176,-56', turn: 64 },
        right: { way: '140,-62 190,-50 250,-66', turn: 40 },
      }),
      0.94,
      -9,
    ),
    rope('M884 676Q900 700 880 714', 18) + at(880, 714, tassel(), 0.7, 8),
    jerk('M484 600L450 586M480 650L440 650'),
    star(900, 560, C.orange, 20),
    at(1080, 776, hermit(mug(), 'calm', [-0.6, 0.2]), 0.8),
  ].join('');
