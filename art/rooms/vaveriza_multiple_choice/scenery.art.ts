import { at, fade, fill, stroke } from '../../drawing/paint';
import { cloud } from '../../drawing/scenery';
import { curve, leaf, limb, oval, pebble } from '../../drawing/shapes';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';

// Everything is white to light grey: the game tints it in the colours of each question.

const WIDTH = 965; // the hills repeat without a seam
const HEIGHT = 350;

const ridge = (skyline: string, top: string, foot: string) => {
  const line = curve(skyline);
  const { def, url } = fade(top, foot, 0, HEIGHT);
  return def + fill(`${line}V${HEIGHT}H-60Z`, url) + stroke(line, '#fff', 3, 0.6);
};
const tree = (x: number, y: number, size: number, grey: string) =>
  at(
    x,
    y,
    fill(limb('0,0 0,-34', 5, 3), '#dedede') +
      fill(pebble(-13, -56, 32, 34) + pebble(12, -60, 34, 38) + pebble(0, -78, 38, 44), grey),
    size,
  );
const tuft = (x: number, y: number) =>
  at(x, y, fill(leaf(-4, 0, 15, 5, -24) + leaf(0, 0, 20, 6, 4) + leaf(4, 0, 14, 5, 28), '#ececec'));
const pencil = (x: number, y: number, height: number) =>
  at(
    x,
    y,
    fill(`M-5 0V${-height}L0 ${-height - 12}L5 ${-height}V0Z`, '#f1f1f1') + fill('M0 0H5V-60H0Z', '#e2e2e2'),
  );

const hills = () =>
  ridge('-60,74 80,46 220,70 380,38 560,66 720,42 860,70 905,74 1045,46', '#dcdcdc', '#e6e6e6') +
  [tree(150, 62, 0.62, '#e4e4e4'), tree(468, 58, 0.7, '#e4e4e4'), tree(820, 66, 0.55, '#e4e4e4')].join('') +
  ridge('-60,112 90,92 260,118 430,90 610,116 790,94 905,112 1055,92', '#ececec', '#e8e8e8') +
  [tree(64, 108, 0.9, '#f6f6f6'), tree(700, 114, 0.95, '#f6f6f6'), tree(742, 116, 0.7, '#f0f0f0')].join('') +
  [pencil(296, 126, 40), pencil(312, 128, 52), pencil(328, 128, 36), pencil(884, 122, 44)].join('') +
  ridge('-60,142 120,126 330,142 500,124 690,140 905,142 1085,126', '#ffffff', '#f0f0f0') +
  fill(
    oval(210, 232, 70, 8) + oval(610, 300, 90, 9) + oval(800, 214, 60, 7) + oval(420, 210, 40, 5),
    '#f4f4f4',
  ) +
  [tuft(120, 190), tuft(372, 252), tuft(560, 196), tuft(742, 268), tuft(900, 226), tuft(236, 312)].join('');

export default {
  scenery: sheet(
    {
      'whiteHills50.png': picture(WIDTH, HEIGHT, hills),
      'cloud1.png': picture(230, 120, () => cloud(110, 90, 0.85)),
      'cloud2.png': picture(150, 80, () => cloud(72, 60, 0.55)),
    },
    { density: 2 },
  ),
} satisfies Art;
