import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Choose each word in alphabetical order.';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Loading...',
    'Installing snow shoes...',
    'Illuminating the cave...',
    'Huddling for warmth...',
    'Shuffling the cards...',
    'Choosing the words...',
    'Dialling up the weather...',
    'Fluffing the clouds...',
    'Misting the mountains...',
    'Dropping the temperature...',
    'Making snow angels...',
    'Stockpiling snowballs...',
    'Duplicating snowflakes...',
    'Grabbing a jacket...',
  ],
  loadCompleteMsgsAr: [...LOAD_COMPLETE_MSGS, 'Time to sort some words!', 'Arrange those words!'],
};
