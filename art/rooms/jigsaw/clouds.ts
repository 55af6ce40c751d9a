// The clouds that carry words. They are white: the game tints them when an answer is marked.
import { at, clip, fill, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, oval, star } from '../../drawing/shapes';

/** Of one half; (0, 0) is its corner, and the seam runs along its straight side. */
export const HALF = { width: 184, height: 72 };
/** Beyond the corner: the line round the cloud, and the star that holds it together. */
export const EDGE = { x: 4, y: 18, below: 4 };

const { width } = HALF;
const LINE = '#6F97C4';

/** Both halves are highest at the seam, where they meet, and high enough for tall letters all the way. */
const START =
  'M177 72H29C12 72 0 60 0 45C0 31 10 21 24 20C30 8 46 2 62 3C74 4 84 8 91 13C112 4 146 0 177 0Q184 0 184 7V65Q184 72 177 72Z';
const END =
  'M7 72H154C172 72 184 60 184 45C184 30 173 20 158 19C151 8 136 2 121 4C110 5 101 9 94 14C72 4 38 0 7 0Q0 0 0 7V65Q0 72 7 72Z';
const WHOLE =
  'M29 72H338C356 72 368 60 368 45C368 30 357 20 342 19C335 8 320 2 305 4C294 5 285 9 278 14C256 4 222 0 184 0C146 0 112 4 91 13C84 8 74 4 62 3C46 2 30 8 24 20C10 21 0 31 0 45C0 60 12 72 29 72Z';

/** White, with a breath of blue below. */
const puffed = (cloud: string) =>
  stroke(cloud, LINE, 6) + fill(cloud, '#CFDFF0') + clip(cloud, at(0, -7, fill(cloud, C.white)));

/** Each half has half of the star, on the seam. */
const button = (x: number) =>
  stroke(star(x, -2, 12, 5, 0.55), mix(C.gold, C.dusk, 0.62), 5) + fill(star(x, -2, 12, 5, 0.55), C.gold);

/** One eye and a cheek at the outer end: two halves make a face, and the letters have the rest. */
const face = (x: number, isGlad = false) =>
  stroke(isGlad ? `M${x - 9} 47Q${x} 36 ${x + 9} 47` : `M${x - 9} 42Q${x} 50 ${x + 9} 42`, '#93B2D3', 4) +
  fill(oval(x, 56, 8, 4.5), '#F7B9B4', 0.75);
const FACE = 31;

/** The halves sleep; what has been joined is glad. */
export const startCloud = () => puffed(START) + face(FACE) + clip(box(0, -20, width, 60), button(width));
export const endCloud = () => puffed(END) + face(width - FACE) + clip(box(0, -20, width, 60), button(0));
export const wholeCloud = () =>
  puffed(WHOLE) + face(FACE, true) + face(2 * width - FACE, true) + button(width);

/** The empty places for the two halves: dots that want to be joined. */
const place = (half: string) =>
  fill(half, C.white, 0.12) + stroke(half, '#cfe8f8', 5, 0.95).replace('/>', ' stroke-dasharray="0.1 11"/>');
export const startPlace = () => place(START);
export const endPlace = () => place(END);
/** Where a whole word will rest: fainter, for nothing is to be put there by hand. */
export const wordPlace = () =>
  fill(WHOLE, C.white, 0.05) + stroke(WHOLE, '#cfe8f8', 4, 0.4).replace('/>', ' stroke-dasharray="0.1 11"/>');
