// The things of the game: stone frogs that hunger for letters, and the river stones that carry them.
import { eyes } from '../../drawing/figures/face';
import { at, clip, fill, litFromAbove, pair, shape, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, leaf, limb, oval, pebble } from '../../drawing/shapes';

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

const SKIN = '#8FB3B4';
const fern = () => leaf(-3, -36, 22, 11, -38) + leaf(0, -36, 26, 11, 6) + leaf(3, -36, 20, 10, 46);
const head = pebble(0, -40, 104, 96, 0.6) + oval(-27, -36, 19) + oval(27, -36, 19);

/** The youngest frog, too small for letters yet, looks on from the water: 110 by 80, with its edge at the foot. */
export const youngest = () =>
  at(
    55,
    66,
    clip(
      'M-90 -90H90V0Q0 14 -90 0Z',
      soft(head, SKIN, 5) +
        soft(fern(), MOSS, 2) +
        eyes(0, -37, 24, SKIN, { look: [0.3, -0.9], gap: 2.24 }) +
        stroke('M-24 -8Q0 4 24 -8', mix(SKIN, C.dusk, 0.5), 4),
    ),
    0.84,
  );

/** How it jumps for joy, 150 by 170. */
export const leaper = () => {
  const arm = () => soft(limb('0,0 -22,-16 -34,-52', 9, 8), SKIN, 3) + soft(oval(-35, -56, 12, 10), SKIN, 3);
  const leg = () =>
    soft(limb('0,0 -26,10 -14,34 -30,48', 11, 8), SKIN, 3) + soft(oval(-36, 49, 15, 7), SKIN, 3);
  const face = pebble(0, -40, 108, 74, 0.56, 0.74) + oval(-27, -36, 19) + oval(27, -36, 19);
  return at(
    75,
    66,
    [
      pair(leg, 18, 56),
      pair(arm, 34, 34),
      soft(pebble(0, 4, 78, 70, 0.6), SKIN, 5) + fill(pebble(0, 30, 50, 40, 0.56), C.cream, 0.75),
      soft(face, SKIN, 5),
      soft(fern(), MOSS, 2),
      eyes(0, -37, 24, SKIN, { mood: 'glad', gap: 2.24 }),
      fill('M-24 -10Q0 -2 24 -10Q20 18 0 18T-24 -10Z', C.plum) + fill(oval(0, 11, 11, 6), C.coral),
    ].join(''),
    0.84,
  );
};

/** One long stone for a whole word, 400 by 96: the game takes its end and stretches a piece of its middle. */
export const slab = () =>
  litFromAbove(() => shape(box(4, 6, 392, 84, 40), '#41596B', 6, { line: 7, lit: 0.2, shade: 0.3 }));
