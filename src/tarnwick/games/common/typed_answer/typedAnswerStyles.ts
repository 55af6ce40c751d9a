import { CHECK_BTN_STR } from '../../../common/commonGameTexts';
import { LATO_AR, ROBOTO_AR } from '../../../core/assets/fonts';
import {
  CHECK_BTN,
  CONTINUE_BTN,
  CORRECT_ICON,
  CORRECT_SWATCH,
  EMPTY_INPUT_SWATCH,
  ENTERED_TEXT,
  FEEDBACK,
  INPUT_BACKING,
  INPUT_COVER,
  INPUT_TEXT,
  INPUT_TEXT_CHECK_ICON_CUTOUT,
  INPUT_TEXT_CONTINUE_ICON,
  INPUT_TEXT_CORRECT_ICON,
  INPUT_TEXT_SPEAKER_ICON,
  INPUT_TEXT_WRONG_ICON,
  inputCover,
  REGULAR_SWATCH,
  SPEAKER_BTN,
  WRONG_ICON,
  WRONG_SWATCH,
} from '../../../ui';

/** A key with an empty tag leaves its widget out. */
export const DEFAULT_TAGS = {
  inputText: INPUT_TEXT,
  inputBacking: INPUT_BACKING,
  enteredText: ENTERED_TEXT,
  speakerBtn: SPEAKER_BTN,
  checkBtn: CHECK_BTN,
  correctIcon: CORRECT_ICON,
  wrongIcon: WRONG_ICON,
  feedback: FEEDBACK,
  inputCover: INPUT_COVER,
  continueBtn: CONTINUE_BTN,
};
export type BundleTags = { [Key in keyof typeof DEFAULT_TAGS]?: string | null };

export const INPUT_TEXT_STYLE = {
  x: 0,
  y: 0,
  width: 545,
  height: 86,
  textStyle: { fontSize: 31, fontFamily: LATO_AR, fontWeight: 'bold', alignH: 'center', maxChars: 35 },
  showInputText: true,
  showDynamicText: false,
  invertedColours: true,
} as const;

/** What the pieces of the bundle add to the style of the field: the word is the largest thing to read. */
export const BUNDLE_TEXT_STYLE = { maxChars: 20, alignH: 'left', fontSize: 50 } as const;
export const BUNDLE_STYLE = { textX: 17, textY: 0, swatch: EMPTY_INPUT_SWATCH };

export const FEEDBACK_STYLE = {
  deltaW: 105,
  textStyle: { fontSize: 44, alignH: 'left', alignV: 'top', trim: false, shrinkToFit: true },
  visible: false,
  pokeY: 56,
} as const;
export const SPEAKER_BTN_STYLE = { icon: INPUT_TEXT_SPEAKER_ICON };
export const CHECK_BTN_STYLE = {
  icon: INPUT_TEXT_CHECK_ICON_CUTOUT,
  requiresStroke: false,
  requiresLeftEnd: false,
  text: CHECK_BTN_STR,
  textStyle: { fontSize: 31, fontFamily: ROBOTO_AR, fontWeight: '400', alignH: 'left' },
  width: 158,
  iconX: 6,
  textX: 50,
} as const;
export const CONTINUE_BTN_STYLE = { icon: INPUT_TEXT_CONTINUE_ICON, visible: false };
export const CORRECT_ICON_STYLE = {
  icon: INPUT_TEXT_CORRECT_ICON,
  visible: false,
  swatch: CORRECT_SWATCH,
};
export const WRONG_ICON_STYLE = { icon: INPUT_TEXT_WRONG_ICON, visible: false, swatch: WRONG_SWATCH };
export const INPUT_COVER_STYLE = { icon: inputCover, visible: false, swatch: REGULAR_SWATCH };
