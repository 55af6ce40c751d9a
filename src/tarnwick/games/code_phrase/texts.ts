import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION =
  'Infiltrate the enemy base by correctly writing the phrase you hear. Capitals and full stops count.';
export const INPUT_TEXT_PROMPT_STR = 'Write the code phrase here';

export const PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: [
    'Recruiting agents...',
    'Calibrating scanners...',
    'Locking in the frequency...',
    'Entering stealth mode...',
    'Fueling the van...',
    'Locating underground lair...',
    'Fabricating legend...',
    'Gathering intelligence...',
    'Decrypting codes...',
    'Surveilling belligerents...',
    'Selecting trench coat...',
  ],
  loadCompleteMsgsAr: [
    ...LOAD_COMPLETE_MSGS,
    'Time to crack some codes!',
    "It's up to you to save the world!",
    'The evil overlord awaits!',
    'How far can you get?',
    "Don't get caught!",
  ],
};
