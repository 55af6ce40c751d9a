import { fill, stroke } from '../drawing/paint';
import { box, oval } from '../drawing/shapes';
import type { Art } from '../making/asset';
import { picture, sheet } from '../making/sheet';

const WHITE = '#fff'; // the kit tints every piece

/** Shows part of a drawing that is wider than the piece; `from` is where the piece begins. */
const piece = (width: number, height: number, draw: () => string, from = 0) =>
  picture(width, height, draw, [from, 0]);

const banner = () => fill(box(0, 0, 40, 73, 9), WHITE);
const bannerRim = () => fill(box(0, 0, 40, 85, 15), WHITE);
const disc = (r: number) => () => fill(oval(r, r, r), WHITE);
const ring = () => stroke(oval(38, 38, 36), WHITE, 4);
const corner = () => fill(oval(5, 5, 5), WHITE);

export default {
  ombrel_theme: sheet(
    {
      'feedbackLeft.png': piece(9, 73, banner),
      'feedbackRight.png': piece(9, 73, banner, 31),
      'feedbackStrokeLeft.png': piece(15, 85, bannerRim),
      'feedbackStrokeRight.png': piece(15, 85, bannerRim, 25),
      'inputCover.png': picture(125, 35, () => fill(box(0, 0, 125, 35, 17.5), WHITE)),
      'inputLeft.png': piece(43, 86, disc(43)),
      'inputRight.png': piece(43, 86, disc(43), 43),
      'inputStrokeLeft.png': piece(38, 76, ring),
      'inputStrokeMiddle.png': picture(1, 76, () => stroke('M-9 2H9M-9 74H9', WHITE, 4)),
      'inputStrokeRight.png': piece(38, 76, ring, 38),
      'progressLeft.png': piece(38, 76, disc(38)),
      'progressRight.png': piece(38, 76, disc(38), 38),
      'roundedRectTopLeft.png': picture(5, 5, corner),
      'roundedRectTopRight.png': picture(5, 5, corner, [5, 0]),
      'roundedRectBottomLeft.png': picture(5, 5, corner, [0, 5]),
      'roundedRectBottomRight.png': picture(5, 5, corner, [5, 5]),
    },
    { density: 2, lossless: true },
  ),
} satisfies Art;
