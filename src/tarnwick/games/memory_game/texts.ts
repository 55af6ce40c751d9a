import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Choose a card then find the one that matches it.';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Weighing the anchor...',
    'Hoisting the sails...',
    'Filling the barrels with drinkable water...',
    'Scrubbing the deck...',
    'Raising the flags...',
    'Completing the nautical safety briefing...',
    'Packing adequate life jackets...',
    'Inspecting the flares...',
    "Updating the ship's registration paperwork...",
    'Fluffing the clouds...',
    'Checking the weather...',
    'Shuffling the cards...',
    'Feeding the seagulls...',
    'Checking the lifeboats...',
    "Sweeping the crow's nest...",
  ],
  loadCompleteMsgsAr: [...LOAD_COMPLETE_MSGS, 'Ahoy!', 'Welcome aboard!', 'Time to set sail!'],
};

/** What a screen reader says of a card that lies face down. */
export const cardName = (row: number, column: number) => `Row ${row + 1}, card ${column + 1}`;
