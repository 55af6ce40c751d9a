import { at, clip, fill, flip, shape, soft, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { twinkle } from '../../../drawing/planet';
import { bookHouse, cloud, cypress, hill, ruled } from '../../../drawing/scenery';
import { box, oval } from '../../../drawing/shapes';
import { many } from '../../../drawing/valley';
import { bird, elder, hatAlone, streamer } from './cast';
import { wash } from './things';

/** The quill is found. */
export function feather() {
  const frame = '#A9714B';
  const fields = '380,470 560,420 760,470 960,410 1200,450';
  const view = [
    wash('M380 0H1220V700H380Z', '#79CBEA', '#E4F5EE', 40, 460),
    cloud(620, 150, 0.8) + cloud(1060, 220, 0.6),
    hill('380,420 520,360 700,410 900,340 1220,400', C.haze, '#a4dcd2', 700),
    hill(fields, C.vale, '#7ec490', 700) + ruled(fields, 0.4),
    many('1090,470,.5 1130,486,.42', (x, y, s) => bookHouse(x, y, s, C.coral)),
    many('560,450,.7 590,456,.5', (x, y, s) => cypress(x, y, s, '#5cb768')),
    // something hangs down from the roof
    streamer('M610 20C580 70 660 90 630 140S680 190 650 236', C.coral),
    streamer('M700 20C730 60 670 80 704 120', C.gold),
    streamer('M1090 20C1060 60 1130 90 1096 130S1120 170 1104 190', C.purple),
  ].join('');
  const curtain = () =>
    shape('M0 0H120C112 190 70 330 -10 420V620H-90V0Z', '#D7667A', 12, {
      line: 0,
      inside: stroke(
        'M-50 0V620M0 0C0 220 -30 340 -60 420M56 0C50 200 10 330 -40 410',
        mix('#D7667A', C.dusk, 0.25),
        7,
        0.6,
      ),
    }) + shape(box(-94, 396, 100, 30, 12), C.gold, 5, { line: 0 });
  return [
    wash('M-20 -20H1220V820H-20Z', '#F8E3B4', '#F0CD98', 0, 700),
    stroke(Array.from({ length: 13 }, (_, i) => `M${i * 100} 0V820`).join(''), '#FBEDCB', 40, 0.7),
    soft(box(424, 24, 740, 640, 40), frame, 8),
    clip(box(452, 52, 684, 600, 22), view),
    at(470, 14, curtain()) + at(1130, 14, flip(curtain)),
    soft(box(390, 640, 810, 46, 14), mix(frame, C.cream, 0.25), 8) +
      fill(box(400, 686, 790, 20), C.dusk, 0.12),
    fill(oval(880, 648, 130, 12), C.dusk, 0.2),
    at(
      872,
      652,
      bird({
        worn:
          streamer('M50 -282C80 -250 140 -250 178 -286', C.gold, 16) +
          streamer('M96 -256C60 -220 130 -200 96 -160S126 -120 108 -92', C.gold, 14) +
          streamer('M130 -256C160 -230 120 -200 150 -176', C.coral, 12),
      }),
      1.06,
    ),
    many('512,420,19 470,560,14 610,408,11 566,576,10', (x, y, r) => twinkle(x, y, r, '#FFD34D')),
    at(
      214,
      866,
      elder({
        hat: 'none',
        eyes: 'right',
        brows: 34,
        mouth: 'small',
        tilt: 4,
        arms: ['-74,-286 -126,-232 -128,-172', '74,-286 126,-232 128,-172'],
        held: at(0, -126, hatAlone(), 1.08, -8),
      }),
      1.02,
    ),
  ].join('');
}
