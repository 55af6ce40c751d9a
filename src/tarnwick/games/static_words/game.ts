import { generateSavingGameScorePopup, ZOZIREZI } from '../../popups';
import { boardSteps, createStepMachine, QUESTION_STARTED } from '../common/activity';
import { wordChoiceSteps } from '../common/word_choice';

export const game = createStepMachine('sw', {
  scene: ['backgroundState', 'uiLayoutState'],
  firstStep: 'setupNextBoard',
  savingPopup: generateSavingGameScorePopup({ character: ZOZIREZI }),
  steps: {
    ...boardSteps,
    ...wordChoiceSteps,
    setupNextBoard({ state, next }) {
      state.crabState = 'setupNextBoard';
      next('setupNextWord');
    },
    setupNextWord({ state, tell }) {
      state.choiceState = 'enable';
      state.uiLayoutState = 'setupNextQuestion';
      state.vocalState = 'hearWord';
      state.promptState = 'startPromptTimer';
      tell(QUESTION_STARTED);
    },
    enable({ state }) {
      state.choiceState = 'enable';
      state.speakerState = 'enableSpeakerBtn'; // the first word of a board may have been cut short
      state.promptState = 'startPromptTimer';
    },
    cleanupWordSection({ state, next }) {
      state.vocalState = 'exit';
      next('incrementWordIndex');
    },
    cleanupBoardSection({ state }) {
      state.speakerState = 'disableSpeakerBtn';
      state.crabState = 'cleanupBoardSection';
    },
  },
});
