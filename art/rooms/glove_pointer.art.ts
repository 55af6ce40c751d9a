import { at, draw, fill, shape } from '../drawing/paint';
import { C } from '../drawing/palette';
import { box, limb, pebble } from '../drawing/shapes';
import type { Art } from '../making/asset';
import { picture, sheet } from '../making/sheet';

/** A white glove that points to the upper left. */
const glove = () =>
  at(
    14,
    14,
    draw(
      { d: limb('2,0 26,58', 13, 16), colour: C.white, size: 5 },
      { d: limb('58,34 70,56', 12, 12), colour: C.white, size: 4 },
      { d: limb('44,28 56,56', 12, 13), colour: C.white, size: 4 },
      { d: pebble(47, 44, 66, 50, 0.5), colour: C.white, size: 6 },
      { d: limb('8,72 30,66', 10, 13), colour: C.white, size: 4 },
    ) +
      at(50, 84, shape(box(-24, -8, 48, 16, 7), C.blue, 3), 1, -14) +
      fill(limb('40,62 42,70', 1.6, 1.6) + limb('52,60 54,68', 1.6, 1.6), C.dusk, 0.35),
    0.86,
  );

export default {
  glove: sheet({ 'glove.png': picture(105, 107, glove) }),
} satisfies Art;
