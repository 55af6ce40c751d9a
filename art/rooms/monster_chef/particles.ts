// What flies out of pots and pans, each round its middle (0, 0). The game tints, swells and turns it.
import { fill, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { oval, pebble, star } from '../../drawing/shapes';

export const bubble = (r = 10) =>
  fill(oval(0, 0, r), C.white, 0.4) +
  stroke(oval(0, 0, r), C.white, r * 0.3) +
  fill(oval(-r * 0.3, -r * 0.3, r * 0.26), C.white);

/** On the soup's surface; (0, 0) is the middle of its foot. */
export const halfBubble = () =>
  fill('M-15 0A15 15 0 0 1 15 0Q0 5 -15 0Z', C.white, 0.45) +
  stroke('M-15 0A15 15 0 0 1 15 0', C.white, 3.4) +
  stroke('M-8 -6A10 10 0 0 1 -3 -10', C.white, 3);

/** Soft lumps, laid over one another so that the middle is the densest. */
export const steam = () =>
  [1, 0.78, 0.56]
    .map((part) => fill(oval(-8, 3, 15 * part, 13 * part) + oval(8, -3, 17 * part, 16 * part), C.white, 0.2))
    .join('');

const PUFFS = [
  [
    [-13, 5, 17],
    [10, 8, 16],
    [0, -9, 18],
  ],
  [
    [-10, -6, 18],
    [13, -3, 15],
    [2, 11, 16],
  ],
  [
    [-14, 0, 15],
    [4, -8, 20],
    [12, 9, 14],
  ],
] as const;
export const puff = (kind: 0 | 1 | 2) => {
  const lumps = PUFFS[kind].map(([x, y, r]) => oval(x, y, r)).join('');
  return (
    fill(lumps, '#f4f0f2', 0.92) +
    PUFFS[kind].map(([x, y, r]) => fill(oval(x - 4, y - 4, r * 0.5), C.white, 0.8)).join('')
  );
};

const FLAMES = [
  'M0 26C-17 26 -19 8 -10 -4C-8 4 -3 4 -4 -3C-6 -14 2 -20 4 -27C7 -16 18 -6 16 9C15 20 9 26 0 26Z',
  'M0 26C-16 26 -18 12 -12 0C-9 -6 -10 -12 -7 -20C0 -14 0 -8 4 -5C6 -9 6 -13 5 -17C15 -8 18 4 15 13C12 22 8 26 0 26Z',
] as const;
/** Light is added where it burns: yellow within, red without. */
export const flame = (kind: 0 | 1) =>
  fill(FLAMES[kind], '#ff8a2a') +
  `<g transform="translate(0 9) scale(.58)">${fill(FLAMES[kind], '#ffe27a')}</g>`;

export const foam = (kind: 0 | 1) =>
  shape(
    kind
      ? pebble(-5, -7, 15, 14) + pebble(5, -9, 17, 17)
      : pebble(-8, -4, 13, 12) + pebble(1, -10, 18, 18) + pebble(9, -3, 11, 10),
    '#FFF6DC',
    3,
    { line: 3, lit: 0 },
  );

export const flyingStar = (colour: string, r = 17) =>
  shape(star(0, 0, r, 5, 0.54), colour, 4, { line: 6, shade: 0.2 });

export const STARS = {
  red: '#F2616D',
  purple: mix(C.purple, C.white, 0.14),
  blue: '#46B6EE',
  green: '#7CCB5E',
  orange: '#F9A03F',
} as const;
