// The kitchen in which words are cooked. Behind the letters everything is flat and quiet.
import { at, clip, fill, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, leaf, limb, oval } from '../../drawing/shapes';

const ENAMEL = '#F6D9A0';
const OVEN = '#8A5A48';
const WOOD = '#E7B877';
const FLOOR = '#DDBE93';

/** Flat stripes from the top down, each [height, colour]: such a picture can be stretched sideways. */
const stripes = (list: readonly (readonly [height: number, colour: string])[], width: number) => {
  let y = 0;
  return list
    .map(([height, colour]) => {
      y += height;
      return fill(box(0, y - height, width, height + 0.5), colour);
    })
    .join('');
};

/** The wall is built of books: each brick is one, lying flat. */
export const brick = (width = 104) =>
  fill(box(2, 2, width - 4, 30, 7), C.dusk, 0.06) +
  stroke(box(2, 2, width - 4, 30, 7), C.dusk, 3, 0.15) +
  stroke(`M16 3V31M25 3V31M${width - 18} 3V31`, C.dusk, 3, 0.12);

/** One book is missing, and a bookworm lives in the gap: 64 by 40. */
export const bookworm = () =>
  fill(box(2, 4, 60, 32, 7), mix(C.dusk, C.denim, 0.3), 0.55) +
  clip(
    box(2, -8, 60, 44, 7),
    soft(limb('14,44 22,26 32,16', 10, 12), C.sprout, 4) +
      fill(oval(27, 13, 4.6) + oval(38, 13, 4.6), C.white) +
      fill(oval(28, 14, 2.6) + oval(37, 14, 2.6), C.dusk) +
      stroke('M28 21Q32 25 37 21', C.dusk, 2),
  );

/** The lower wall behind stove and cook: 265 high. */
export const rearWall = (width = 1) =>
  stripes(
    [
      [10, '#FBF0D8'],
      [5, '#D9C6A0'],
      [84, '#CFE3DF'],
      [4, '#B4CFCB'],
      [78, '#CFE3DF'],
      [4, '#B4CFCB'],
      [52, '#CFE3DF'],
      [20, '#A98B68'],
      [8, '#8C6F52'],
    ],
    width,
  );

function boards() {
  const joints = [-1300, -1000, -730, -490, -280, -90, 90, 280, 490, 730, 1000, 1300]
    .map((x) => `M${640 + x * 0.74} 0L${640 + x * 1.1} 205`)
    .join('');
  return (
    fill(box(0, 0, 1280, 205), FLOOR) +
    fill(box(0, 0, 1280, 14), C.dusk, 0.12) +
    stroke(`M0 40H1280M0 98H1280M0 174H1280${joints}`, mix(FLOOR, C.earth, 0.45), 3, 0.6)
  );
}

/** Vegetables of this planet: carrots are pencils. In a 130 by 170 box, standing on its lower edge. */
function basket() {
  const carrot = (x: number, y: number, degrees: number, colour: string) =>
    at(
      x,
      y,
      fill(leaf(0, -52, 42, 15, -24) + leaf(0, -52, 50, 16, 2) + leaf(0, -52, 40, 15, 28), C.leaf) +
        soft(box(-13, -58, 26, 92, 7), colour, 5) +
        fill(box(-3, -56, 6, 80), C.white, 0.22),
      1,
      degrees,
    );
  return (
    fill(oval(72, 160, 60, 10), C.dusk, 0.16) +
    carrot(36, 92, -10, C.orange) +
    carrot(94, 92, 10, C.orange) +
    carrot(64, 82, -2, mix(C.orange, C.gold, 0.5)) +
    soft('M6 88H122L112 152Q110 162 100 162H28Q18 162 16 152Z', '#C48A55', 8) +
    stroke('M12 110H116M15 134H113M38 92L42 160M64 92V160M90 92L86 160', '#9C6A3F', 4, 0.55) +
    soft(box(0, 80, 128, 16, 8), '#D39A62', 4)
  );
}

/** A milk can, but what the cook pours from it is ink: 100 by 170. */
const inkCan = () =>
  fill(oval(56, 160, 50, 10), C.dusk, 0.16) +
  soft('M14 76Q14 58 30 52V34H70V52Q86 58 86 76V150Q86 162 74 162H26Q14 162 14 150Z', '#B9C8DB', 9) +
  soft(box(22, 22, 56, 16, 7), '#9FB0C9', 4) +
  fill('M50 82C58 96 66 104 66 116A16 16 0 0 1 34 116C34 104 42 96 50 82Z', C.denim) +
  fill(oval(44, 116, 4, 7), C.white, 0.5);

/** The whole floor, 1280 by 205, with what stands on it beside the stove; the game has its left, lower and right piece. */
export const floor = () => boards() + at(6, 40, basket(), 0.82) + at(1174, 22, inkCan(), 0.96);

// The stove: a tray for the word, and two shelves on which the cans stand.

const front = [
  [8, mix(ENAMEL, C.dusk, 0.34)],
  [28, ENAMEL],
  [4, mix(ENAMEL, C.white, 0.5)],
  [5, mix(OVEN, C.dusk, 0.24)],
  [76, mix(ENAMEL, OVEN, 0.5)],
  [5, mix(ENAMEL, C.white, 0.5)],
  [46, ENAMEL],
  [5, mix(ENAMEL, C.white, 0.5)],
  [6, mix(OVEN, C.dusk, 0.34)],
  [69, OVEN],
  [4, mix(WOOD, C.white, 0.45)],
  [8, WOOD],
  [5, mix(OVEN, C.dusk, 0.34)],
  [62, OVEN],
  [4, mix(WOOD, C.white, 0.45)],
  [8, WOOD],
  [6, mix(ENAMEL, C.white, 0.5)],
  [31, ENAMEL],
  [16, mix(ENAMEL, C.dusk, 0.45)],
] as const;

/** 396 high. */
export const stoveMiddle = (width = 1) => stripes(front, width);

/** The left end, 46 by 396; the right one is the same, mirrored. */
export const stoveEnd = () =>
  clip(
    'M12 0H49V396H0V12Q0 0 12 0Z',
    stoveMiddle(49) +
      fill(box(0, 8, 28, 372), ENAMEL) +
      fill(box(0, 8, 6, 372), C.white, 0.34) +
      fill(box(24, 40, 4, 86) + box(24, 172, 4, 172), C.dusk, 0.2),
  );

/** The cooking surface, 1030 by 42, with a flame under every place for a pot. */
export const stoveTop = () =>
  fill('M26 4H1004Q1010 4 1013 9L1029 30V36Q1029 42 1022 42H8Q1 42 1 36V30L17 9Q20 4 26 4Z', '#5B5A7C') +
  fill('M1 30H1029V36Q1029 42 1022 42H8Q1 42 1 36Z', '#46446A') +
  stroke('M24 7H1006', C.white, 3, 0.3) +
  [183, 521, 681, 852]
    .map((x) => fill(oval(x, 26, 68, 11), C.orange, 0.5) + fill(oval(x, 26, 58, 8), C.gold, 0.75))
    .join('');
