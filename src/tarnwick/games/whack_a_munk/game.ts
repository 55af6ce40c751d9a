import { generateSavingGameScorePopup, TWITCH } from '../../popups';
import { ACTIVITY_COMPLETED, createStepMachine, SLEEP } from '../common/activity';

export const game = createStepMachine('wam', {
  scene: ['uiLayoutState', 'lifeCounterState'],
  firstStep: 'setupNextQuestion',
  savingPopup: generateSavingGameScorePopup({ character: TWITCH, showResultsScreen: false }),
  opening({ state }) {
    state.establishingShotState = 'showEstablishingShot';
  },
  steps: {
    setupNextQuestion({ state }) {
      state.backgroundState = 'setupNextQuestion';
    },
    showIntroPopup({ state, next }) {
      if (state.hasShownIntroPopup) return next('showExpectedAnswer');
      state.hasShownIntroPopup = true;
      state.introState = 'showIntro';
    },
    showExpectedAnswer({ state }) {
      state.feedbackState = 'showExpectedAnswer';
      state.vocalState = 'hearDetailedPhoneme';
    },
    startQuestion({ state }) {
      state.spawnState = 'spawnVaverizas';
    },
    levelComplete({ state }) {
      state.spawnState = 'sendHome';
      state.feedbackState = 'showCorrectAnswerFeedback';
    },
    exit({ questions, next }) {
      questions.resetNumCorrectThisLevel();
      next('incrementQuestionIndex');
    },
    incrementQuestionIndex({ questions, tell, next }) {
      if (questions.isThereAnotherQuestion()) {
        questions.state.questionIndex += 1;
        return next('setupNextQuestion');
      }
      tell(ACTIVITY_COMPLETED);
      next('gameOver');
    },
    outOfLives({ state, tell, next }) {
      state.spawnState = 'sendHome';
      tell(ACTIVITY_COMPLETED);
      next('gameOver');
    },
    gameOver({ state }) {
      state.feedbackState = SLEEP;
      state.lifeCounterState = 'gameOver';
      state.resultsState = 'show';
    },
  },
});
