import { generateSavingGameScorePopup } from '../../popups';
import { boardSteps, createStepMachine, QUESTION_STARTED } from '../common/activity';
import { wordChoiceSteps } from '../common/word_choice';

export const game = createStepMachine('fwa', {
  scene: ['backgroundState', 'uiLayoutState'],
  firstStep: 'setupNextBoard',
  savingPopup: generateSavingGameScorePopup({}),
  steps: {
    ...boardSteps,
    ...wordChoiceSteps,
    setupNextBoard({ state, next }) {
      state.characterState = 'setupNextBoard';
      next('setupNextWord');
    },
    setupNextWord({ state, tell }) {
      state.choiceState = 'enable';
      state.uiLayoutState = 'setupNextQuestion';
      state.promptState = 'startPromptTimer';
      tell(QUESTION_STARTED);
    },
    enable({ state }) {
      state.choiceState = 'enable';
    },
    // Whoever was found is still falling while the next word, or board, begins.
    cleanupBoardSection: ({ next }) => next('incrementBoardIndex'),
  },
});
