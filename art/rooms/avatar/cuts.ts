// The cuts that clothes are made from. They lie round the same pivots as the body and are a little fatter.
import { at, fill, flip, shape } from '../../drawing/paint';
import { box, leaf, limb, pebble } from '../../drawing/shapes';

export type Drawings = Record<string, () => string>;

export const pairOfShoes = (name: string, draw: () => string): Drawings => ({
  [`${name}_left`]: draw,
  [`${name}_right`]: () => flip(draw),
});

type Cloth = { inside?: string; lit?: number; shade?: number };

const both = (x: number, y: number, body: () => string) => at(-x, y, body()) + at(x, y, flip(body));

/** Covers the body to the hips; `longer` lets it hang lower. */
export const shirt = (colour: string, inside = '', longer = 0) =>
  shape(pebble(0, -195, 206, 205 + longer, 0.7, 0.92), colour, 9, { inside });

/** `inside` is drawn for the left sleeve, round its shoulder. */
export const sleeves = (colour: string, length: 'long' | 'short', cuff?: string, inside = '') =>
  both(74, -142, () =>
    length === 'long'
      ? shape(limb('0,0 -44,44 -58,94', 31, 29), colour, 6, {
          inside: inside + (cuff ? fill(box(-110, 84, 110, 50), cuff) : ''),
        })
      : shape(limb('0,0 -30,28 -40,42', 31, 35), colour, 6, {
          inside: inside + (cuff ? `<g transform="rotate(38)">${fill(box(-60, 44, 120, 40), cuff)}</g>` : ''),
        }),
  );

const LEG = { long: '0,0 -4,74', short: '0,0 -2,30' } as const;

/** Trousers with a waist; the legs begin under it. `leg` is drawn on the left leg, round its top. */
export const trousers = (
  colour: string,
  length: keyof typeof LEG,
  { inside, hem, leg = '' }: { inside?: string; hem?: string; leg?: string } = {},
) =>
  both(46, 8, () =>
    shape(limb(LEG[length], 41, length === 'long' ? 37 : 42), colour, 7, {
      inside: leg + (hem ? fill(box(-60, length === 'long' ? 88 : 52, 120, 40), hem) : ''),
    }),
  ) + shape(pebble(0, -42, 200, 88, 0.5, 0.86), colour, 7, { inside });

/** A short skirt that puffs out, over leggings: it ends where the clothes begin to follow the legs. */
export const skirt = (colour: string, inside: string, leggings: string) =>
  both(46, 8, () => shape(limb(LEG.long, 38, 34), leggings, 7)) +
  shape(
    'M-84 -38Q0 -52 84 -38C104 -20 118 10 112 30Q98 44 82 33Q66 46 48 34Q32 46 16 35Q0 46 -16 35Q-32 46 -48 34Q-66 46 -82 33Q-98 44 -112 30C-118 10 -104 -20 -84 -38Z',
    colour,
    7,
    { inside },
  );

/** A shoe for the left foot; `sole` is its colour below. */
export const shoe = (colour: string, sole: string, { inside = '', high = 0 } = {}) =>
  shape(pebble(-11, -16, 118, 62, 0.6) + (high ? limb(`5,4 3,${-high}`, 36, 38) : ''), colour, 7, {
    inside: inside + fill(box(-100, 32, 200, 40), sole),
  });

/** A cap's crown, down to the brow. */
export const CROWN = 'M-160 -164C-160 -366 160 -366 160 -164Q0 -200 -160 -164Z';

export const bag = (colour: string, flap: string) =>
  shape(pebble(0, -180, 330, 206, 0.62, 0.92), colour, 10, {
    inside:
      fill(pebble(0, -210, 360, 120, 0.6), flap) +
      fill(box(-166, -70, 34, 66, 12) + box(132, -70, 34, 66, 12), flap),
  });

/** A cape that hangs from the shoulders and shows at both sides. */
export const cape = (colour: string, { inside, hem }: Cloth & { hem?: string } = {}) =>
  shape(
    'M-70 -176C-120 -150 -166 -40 -202 46Q-170 68 -136 50Q-100 68 -64 50Q-32 66 0 50Q32 66 64 50Q100 68 136 50Q170 68 202 46C166 -40 120 -150 70 -176Q0 -200 -70 -176Z',
    colour,
    11,
    { inside: (inside ?? '') + (hem ? fill(box(-200, 22, 400, 50), hem) : '') },
  );

export const wings = (colour: string) =>
  [-1, 1]
    .map((side) =>
      shape(
        leaf(side * 40, -120, 176, 104, side * 62) + leaf(side * 40, -90, 136, 84, side * 104),
        colour,
        8,
        { lit: 0.5 },
      ),
    )
    .join('');
