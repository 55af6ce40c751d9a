import { generateSavingGameScorePopup } from '../../popups';
import {
  boardSteps,
  createStepMachine,
  QUESTION_FAILED,
  QUESTION_PASSED,
  QUESTION_PASSED_ON_REPEAT_ATTEMPT,
  QUESTION_STARTED,
  settle,
} from '../common/activity';

export const game = createStepMachine('ws', {
  scene: ['backgroundState', 'uiLayoutState'],
  firstStep: 'setupNextBoard',
  savingPopup: generateSavingGameScorePopup({}),
  steps: {
    ...boardSteps,
    setupNextBoard({ state, next }) {
      state.boardState = 'setupNextBoard';
      next('setupNextWord');
    },
    setupNextWord({ state, tell, next }) {
      state.uiLayoutState = 'setupNextQuestion';
      tell(QUESTION_STARTED);
      next('waitForUserInput');
    },
    waitForUserInput({ state }) {
      state.promptState = 'startPromptTimer';
    },
    /** The next word can be chosen while this one is still on its way. */
    correctAnswer(play) {
      const isFirst = play.questions.isFirstAttemptForThisQuestion();
      settle(play, isFirst ? QUESTION_PASSED : QUESTION_PASSED_ON_REPEAT_ATTEMPT);
      play.next('incrementWordIndex');
    },
    wrongAnswer: ({ tell }) => tell(QUESTION_FAILED),
    cleanupBoardSection({ state }) {
      state.promptState = 'stopPromptTimer';
      state.boardState = 'cleanupBoard';
    },
  },
});
