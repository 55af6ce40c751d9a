import { at, clip, fill, shape, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { cloud, ground } from '../../../drawing/scenery';
import { leaf, limb, oval, pebble } from '../../../drawing/shapes';
import { boy, sailor } from './cast';
import { someone } from './crowd';
import { air, moored, sea, sunlight, town } from './places';
import { basket, sign } from './things';

/** Feet and size of everybody who waits, from the first to the last. */
const QUEUE = [
  [700, 752, 0.43],
  [806, 744, 0.41],
  [904, 734, 0.385],
  [996, 718, 0.36],
  [1080, 692, 0.33],
  [1140, 644, 0.29],
  [1150, 588, 0.25],
  [1106, 536, 0.215],
  [1036, 500, 0.19],
  [962, 480, 0.172],
  [888, 466, 0.158],
  [818, 456, 0.148],
  [752, 446, 0.138],
  [690, 436, 0.129],
  [632, 424, 0.12],
  [584, 408, 0.111],
  [560, 386, 0.1],
  [580, 366, 0.09],
  [626, 354, 0.083],
  [676, 346, 0.077],
  [724, 338, 0.071],
  [770, 330, 0.066],
  [812, 320, 0.061],
  [846, 308, 0.055],
] as const;

const dust = (x: number, y: number, s: number) =>
  at(
    x,
    y,
    fill(pebble(-30, -34, 56, 40) + pebble(14, -50, 64, 56) + pebble(52, -28, 46, 34), '#FFF6E0', 0.9),
    s,
  );

/** For a goat; it is held by its leaves. */
const carrot = () =>
  shape(leaf(0, 10, 44, 18, -26) + leaf(0, 10, 52, 18, 2) + leaf(0, 10, 42, 18, 30), C.leaf, 3, { line: 8 }) +
  shape(leaf(0, 0, 92, 44, 180), C.orange, 5, {
    line: 9,
    inside: stroke('M-20 28H-4M4 46H18M-12 62H0', mix(C.orange, C.dusk, 0.3), 4),
  });

/** The whole harbour waits for goats. */
export const whereAreTheGoats = () => {
  const pier =
    '60,830 420,770 900,748 1130,700 1170,600 1080,518 820,462 640,430 566,396 600,360 740,336 830,314 860,296';
  return [
    air('#6FC6E8', '#E5F6EA', 250) + sunlight(980, 40, 420),
    cloud(640, 66, 0.6) + cloud(1080, 96, 0.7, 0.8),
    town(282),
    sea(290, 800, '#8FDCE6', '#2F96BC'),
    moored(960, 420, 0.34, C.coral, 260) + moored(420, 470, 0.5, C.gold, 290),
    fill(
      limb(
        pier.replace(/,(\d+)/g, (_, y) => `,${Number(y) + 16}`),
        110,
        9,
      ),
      '#9A6B45',
    ),
    fill(limb(pier, 110, 9), '#E3BC86'),
    clip(
      limb(pier, 110, 9),
      stroke(
        Array.from({ length: 30 }, (_, i) => `M${-100 + i * 54} 820L${60 + i * 50} 560`).join(''),
        '#B98A5A',
        4,
        0.55,
      ),
    ),
    ...QUEUE.map(
      ([x, y, s], i) =>
        fill(oval(x + 50 * s, y, 190 * s, 26 * s), C.dusk, 0.2) +
        at(x, y, someone(i), s) +
        (i % 3 === 0 ? at(x + 150 * s, y + 20 * s, basket(i % 2 ? C.wrong : C.blue), 1.1 * s) : ''),
    ).reverse(),
    ground(540, 768, 190),
    at(530, 766, boy('cheeky', { arms: [10, 64], hands: [0, -20], look: [-1, -0.6], head: -5 }), 0.5),
    at(650, 618, carrot(), 0.8, -24),
    ground(220, 752, 330),
    at(206, 262, sign(['GOAT', 'TRIPS'], { slip: [0, 0], posts: 390, step: 150 }), 0.74, -1),
    ground(350, 768, 190),
    at(
      356,
      764,
      sailor(0, { wingL: { rot: 128 }, wingR: { rot: 4 }, body: { rot: -3 } }, { eyes: 'up', mouth: 'glad' }),
      0.62,
    ),
    dust(190, 782, 0.9) + dust(240, 770, 0.6),
    at(
      92,
      754,
      sailor(
        1,
        {
          root: { rot: -17 },
          wingL: { rot: 74 },
          wingR: { rot: -74 },
          footL: { rot: 34, y: -20, x: -16 },
          footR: { rot: -30, x: 20 },
          hat: { y: -56, rot: 24, x: 30 },
        },
        { eyes: 'open' },
      ),
      0.66,
    ),
    stroke('M196 600h46M204 640h60M196 680h40', C.white, 7, 0.9),
  ].join('');
};
