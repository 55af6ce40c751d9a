// White things that fly: the game gives them their colours. Each fills a box of 40 by 40 round its middle.
import { at, fill, soft, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { oval, pebble, star } from '../../drawing/shapes';

const inTheMiddle = (body: string, degrees = 0) => at(20, 20, body, 1, degrees);
const arms = (count: number, arm: string) =>
  Array.from({ length: count }, (_, i) => at(0, 0, arm, 1, (360 * i) / count)).join('');

/** Three snow flakes, no two alike. */
export const flakes = [
  () => inTheMiddle(arms(6, stroke('M0 0V-15M-5 -12L0 -7L5 -12', C.white, 3))),
  () => inTheMiddle(arms(6, stroke('M0 0V-10', C.white, 3) + fill(oval(0, -13, 3.4), C.white)), 15),
  () => inTheMiddle(arms(6, stroke('M0 -4L5 -9L0 -15L-5 -9Z', C.white, 2.6)) + fill(oval(0, 0, 3), C.white)),
];

const shine = (r: number) =>
  `<radialGradient id="shine"><stop stop-color="#fff" stop-opacity=".55"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>${fill(oval(0, 0, r), 'url(#shine)')}`;

/** Light that a moving card leaves behind. */
export const twinkles = [
  () => inTheMiddle(shine(12) + fill(star(0, 0, 18, 4, 0.2), C.white)),
  () =>
    inTheMiddle(
      shine(10) + fill(star(0, 0, 13, 4, 0.26), C.white) + fill(star(0, 0, 8, 4, 0.3), C.white),
      45,
    ),
  () => inTheMiddle(shine(14) + fill(oval(0, 0, 4.5), C.white)),
];

const puff = (d: string) => inTheMiddle(`<g opacity=".92">${soft(d, '#FFFFFF', 4)}</g>`);

/** Snow dust where a card takes off or lands. */
export const puffs = [
  () => puff(pebble(-6, -9, 20, 20) + pebble(6, -13, 22, 24) + pebble(2, -3, 24, 17)),
  () => puff(pebble(-5, -13, 22, 24) + pebble(8, -6, 17, 17) + pebble(-9, -2, 14, 13)),
  () => puff(pebble(0, -12, 20, 20) + pebble(-8, -5, 16, 16) + pebble(8, -4, 15, 15) + pebble(0, 0, 18, 13)),
];
