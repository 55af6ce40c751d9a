// What stands at the left and right edge: trees in which small ones live. Drawn where they stand on the stage; their
// crowns belong to the far side.
import { at, fill, flip, soft, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { tuft } from '../../drawing/scenery';
import { box, leaf, oval, pebble } from '../../drawing/shapes';
import { many } from '../../drawing/valley';
import { hornFlower } from './horns';

const BARK = '#93674A';
const DARK = '#6C4A3A';

const window = (x: number, y: number, r = 17) =>
  soft(oval(x, y, r), '#FFE08A', 3) + stroke(`M${x} ${y - r}V${y + r}M${x - r} ${y}H${x + r}`, DARK, 4);

const door = (colour: string) =>
  soft('M6 498V440Q6 408 32 408T58 440V498Z', DARK, 4) +
  fill('M12 496V442Q12 415 32 415T52 442V496Z', colour) +
  fill(oval(44, 462, 3.5), C.gold);

/** Three small books in a hollow. */
const library = () =>
  soft(box(4, 372, 50, 62, 24), DARK, 4) +
  [C.coral, C.gold, C.sky]
    .map((colour, i) => soft(box(13 + i * 11, 392 + (i % 2) * 5, 10, 32 - (i % 2) * 5, 2), colour, 2))
    .join('') +
  soft(box(6, 424, 46, 8, 3), '#B98A5E', 2);

/** Steps of fungus go up the trunk. */
const steps = () =>
  [
    [60, 470, 1],
    [54, 424, 0.9],
    [54, 380, 0.8],
  ]
    .map(([x = 0, y = 0, size]) => at(x, y, soft('M-26 0Q-24 -18 2 -18T30 0Q2 9 -26 0Z', '#E7A46C', 3), size))
    .join('');

const ladder = () =>
  stroke('M16 330Q12 420 18 506M46 330Q42 420 50 506', '#B98A5E', 6) +
  stroke([352, 382, 412, 442, 472].map((y) => `M16 ${y}H46`).join(''), '#E3BD8C', 6);

const trunk = (inside: string) =>
  fill(oval(40, 526, 112, 13), C.dusk, 0.16) +
  soft('M-40 266H62Q52 332 66 422Q78 488 132 524Q60 512 40 530H-40Z', BARK, 10) +
  stroke('M44 300Q40 322 48 372M56 438Q62 462 78 480', DARK, 5, 0.5) +
  inside;

/** A pencil that took root. */
const pencilTrunk = () =>
  fill(oval(40, 526, 100, 13), C.dusk, 0.16) +
  soft(box(-30, 294, 92, 206, 6), '#E0A94B', 8) +
  fill(box(4, 294, 26, 202), '#F3C766', 0.8) +
  soft('M-40 486Q-20 470 10 486T62 484Q76 512 116 526Q56 518 36 530H-40Z', '#5FA55A', 6) +
  stroke('M62 334Q20 352 -10 346M62 398Q26 420 -10 414', '#4C9150', 6) +
  soft(
    leaf(30, 346, 28, 17, 150) +
      leaf(46, 341, 26, 16, 30) +
      leaf(34, 413, 28, 17, 150) +
      leaf(52, 404, 24, 15, 30),
    '#5FB05F',
    3,
  );

/** The lowest leaves, over the top of the trunk; `top` is the picture's upper edge. */
const fringe = (top: number) =>
  soft(pebble(112, Math.max(top, 246), 84, 48) + pebble(72, Math.max(top, 258), 92, 62), '#3F9A5C', 7) +
  soft(pebble(4, Math.max(top, 250), 140, 78, 0.56, 0.8), '#47A463', 9) +
  fill(leaf(30, 296, 22, 12, 70) + leaf(84, 296, 20, 11, 110), '#6FBF7B');

const undergrowth = (places: string) => many(places, (x, y, size) => tuft(x, y, size, '#358253'));
export const mushrooms = (x: number, y: number, colour: string, size = 1) => {
  const one = () =>
    soft(box(-7, -22, 14, 26, 6), C.cream, 3) +
    soft('M-24 -18Q-22 -44 0 -44Q22 -44 24 -18Q0 -10 -24 -18Z', colour, 4) +
    fill(oval(-7, -32, 5, 4) + oval(9, -28, 4, 3), C.white, 0.8);
  return at(x, y, one(), size) + at(x + 30 * size, y + 5, one(), size * 0.66);
};

export const LEFT_SIDES: readonly (() => string)[] = [
  () => trunk(window(30, 358) + door(C.coral)) + fringe(262) + undergrowth('104,534,.9'),
  () => trunk(library()) + fringe(243) + mushrooms(104, 540, C.coral),
  () => trunk(window(24, 350, 14) + steps()) + fringe(256) + undergrowth('96,536,.9 150,534,.7'),
  () => pencilTrunk() + fringe(208) + mushrooms(100, 538, C.purple, 0.9),
];

/** Mirrored, and with the flowers that play the sounds. */
const right = (tree: () => string, flowers: string) => at(1280, 0, flip(tree)) + flowers;
const flower = (x: number, y: number, size: number, height: number, colour: string) =>
  at(
    x,
    y,
    flip(() => hornFlower(height, 6, colour)),
    size,
  );

export const RIGHT_SIDES: readonly (() => string)[] = [
  () => right(() => trunk('') + fringe(255), flower(1230, 620, 0.74, 230, C.coral)),
  () =>
    right(
      () => trunk(window(26, 352, 15)) + fringe(241),
      flower(1244, 610, 0.62, 286, C.gold) + flower(1196, 612, 0.54, 170, C.purple),
    ),
  () =>
    right(
      () => trunk(ladder()) + fringe(255),
      flower(1216, 616, 0.7, 190, '#6FB6E8') + at(0, 0, undergrowth('1150,540,.9')),
    ),
];
