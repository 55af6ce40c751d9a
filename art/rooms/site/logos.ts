import { at, clip, fill, shape, soft, stroke, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { globe, planetSign, twinkle } from '../../drawing/planet';
import { box, leaf, limb, oval, pebble } from '../../drawing/shapes';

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

/** The small globe that turns while something loads, 64 by 63. */
export const smallGlobe = () => at(32, 31.5, globe(), 0.385);

/** The product's name beside its planet. */
export const logo = (colour: string) =>
  at(34, 34, planetSign(), 0.27) +
  text(74, 47, 'Quorvel', 37, colour, { font: 'Fredoka SemiBold', anchor: 'start' });

/** Hexlark: a lark in a honeycomb cell. */
export const hexlark = () =>
  fill('M50 2L92 26V74L50 98L8 74V26Z', C.purple) +
  fill(leaf(30, 66, 30, 18, -104) + leaf(30, 64, 30, 16, -128), C.gold) +
  fill(pebble(50, 34, 46, 42, 0.6), C.gold) +
  fill(leaf(52, 60, 34, 22, -64), C.orange) +
  fill(oval(60, 38, 15), C.gold) +
  fill('M72 32L88 39L72 45Z', C.orange) +
  fill(oval(64, 35, 3.4), C.dusk);

/** The green creature of the classic edition. */
export const classicCreature = () =>
  stroke('M36 34Q28 14 20 12M64 34Q72 14 80 12', '#333333', 6) +
  fill(oval(20, 12, 6) + oval(80, 12, 6), '#333333') +
  shape(pebble(50, 24, 78, 72, 0.56, 0.8), '#A9DB46', 5, { line: 5 }) +
  fill(oval(36, 50, 11, 13) + oval(64, 50, 11, 13), C.white) +
  fill(oval(38, 52, 5) + oval(62, 52, 5), '#333333') +
  stroke('M24 34Q34 26 44 32M56 32Q66 26 76 34', '#333333', 4) +
  fill('M28 68Q50 78 72 68Q68 92 50 92T28 68Z', C.white);

/** A window of the browser that wants to be wider. */
export const widerWindow = () =>
  soft(box(10, 10, 390, 250, 20), '#DCEBF4', 6) +
  clip(
    box(10, 10, 390, 250, 20),
    fill('M0 0H420V52H0Z', C.blue) + fill(oval(40, 31, 8) + oval(66, 31, 8) + oval(92, 31, 8), C.white),
  ) +
  stroke('M66 156H344M108 112L62 156L108 200M302 112L348 156L302 200', C.press, 20);

/** A plate for a page's title. */
export const titlePlate = () =>
  fill(box(3, 5, 209, 90, 22), C.dusk, 0.16) +
  fill(box(0, 0, 212, 92, 24), C.white) +
  stroke(box(5, 5, 202, 82, 19), '#CEEBFA', 4);

/** A white sign in a 40 by 40 box. */
export const retrySign = () => stroke('M31 13A14 14 0 1 0 34 24', C.white, 5) + fill('M36 5V19H22Z', C.white);

export const missionsSign = () =>
  fill('M34 4C22 4 14 12 11 20L20 29C28 26 36 18 36 6Q36 4 34 4Z', C.white) +
  fill('M12 18L4 20L10 26ZM22 28L20 36L14 30Z', C.white) +
  stroke(limb('6,34 9,31', 2.4), C.white, 1) +
  fill(oval(26, 14, 3.6), '#449bdf');
