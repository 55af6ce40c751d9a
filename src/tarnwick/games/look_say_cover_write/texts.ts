import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import { UNDERWATER_LOADED_MSGS, UNDERWATER_LOADING_MSGS } from '../../landscapes/texts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Look at the word, say it, then write it.';
export const INPUT_TEXT_PROMPT_STR = 'Write';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: UNDERWATER_LOADING_MSGS,
  loadCompleteMsgsAr: [...LOAD_COMPLETE_MSGS, ...UNDERWATER_LOADED_MSGS],
};
