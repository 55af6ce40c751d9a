import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Feed the Word Monster the word you hear.';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Searching for Dodo Vidured...',
    'Fetching Dodo Vidured...',
    'Waking Dodo Vidured...',
    'Dodo Vidured fell asleep again...',
    'Thinking of some words...',
    'Unjumbling the dictionary...',
    'Preparing delicious words for Dodo Vidured...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    'Good luck!',
    "Dodo Vidured can't wait to meet you!",
    'Dodo Vidured is waiting!',
    'Dodo Vidured is ready!',
    'Dodo Vidured is starving!',
    'Time to feed the Word Monster!',
  ],
};
