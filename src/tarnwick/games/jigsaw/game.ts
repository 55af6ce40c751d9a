import { FLOATING_ISLAND, generateSavingGameScorePopup } from '../../popups';
import {
  ACTIVITY_COMPLETED,
  boardSteps,
  createStepMachine,
  type Play,
  QUESTION_FAILED,
  QUESTION_STARTED,
  rightChoice,
} from '../common/activity';

type Puzzle = Play<'jig'>;

export const game = createStepMachine('jig', {
  scene: ['backgroundState', 'uiLayoutState'],
  firstStep: 'setupNextBoard',
  savingPopup: generateSavingGameScorePopup({ character: FLOATING_ISLAND }),
  steps: {
    ...boardSteps,
    setupNextBoard({ state, next }) {
      state.cardState = 'setupNextBoard';
      next('setupNextWord');
    },
    setupNextWord({ state, tell }) {
      state.cardState = 'enable';
      state.uiLayoutState = 'setupNextQuestion';
      state.vocalState = 'hearWord';
      state.speakerState = 'enableSpeakerBtn';
      state.promptState = 'startPromptTimer';
      tell(QUESTION_STARTED);
    },
    /** Another try at the same word. */
    enable({ state }) {
      state.cardState = 'enable';
      state.promptState = 'startPromptTimer';
    },
    ...rightChoice(({ state }: Puzzle) => {
      state.feedbackState = 'showCorrectAnswerFeedback';
      state.promptState = 'stopPromptTimer';
    }),
    wrongAnswer({ state, tell }) {
      state.feedbackState = 'showWrongAnswerFeedback';
      state.promptState = 'stopPromptTimer';
      state.vocalState = 'exit';
      tell(QUESTION_FAILED);
    },
    showExpectedAnswer({ state, questions, tell }) {
      state.feedbackState = 'showExpectedAnswerFeedback';
      if (!questions.isThereAnotherQuestion()) tell(ACTIVITY_COMPLETED);
    },
    cleanupWordSection({ state, next }) {
      state.vocalState = 'exit';
      next('incrementWordIndex');
    },
    cleanupBoardSection({ state }) {
      state.cardState = 'cleanupBoardSection';
    },
  },
});
