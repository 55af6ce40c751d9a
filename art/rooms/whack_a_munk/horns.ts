import { at, fill, shape } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { leaf, limb, oval } from '../../drawing/shapes';

/** The head of a flower that plays sounds, like a horn. It opens to the right; it swings round (0, 0). */
export function horn(colour: string) {
  const petals = Array.from({ length: 7 }, (_, i) => {
    const a = (i / 7) * 2 * Math.PI + 0.3;
    return oval(86 + Math.cos(a) * 20, Math.sin(a) * 44, 17, 23);
  }).join('');
  return (
    shape('M-14 -10Q34 -12 84 -50V50Q34 12 -14 10Z', mix(colour, C.white, 0.16), 6, { line: 9 }) +
    shape(petals + oval(86, 0, 26, 50), colour, 6, { line: 9 }) +
    fill(oval(90, 0, 18, 36), mix(colour, C.dusk, 0.42)) +
    shape(limb('82,2 104,-2 118,-6', 6, 9), C.gold, 2, { line: 6 })
  );
}

/** Its stalk begins at (0, 0) on the ground. */
export function hornFlower(height: number, lean: number, colour: string) {
  const stalk = limb(
    `0,0 ${lean * 0.1},${-height * 0.5} ${lean - 12},${-height + 8} ${lean + 10},${-height}`,
    10,
    8,
  );
  const leaves = leaf(2, -height * 0.52, 76, 34, 58, -0.1);
  return shape(stalk + leaves, '#4FA35B', 5, { line: 9 }) + at(lean, -height, horn(colour), 1, -12);
}
