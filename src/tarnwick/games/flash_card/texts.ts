import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import { UNDERWATER_LOADED_MSGS, UNDERWATER_LOADING_MSGS } from '../../landscapes/texts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Look at the word, say it, then write it for the octopus.';
export const INPUT_TEXT_PROMPT_STR = 'Write';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Searching for the octopus...',
    'Calling the octopus...',
    'Waking the octopus...',
    ...UNDERWATER_LOADING_MSGS,
    "Finding the octopus's telescope...",
    "Sharpening the octopus's pencils...",
    "Plugging in the octopus's microphone...",
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    ...UNDERWATER_LOADED_MSGS,
    'The octopus is waiting!',
    'The octopus is eager to see you!',
    'The octopus is ready!',
  ],
};
