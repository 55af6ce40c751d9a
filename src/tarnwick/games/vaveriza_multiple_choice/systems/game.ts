import {
  ACTIVITY_COMPLETED,
  createStepMachine,
  type Play,
  QUESTION_FAILED,
  QUESTION_PASSED,
  QUESTION_PASSED_ON_REPEAT_ATTEMPT,
  QUESTION_STARTED,
} from '../../common/activity';
import { SAVING_GAME_SCORE_POPUP } from '../constants';

type Choice = Play<'smc'>;

/** Nobody is prompted and nobody asks for the word while the Vaverizas react. */
function hush({ state }: Choice) {
  state.promptState = 'stopPromptTimer';
  state.speakerState = 'disableSpeakerBtn';
}
function pass(play: Choice, event: string) {
  hush(play);
  play.state.feedbackState = 'showCorrectAnswerFeedback';
  play.tell(event);
  if (!play.questions.isThereAnotherQuestion()) play.tell(ACTIVITY_COMPLETED);
}

export const game = createStepMachine('smc', {
  scene: ['backgroundState', 'cloudState', 'uiLayoutState'],
  firstStep: 'setupNextQuestion',
  savingPopup: SAVING_GAME_SCORE_POPUP,
  steps: {
    setupNextQuestion({ state, tell, next }) {
      state.backgroundState = 'setupNextQuestion';
      state.uiLayoutState = 'setupNextQuestion';
      tell(QUESTION_STARTED);
      next('transitioning');
    },
    transitioning({ state }) {
      state.backgroundState = 'transitioning';
      state.cloudState = 'transitioning';
    },
    enterVaverizas({ state }) {
      state.speakerState = 'disableSpeakerBtn';
      state.characterState = 'enterVaverizas';
      state.cloudState = 'waitForUserAnswer';
    },
    waitForUserAnswer({ state }) {
      state.characterState = 'waitForUserAnswer';
      state.promptState = 'startPromptTimer';
      state.speakerState = 'enableSpeakerBtn';
    },
    correctAnswerOnFirstAttempt: (play) => pass(play, QUESTION_PASSED),
    correctAnswerOnRepeatAttempt: (play) => pass(play, QUESTION_PASSED_ON_REPEAT_ATTEMPT),
    wrongAnswer(play) {
      hush(play);
      play.state.feedbackState = 'showWrongAnswerFeedback';
      play.tell(QUESTION_FAILED);
      const isOver = play.questions.hasMadeTooManyWrongAttempts() && !play.questions.isThereAnotherQuestion();
      if (isOver) play.tell(ACTIVITY_COMPLETED);
    },
    exitVaverizas(play) {
      hush(play);
      play.state.characterState = 'exitVaverizas';
    },
    exit({ state, next }) {
      state.vocalState = 'exit';
      next('incrementQuestionIndex');
    },
  },
});
