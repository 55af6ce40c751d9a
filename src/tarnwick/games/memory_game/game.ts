import { generateSavingGameScorePopup, RERIDE } from '../../popups';
import { boardSteps, createStepMachine, QUESTION_PASSED, settle } from '../common/activity';

export const game = createStepMachine('mem', {
  scene: ['backgroundState', 'uiLayoutState'],
  firstStep: 'setupNextBoard',
  savingPopup: generateSavingGameScorePopup({ character: RERIDE }),
  steps: {
    ...boardSteps,
    setupNextBoard({ state, next }) {
      state.boardState = 'setupNextBoard';
      next('setupNextWord');
    },
    setupNextWord({ state }) {
      state.uiLayoutState = 'setupNextQuestion';
      state.choiceState = 'enable';
    },
    enable({ state }) {
      state.choiceState = 'enable';
    },
    /** The next pair can be looked for while this one still fades. */
    correctAnswer(play) {
      play.state.feedbackState = 'showCorrectAnswerFeedback';
      settle(play, QUESTION_PASSED);
      play.next('incrementWordIndex');
    },
    /** The host hears nothing of it. */
    wrongAnswer({ state }) {
      state.feedbackState = 'showWrongAnswerFeedback';
    },
    cleanupBoardSection({ state }) {
      state.boardState = 'cleanupBoard';
    },
  },
});
