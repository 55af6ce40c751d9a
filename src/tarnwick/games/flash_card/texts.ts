import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Look at the word, say it, then write it for the octopus.';
export const INPUT_TEXT_PROMPT_STR = 'Write';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Searching for the octopus...',
    'Calling the octopus...',
    'Waking the octopus...',
    'Scuttling the pirate ship...',
    'Planting the coral...',
    'Pouring water into the ocean...',
    "Finding the octopus's telescope...",
    "Sharpening the octopus's pencils...",
    "Plugging in the octopus's microphone...",
    'Testing the water temperature...',
    'Refilling oxygen tanks...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    "Let's dive in!",
    'Take a deep breath!',
    'Hold your nose!',
    "Jump in, the water's great!",
    'The octopus is waiting!',
    'The octopus is eager to see you!',
    'The octopus is ready!',
  ],
};
