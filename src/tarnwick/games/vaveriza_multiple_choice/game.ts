import { generateSavingGameScorePopup, TWITCH } from '../../popups';
import {
  createStepMachine,
  type Play,
  QUESTION_FAILED,
  QUESTION_PASSED,
  QUESTION_PASSED_ON_REPEAT_ATTEMPT,
  QUESTION_STARTED,
  settle,
} from '../common/activity';

type Choice = Play<'smc'>;

/** Nobody is prompted and nobody asks for the word while the Vaverizas react. */
function hush({ state }: Choice) {
  state.promptState = 'stopPromptTimer';
  state.speakerState = 'disableSpeakerBtn';
}
function pass(play: Choice, event: string) {
  hush(play);
  play.state.feedbackState = 'showCorrectAnswerFeedback';
  settle(play, event);
}

export const game = createStepMachine('smc', {
  scene: ['backgroundState', 'uiLayoutState'],
  firstStep: 'setupNextQuestion',
  savingPopup: generateSavingGameScorePopup({ character: TWITCH }),
  steps: {
    setupNextQuestion({ state, tell }) {
      state.backgroundState = 'setupNextQuestion';
      state.uiLayoutState = 'setupNextQuestion';
      tell(QUESTION_STARTED);
    },
    enterVaverizas({ state }) {
      state.speakerState = 'disableSpeakerBtn';
      state.characterState = 'enterVaverizas';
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
      if (play.questions.hasMadeTooManyWrongAttempts()) settle(play, QUESTION_FAILED);
      else play.tell(QUESTION_FAILED);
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
