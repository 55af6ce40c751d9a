import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import { UNDERWATER_LOADED_MSGS, UNDERWATER_LOADING_MSGS } from '../../landscapes/texts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Look at the word, say it, then write it for Zozirezi.';
export const INPUT_TEXT_PROMPT_STR = 'Write';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Searching for Zozirezi...',
    'Calling Zozirezi...',
    'Waking Zozirezi...',
    ...UNDERWATER_LOADING_MSGS,
    "Finding Zozirezi's telescope...",
    "Sharpening Zozirezi's pencils...",
    "Plugging in Zozirezi's microphone...",
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    ...UNDERWATER_LOADED_MSGS,
    'Zozirezi is waiting!',
    'Zozirezi is eager to see you!',
    'Zozirezi is ready!',
  ],
};
