import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Cook a meal for the Word Monster by sounding out the word you hear!';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Preheating the oven...',
    'Preparing the menu...',
    'Scrubbing the pots and pans...',
    'Restocking the inventory...',
    'Setting the table...',
    'Cleaning the cutlery...',
    'Collecting the raw ingredients...',
    'Washing the tablecloths...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    "The Word Monster can't wait to meet you!",
    'The Word Monster is waiting!',
    'The Word Monster is ready!',
    'The Word Monster is starving!',
    'Time to feed the Word Monster!',
    'The kitchen is now open!',
    'Order up!',
    'Time to begin cooking!',
  ],
};

/** For the keyboard and for screen readers. */
export const STOVE_NAME = 'Put it on the stove';
