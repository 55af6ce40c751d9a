import {
  ACTIVITY_COMPLETED,
  createStepMachine,
  type Play,
  QUESTION_FAILED,
  QUESTION_PASSED,
  QUESTION_STARTED,
  SLEEP,
} from '../../common/activity';
import { SAVING_GAME_SCORE_POPUP } from '../constants';

type FlashCard = Play<'fc'>;

/** The steps whose names the driver, the icons and Zozirezi know too. */
const order = ({ state }: FlashCard, step: string) =>
  Object.assign(state, { driverState: step, stepLabelState: step, characterState: step });

/** One try for each word: a wrong answer is final. */
function settle({ state, questions, tell }: FlashCard, isRight: boolean) {
  state.stepLabelState = 'check';
  state.characterState = isRight ? 'correctAnswer' : 'wrongAnswer';
  state.feedbackState = isRight ? 'showCorrectAnswerFeedback' : 'showWrongAnswerFeedback';
  state.promptState = 'stopPromptTimer';
  state.userInputState = SLEEP;
  if (!isRight) state.vocalState = 'exit';
  tell(isRight ? QUESTION_PASSED : QUESTION_FAILED);
  if (!questions.isThereAnotherQuestion()) tell(ACTIVITY_COMPLETED);
}

export const game = createStepMachine('fc', {
  scene: ['stepLabelState', 'characterState', 'uiLayoutState'],
  firstStep: 'setupNextQuestion',
  savingPopup: SAVING_GAME_SCORE_POPUP,
  steps: {
    setupNextQuestion({ state, tell, next }) {
      state.uiLayoutState = 'setupNextQuestion';
      tell(QUESTION_STARTED);
      next('look');
    },
    look: (play) => order(play, 'look'),
    say(play) {
      order(play, 'say');
      play.state.vocalState = 'hearWord';
    },
    cover(play) {
      order(play, 'cover');
      play.state.userInputState = 'cover';
    },
    write({ state }) {
      state.stepLabelState = 'write';
      state.characterState = 'write';
      state.userInputState = 'write';
      state.promptState = 'startPromptTimer';
    },
    correctAnswer: (play) => settle(play, true),
    wrongAnswer: (play) => settle(play, false),
    exit({ state, next }) {
      state.stepLabelState = 'exit';
      state.characterState = 'exit';
      state.vocalState = 'exit';
      next('incrementQuestionIndex');
    },
  },
});
