import { generateSavingGameScorePopup, TWITCH } from '../../popups';
import {
  createStepMachine,
  failQuestion,
  type Play,
  QUESTION_STARTED,
  rightChoice,
} from '../common/activity';

type Choice = Play<'smc'>;

/** Nobody is prompted and nobody asks for the word while the Vaverizas react. */
function hush({ state }: Choice) {
  state.promptState = 'stopPromptTimer';
  state.speakerState = 'disableSpeakerBtn';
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
    ...rightChoice((play: Choice) => {
      hush(play);
      play.state.feedbackState = 'showCorrectAnswerFeedback';
    }),
    wrongAnswer(play) {
      hush(play);
      play.state.feedbackState = 'showWrongAnswerFeedback';
      failQuestion(play);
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
