import { generateSavingGameScorePopup } from '../../popups';
import {
  ACTIVITY_COMPLETED,
  createStepMachine,
  type Play,
  QUESTION_FAILED,
  QUESTION_PASSED,
  QUESTION_STARTED,
  settle,
} from '../common/activity';
import { TRUST } from './rules';

type Spying = Play<'cp'>;

/** One try for each phrase. */
function mark(play: Spying, isRight: boolean) {
  const { state, questions, tell } = play;
  const feedback = isRight ? 'showCorrectAnswerFeedback' : 'showWrongAnswerFeedback';
  state.previousTrust = state.trust;
  state.trust += isRight ? 1 : -1;
  state.trustMeterState = 'show';
  state.characterState = 'showAnswerFeedback';
  state.feedbackState = feedback;
  state.dialogueState = feedback;
  state.vocalState = 'exit';
  state.promptState = 'stopPromptTimer';
  settle(play, isRight ? QUESTION_PASSED : QUESTION_FAILED);
  if (state.trust === TRUST.caught && questions.isThereAnotherQuestion()) tell(ACTIVITY_COMPLETED);
}

export const game = createStepMachine('cp', {
  scene: ['uiLayoutState', 'panelState'],
  firstStep: 'setupNextQuestion',
  savingPopup: generateSavingGameScorePopup({}),
  opening({ state }) {
    state.establishingShotState = 'showEstablishingShot';
  },
  steps: {
    setupNextQuestion({ state, tell, next }) {
      const isFirst = state.level < 0;
      if (isFirst || state.trust === TRUST.letIn) {
        Object.assign(state, { level: state.level + 1, trust: TRUST.atFirst, previousTrust: null });
        state.backgroundState = 'stageEnter';
        if (isFirst) state.driverState = 'waitForStage';
        else next('actorTransition');
      } else next('adversaryChallenge');
      state.uiLayoutState = 'setupNextQuestion';
      tell(QUESTION_STARTED);
    },
    actorTransition({ state }) {
      state.characterState = 'stageEnter';
    },
    adversaryChallenge({ state }) {
      if (state.previousTrust === null) state.trustMeterState = 'show';
      state.dialogueState = 'adversaryChallenge';
    },
    phrasePrefix({ state }) {
      state.dialogueState = 'phrasePrefix';
    },
    hearPhrase({ state, next }) {
      state.vocalState = 'hearPhrase';
      next('writePhrase');
    },
    writePhrase({ state }) {
      state.panelState = 'write';
      state.userInputState = 'waitForCheckBtnClick';
      state.promptState = 'startPromptTimer';
    },
    correctAnswer: (play) => mark(play, true),
    wrongAnswer: (play) => mark(play, false),
    exit({ state, questions, next }) {
      state.dialogueState = 'exit';
      state.vocalState = 'exit';
      state.panelState = 'exit';
      const leadsOn = state.trust === TRUST.letIn && questions.isThereAnotherQuestion();
      if (!leadsOn) return next('incrementQuestionIndex'); // the game ends where it was won or lost
      state.panelState = 'leave';
      state.backgroundState = 'exit';
      state.characterState = 'exit';
    },
    incrementQuestionIndex({ state, questions, next }) {
      if (state.trust === TRUST.caught || !questions.isThereAnotherQuestion()) return next('showLastScreen');
      questions.state.questionIndex += 1;
      next('setupNextQuestion');
    },
    showLastScreen({ state, next }) {
      state.dialogueState = 'showLastScreen';
      next('activityComplete');
    },
    activityComplete({ state }) {
      state.characterState = 'exit';
      state.panelState = 'leave';
      state.vocalState = 'activityComplete';
      state.driverState = 'waitForTerminate';
    },
  },
});
