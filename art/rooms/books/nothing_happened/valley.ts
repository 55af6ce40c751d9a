import { at, clip, fill, soft, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import {
  bookHouse,
  cloud,
  cypress,
  flower,
  ground,
  hill,
  pencil,
  ruled,
  tuft,
} from '../../../drawing/scenery';
import { box, curve, oval } from '../../../drawing/shapes';
import { many } from '../../../drawing/valley';
import { WORDS } from '../../word_pictures/words';
import { elder, fenna } from './cast';
import { tub, wash } from './things';

/** The elder's house from afar: a tower of books with a terrace on top. */
function tower(x: number, y: number, s: number, inWindow = '') {
  const covers = ['#C96B6B', '#6F8FD0', '#E2B05A', '#63A999', '#9A7CC4', '#D98F5F'];
  const storeys = covers.map((cover, i) => {
    const width = 176 - i * 4 + (i % 2) * 12;
    const top = -42 * (i + 1);
    return (
      soft(box(-width / 2, top, width, 42, 9), cover, 5) +
      fill(box(-width / 2 + (i % 2 ? 0 : 14), top + 7, width - 14, 27, 4), '#FFF5DF') +
      stroke(
        `M${-width / 2 + 22} ${top + 16}H${width / 2 - 20}M${-width / 2 + 22} ${top + 25}H${width / 2 - 20}`,
        mix(cover, C.cream, 0.6),
        2,
      )
    );
  });
  const fence = [-84, -56, -28, 0, 28, 56, 84].map((dx, i) =>
    pencil(dx, -256, 26, [C.gold, C.coral, C.blue, C.purple][i % 4] ?? C.gold),
  );
  return at(
    x,
    y,
    [
      ground(0, 0, 230),
      fence.join(''),
      ...storeys,
      soft(box(-98, -264, 196, 14, 6), '#8A5F4A', 3),
      soft('M-22 0V-50A22 22 0 0 1 22 -50V0Z', C.earth, 3),
      soft(oval(0, -156, 46), '#8A5F4A', 5),
      fill(oval(0, -156, 37), '#4B3A72'),
      inWindow,
    ].join(''),
    s,
  );
}

/** A call goes over the whole valley. */
export function valley() {
  const fields = '-20,430 140,400 340,470 560,520 760,490 980,420 1230,380';
  const call = Array.from({ length: 7 }, (_, i) => {
    const t = i / 6;
    const [x, y] = [330 + t * 420, 250 + t * 20 - Math.sin(t * Math.PI) * 60];
    const r = 26 + t * 34;
    return stroke(`M${x} ${y - r}Q${x + r * 0.62} ${y} ${x} ${y + r}`, C.white, 7 + t * 3, 0.85);
  }).join('');
  return [
    wash('M-20 -20H1220V820H-20Z', '#6FC5E8', '#DDF3EE', 0, 440),
    cloud(560, 110, 0.8) + cloud(980, 84, 0.9) + cloud(110, 90, 0.6, 0.8),
    hill('-20,330 150,270 330,320 520,250 740,330 960,260 1230,320', C.haze, '#a4dcd2', 820),
    hill(fields, C.vale, '#7ec490', 820) +
      ruled(fields, 0.5) +
      at(0, 48, ruled(fields, 0.5)) +
      at(0, 96, ruled(fields, 0.5)),
    // the elder's hill
    hill('-60,470 60,380 200,350 330,396 430,520 520,660 560,820', '#a5dc80', '#55a862', 820),
    soft(
      curve(
        '182,366 214,366 236,420 206,480 250,560 330,640 360,820 250,820 236,660 160,570 146,480 186,420',
        true,
      ),
      mix(C.paper, '#a5dc80', 0.25),
      4,
    ),
    many('70,470,.9 96,640,1.1 400,620,1 330,500,.8', (x, y, s) => tuft(x, y, s, '#6cc069')),
    many('44,560,0 118,540,1 410,700,2 60,720,1 440,760,0', (x, y, i) =>
      flower(x, y, 1, [C.white, C.coral, C.gold][i] ?? C.white),
    ),
    cypress(52, 420, 0.8, '#5cb768') + cypress(84, 410, 0.56, '#5cb768'),
    // the bath waits for the evening
    at(318, 386, tub(), 0.13, 16),
    tower(
      196,
      366,
      0.86,
      clip(
        'M-30 -134A37 37 0 0 0 30 -134H140V-330H-140V-134Z',
        at(
          0,
          -82,
          elder({
            hat: 'empty',
            mouth: 'wide',
            eyes: 'right',
            arms: ['-74,-286 -210,-290 -262,-410', '74,-286 210,-290 262,-410'],
          }),
          0.23,
        ),
      ),
    ),
    // the village at the bottom
    many('560,640,.5 650,620,.42 720,660,.5', (x, y, s) =>
      bookHouse(x, y, s, x < 600 ? C.orange : x < 700 ? C.coral : C.purple),
    ),
    many('520,600,.7 800,610,.8 770,590,.6 610,700,.6', (x, y, s) => cypress(x, y, s, '#5cb768')),
    // five who do not know yet what is coming
    fill(oval(640, 756, 96, 20), '#6CBDE0') + stroke('M580 754H610M650 764H700', C.white, 3, 0.8),
    many('574,738,.2 606,748,.2 640,738,.2 676,750,.2 702,738,.2', (x, y, s) =>
      at(x - 20, y - 20, WORDS.duck(), s),
    ),
    call,
    // Fenna's hill
    hill('640,830 760,720 900,672 1060,664 1230,690', C.meadow, '#3f9a5c', 820),
    many('800,760,1 1130,720,1.1 1080,780,1', (x, y, s) => tuft(x, y, s, '#5fb45f')),
    ground(960, 742, 260),
    at(
      960,
      742,
      fenna({
        ears: [118, -6],
        face: { look: [-1, -0.4], mood: 'calm' },
        arms: [10, 20],
        head: -6,
        look: [-0.5, -0.1],
      }),
      0.72,
    ),
    flower(842, 780, 1.2, C.coral) + flower(1120, 770, 1.3, C.white),
  ].join('');
}
