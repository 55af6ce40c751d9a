import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import { LAVA_LOADED_MSGS, LAVA_LOADING_MSGS } from '../../landscapes/texts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Spell the words you hear to defeat Rocket.';
export const INPUT_TEXT_PROMPT_STR = 'Listen and write';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    ...LAVA_LOADING_MSGS,
    'Summoning Rocket...',
    'Challenging Rocket...',
    'Calling Rocket...',
    'Hand sewing your clothes...',
    'Dressing your avatar...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    ...LAVA_LOADED_MSGS,
    'Rocket is waiting!',
    'Rocket awaits your challenge!',
    'Challenge Rocket if you dare!',
  ],
};
