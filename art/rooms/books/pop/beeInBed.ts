import { at, clip, fade, fill, soft, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { bush, cloud, flower, tuft as grass, hill } from '../../../drawing/scenery';
import { box, curve, oval, pebble } from '../../../drawing/shapes';
import { many } from '../../../drawing/valley';
import { bed, room, roots, rug, WALL } from './burrow';
import { bee, note } from './things';
import { withPillow } from './tuft';

/** The room in the earth, with its way up to the meadow. */
const ROOM =
  'M122 520C98 390 150 276 330 246C520 216 760 222 900 244C940 244 968 214 972 124L1062 124C1060 210 1062 262 1084 330C1118 420 1118 560 1066 690Q1046 744 976 746H234Q144 744 122 520Z';

/** A neighbour with a good book. */
const worm = () =>
  stroke('M-74 22C-50 -30 -18 40 14 6C32 -14 34 -30 34 -48', lineOf('#E79A9A'), 36) +
  stroke('M-74 22C-50 -30 -18 40 14 6C32 -14 34 -30 34 -48', '#F0ABA6', 25) +
  fill(oval(32, -50, 3.5, 5) + oval(44, -50, 3.5, 5), C.dusk) +
  stroke('M34 -38q5 5 10 0', C.plum, 3.5) +
  at(
    92,
    -20,
    soft('M-34 -20L0 -8L34 -20V18L0 30L-34 18Z', C.blue, 4) +
      fill('M-29 -25L0 -13L29 -25V11L0 23L-29 11Z', C.white) +
      stroke('M0 -12V22M-22 -12L-7 -6M-22 -3L-7 3M7 -6L22 -12M7 3L22 -3', '#9CC3E6', 3),
  );

const ammonite = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    fill(oval(0, 0, 34, 31), '#A86F50') +
      stroke('M4 2C10 -8 -6 -14 -12 -2C-18 16 8 22 18 6C26 -16 2 -28 -14 -20', '#7B4B3A', 6),
    size,
  );

const ladder = () =>
  stroke('M990 90V430M1044 90V430', '#7A4A38', 12) +
  stroke('M990 150H1044M990 204H1044M990 258H1044M990 312H1044M990 366H1044', '#7A4A38', 9);

/** The turf, with a gap over the way in. */
const turf = () => {
  const piece = (from: number, to: number) => {
    const top = `M${from} 116Q${(from + to) / 2} 112 ${to} 116`;
    return (
      fill(`${top}V150Q${(from + to) / 2} 164 ${from} 150Z`, '#5FB45F') +
      fill(`${top}V134Q${(from + to) / 2} 146 ${from} 134Z`, C.meadow)
    );
  };
  return piece(-10, 976) + piece(1058, 1210);
};

/** Page 1: from the side, as if the meadow were cut like a cake. */
export function beeInBed() {
  const soil = fade('#8A5640', '#5B3638', 130, 800);
  const sky = fade(C.sky, '#D6F0F2', 0, 140);
  const stones = '54,330,26 70,640,24 1150,250,30 1140,640,24 420,778,28 760,782,24 640,192,18 1020,784,18';
  return [
    sky.def + fill('M0 0H1200V800H0Z', sky.url) + cloud(250, 56, 0.42) + cloud(720, 44, 0.34, 0.8),
    hill('-20,110 200,78 460,106 760,74 1220,108', C.vale, '#86cc98', 300),
    bush(110, 122, 0.5, '#6fc383') + bush(1150, 122, 0.4, '#6fc383'),
    soil.def + fill(`${curve('-20,126 300,122 640,126 940,120 1220,126')}V820H-20Z`, soil.url),
    many(stones, (x, y, r) => soft(pebble(x, y - r, r * 2.4, r * 1.8, 0.6), '#9B705F', 5)),
    ammonite(1152, 470, 0.9) + ammonite(500, 190, 0.6) + at(130, 218, worm(), 0.86),
    clip(box(0, 130, 1200, 700), stroke(ROOM, '#4F2F33', 30, 0.5)),
    clip(
      ROOM,
      at(130, 226, room(), 0.8) +
        fill(box(966, 90, 100, 180), mix(WALL, C.white, 0.3), 0.5) +
        roots('300,262,54 420,236,36 560,228,30 800,230,40'),
    ),
    turf(),
    many('60,132,.8 210,128,.7 520,126,.7 700,128,.8 940,128,.8 1090,130,.8', (x, y, s) =>
      grass(x, y, s, '#5fb45f'),
    ),
    many('150,130,0 380,124,1 610,128,2 820,126,0 1150,130,1', (x, y, i) =>
      flower(x, y, 0.9, [C.white, C.coral, C.gold][i] ?? C.white),
    ),
    rug(440, 704, 200),
    at(748, 694, bed(), 1.04),
    // how it came in, and how it hums
    stroke('M1016 214C1010 330 940 300 920 360C900 420 850 380 836 440', C.white, 6, 0.9).replace(
      '/>',
      ' stroke-dasharray="1 17"/>',
    ),
    ladder(),
    at(748, 576, bee(), 1),
    note(630, 476, 1.05, -12) + note(876, 490, 1.2, 10) + note(650, 396, 0.8, 4),
    fill(oval(352, 706, 140, 16), C.dusk, 0.22),
    at(338, 700, withPillow({ eyes: 'sleepy', look: [0.95, 0], mouth: 'wavy', ears: 16 }), 0.76),
  ].join('');
}
