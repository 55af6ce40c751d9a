import { SCHOOL_FONT_AR } from '../../core/assets/fonts';
import { type FontSizeRules, fontSizeFor } from '../common/fontSize';
import { ROUND_ITS_PLACE } from '../common/parts';

const FONT_SIZES: FontSizeRules = [
  [2, 105],
  [Number.POSITIVE_INFINITY, 75],
];

/** Of a sound, on the sign and on the house. */
export const lettersStyle = (letters: string) => ({
  ...ROUND_ITS_PLACE,
  fontFamily: SCHOOL_FONT_AR,
  fontSize: fontSizeFor([letters], FONT_SIZES),
  textColour: '#062c45',
  trim: false,
});
