import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Spell the words you hear to defeat Rocket.';
export const INPUT_TEXT_PROMPT_STR = 'Listen and write';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Heating up the lava...',
    'Refilling the volcano...',
    'Summoning Rocket...',
    'Challenging Rocket...',
    'Calling Rocket...',
    'Carving the statue of the Word Monster...',
    'Building the bridge...',
    'Checking the structural integrity of the bridge...',
    'Testing the bridge...',
    'Hand sewing your clothes...',
    'Dressing your avatar...',
    'Searching for oven mitts...',
    'Testing the fire extinguisher...',
    'Checking the charts for seismic activity...',
    'Toasting marshmallows in the lava...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    "Let's rock!",
    'Enter if you dare!',
    'Rocket is waiting!',
    'Rocket awaits your challenge!',
    'Challenge Rocket if you dare!',
    'Good luck!',
    'Have a blast!',
  ],
};
