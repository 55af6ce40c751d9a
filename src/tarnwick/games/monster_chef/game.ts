import { generateSavingGameScorePopup, WORD_MONSTER } from '../../popups';
import {
  ACTIVITY_STARTED,
  createStepMachine,
  failQuestion,
  type Play,
  QUESTION_PASSED,
  QUESTION_PASSED_ON_REPEAT_ATTEMPT,
  QUESTION_STARTED,
  SLEEP,
  type StepOf,
  settle,
} from '../common/activity';

type Cooking = Play<'mc'>;

const RIGHT_EVENTS: Partial<Record<string, string>> = {
  rightAtOnce: QUESTION_PASSED,
  rightAtLast: QUESTION_PASSED_ON_REPEAT_ATTEMPT,
};

function openShelves({ state }: Cooking) {
  state.letterCanState = 'reenable';
  state.letterSquareState = 'reenable';
  state.promptState = 'startPromptTimer';
}
function askForSound(play: Cooking) {
  openShelves(play);
  play.tell(QUESTION_STARTED);
}
/** On to the next sound, of this word or of another. */
function advance({ questions, next }: Cooking, step: StepOf<'mc'>) {
  questions.state.questionIndex += 1;
  next(step);
}

export const game = createStepMachine('mc', {
  scene: ['backgroundState', 'backgroundSoundEffectsState', 'uiLayoutState'],
  firstStep: 'setupNextWord',
  savingPopup: generateSavingGameScorePopup({ character: WORD_MONSTER }),
  opening({ state }) {
    state.establishingShotState = 'showEstablishingShot';
    state.skipBtnState = 'skipEstablishingShot';
  },
  steps: {
    skipEstablishingShot({ state, next }) {
      state.establishingShotState = 'skipEstablishingShot';
      state.backgroundState = 'showKitchen';
      next('startActivity');
    },
    showIntro({ state }) {
      state.skipBtnState = SLEEP;
      state.introState = 'showIntro';
    },
    showWordMonsterIntro({ state }) {
      state.wordMonsterIntroState = 'showWordMonsterIntro';
      state.skipBtnState = 'skipWordMonsterIntro';
    },
    skipWordMonsterIntro({ state, next }) {
      state.wordMonsterIntroState = 'skipWordMonsterIntro';
      state.backgroundState = 'showKitchen';
      next('startActivity');
    },
    startActivity({ state, tell, next }) {
      state.skipBtnState = SLEEP;
      tell(ACTIVITY_STARTED);
      next('setupNextWord');
    },
    setupNextWord({ state }) {
      state.uiLayoutState = 'setupNextQuestion';
      state.letterCanState = 'setupNextWord';
      state.letterSquareState = 'setupNextWord';
      state.backgroundState = 'panToKitchen';
    },
    hearWord(play) {
      play.state.vocalState = 'hearWord';
      askForSound(play);
    },
    submitAnswer(play) {
      const { state } = play;
      state.feedbackState = 'startTimer';
      state.promptState = 'stopPromptTimer';
      const right = RIGHT_EVENTS[state.answer];
      if (right) settle(play, right);
      else failQuestion(play);
    },
    correctAnswer({ state }) {
      state.characterState = 'showCorrectAnswerFeedback';
      state.feedbackState = 'showFeedback';
    },
    wrongAnswer({ state }) {
      state.characterState = 'showWrongAnswerFeedback';
      state.feedbackState = 'showFeedback';
      state.vocalState = 'hearWrongFeedback';
    },
    reenable: openShelves,
    showExpectedAnswer({ state }) {
      state.feedbackState = 'showFeedback';
      state.vocalState = 'hearExpectedAnswerFeedback';
    },
    cleanupPhonemeSection(play) {
      play.state.vocalState = 'exit';
      if (play.questions.isThereAnotherPhonemeForThisWord()) advance(play, 'setupNextPhoneme');
      else play.state.bakedWordSummaryState = 'resetPhonemeSummary';
    },
    setupNextPhoneme: askForSound,
    deliverWordToWordMonster({ state }) {
      state.mergedWordState = 'deliverWordToWordMonster';
      state.backgroundState = 'panToDiningArea';
      state.skipBtnState = 'skipDeliverWordToWordMonster';
    },
    skipDeliverWordToWordMonster({ state }) {
      state.mergedWordState = 'skipDeliverWordToWordMonster';
      state.backgroundState = 'showKitchen';
    },
    cleanupWordSection({ state }) {
      state.skipBtnState = SLEEP;
      state.vocalState = 'exit';
      state.cleanupState = 'cleanupWordSection';
    },
    incrementWordIndex(play) {
      if (play.questions.isThereAnotherQuestion()) advance(play, 'setupNextWord');
      else play.next('activityComplete');
    },
    activityComplete({ state }) {
      state.vocalState = 'activityComplete';
      state.backgroundSoundEffectsState = 'activityComplete';
      state.driverState = 'waitForTerminate';
    },
  },
});
