import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Drag the stones to build the words you hear.';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Carving the statues...',
    'Planting the bushes...',
    'Turning on the waterfall...',
    'Filling the stream...',
    'Recycling the water...',
    'Building the barrels...',
    'Crafting the crates...',
  ],
  loadCompleteMsgsAr: [...LOAD_COMPLETE_MSGS, 'Have fun!'],
};
