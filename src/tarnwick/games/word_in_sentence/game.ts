import { generateSavingGameScorePopup, TWITCH } from '../../popups';
import {
  createStepMachine,
  QUESTION_FAILED,
  QUESTION_PASSED,
  QUESTION_STARTED,
  settle,
} from '../common/activity';

export const game = createStepMachine('ss', {
  scene: ['backgroundState', 'uiLayoutState'],
  firstStep: 'setupNextQuestion',
  savingPopup: generateSavingGameScorePopup({ character: TWITCH, showResultsScreen: false }),
  steps: {
    setupNextQuestion({ state, tell }) {
      state.backgroundState = 'setupNextQuestion';
      state.uiLayoutState = 'setupNextQuestion';
      tell(QUESTION_STARTED);
    },
    enterVaveriza({ state }) {
      state.characterState = 'enter';
    },
    look({ state }) {
      state.heroWordState = 'show';
      state.sentenceState = 'show';
      state.vocalState = 'hearWord';
      state.promptState = 'startPromptTimer';
      state.userInputState = 'waitForInteract';
    },
    wrongAnswer({ state, tell }) {
      state.promptState = 'startPromptTimer';
      tell(QUESTION_FAILED);
    },
    correctAnswer(play) {
      play.state.promptState = 'stopPromptTimer';
      play.state.sentenceState = 'reveal';
      play.state.characterState = 'leave';
      settle(play, QUESTION_PASSED);
    },
    vaverizaOffStage({ state }) {
      state.readingState = 'read';
    },
  },
});
