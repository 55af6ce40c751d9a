import { createPartsOf, ROUND_ITS_PLACE } from '../../common/parts';
import { fitStyle } from '../../common/textEstimator';
import { SCHOOL_FONT_AR } from '../../core/assets/fonts';
import type { Context } from '../../core/context';
import { getHTMLTextYOffset } from '../../student';
import { type FontSizeRules, fontSizeFor } from '../common/fontSize';

const FONT_SIZES: FontSizeRules = [
  [2, 105],
  [Number.POSITIVE_INFINITY, 75],
];
const WIDEST = 120; // so that there is room for them to swell
const STYLE = {
  ...ROUND_ITS_PLACE,
  fontFamily: SCHOOL_FONT_AR,
  textColour: '#062c45',
  trim: false,
} as const;
/** All that the school fonts say where it stands. */
const KNOWN = /^[\w'-]*$/;

type Place = { x: number; y: number; layer: number; scale?: number };

/** The letters of a sound in the child's handwriting, in the middle of their board whether they reach up or down. */
export function writeLetters(context: Context, board: string, text: string, { y, ...place }: Place) {
  const camera = context.engine.getSingleton('camera');
  const asWished = { ...STYLE, fontSize: fontSizeFor([text], FONT_SIZES) };
  const style = fitStyle(context, text, asWished, WIDEST, camera);
  const { schoolFont } = context.engine.getSingleton('studentData').state;
  const shift = KNOWN.test(text) ? getHTMLTextYOffset(text, style, schoolFont) : 0;
  return createPartsOf(context, board).text('letters', { text, style, y: y + shift, ...place });
}
