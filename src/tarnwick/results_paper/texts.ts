export const RETRY_BTN_STR = 'Retry';
export const COLLECTIONS_BTN_STR = 'Collections';
export const CONTINUE_BTN_STR = 'Continue';
