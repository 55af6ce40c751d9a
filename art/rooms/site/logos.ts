import { at, fill, stroke, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { planetSign, twinkle } from '../../drawing/planet';
import { box, limb, oval } from '../../drawing/shapes';

/** The product's icon in a 512 by 512 square: its planet in the evening sky. */
export const icon = () =>
  fill(box(0, 0, 512, 512), C.blue) +
  fill(oval(150, 110, 330, 250), C.white, 0.16) +
  twinkle(92, 118, 26) +
  twinkle(430, 404, 20) +
  twinkle(96, 410, 14) +
  at(256, 262, planetSign(), 1.84);

/** The same as one dark outline. */
export const silhouette = () =>
  at(
    256,
    256,
    fill(oval(0, 0, 80), '#000') +
      `<g transform="rotate(-24)">${stroke('M-116 0A116 34 0 0 0 116 0', '#000', 20)}${stroke('M-116 0A116 34 0 0 1 116 0', '#000', 20)}</g>`,
    1.9,
  );

/** The product's name beside its planet. */
export const logo = (colour: string) =>
  at(34, 34, planetSign(), 0.27) +
  text(74, 47, 'Quorvel', 37, colour, { font: 'Fredoka SemiBold', anchor: 'start' });

/** A white sign in a 40 by 40 box. */
export const retrySign = () => stroke('M31 13A14 14 0 1 0 34 24', C.white, 5) + fill('M36 5V19H22Z', C.white);

export const missionsSign = () =>
  fill('M34 4C22 4 14 12 11 20L20 29C28 26 36 18 36 6Q36 4 34 4Z', C.white) +
  fill('M12 18L4 20L10 26ZM22 28L20 36L14 30Z', C.white) +
  stroke(limb('6,34 9,31', 2.4), C.white, 1) +
  fill(oval(26, 14, 3.6), '#449bdf');
