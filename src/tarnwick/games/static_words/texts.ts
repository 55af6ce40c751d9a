import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Select the crab holding the word you hear.';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Positioning every single grain of sand...',
    'Cooling the water...',
    'Rounding up the crabs...',
    'Feeding the crabs...',
    'Building a sandcastle...',
    'Checking the tide...',
    'Applying sunscreen...',
    'Creating the cards...',
    'Shooing away the seagulls...',
    'Moving the rocks...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    'The crabs are ready to begin!',
    "The crabs can't wait to begin!",
  ],
};
