import { at, fill, shape } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, limb, oval, pebble } from '../../../drawing/shapes';
import { moored } from '../hic/places';
import { zozirezi } from '../hic/zozirezi';
import { elderHead, PAPERS, penguin } from '../nothing_happened/cast';
import { beach } from './beach';
import { hermit, nip, tuft } from './cast';
import { robe } from './heap';
import { rope, tassel } from './things';

/** Keeps off the wind, and looks. */
const screen = () => {
  const stripe = (i: number) =>
    fill(
      box(-190 + i * 76, -250, 38, 210),
      mix([C.blue, C.gold, C.coral, C.leaf, C.purple][i] ?? C.blue, C.white, 0.2),
    );
  const post = (x: number) => shape(box(x - 10, -290, 20, 300, 6), C.earth, 4, { line: 9 });
  return (
    post(-190) +
    post(190) +
    shape(box(-190, -250, 380, 210, 8), '#FFF6E0', 9, { inside: [0, 1, 2, 3, 4].map(stripe).join('') })
  );
};

/** A boat has found a sail. */
export const newSail = (x: number, y: number) =>
  at(x, y, moored(0, 0, 0.62, C.gold, 270) + at(0, -50, robe(), 0.3, -5));

export const justABelt = () =>
  [
    beach('evening', { hasDune: false }),
    newSail(730, 330),
    fill(
      oval(150, 746, 190, 20) + oval(420, 748, 150, 16) + oval(640, 750, 180, 18) + oval(970, 730, 220, 20),
      C.dusk,
      0.16,
    ),
    at(
      160,
      664,
      zozirezi({
        look: [0.8, 0.1],
        arms: [
          { way: '-50,-130 -130,-80 -160,-20 -130,60' },
          { way: '-20,-110 -50,-20 -60,20 -90,66' },
          { way: '20,-110 50,-20 60,20 90,66' },
          { way: '50,-130 130,-80 160,-20 190,50' },
        ],
      }),
      0.8,
    ),
    at(312, 738, penguin({ hat: PAPERS[2], look: [0.9, -0.2] }), 0.56),
    at(436, 750, tuft({ eyes: 'open', look: [0.9, -0.3], mouth: 'small' }), 0.54),
    // the second penguin has found a better place
    at(1104, 716, penguin({ mood: 'glad' }), 0.66, 7),
    at(960, 500, elderHead({ hat: 'none', eyes: 'left', mouth: 'calm' }), 0.76),
    [-38, 38].map((x) => shape(limb(`${960 + x},640 ${960 + x},716`, 20), '#86b79b', 5)).join(''),
    shape(pebble(922, 700, 80, 36) + pebble(998, 700, 80, 36), '#7a4a33', 5),
    at(960, 706, screen(), 0.86),
    at(
      676,
      750,
      nip({
        eyes: 'right',
        mouth: 'calm',

        right: { way: '140,-62 200,-150 150,-250', turn: -44 },
      }),
      0.76,
    ),
    rope('M766 700C740 640 770 560 752 500Q792 470 804 520C816 590 790 640 822 690', 22),
    at(766, 700, tassel(), 0.8, 10) + at(822, 690, tassel(), 0.8, -10),
    at(1060, 788, hermit('', 'sad', [-0.6, -0.4]), 0.66),
  ].join('');
