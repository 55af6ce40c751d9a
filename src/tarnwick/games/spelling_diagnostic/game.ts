import { generateSavingGameScorePopup, type PopupCharacter } from '../../popups';
import { createStepMachine, type Play, QUESTION_STARTED } from '../common/activity';

/** Nothing tells whether the answer was right: the next word comes at once. */
function leaveWord({ state, next }: Play<'sd'>) {
  state.promptState = 'stopPromptTimer';
  next('exit');
}

export const createGame = (character: PopupCharacter) =>
  createStepMachine('sd', {
    scene: ['uiLayoutState'],
    firstStep: 'setupNextQuestion',
    savingPopup: generateSavingGameScorePopup({ character }),
    /** A host without words has heard every answer already. */
    opening({ state, questions, next }) {
      if (questions.getNumberOfQuestions() === 0) next('activityComplete');
      else state.introState = 'showIntro';
    },
    steps: {
      setupNextQuestion({ state, tell }) {
        state.uiLayoutState = 'setupNextQuestion';
        state.vocalState = 'hearWordAndSentence';
        state.promptState = 'startPromptTimer';
        state.userInputState = 'waitForCheckBtnClick';
        tell(QUESTION_STARTED);
      },
      correctAnswer: leaveWord,
      wrongAnswer: leaveWord,
      exit({ state, next }) {
        state.vocalState = 'exit';
        next('incrementQuestionIndex');
      },
      incrementQuestionIndex({ state, questions, next }) {
        if (questions.state.finishedFlagArrived) return next('activityComplete');
        if (!questions.isThereAnotherQuestion()) {
          state.loadQuestionsPopupState = 'showLoadingPopup';
          return;
        }
        questions.state.questionIndex += 1;
        next('setupNextQuestion');
      },
    },
  });
