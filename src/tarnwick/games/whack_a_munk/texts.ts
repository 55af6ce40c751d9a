import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Select the Vaverizas holding a card that matches the sound you hear.';

export const GAME_OVER = 'Game Over!';
export const GAME_COMPLETE = 'Game Complete!';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Sorting the cards...',
    'Rounding up some Vaverizas...',
    'Searching for Vaverizas...',
    'Fetching some Vaverizas...',
    'Digging Vaveriza holes...',
    'Planting trees...',
    'Mapping the forest...',
    'Growing the grass...',
    'Checking the weather...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    'The Vaverizas are ready to begin!',
    "The Vaverizas can't wait to begin!",
    "The Vaverizas can't wait to meet you!",
    'The Vaverizas are ready to play!',
  ],
};
