import { generateSavingGameScorePopup, WORD_MONSTER } from '../../popups';
import {
  createStepMachine,
  type Play,
  QUESTION_FAILED,
  QUESTION_PASSED,
  QUESTION_PASSED_ON_REPEAT_ATTEMPT,
  QUESTION_STARTED,
  settle,
} from '../common/activity';

type Meal = Play<'fwm'>;

/** Nobody is prompted and nobody asks for the word while the Dodo Vidured eats. */
function hush({ state }: Meal) {
  state.promptState = 'stopPromptTimer';
  state.speakerState = 'disableSpeakerBtn';
}
function pass(play: Meal, event: string) {
  hush(play);
  play.state.characterState = 'showCorrectAnswerFeedback';
  settle(play, event);
}

export const game = createStepMachine('fwm', {
  scene: ['backgroundState', 'characterState', 'uiLayoutState'],
  firstStep: 'setupNextQuestion',
  savingPopup: generateSavingGameScorePopup({ character: WORD_MONSTER }),
  steps: {
    setupNextQuestion({ state, tell, next }) {
      state.uiLayoutState = 'setupNextQuestion';
      tell(QUESTION_STARTED);
      next('enterBigWord');
    },
    enterBigWord({ state }) {
      state.bigCardState = 'enter';
      state.speakerState = 'disableSpeakerBtn';
    },
    hearWord({ state }) {
      state.speakerState = 'enableSpeakerBtn';
      state.vocalState = 'hearWord';
    },
    enterSmallWords({ state }) {
      state.smallCardState = 'create';
    },
    dragSmallWords({ state }) {
      state.smallCardState = 'dragSmallWords';
      state.promptState = 'startPromptTimer';
      state.speakerState = 'enableSpeakerBtn';
    },
    correctAnswerOnFirstAttempt: (play) => pass(play, QUESTION_PASSED),
    correctAnswerOnRepeatAttempt: (play) => pass(play, QUESTION_PASSED_ON_REPEAT_ATTEMPT),
    wrongAnswer(play) {
      hush(play);
      play.state.characterState = 'showWrongAnswerFeedback';
      if (play.questions.hasMadeTooManyWrongAttempts()) settle(play, QUESTION_FAILED);
      else play.tell(QUESTION_FAILED);
    },
    exitSmallWords(play) {
      hush(play);
      play.state.smallCardState = 'exit';
    },
    exit: ({ next }) => next('incrementQuestionIndex'),
  },
});
