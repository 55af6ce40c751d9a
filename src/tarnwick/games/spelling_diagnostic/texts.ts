import { LOAD_COMPLETE_MSGS } from '../../common/commonGameTexts';
import {
  LAVA_LOADED_MSGS,
  LAVA_LOADING_MSGS,
  UNDERWATER_LOADED_MSGS,
  UNDERWATER_LOADING_MSGS,
} from '../../landscapes/texts';
import type { PreloaderMessages } from '../common/activity';

export const INSTRUCTION = 'Spell the words you hear.';
export const PAUSE_MENU_INSTR = "You're so close! Don't quit now, we're almost there!";
export const INPUT_TEXT_PROMPT_STR = 'Listen and write';

export const LAVA_PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: LAVA_LOADING_MSGS,
  loadCompleteMsgsAr: [...LOAD_COMPLETE_MSGS, ...LAVA_LOADED_MSGS],
};

export const UNDERWATER_PRELOADER_MSGS: PreloaderMessages = {
  loadingMsgsAr: UNDERWATER_LOADING_MSGS,
  loadCompleteMsgsAr: [
    "Let's do this!",
    "Let's play!",
    "Let's go!",
    'Ready to play?',
    'Ready to begin?',
    'Ready to start?',
    'Time to play!',
    'Time to begin!',
    'Ready when you are!',
    ...UNDERWATER_LOADED_MSGS,
  ],
};

export const LOAD_QUESTIONS_HEADER = 'Loading...';
export const LOAD_QUESTIONS_BODY_MSGS = [
  'Never give up! We believe in you.',
  "We're counting on you. Keep moving forward!",
  'Finding your next word...',
  'Keep going!',
  'Keep it up!',
  "Try your best, even if you don't know the answer!",
  'Here comes your next word. Get ready!',
  'New word incoming...',
  'Get ready for your next word...',
  'Getting your next word. Good luck!',
  'Another word is coming right up!',
  'Keep giving it your best shot!',
  'Always try your best and you will go far!',
  'Your answers will help shape your Journey. Good luck!',
  'Finding another word for you...',
  'Hang in there!',
  'You can do this!',
  "You've got this!",
];
