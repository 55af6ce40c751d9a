import { at, clip, fill, shape, soft, stroke, text } from '../../../drawing/paint';
import { C, tinted } from '../../../drawing/palette';
import { box } from '../../../drawing/shapes';
import { wash } from '../nothing_happened/things';
import { boat } from './harbour';
import { moss } from './moss';
import { pell } from './pell';
import { cup, kettle, press, teaTowel } from './press';
import { bundle, scissors } from './things';
import { air, house, LAMP, light, SKIES, stars, tower } from './town';

const NIGHT = '#7E86CC';
const [LEFT, RIGHT] = [470, 950];
const [ROOF, LOWER, STREET, CELLAR] = [150, 360, 620, 784];

const IRON = '#5A6288';
const table = () =>
  shape(box(-80, -62, 160, 14, 5), '#B0703F', 4, { line: 8 }) +
  shape(box(-66, -50, 12, 50) + box(54, -50, 12, 50), '#8E5A38', 3, { line: 7 });

/** Monday evening, with the front wall taken off. */
export function narrowHouse() {
  const width = RIGHT - LEFT;
  const storey = (top: number, foot: number, from: string, to: string) =>
    wash(`M${LEFT} ${top}H${RIGHT}V${foot}H${LEFT}Z`, from, to, top, foot);
  const floor = (y: number) => soft(box(LEFT - 14, y - 8, width + 28, 18, 3), '#7A5546', 4);
  return [
    air(SKIES.night, 600),
    stars('60,60,4 180,140,3 330,50,4 1050,70,4 1150,170,3 1010,230,3 250,250,3'),
    at(150, 630, tinted(tower({ time: [7, 40] }), NIGHT), 0.58),
    at(20, 630, house(2, 120, 150, [1, 0, 0, 0], NIGHT)),
    // street, water and what lies under them
    wash('M1010 650H1220V820H1010Z', '#35569C', '#14234F', 650, 800),
    fill('M-20 624H1012V820H-20Z', '#3B3163') + tinted(soft(box(-20, 616, 1034, 30, 5), '#C9B4A4', 5), NIGHT),
    at(1130, 706, tinted(boat(2), NIGHT), 0.7),
    // the house
    wash(`M${LEFT} ${LOWER}V176L710 80L${RIGHT} 176V${LOWER}Z`, '#EFC393', '#C98A6E', 80, LOWER),
    storey(LOWER, STREET, '#9A88C4', '#6A5A9A'),
    storey(STREET, CELLAR, '#4A3A6E', '#2E2450'),
    clip(`M${LEFT} ${LOWER}V176L710 80L${RIGHT} 176V${LOWER}Z`, light(710, 250, 300, '#FFF0C0', 0.7)),
    clip(box(LEFT, LOWER, width, STREET - LOWER), light(720, 440, 280, LAMP, 0.6)),
    // upstairs
    at(
      800,
      214,
      soft(box(-46, -40, 92, 96, 6), '#8A5F4A', 4) +
        fill(box(-38, -32, 76, 80), '#27448C') +
        stroke('M0 -32V48M-38 8H38', '#8A5F4A', 6),
    ),
    at(
      560,
      LOWER - 8,
      shape(box(-56, -66, 112, 66, 6), IRON, 5, { line: 8 }) +
        fill(box(-34, -48, 68, 30, 4), C.orange) +
        at(0, -66, kettle(), 0.46),
    ),
    at(710, LOWER - 8, table() + at(-20, -62, cup(), 0.44)),
    // the press and its editor
    stroke(
      'M900 612V366M936 612V366M900 400H936M900 436H936M900 472H936M900 508H936M900 544H936M900 580H936',
      '#8A5F4A',
      9,
    ),
    at(520, 444, stroke('M0 -52V-44', C.dusk, 8) + at(0, 0, scissors(0), 0.36, 180)),
    at(640, STREET - 8, press() + teaTowel(), 0.5),
    at(806, STREET - 8, moss({ flipperL: { rot: 70 } }, { eyes: 'left', flipperL: 'raised' }), 0.56),
    // everything that nobody bought
    [0, 1, 2, 3].map((i) => at(LEFT + 66 + i * 116, CELLAR - 8, bundle(11, 106, i))).join(''),
    floor(LOWER),
    floor(STREET),
    floor(CELLAR),
    soft(box(LEFT - 14, ROOF, 16, CELLAR - ROOF) + box(RIGHT - 2, ROOF, 16, CELLAR - ROOF), '#E9D5B4', 4),
    soft(box(LEFT - 22, LOWER - 18, width + 44, 34, 6), '#3E4C86', 5),
    text(710, LOWER + 8, 'THE EVENING BLOT', 25, C.cream, {
      font: 'Fredoka SemiBold',
      more: 'letter-spacing="5"',
    }),
    // its roof is a book, of course
    fill('M430 168L710 62L990 168L976 190L710 92L444 190Z', '#F2F4F8'),
    soft(
      'M420 166Q416 152 430 146L700 40Q710 36 720 40L990 146Q1004 152 1000 166L990 172L710 66L430 172Z',
      C.coral,
      7,
    ),
    // she goes home and thinks about it
    at(336, 634, tinted(pell({ isFromBehind: true, tilt: -7, front: '' }), '#C9C4EC'), 0.32),
  ].join('');
}
