import { generateSavingGameScorePopup, RERIDE } from '../../popups';
import {
  ACTIVITY_COMPLETED,
  ACTIVITY_STARTED,
  createStepMachine,
  type Play,
  QUESTION_FAILED,
  QUESTION_PASSED,
  QUESTION_STARTED,
  SLEEP,
  settle,
} from '../common/activity';

type Battle = Play<'wb'>;

function setupNextTarget({ state, questions }: Battle) {
  state.ship = questions.state.numCorrect;
  state.battleState = 'setupNextTarget';
  state.skipBtnState = state.isSkipping ? SLEEP : 'skipTargetSpotted';
}
function setupNextQuestion({ state, tell }: Battle) {
  state.knowsHowToPlay = true;
  state.isSkipping = false;
  state.uiLayoutState = 'setupNextQuestion';
  state.letterState = 'setupNextQuestion';
  state.userInputState = 'waitForCheckBtnClick';
  state.vocalState = 'hearWordAndSentence';
  state.promptState = 'startPromptTimer';
  state.isUnderFire = true;
  tell(QUESTION_STARTED);
}
/** One try for each word. */
function fire(play: Battle, event: string) {
  const { state } = play;
  settle(play, event);
  state.promptState = 'stopPromptTimer';
  state.vocalState = 'exit';
  state.isUnderFire = false;
  state.battleState = 'fire';
  state.skipBtnState = 'skipFiring';
}

export const game = createStepMachine('wb', {
  scene: ['sceneState', 'uiLayoutState'],
  firstStep: 'setupNextTarget',
  savingPopup: generateSavingGameScorePopup({ character: RERIDE }),
  opening({ state, questions, tell, next }) {
    if (questions.getNumberOfQuestions() === 0) {
      tell(ACTIVITY_COMPLETED);
      return next('activityComplete');
    }
    state.establishingShotState = 'showEstablishingShot';
    state.skipBtnState = 'skipIntroSequence';
  },
  steps: {
    showIntroSequence({ state }) {
      state.battleState = 'showIntroSequence';
    },
    skipIntroSequence({ state, next }) {
      state.isSkipping = true;
      state.knowsHowToPlay = true;
      state.establishingShotState = 'skipEstablishingShot';
      state.battleState = 'skipIntroSequence';
      next('startActivity');
    },
    /** The ship comes at once: a Skip button that stayed for another frame would start the activity twice. */
    startActivity(play) {
      play.tell(ACTIVITY_STARTED);
      setupNextTarget(play);
    },
    setupNextTarget,
    skipTargetSpotted({ state }) {
      state.isSkipping = true;
      state.battleState = 'skipTargetSpotted';
    },
    targetSpotted(play) {
      play.state.skipBtnState = SLEEP;
      if (play.state.knowsHowToPlay) setupNextQuestion(play);
      else play.state.introState = 'showIntro';
    },
    setupNextQuestion,
    correctAnswer: (play) => fire(play, QUESTION_PASSED),
    wrongAnswer: (play) => fire(play, QUESTION_FAILED),
    skipFiring({ state }) {
      state.isSkipping = true;
      state.battleState = 'skipFiring';
    },
    showResult({ state }) {
      state.isSkipping = false;
      state.skipBtnState = SLEEP;
      state.userInputState = 'waitForContinueBtnClick';
    },
    exit({ state, next }) {
      state.letterState = 'exit';
      state.vocalState = 'exit';
      next('incrementQuestionIndex');
    },
  },
});
