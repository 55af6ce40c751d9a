// What is held, filled and poured in the kitchen.
import { fill, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, limb, oval, pebble, star } from '../../drawing/shapes';
import { type Rig, slot } from '../../rigging/rig';

/** A low tin with room for a sound; the game tints it and writes on it. */
export const tin = (width = 95) =>
  shape(box(3, 3, width - 6, 59, 13), C.white, 5, {
    line: 5,
    lit: 0,
    shade: 0.12,
    inside: stroke(`M0 11Q${width / 2} 17 ${width} 11M0 54Q${width / 2} 60 ${width} 54`, '#d6d2dc', 3),
  });

/** The wand that makes an e silent: 95 by 65. */
export const wand = () =>
  shape(limb('22,50 56,28', 5), C.purple, 3, { line: 6 }) +
  shape(star(66, 22, 19, 5, 0.52), C.gold, 4, { line: 7 }) +
  fill(oval(30, 20, 3) + oval(86, 44, 3.4) + oval(44, 12, 2.4), C.white, 0.8);

// Cookware, each on the middle of its foot

const pot = (width: number, height: number, colour: string, soup: string) => {
  const w = width / 2;
  const ear = (side: number) => {
    const bow = `M${side * (w - 4)} ${-height * 0.72}q${side * 26} 0 ${side * 22} 14t${side * -22} 10`;
    return stroke(bow, lineOf(colour), 15) + stroke(bow, mix(colour, C.white, 0.2), 8);
  };
  const rim = `Q0 ${-height + 26} ${-w} ${-height}`;
  const wall = `M${-w} ${-height}V-20Q${-w} 0 ${-w + 22} 0H${w - 22}Q${w} 0 ${w} -20V${-height}${rim}Z`;
  return {
    back: () => ear(-1) + ear(1) + shape(oval(0, -height, w, 13), mix(colour, C.dusk, 0.5), 4, { line: 7 }),
    soup: () =>
      fill(oval(0, -height + 2, w - 8, 9), soup) + fill(oval(-w * 0.3, -height, 9, 3), C.white, 0.5),
    front: () =>
      shape(wall, colour, 8, { line: 7 }) + stroke(`M${w} ${-height}${rim}`, mix(colour, C.white, 0.5), 5),
  };
};

const tall = pot(104, 124, C.purple, '#F7C55B');
const low = pot(138, 66, '#EF8C4A', '#FBE3A0');

const pan = {
  back: () =>
    shape(limb('-54,-26 -126,-40', 10, 11), C.earth, 5, { line: 7 }) +
    shape(oval(0, -32, 74, 14), '#39406B', 4, { line: 7 }),
  front: () => shape('M-74 -32Q0 -4 74 -32L62 -8Q58 0 46 0H-46Q-58 0 -62 -8Z', '#56609A', 6, { line: 7 }),
};

/** Round its own middle: it can be tossed. */
const egg = () =>
  shape(pebble(0, -9, 84, 17, 0.5), C.white, 3, { line: 4, lit: 0, shade: 0.1 }) +
  fill(oval(6, -3, 17, 7), C.gold) +
  fill(oval(1, -5, 5, 2), C.white, 0.7);

const kettle = {
  back: () =>
    stroke('M-36 -78C-48 -142 48 -142 36 -78', lineOf(C.gold), 18) +
    stroke('M-36 -78C-48 -142 48 -142 36 -78', C.earth, 11) +
    shape('M44 -22C74 -26 70 -66 92 -76L104 -64C96 -46 94 -8 50 -4Z', C.gold, 6, { line: 7 }),
  front: () =>
    shape(pebble(0, -90, 124, 90, 0.6, 0.84), C.gold, 9, {
      line: 7,
      inside: fill(box(-70, -34, 140, 12), C.white, 0.35),
    }) + shape(oval(0, -86, 32, 9), mix(C.gold, C.dusk, 0.5), 3, { line: 7 }),
};

/** The kettle's lid, round the middle of its foot. */
const lid = () =>
  shape(oval(0, -20, 9, 8), C.earth, 3, { line: 6 }) +
  shape('M-33 0Q-30 -15 0 -15Q30 -15 33 0Q0 9 -33 0Z', C.gold, 5, { line: 7 });

type Pieces = Partial<Record<'back' | 'soup' | 'egg' | 'front' | 'lid', () => string>>;
const skin = (pieces: Pieces) =>
  Object.fromEntries(Object.entries(pieces).map(([name, draw]) => [name, { [name]: draw }]));
/** A slot that only some of the skins fill. */
const some = (name: keyof Pieces) => slot(name, name, {}, { shown: name });

export const COOKWARE: Rig = {
  bones: {
    root: ['', 0, 0],
    pot: ['root', 0, 0],
    soup: ['pot', 0, 0],
    egg: ['pot', 4, -32],
    lid: ['pot', 0, -86],
  },
  slots: [
    slot('back', 'pot', low.back),
    some('soup'),
    some('egg'),
    slot('front', 'pot', low.front),
    some('lid'),
  ],
  skins: {
    pot1: skin(tall),
    pot2: skin(low),
    frypan: skin({ ...pan, egg }),
    kettle: skin({ ...kettle, lid }),
  },
};
