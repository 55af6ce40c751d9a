// The widgets of a typed answer.
export const SPEAKER_BTN = 'speakerBtn';
export const CHECK_BTN = 'checkBtn';
export const CONTINUE_BTN = 'continueBtn';
export const SKIP_BTN = 'skipBtn';
export const CLEAR_BTN = 'clearBtn';
export const INPUT_TEXT = 'inputText';
export const ENTERED_TEXT = 'enteredText';
export const INPUT_BACKING = 'inputBacking';
export const CORRECT_ICON = 'correctIcon';
export const WRONG_ICON = 'wrongIcon';
export const FEEDBACK = 'feedback';
export const INPUT_COVER = 'inputCover';
