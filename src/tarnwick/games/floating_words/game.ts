import { generateSavingGameScorePopup, ZOZIREZI } from '../../popups';
import { createStepMachine, QUESTION_STARTED } from '../common/activity';
import { wordChoiceSteps } from '../common/word_choice';

export const game = createStepMachine('fw', {
  scene: ['bubbleState', 'uiLayoutState'],
  firstStep: 'setupNextQuestion',
  savingPopup: generateSavingGameScorePopup({ character: ZOZIREZI }),
  steps: {
    ...wordChoiceSteps,
    setupNextQuestion({ state, tell }) {
      state.bubbleState = 'setupNextQuestion';
      state.choiceState = 'enable';
      state.vocalState = 'hearWord';
      state.uiLayoutState = 'setupNextQuestion';
      state.promptState = 'startPromptTimer';
      tell(QUESTION_STARTED);
    },
    enable({ state }) {
      state.choiceState = 'enable';
      state.promptState = 'startPromptTimer'; // who chose wrong may have forgotten the word
    },
  },
});
