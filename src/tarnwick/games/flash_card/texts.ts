import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Look at the word, say it, then write it for Zozirezi.';
export const INPUT_TEXT_PROMPT_STR = 'Write';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Searching for Zozirezi...',
    'Calling Zozirezi...',
    'Waking Zozirezi...',
    'Scuttling the pirate ship...',
    'Planting the coral...',
    'Pouring water into the ocean...',
    "Finding Zozirezi's telescope...",
    "Sharpening Zozirezi's pencils...",
    "Plugging in Zozirezi's microphone...",
    'Testing the water temperature...',
    'Refilling oxygen tanks...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    "Let's dive in!",
    'Take a deep breath!',
    'Hold your nose!',
    "Jump in, the water's great!",
    'Zozirezi is waiting!',
    'Zozirezi is eager to see you!',
    'Zozirezi is ready!',
  ],
};
