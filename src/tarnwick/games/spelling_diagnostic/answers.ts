import { defineSystem } from '../../core/declare';
import {
  ACTIVITY_STARTED,
  type CreateSystem,
  createDispatch,
  currentQuestion,
  DIAGNOSTIC_SEND_ANSWERS_AGAIN,
  QUESTION_FAILED,
  QUESTION_PASSED,
  QUESTION_STARTED,
  type Question,
} from '../common/activity';

/** The step that a marked word leads to, and what the host hears of it. */
const marks: Record<string, string> = { correctAnswer: QUESTION_PASSED, wrongAnswer: QUESTION_FAILED };

/** An answer is told in the frame in which it was marked: nobody can pause and leave before it is on its way. */
export const answers = () =>
  defineSystem({
    id: 'sd_answers',
    entities: [],
    singleton: [
      { name: 'game', component: 'sdGameState' },
      { name: 'questions', component: 'sdQuestionData' },
    ],
    system({ game: { state }, questions }) {
      const event = state.globalStateUpdated && marks[state.globalState];
      if (!event) return;
      questions.state.answered.push(currentQuestion(questions.state));
      state.dispatchQueue.push(event);
    },
  });

/** The words have no numbers: the test grows while it is taken. */
const wordOf = ({ wordObj: { id, name } }: Question) => ({ id, name: name.trim() });
const answerOf = (question: Question) => ({ ...wordOf(question), answers: question.enteredAnswer });

function tellAnswer(dispatch: Components['dispatch'], question: Question) {
  if (question.wrongResponsesAr.length === 0) dispatch.questionPassed(answerOf(question));
  else dispatch.questionFailed(answerOf(question));
}

const ownDispatch = createDispatch('sd', {
  [ACTIVITY_STARTED]: (dispatch) => dispatch.activityStarted({ seed: null }),
  [QUESTION_STARTED]: (dispatch, { state }) => dispatch.questionStarted(wordOf(currentQuestion(state))),
  [QUESTION_PASSED]: (dispatch, { state }) => tellAnswer(dispatch, currentQuestion(state)),
  [QUESTION_FAILED]: (dispatch, { state }) => tellAnswer(dispatch, currentQuestion(state)),
  [DIAGNOSTIC_SEND_ANSWERS_AGAIN](dispatch, { state }) {
    for (const question of state.askedAgain.splice(0)) tellAnswer(dispatch, question);
  },
});
/** Words may come again during a pause, too. */
export const dispatch: CreateSystem = (context) => ({ ...ownDispatch(context), runsInPause: true });
