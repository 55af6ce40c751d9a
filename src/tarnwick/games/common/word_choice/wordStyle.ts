import type { TextStyle } from '../../../core/render/textStyle';

type Card = { width: number; height: number; fontSize: number };

/** Plain black letters in the middle of a card. A little space keeps those apart that would melt into one, as in "fi". */
export const wordStyle = ({ width, height, fontSize }: Card): Partial<TextStyle> => ({
  fontSize,
  letterSpacing: fontSize / 25,
  textColour: '#000000',
  alignH: 'center',
  alignV: 'center',
  trim: false, // all on one line of writing, whatever their letters
  maxWidth: width,
  maxHeight: height,
});
