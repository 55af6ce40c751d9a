// The clouds that carry words. They are white: the game tints them when an answer is marked.
import { at, clip, fill, stroke, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';

/** Both halves are highest at the seam, where they meet, and high enough for tall letters all the way. */
const START = 'M138 54H23C9 54 0 45 0 33C0 22 8 14 19 13C24 5 36 1 48 2C58 2 66 4 72 8C88 3 112 0 138 0V54Z';
const END =
  'M0 54H115C129 54 138 45 138 34C138 23 130 15 119 14C114 6 103 2 92 3C82 3 74 5 68 8C52 3 26 0 0 0Z';

/** White, with a breath of grey below. */
const puffed = (half: string) => fill(half, '#d5e0ee') + clip(half, at(0, -6, fill(half, C.white)));

export const startCloud = () => puffed(START);
export const endCloud = () => puffed(END);
export const wholeCloud = () => startCloud() + at(138, 0, endCloud());

/** The empty places for the two halves: dots that want to be joined, 146 by 65. */
const place = (half: string) =>
  at(
    4,
    4,
    fill(half, C.white, 0.1) +
      stroke(half, '#bfe0f5', 4, 0.95).replace('/>', ' stroke-dasharray="0.1 9.5"/>'),
  );
export const startPlace = () => place(START);
export const endPlace = () => place(END);

const SCHOOL = 'ABeeZee';
const word = (x: number, letters: string, anchor: 'start' | 'middle' | 'end') =>
  text(x, 42, letters, 40, '#000000', { font: SCHOOL, anchor });

/** The same with their letters, as the game writes them. */
export const startCard = (letters: string) => startCloud() + word(135, letters, 'end');
export const endCard = (letters: string) => endCloud() + word(3, letters, 'start');
export const wholeWord = (letters: string) => wholeCloud() + word(138, letters, 'middle');
