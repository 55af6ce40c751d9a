import { at, fade, fill, flip, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { bush, cloud, ground, hill, tuft } from '../../drawing/scenery';
import { box, leaf, limb, oval, pebble } from '../../drawing/shapes';
import { many } from '../../drawing/valley';

const SAND = '#F3D9A0';
const CLIFF = '#DE9A6C';

/** A bird far away: an open book on the wing. */
const bookBird = (x: number, y: number, size: number, tilt = 0) =>
  at(
    x,
    y,
    fill('M0 0Q-26 -26 -66 -16L-60 4Q-26 -6 0 14Q26 -6 60 4L66 -16Q26 -26 0 0Z', '#B5654A') +
      fill('M0 -5Q-26 -30 -60 -22L-56 -6Q-26 -14 0 8Q26 -14 56 -6L60 -22Q26 -30 0 -5Z', '#FFF8E8') +
      stroke('M-50 -16Q-26 -22 -8 -6M50 -16Q26 -22 8 -6', '#D9C9A8', 3),
    size,
    tilt,
  );

/** Stones that balance like the words of a sentence, down to a full stop at the foot. */
const balancingRocks = (colours = ['#E8B07A', '#CF8A63', '#EBC38E', '#C97F5E', '#E3A673']) => {
  const stones = [
    [0, -78, 124, 84],
    [-8, -144, 96, 72],
    [10, -196, 118, 58],
    [-4, -252, 74, 62],
    [6, -292, 88, 46],
  ] as const;
  return (
    ground(6, 2, 150) +
    stones
      .map(([x, y, width, height], i) => soft(pebble(x, y, width, height, 0.52, 0.84), colours[i] ?? SAND, 8))
      .join('')
  );
};

/** A tree whose fruits are little pots of fire. */
function firepotTree() {
  const pot = (x: number, y: number, length: number) =>
    stroke(`M${x} ${y}v${length}`, '#6C4A3A', 4) +
    fill(oval(x, y + length + 16, 34), C.gold, 0.2) +
    at(
      x,
      y + length,
      fill(leaf(0, 10, 34, 20, 0), C.gold) +
        fill(leaf(0, 10, 20, 11, 0), C.white) +
        soft(pebble(0, 4, 38, 32, 0.46, 0.8), '#C9624A', 4) +
        soft(box(-21, 0, 42, 10, 5), '#E08A5E', 3),
      0.9,
    );
  return [
    ground(6, 16, 160),
    soft(
      limb('0,6 -10,-90 14,-190 0,-290', 26, 15) +
        limb('6,-170 50,-214 74,-262', 12, 8) +
        limb('4,-210 -44,-246 -62,-284', 12, 8),
      '#9A6A4A',
      8,
    ),
    pot(-40, -330, 120) + pot(44, -330, 96) + pot(84, -330, 150),
    soft(pebble(-66, -386, 150, 116) + pebble(64, -374, 150, 122) + pebble(0, -452, 178, 168), '#4E9F62', 13),
  ].join('');
}

/** 1280 by 768: the edge of the wood, where the desert begins. Lively above and beside the boxes. */
export function background() {
  const air = fade('#8AD3E8', '#FBE8C4', 0, 330);
  const cliff = () =>
    soft('M-40 330V150Q-10 138 40 142L58 176L120 172Q150 178 152 214L196 220Q214 232 216 330Z', CLIFF, 10) +
    stroke('M-20 190H52M-20 226H120M40 262H190M-20 292H160', mix(CLIFF, C.white, 0.3), 7, 0.5);
  return [
    air.def + fill('M0 0H1280V768H0Z', air.url),
    cloud(1040, 92, 0.6, 0.85),
    bookBird(320, 62, 0.62, -8) + bookBird(392, 94, 0.4, 8) + bookBird(900, 58, 0.56, 6),
    at(0, -20, cliff()) + at(1280, -4, flip(cliff)),
    hill('-20,306 200,280 460,300 760,276 1020,300 1300,280', SAND, '#E6BE83', 560),
    hill('-20,470 240,440 520,470 800,446 1060,470 1300,448', '#A9CF74', '#5DA95C'),
    many('190,470,.8 330,476,.6 700,470,.7 1010,474,.8', (x, y, s) => tuft(x, y, s, '#7DBB5F')),
    at(84, 640, balancingRocks()),
    at(1196, 650, firepotTree(), 0.9),
    bush(20, 690, 0.8, '#3F9A5C') + bush(1262, 696, 0.8, '#3F9A5C'),
    hill('-20,700 160,716 420,744 640,748 880,744 1120,716 1300,700', '#3F9A5C', C.deep),
  ].join('');
}
