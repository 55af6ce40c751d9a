import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Feed the Word Monster the word you hear.';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Searching for the Word Monster...',
    'Fetching the Word Monster...',
    'Waking the Word Monster...',
    'The Word Monster fell asleep again...',
    'Thinking of some words...',
    'Unjumbling the dictionary...',
    'Preparing delicious words for the Word Monster...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    'Good luck!',
    "The Word Monster can't wait to meet you!",
    'The Word Monster is waiting!',
    'The Word Monster is ready!',
    'The Word Monster is starving!',
    'Time to feed the Word Monster!',
  ],
};
