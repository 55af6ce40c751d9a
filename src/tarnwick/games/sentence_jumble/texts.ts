import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Listen to the sentence then build it.';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Loading...',
    'Aligning the horizon...',
    'Waking the birds...',
    'Fluffing the clouds...',
    'Securing the hidey-hole...',
    'Housing the tree moles...',
    'Lighting the Glow Looms...',
    'Positioning the Firepot tree...',
    'Placing some bushes...',
    'Pruning the leaves...',
    'Growing the trees...',
    'Soothing the plants...',
    'Spotting the eagles...',
    'Pouring out desert sand...',
    'Balancing the rocks...',
    'Painting the cliffs...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    'Can you make this sentence?',
    'Time to make some sentences!',
    'Ready to make sentences?',
  ],
};
