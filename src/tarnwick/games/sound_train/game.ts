import { generateSavingGameScorePopup, VAVERIZA_ENGINEER } from '../../popups';
import {
  createStepMachine,
  failQuestion,
  type Play,
  QUESTION_STARTED,
  rightChoice,
  SLEEP,
} from '../common/activity';

type Ride = Play<'st'>;

function advance({ questions, next }: Ride) {
  questions.state.questionIndex += 1;
  next('setupNextQuestion');
}

/** Question after question at a station, then the ride to the house, and from there to the next station. */
export const game = createStepMachine('st', {
  scene: ['uiLayoutState', 'journeyState', 'trainState'],
  firstStep: 'setupNextQuestion',
  savingPopup: generateSavingGameScorePopup({ character: VAVERIZA_ENGINEER }),
  opening({ state }) {
    state.establishingShotState = 'showEstablishingShot';
    state.skipBtnState = 'skipEstablishingShot';
  },
  steps: {
    skipEstablishingShot({ state, next }) {
      state.establishingShotState = 'skipEstablishingShot';
      next('startActivity');
    },
    showIntro({ state }) {
      state.skipBtnState = SLEEP;
      state.introState = 'showIntro';
    },
    setupNextQuestion({ state, tell }) {
      state.uiLayoutState = 'setupNextQuestion';
      state.trainState = 'setupNextQuestion';
      state.platformState = 'setupNextQuestion';
      state.signState = 'setupNextQuestion';
      state.promptState = 'startPromptTimer';
      tell(QUESTION_STARTED);
    },
    ...rightChoice(({ state }: Ride) => {
      state.feedbackState = 'showCorrectAnswerFeedback';
      state.vocalState = 'hearCorrectFeedback';
      state.promptState = 'stopPromptTimer';
    }),
    wrongAnswer(play) {
      const { state } = play;
      state.feedbackState = 'showWrongAnswerFeedback';
      state.vocalState = 'hearWrongFeedback';
      state.promptState = failQuestion(play) ? 'stopPromptTimer' : 'startPromptTimer';
    },
    showExpectedAnswer({ state }) {
      state.feedbackState = 'showExpectedAnswerFeedback';
      state.vocalState = 'hearExpectedAnswerFeedback';
    },
    exit(play) {
      const { state, questions } = play;
      state.platformState = 'exit';
      state.signState = 'exit';
      if (questions.isThereAnotherForThisStation()) advance(play);
      else state.journeyState = 'rideToHouse';
    },
    handleArrivalAtHouse({ state }) {
      state.deliveryState = 'greet';
    },
    setupNextStation({ state }) {
      state.journeyState = 'rideToStation';
    },
    handleArrivalAtNextStation(play) {
      if (play.questions.isThereAnotherQuestion()) advance(play);
      else play.next('activityComplete');
    },
  },
});
