import { spellingOf } from '../../../../spellingOf';
import {
  CLEAR_INPUT_TEXT,
  CORRECT_SWATCH,
  EMPTY_INPUT_SWATCH,
  FOCUS_INPUT_TEXT,
  REGULAR_SWATCH,
  SHOW_WITH_FULL_ALPHA,
  UPDATE_SWATCH,
  UPDATE_TEXT,
  WRONG_SWATCH,
} from '../../../ui';
import { DEFAULT_TAGS as tags } from './typedAnswerStyles';

/** Capitals and blanks at the edges do not matter; everything inside the word does. */
export const isSpeltRight = (answer: string, word: string) => spellingOf(answer) === spellingOf(word);

/** Shows the answer in place of the field. */
export function showAnswer(uiState: Components['uiState'], answer: string) {
  uiState.notify(tags.enteredText, UPDATE_TEXT, answer);
  uiState.notify(tags.enteredText, SHOW_WITH_FULL_ALPHA);
  uiState.hide(tags.checkBtn);
  uiState.hide(tags.inputText);
}

/** Green or red, and the way on. */
export function showMark(uiState: Components['uiState'], isRight: boolean) {
  uiState.show(tags.continueBtn);
  const swatch = isRight ? CORRECT_SWATCH : WRONG_SWATCH;
  for (const tag of [tags.speakerBtn, tags.inputText, tags.inputBacking, tags.enteredText])
    uiState.notify(tag, UPDATE_SWATCH, swatch);
}

/** Makes the field ready for the next word: open for letters at once, or later. */
export function resetTypedAnswer(uiState: Components['uiState'], isOpen: boolean) {
  for (const tag of [tags.speakerBtn, tags.inputText, tags.enteredText, tags.continueBtn])
    uiState.notify(tag, UPDATE_SWATCH, REGULAR_SWATCH);
  uiState.notify(tags.inputBacking, UPDATE_SWATCH, EMPTY_INPUT_SWATCH);
  uiState.notify(tags.inputText, CLEAR_INPUT_TEXT);
  for (const tag of [tags.correctIcon, tags.wrongIcon, tags.feedback, tags.inputCover]) uiState.hide(tag);
  if (!isOpen) return uiState.hide(tags.inputText);
  uiState.hide(tags.enteredText);
  uiState.show(tags.inputText);
  uiState.notify(tags.inputText, FOCUS_INPUT_TEXT);
}

/** At the end of an activity nothing of the field is left. */
export function hideTypedAnswer(uiState: Components['uiState']) {
  for (const tag of Object.values(tags)) uiState.hide(tag);
}
