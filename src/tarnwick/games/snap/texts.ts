import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Find the Vaveriza with the same word!';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Sorting the cards...',
    'Searching for Vaverizas...',
    'Rounding up some Vaverizas...',
    'Fetching some Vaverizas...',
    'Digging the Vaveriza holes...',
    'Growing the grass...',
    'Checking the weather...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    'The Vaverizas are ready to begin!',
    "The Vaverizas can't wait to begin!",
  ],
};
