import { generateSavingGameScorePopup, WORD_MONSTER } from '../../popups';
import {
  createStepMachine,
  failQuestion,
  type Play,
  QUESTION_STARTED,
  rightChoice,
} from '../common/activity';

type Meal = Play<'fwm'>;

/** Nobody is prompted and nobody asks for the word while the Word Monster eats. */
function hush({ state }: Meal) {
  state.promptState = 'stopPromptTimer';
  state.speakerState = 'disableSpeakerBtn';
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
    ...rightChoice((play: Meal) => {
      hush(play);
      play.state.characterState = 'showCorrectAnswerFeedback';
    }),
    wrongAnswer(play) {
      hush(play);
      play.state.characterState = 'showWrongAnswerFeedback';
      failQuestion(play);
    },
    exitSmallWords(play) {
      hush(play);
      play.state.smallCardState = 'exit';
    },
    exit: ({ next }) => next('incrementQuestionIndex'),
  },
});
