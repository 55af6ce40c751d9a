import {
  createDispatch,
  createDriver,
  createIntroPopup,
  createListParser,
  createPrompt,
  createVocals,
} from '../../common/activity';
import { createCorrectFeedback, createWrongFeedback } from '../../common/typed_answer';
import { ASSETS, KEY_AS_IN, REQUIRED_EXTRAS } from '../assets';
import * as constants from '../constants';
import { character } from './character';
import { game } from './game';
import { stepLabel } from './stepLabel';
import { uiLayout } from './uiLayout';
import { userInput } from './userInput';

const listParser = createListParser('fc', { requiredExtras: REQUIRED_EXTRAS, needsSentences: true });
const introPopup = createIntroPopup('fc', constants.INTRO_POPUP);

const vocal = createVocals('fc', {
  playlists: {
    hearWord: (questions) => [questions.getCurrentWordAudioKey()],
    hearWordAndSentence(questions) {
      const sentence = questions.getCurrentSentenceAudioKeys();
      return [questions.getCurrentWordAudioKey(), ...(sentence.length > 0 ? [KEY_AS_IN, ...sentence] : [])];
    },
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
  userInput,
  uiLayout,
  createCorrectFeedback('fc'),
  createWrongFeedback('fc'),
  vocal,
  prompt,
  driver,
  createDispatch('fc'),
];
