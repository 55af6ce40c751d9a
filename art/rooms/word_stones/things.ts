// The things of the game: stone frogs that hunger for letters, and the river stones that carry them.
import { eyes } from '../../drawing/figures/face';
import { at, clip, fill, pair, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, leaf, oval, pebble } from '../../drawing/shapes';

const STONE = '#A3B3AE';
const MOSS = '#8DB255';

/** A letter's stone fits into it, so that it is as high as a mouth can be. */
const MOUTH = box(38, 62, 140, 158, 58);

/** A frog at double size, 216 by 326, that looks up to where the stones lie. */
function frog(isLit: boolean) {
  const lips = isLit ? C.gold : mix(STONE, C.white, 0.46);
  const lid = () => shape(oval(0, 0, 38, 36), STONE, 7, { open: [8, 34, 34] });
  return [
    shape(pebble(108, 34, 203, 330, 0.44, 0.9), STONE, 11, {
      inside: fill(oval(24, 214, 9, 12) + oval(36, 240, 6, 7) + oval(192, 206, 8, 10), C.dusk, 0.15),
    }),
    at(108, 41, pair(lid, 58, 0)),
    shape(leaf(102, 46, 40, 20, -38) + leaf(108, 46, 46, 20, 6) + leaf(114, 46, 36, 18, 46), MOSS, 4, {
      line: 9,
    }),
    (isLit ? stroke(MOUTH, C.gold, 40, 0.4) : '') +
      stroke(MOUTH, mix(STONE, C.dusk, 0.6), 22) +
      stroke(MOUTH, lips, 13),
    fill(MOUTH, '#5A3350') + clip(MOUTH, fill(oval(108, 224, 58, 46), C.coral, 0.75)),
    eyes(108, 40, 52, STONE, { look: [0, -0.9], gap: 2.24 }),
  ].join('');
}

/** 108 by 163 each; the place of a letter's stone begins 25 from the left and 35 from the top. */
export const totem = () => at(0, 0, frog(false), 0.5);
export const totemGlow = () => at(0, 0, frog(true), 0.5);

/** A pale river stone, 58 by 66. */
export const letterStone = () =>
  fill(box(5, 7, 53, 59, 24), C.dusk, 0.26) +
  at(0, 0, shape(box(5, 5, 105, 116, 46), '#F8F2E4', 7, { line: 10, shade: 0.17 }), 0.5);
