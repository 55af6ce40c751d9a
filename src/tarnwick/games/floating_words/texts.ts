import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Pop the bubble of the word you hear.';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Pouring water into the ocean...',
    'Scuttling the pirate ship...',
    'Planting the coral...',
    'Testing the water temperature...',
    'Refilling oxygen tanks...',
    'Inflating the bubbles...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    "Let's dive in!",
    'Take a deep breath!',
    'Hold your nose!',
    "Jump in, the water's great!",
  ],
};
