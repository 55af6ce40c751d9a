import {
  createDispatch,
  createDriver,
  createIntroPopup,
  createListParser,
  createPrompt,
  createVocals,
  distractorsFor,
} from '../../common/activity';
import { ASSETS, REQUIRED_EXTRAS } from '../assets';
import * as constants from '../constants';
import { background } from './background';
import { cloud } from './cloud';
import { correctFeedback } from './correctFeedback';
import { game } from './game';
import { speaker } from './speaker';
import { uiLayout } from './uiLayout';
import { vaveriza } from './vaveriza';
import { vaverizaInteraction } from './vaverizaInteraction';
import { wrongFeedback } from './wrongFeedback';

const listParser = createListParser('smc', {
  requiredExtras: REQUIRED_EXTRAS,
  more(position, words, seed) {
    const names = words.map(({ name }) => name);
    return { altWordsAr: distractorsFor(position, names, seed) };
  },
});

const driver = createDriver('smc', {
  assets: ASSETS,
  needsSchoolFont: true,
  terminateSeconds: constants.TERMINATE_TIMER_DUR,
});

const vocal = createVocals('smc', {
  playlists: { playHeroWord: (questions) => [questions.getCurrentWordAudioKey()] },
  onSpeaker: 'playHeroWord',
});

/** In run order. */
export const systems = [
  game,
  listParser,
  createIntroPopup('smc', constants.INTRO_POPUP),
  driver,
  background,
  cloud,
  uiLayout,
  vaveriza,
  vocal,
  vaverizaInteraction,
  correctFeedback,
  wrongFeedback,
  createPrompt('smc', { seconds: constants.REPLAY_WORD_PROMPT_TIMER, order: 'playHeroWord' }),
  speaker,
  createDispatch('smc'),
];
