// What flies about when two halves meet. Everything is white: the game tints it.
import { at, fill } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { oval, pebble, star } from '../../drawing/shapes';

/** Puffs of cloud, 64 across. */
const PUFFS = [
  pebble(-11, -20, 32, 32) + pebble(10, -25, 36, 38) + pebble(0, -8, 44, 30),
  pebble(-8, -26, 36, 38) + pebble(14, -14, 28, 28) + pebble(-2, -6, 42, 28),
  pebble(0, -27, 38, 38) + pebble(-15, -10, 26, 28) + pebble(15, -12, 26, 30) + pebble(0, -4, 36, 28),
];
export const puff = (kind: number) => {
  const d = PUFFS[kind] ?? '';
  return fill(d, '#dfe7f2') + at(-2, -3, fill(d, C.white), 0.9);
};

/** Sparks of light, 32 across, with a soft shine. */
export const twinkle = (kind: number) =>
  [
    fill(oval(0, 0, 10), C.white, 0.22) +
      fill(star(0, 0, 15, 4, 0.24), C.white) +
      fill(oval(0, 0, 4), C.white),
    fill(oval(0, 0, 9), C.white, 0.22) + fill(star(0, 0, 12, 5, 0.46), C.white),
    fill(oval(0, 0, 8), C.white, 0.26) + fill(oval(0, 0, 4.5), C.white),
  ][kind] ?? '';
