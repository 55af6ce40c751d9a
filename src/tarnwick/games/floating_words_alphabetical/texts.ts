import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Choose each word in alphabetical order.';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: ['Inflating the clouds...', 'Packing the parachutes...', 'Preparing the parachutes...'],
  loadCompleteMsgsAr: [...LOAD_COMPLETE_MSGS, 'Going up!', "Don't look down!", 'Hold tight!'],
};
