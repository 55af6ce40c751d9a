import { generateSavingGameScorePopup, TWITCH } from '../../popups';
import {
  createStepMachine,
  QUESTION_FAILED,
  QUESTION_PASSED,
  QUESTION_STARTED,
  settle,
} from '../common/activity';
import { cardsAtStart } from './rules';

export const game = createStepMachine('snap', {
  scene: ['backgroundState', 'uiLayoutState'],
  firstStep: 'setupNextQuestion',
  savingPopup: generateSavingGameScorePopup({ character: TWITCH }),
  steps: {
    setupNextQuestion({ state, questions, tell }) {
      Object.assign(questions.state, cardsAtStart());
      state.backgroundState = 'setupNextQuestion';
      state.uiLayoutState = 'setupNextQuestion';
      tell(QUESTION_STARTED);
    },
    enterVaverizas({ state }) {
      state.characterState = 'enter';
    },
    waitForUserAnswer({ state }) {
      state.userInputState = 'waitForUserAnswer';
    },
    showReplacementWord({ state }) {
      state.characterState = 'replace';
    },
    correctAnswer(play) {
      play.state.characterState = 'cheer';
      settle(play, QUESTION_PASSED);
    },
    wrongAnswer(play) {
      play.state.characterState = 'beSad';
      settle(play, QUESTION_FAILED);
    },
  },
});
