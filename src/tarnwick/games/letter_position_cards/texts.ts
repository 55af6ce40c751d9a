import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Spell the word by choosing where each letter belongs!';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Hanging the chandeliers...',
    'Polishing the jewellery...',
    'Placing the jewellery...',
    'Preparing the curtains...',
    'Finding the pearl...',
    'Adding the sparkles...',
  ],
  loadCompleteMsgsAr: LOAD_COMPLETE_MSGS,
};

/** What a screen reader says of a card that lies face down. */
export const placeName = (place: number) => `Letter ${place + 1}`;
