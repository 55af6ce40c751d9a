import { defineComponent, defineTag, type Instance, type Tag } from '../../core/declare';
import type { WhackQuestion } from '../../student/activityProps';
import {
  currentQuestion,
  defineGameState,
  defineQuestionList,
  orders,
  type Question,
} from '../common/activity';
import { openingState } from '../common/opening';
import { drawCard, luckAtStart, REQUIRED_CORRECT } from './rules';

const wamGameState = defineGameState('wamGameState', {
  ...openingState,
  globalState: orders(
    'setupNextQuestion',
    'showIntroPopup',
    'showExpectedAnswer',
    'startQuestion',
    'levelComplete',
    'exit',
    'outOfLives',
    'gameOver',
  ),
  hasShownIntroPopup: false,
  backgroundState: orders('setupNextQuestion'),
  feedbackState: orders('showExpectedAnswer'),
  spawnState: orders('spawnVaverizas', 'sendHome'),
  lifeCounterState: orders('init', 'gameOver'),
  resultsState: orders('show'),
  vocalState: orders(
    'hearDetailedPhoneme',
    'hearCorrectAnswerFeedback',
    'hearWrongPrompt',
    'hearMissedFeedback',
  ),
});

const STARTING_LIVES = 3;
type Level = Question & Pick<WhackQuestion, 'phonemes'>;

const wamQuestionData = defineQuestionList('wamQuestionData', {
  state: {
    ...luckAtStart(),
    lives: STARTING_LIVES,
    /** Right cards that were clicked. */
    numFound: 0,
    numFoundThisLevel: 0,
  },
  helpers: {
    getNewPhonemeObj: (state) => drawCard(state, (currentQuestion(state) as Level).phonemes),
    clearCorrectAnswerIsActive(state) {
      state.correctAnswerIsActive = false;
    },
    incrementNumCorrect(state) {
      state.numFound += 1;
      state.numFoundThisLevel += 1;
    },
    resetNumCorrectThisLevel(state) {
      state.numFoundThisLevel = 0;
    },
    enoughAreCorrect: (state) => state.numFoundThisLevel >= REQUIRED_CORRECT,
    getPercentDone: (state) => (100 * state.numFound) / (REQUIRED_CORRECT * state.data.length),
    loseLife(state) {
      state.lives = Math.max(0, state.lives - 1);
    },
    isOutOfLives: (state) => state.lives === 0,
  },
});

const wamHole = defineTag('wamHole');

const wamVaveriza = defineComponent({
  type: 'wamVaveriza',
  state: {
    phoneme: '',
    isCorrect: false,
    phase: 'new' as 'new' | 'entering' | 'up' | 'leaving' | 'right' | 'wrong',
    secondsUp: 0,
    /** It was clicked, or the level is over: it costs nothing any more. */
    isLocked: false,
  },
});

/** On the board above, from 1 at the left. */
const wamHudLife = defineComponent({ type: 'wamHudLife', state: { lifeIndex: 0, isFull: true } });

export const components = [wamGameState, wamQuestionData, wamHole, wamVaveriza, wamHudLife];

declare global {
  interface Components {
    wamGameState: Instance<typeof wamGameState>;
    wamQuestionData: Instance<typeof wamQuestionData>;
    wamHole: Tag;
    wamVaveriza: Instance<typeof wamVaveriza>;
    wamHudLife: Instance<typeof wamHudLife>;
  }
}
