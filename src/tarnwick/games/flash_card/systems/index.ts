import {
  createDispatch,
  createDriver,
  createIntroPopup,
  createListParser,
  createPrompt,
  createVocals,
  wordAndSentence,
} from '../../common/activity';
import { createCorrectFeedback, createUserInput, createWrongFeedback } from '../../common/typed_answer';
import { ASSETS, REQUIRED_EXTRAS } from '../assets';
import * as constants from '../constants';
import { character } from './character';
import { game } from './game';
import { stepLabel } from './stepLabel';
import { uiLayout } from './uiLayout';

const listParser = createListParser('fc', { requiredExtras: REQUIRED_EXTRAS, needsSentences: true });
const introPopup = createIntroPopup('fc', constants.INTRO_POPUP);

const vocal = createVocals('fc', {
  playlists: {
    hearWord: (questions) => [questions.getCurrentWordAudioKey()],
    hearWordAndSentence: wordAndSentence,
  },
  onSpeaker: 'hearWordAndSentence',
});

const prompt = createPrompt('fc', { seconds: constants.PROMPT_TIMER_DUR, order: 'hearWordAndSentence' });

const driver = createDriver('fc', {
  assets: ASSETS,
  waits: {
    look: { seconds: constants.MIN_LOOK_DUR, next: 'say' },
    say: { seconds: constants.MIN_SAY_DUR, untilHeard: true, next: 'cover' },
    cover: { seconds: constants.MIN_COVER_DUR, next: 'write' },
  },
  terminateSeconds: constants.TERMINATE_TIMER_DUR,
});

/** In run order. */
export const systems = [
  game,
  listParser,
  introPopup,
  character,
  stepLabel,
  createUserInput('fc'),
  uiLayout,
  createCorrectFeedback('fc'),
  createWrongFeedback('fc'),
  vocal,
  prompt,
  driver,
  createDispatch('fc'),
];
