import { at, fade, fill, stroke } from '../../drawing/paint';
import { cloud } from '../../drawing/scenery';
import { curve, oval } from '../../drawing/shapes';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { LANDS } from './lands';

// The hills are white to light grey: the game tints them in the colours of each question.

const WIDTH = 965; // the hills repeat without a seam
const HEIGHT = 350;

const ridge = (skyline: string, top: string, foot: string) => {
  const line = curve(skyline);
  const { def, url } = fade(top, foot, 0, HEIGHT);
  return def + fill(`${line}V${HEIGHT}H-60Z`, url) + stroke(line, '#fff', 3, 0.6);
};

const MIDDLE = '-60,112 90,92 260,118 430,90 610,116 790,94 905,112 1055,92';
const hills = () =>
  ridge('-60,74 80,46 220,70 380,38 560,66 720,42 860,70 905,74 1045,46', '#dcdcdc', '#e6e6e6') +
  ridge(MIDDLE, '#ececec', '#e8e8e8') +
  [7, 14, 21].map((below) => at(0, below, stroke(curve(MIDDLE), '#fff', 1.2, 0.5))).join('') + // a writing book
  ridge('-60,142 120,126 330,142 500,124 690,140 905,142 1085,126', '#ffffff', '#f0f0f0') +
  fill(
    oval(210, 232, 70, 8) + oval(610, 300, 90, 9) + oval(800, 214, 60, 7) + oval(420, 210, 40, 5),
    '#f4f4f4',
  );

/** From nothing to white: the edge of a sky that comes in. */
const skyEdge = () => {
  const stops = [0, 0.1, 0.35, 0.65, 0.9, 1].map(
    (alpha, i) => `<stop offset="${i / 5}" stop-color="#fff" stop-opacity="${alpha}"/>`,
  );
  return `<linearGradient id="skyEdge">${stops.join('')}</linearGradient>${fill('M0 0H325V20H0Z', 'url(#skyEdge)')}`;
};

export default {
  scenery: sheet(
    {
      'skyEdge.png': picture(325, 20, skyEdge),
      'whiteHills50.png': picture(WIDTH, HEIGHT, hills),
      'cloud1.png': picture(230, 120, () => cloud(110, 90, 0.85)),
      'cloud2.png': picture(150, 80, () => cloud(72, 60, 0.55)),
    },
    { density: 2 },
  ),
  lands: sheet(
    Object.fromEntries(
      LANDS.map((land, i) => [`land${i + 1}.png` as const, picture(1720, 768, land, [-220, 0])]),
    ),
    { inParts: true },
  ),
} satisfies Art;
