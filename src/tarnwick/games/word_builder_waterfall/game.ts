import { generateSavingGameScorePopup } from '../../popups';
import {
  createStepMachine,
  type Play,
  QUESTION_FAILED,
  QUESTION_PASSED,
  QUESTION_STARTED,
  settle,
} from '../common/activity';

/** One try for each word. */
function mark(play: Play<'wbw'>, isRight: boolean) {
  const { state } = play;
  settle(play, isRight ? QUESTION_PASSED : QUESTION_FAILED);
  state.vocalState = 'exit';
  state.letterState = 'closeUp';
  state.feedbackState = isRight ? 'showCorrectAnswerFeedback' : 'showWrongAnswerFeedback';
  state.userInputState = 'waitForContinueBtnClick';
}

export const game = createStepMachine('wbw', {
  scene: ['backgroundState', 'uiLayoutState'],
  firstStep: 'setupNextQuestion',
  savingPopup: generateSavingGameScorePopup({}),
  steps: {
    setupNextQuestion({ state, tell }) {
      state.uiLayoutState = 'setupNextQuestion';
      state.letterState = 'setupNextQuestion';
      state.userInputState = 'waitForCheckBtnClick';
      state.vocalState = 'hearWordAndSentence';
      tell(QUESTION_STARTED);
    },
    correctAnswer: (play) => mark(play, true),
    wrongAnswer: (play) => mark(play, false),
    exit({ state, next }) {
      state.letterState = 'exit';
      state.vocalState = 'exit';
      next('incrementQuestionIndex');
    },
  },
});
