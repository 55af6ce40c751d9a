export const BACK_BTN = 'Back';
