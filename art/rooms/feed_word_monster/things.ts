// What lies and hangs round the table at which the Word Monster is fed. The game tints all of it: white to light grey.
import { at, clip, fill, shape, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { box, limb, oval, pebble } from '../../drawing/shapes';

const WIDTH = 1024;
/** The cloth reaches down to the lower edge of the narrowest stage. */
const HEIGHT = 330;
const STEP = 128;

const spoon = () => fill(pebble(0, -34, 26, 38, 0.5) + limb('0,0 0,44', 4, 6), C.white);
const fork = () =>
  fill(
    box(-12, -34, 6, 26, 3) + box(-3, -34, 6, 26, 3) + box(6, -34, 6, 26, 3) + box(-12, -14, 24, 14, 7),
    C.white,
  ) + fill(limb('0,-4 0,44', 4, 6), C.white);

/** One tone darker than the wallpaper's white: for the little that has to be seen in it. */
const DETAIL = '#e4e4e4';
const SHELL = 'M-25 4L-15 -7L-5 4L5 -7L15 4L25 -7V8C25 27 13 36 0 36S-25 27 -25 8Z';
const eyes = (y: number) => fill(oval(-9, y, 4, 5) + oval(9, y, 4, 5), DETAIL);
const crest = (y: number) =>
  fill([-6, 0, 6].map((x) => box(x - 2, y - 13, 4, 15, 2)).join('') + box(-8, y - 3, 16, 7, 3), C.white);
const beak = (y: number) => fill(`M-6 ${y}H6L0 ${y + 9}Z`, DETAIL);

/** How a Word Monster begins: an egg, a crack, a look at the world, a napkin. */
const HATCHING = [
  () => fill(pebble(0, -34, 52, 70, 0.6), C.white),
  () => fill(pebble(0, -34, 52, 70, 0.6), C.white) + stroke('M-24 4L-15 -7L-5 4L5 -7L15 4L24 -7', DETAIL, 4),
  () =>
    fill(pebble(0, -42, 46, 60, 0.6), C.white) +
    eyes(-24) +
    beak(-18) +
    crest(-42) +
    fill(SHELL, C.white) +
    stroke('M-25 4L-15 -7L-5 4L5 -7L15 4L25 -7', DETAIL, 4),
  () =>
    fill(`${pebble(0, -30, 56, 66, 0.66, 0.84)}${limb('-26,4 -36,18', 7)}${limb('26,4 36,18', 7)}`, C.white) +
    eyes(-12) +
    beak(-7) +
    crest(-30) +
    stroke('M-27 8Q0 18 27 8M-13 12V28H13V12', DETAIL, 3.5),
];

/** Wallpaper: under the gables of a zigzag hang spoons and forks and, where the guest hides nothing, how it hatched. 1024 by 168. */
export function zigzag() {
  const turns = WIDTH / STEP;
  const line = Array.from({ length: turns + 2 }, (_, i) => `L${(i - 0.5) * STEP} 22L${i * STEP} 84`).join('');
  const [egg, crack, chick, child] = HATCHING;
  const things = [egg, crack, spoon, fork, spoon, fork, chick, child].map((draw, i) =>
    at((i + 0.5) * STEP, 114, draw?.() ?? '', 0.96),
  );
  return stroke(`M${-STEP} 84${line}`, C.white, 22) + things.join('');
}

/** Something that lies on the cloth, lighter than it, over its own shadow. */
const laid = (x: number, d: string) =>
  at(x + 4, 150, fill(d, '#000', 0.16), 1) + at(x, 144, fill(d, C.white), 1);

/** The tablecloth, from its far edge down, laid for a meal of words: 1024 by 264. */
export function tabletop() {
  const check = 64;
  const columns = Array.from({ length: WIDTH / check / 2 }, (_, i) =>
    box((i * 2 + 0.5) * check, 0, check, HEIGHT),
  );
  const rows = [0, 1, 2].map((i) => box(0, 30 + i * check * 2, WIDTH, check));
  const bigFork =
    [-24, -8, 8, 24].map((x) => box(x - 5, -92, 10, 66, 5)).join('') +
    'M-29 -40H29V-26C29 0 12 8 10 18L12 98A12 12 0 0 1 -12 98L-10 18C-12 8 -29 0 -29 -26Z';
  const bigSpoon = `${pebble(0, -94, 58, 92, 0.46)}M-9 -10H9L12 98A12 12 0 0 1 -12 98Z`;
  return clip(
    box(0, 0, WIDTH, HEIGHT),
    fill(box(0, 0, WIDTH, HEIGHT), '#f3f3f3') +
      fill(columns.join(''), '#000', 0.035) +
      fill(rows.join(''), '#000', 0.035) +
      laid(104, bigFork) +
      laid(WIDTH - 104, bigSpoon) +
      fill(oval(WIDTH / 2 + 8, 10, 236, 30), C.dusk, 0.18) + // the guest's shadow
      fill(box(0, 0, WIDTH, 8), C.white) +
      fill(box(0, 8, WIDTH, 3), '#000', 0.1),
  );
}

/** A word to eat: 300 by 105. */
export const card = () =>
  fill(box(0, 0, 300, 105, 20), C.dusk, 0.18) +
  shape(box(3, 3, 294, 95, 18), C.white, 7, { line: 6, lit: 0, shade: 0.13 });

/** A piece of the thought in which the heard word stands: many overlap, so it is plain. 189 by 189. */
export const bubble = () => fill(oval(94.5, 94.5, 94.5), C.white);
