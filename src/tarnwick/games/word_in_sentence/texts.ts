import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Help the Vaveriza place the word in the sentence.';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Sorting the cards...',
    'Searching for Vaverizas...',
    'Fetching Vaverizas...',
    'Digging Vaveriza holes...',
    'Fluffing the clouds...',
    'Painting the hills...',
    'Growing the grass...',
    'Checking the weather...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    "The Vaverizas can't wait to meet you!",
    'The Vaverizas are ready to begin!',
    "The Vaverizas can't wait to begin!",
    'The Vaverizas are ready to play!',
  ],
};
