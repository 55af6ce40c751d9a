import { generateSavingGameScorePopup } from '../../popups';
import {
  createStepMachine,
  type Play,
  QUESTION_FAILED,
  QUESTION_PASSED,
  QUESTION_STARTED,
  SLEEP,
  settle,
} from '../common/activity';

/** One try for each word: the duel goes on with the next. */
function mark(play: Play<'stw'>, isRight: boolean) {
  const { state } = play;
  state.userInputState = SLEEP;
  state.characterState = isRight ? 'correctAnswer' : 'wrongAnswer';
  state.feedbackState = isRight ? 'showCorrectAnswerFeedback' : 'showWrongAnswerFeedback';
  state.promptState = 'stopPromptTimer';
  if (isRight) state.vocalState = 'exit'; // who was wrong may hear the word to its end
  settle(play, isRight ? QUESTION_PASSED : QUESTION_FAILED);
}

export const game = createStepMachine('stw', {
  scene: ['characterState', 'uiLayoutState'],
  firstStep: 'setupNextQuestion',
  savingPopup: generateSavingGameScorePopup({}), // without a portrait: Rocket stays where the duel has left him
  steps: {
    setupNextQuestion({ state, tell }) {
      state.uiLayoutState = 'setupNextQuestion';
      state.characterState = 'setupNextQuestion';
      state.vocalState = 'hearWordAndSentence';
      state.promptState = 'waitForPromptVocalComplete';
      state.userInputState = 'waitForCheckBtnClick';
      tell(QUESTION_STARTED);
    },
    correctAnswer: (play) => mark(play, true),
    wrongAnswer: (play) => mark(play, false),
    exit({ state, next }) {
      state.characterState = 'exit';
      state.vocalState = 'exit';
      next('incrementQuestionIndex');
    },
    activityComplete({ state }) {
      state.characterState = 'activityComplete';
      state.uiLayoutState = 'activityComplete';
      state.vocalState = 'activityComplete';
      state.driverState = 'waitForTerminate';
    },
  },
});
