export const OPEN_BTN_STR = 'Open Chest';
export const CLOSE_BTN_STR = 'Close';
export const MY_AVATAR_BTN_STR = 'My Avatar';
export const EMPTY_CHEST_TEXT_STR = 'You need a higher score to unlock rewards. \nBetter luck next time!';
