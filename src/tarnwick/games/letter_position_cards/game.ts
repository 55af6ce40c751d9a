import { generateSavingGameScorePopup } from '../../popups';
import {
  ACTIVITY_COMPLETED,
  createStepMachine,
  QUESTION_FAILED,
  QUESTION_PASSED,
  QUESTION_STARTED,
} from '../common/activity';

export const game = createStepMachine('wbc', {
  scene: ['backgroundState', 'cardState', 'uiLayoutState'],
  firstStep: 'setupNextWord',
  savingPopup: generateSavingGameScorePopup({}),
  steps: {
    setupNextWord({ state, tell }) {
      state.cardState = 'dealSmallCards';
      state.vocalState = 'hearWordAndSentence';
      state.uiLayoutState = 'setupNextQuestion';
      state.promptState = 'startPromptTimer';
      tell(QUESTION_STARTED);
    },
    setupNextLetter({ state }) {
      state.cardState = 'revealHeroCard';
      state.promptState = 'startPromptTimer';
      state.userInputState = 'checkForClick';
    },
    /** Only a word without a slip is passed. */
    correctLetter({ state, questions, tell }) {
      state.feedbackState = 'showCorrectAnswerFeedback';
      state.promptState = 'stopPromptTimer';
      if (questions.isThereAnotherLetter()) return;
      questions.setCurrentEnteredAnswer(questions.getCurrentWordStr());
      if (questions.isFirstAttemptForThisQuestion()) tell(QUESTION_PASSED);
      if (!questions.isThereAnotherQuestion()) tell(ACTIVITY_COMPLETED);
    },
    wrongLetter({ state, tell }) {
      state.feedbackState = 'showWrongAnswerFeedback';
      tell(QUESTION_FAILED);
    },
    incrementLetterIndex({ questions, next }) {
      if (!questions.isThereAnotherLetter()) return next('cleanupWord');
      questions.state.letterIndex += 1;
      next('setupNextLetter');
    },
    cleanupWord({ state }) {
      state.vocalState = 'exit';
      state.cardState = 'packUpSmallCards';
    },
  },
});
