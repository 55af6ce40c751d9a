import { defineSystem } from '../../../core/declare';
import { logWarning } from '../../../core/logger';
import {
  type AnyQuestions,
  type CreateSystem,
  gameOf,
  type Prefix,
  type QuestionsOf,
  questionsOf,
} from './activitySystem';
import * as events from './hostEvents';

type Tell<Questions = AnyQuestions> = (dispatch: Components['dispatch'], questions: Questions) => void;

const questionOf = (questions: AnyQuestions) => ({
  question: questions.getCurrentQuestionNumber(),
  id: questions.getCurrentWordID(),
  name: questions.getCurrentWordStr(),
});
const answeredQuestionOf = (questions: AnyQuestions) => ({
  ...questionOf(questions),
  answers: questions.getCurrentEnteredAnswer(),
});

const tellings: Record<string, Tell> = {
  [events.ACTIVITY_READY]: (dispatch) => dispatch.activityReady(),
  [events.ACTIVITY_STARTED]: (dispatch, { state }) => dispatch.activityStarted({ seed: state.seed }),
  [events.QUESTION_STARTED]: (dispatch, questions) => dispatch.questionStarted(questionOf(questions)),
  [events.QUESTION_PASSED]: (dispatch, questions) => dispatch.questionPassed(answeredQuestionOf(questions)),
  [events.QUESTION_PASSED_ON_REPEAT_ATTEMPT]: (dispatch, questions) =>
    dispatch.questionPassedOnRepeatAttempt({
      ...answeredQuestionOf(questions),
      attemptNum: questions.getNumWrongAttempts() + 1,
    }),
  [events.QUESTION_FAILED]: (dispatch, questions) => dispatch.questionFailed(answeredQuestionOf(questions)),
  // The host counts the answers itself and reads no score.
  [events.ACTIVITY_COMPLETED]: (dispatch) => dispatch.activityCompleted({ score: 'myScore' }),
};

const numberOf = (questions: AnyQuestions) => ({ question: questions.getCurrentQuestionNumber() });
const answeredNumberOf = (questions: AnyQuestions) => ({
  ...numberOf(questions),
  answers: questions.getCurrentEnteredAnswer(),
});
/** For an activity that asks for sounds: its questions have a number, but no id and no name. */
export const BY_NUMBER: Record<string, Tell> = {
  [events.QUESTION_STARTED]: (dispatch, questions) => dispatch.questionStarted(numberOf(questions)),
  [events.QUESTION_PASSED]: (dispatch, questions) => dispatch.questionPassed(answeredNumberOf(questions)),
  [events.QUESTION_FAILED]: (dispatch, questions) => dispatch.questionFailed(answeredNumberOf(questions)),
};

/**
 * Tells the host what was queued in this frame, while the questions still stand where they stood. `own` says it where
 * an activity tells more or less of its questions.
 */
export const createDispatch =
  <P extends Prefix>(
    prefix: P,
    own: Record<string, Tell<AnyQuestions & QuestionsOf<P>>> = {},
  ): CreateSystem =>
  ({ engine }) =>
    defineSystem({
      id: `${prefix}_dispatch`,
      entities: [],
      singleton: [{ name: 'dispatch', component: 'dispatch' }],
      system({ dispatch }) {
        const { state } = gameOf(engine, prefix);
        const queue = state.dispatchQueue;
        state.dispatchQueue = [];
        for (const event of queue) {
          const tell = own[event] ?? tellings[event];
          if (tell) tell(dispatch, questionsOf(engine, prefix));
          else logWarning('Switch not found: queuedDispatch', event);
        }
      },
    });
