/** What engine views tell their page: each callback is first an action, then a learning event. */
import { EngineFailure, type ErrorKind } from '../../app/errors';
import { makeXapiRequest, type Statement, type XapiRequestKind } from '../../app/events';
import type { ActivityDispatch, ActivityState } from './activityReducer';

export type SendXapi = (statement: Statement | undefined) => void;

/** Who plays what. */
export type Playing = {
  userId: string;
  /** Joins all learning events of one visit. */
  parentUuid: string;
  studentActivityId: number;
  state: ActivityState;
  dispatch: ActivityDispatch;
  onSendXapi: SendXapi;
  onSetError: (kind: ErrorKind) => void;
};

/** The ids that every learning event of an activity carries. */
export const idsOf = ({ state, studentActivityId }: Pick<Playing, 'state' | 'studentActivityId'>) => ({
  studentMissionId: state.studentMissionId,
  studentActivityId: String(studentActivityId),
  studentActivityAttemptId: state.currentAttemptId,
  quenmoorMissionId: state.quenmoorMissionId,
  quenmoorActivityId: state.quenmoorActivityId,
});

const onFailed =
  ({ onSetError }: Playing) =>
  (failure: EngineFailure.EngineFailureReport) =>
    onSetError(EngineFailure.makeError(undefined, failure));

/** Views count questions from 1, learning events from 0. */
type Question = { question: number };
type Answered = Question & { answers: unknown };

export const EngineActivityEvents = {
  onDispatch(playing: Playing, onExit: () => void) {
    const { dispatch, onSendXapi, userId, parentUuid } = playing;
    const ids = idsOf(playing);
    const send = (request: XapiRequestKind) => onSendXapi(makeXapiRequest(userId, parentUuid, request));
    const questionOf = ({ question }: Question) => ({ ...ids, questionIndex: question - 1, state: '' });
    return {
      onPreloaderReady: ({ backgroundColor }: { backgroundColor: string }) =>
        dispatch({ type: 'PreloaderReady', backgroundColor }),
      onActivityReady: () => dispatch({ type: 'ActivityReady' }),
      onActivityStarted() {
        dispatch({ type: 'ActivityStarted' });
        send({ kind: 'TaskStarted', ...ids });
      },
      onActivityPaused() {
        dispatch({ type: 'ActivityPaused' });
        send({ kind: 'TaskPaused', ...ids });
      },
      onActivityResumed() {
        dispatch({ type: 'ActivityResumed' });
        send({ kind: 'TaskResumed', ...ids });
      },
      onQuestionStarted(question: Question) {
        dispatch({ type: 'QuestionOpened' });
        send({ kind: 'QuestionStarted', ...questionOf(question) });
      },
      onQuestionPassed({ question, answers }: Answered) {
        dispatch({ type: 'QuestionPassedAt', question });
        send({ kind: 'QuestionPassed', ...questionOf({ question }), answers });
      },
      onQuestionFailed({ question, answers }: Answered) {
        dispatch({ type: 'QuestionFailedAt', question });
        send({ kind: 'QuestionFailed', ...questionOf({ question }), answers });
      },
      onActivityCompleted() {
        dispatch({ type: 'ActivityCompleted' });
        send({ kind: 'TaskCompleted', ...ids });
      },
      onActivityReachedEnd() {
        dispatch({ type: 'ActivityReachedEnd' });
        send({ kind: 'TaskTerminated', ...ids });
      },
      onExit() {
        dispatch({ type: 'ActivityExited' });
        onExit();
        send({ kind: 'TaskTerminated', ...ids });
      },
      onFailed: onFailed(playing),
    };
  },
};

export type ResultsExits = {
  onExit: () => void;
  onGoToMissions: () => void;
  onMaybeGotoCollections: (afterLeaving: () => void) => void;
};

/** The results view reports nothing to the service: the activity is over. */
export const EngineResultsEvents = {
  onDispatch(playing: Playing, { onExit, onGoToMissions, onMaybeGotoCollections }: ResultsExits) {
    const leave = () => playing.dispatch({ type: 'ActivityExited' });
    return {
      onResultReady: () => playing.dispatch({ type: 'ResultsReady' }),
      onExit() {
        leave();
        onExit();
      },
      onGoToMissions() {
        leave();
        onGoToMissions();
      },
      onGoToCollections: () => onMaybeGotoCollections(leave),
      /** A new visit begins with the fresh attempt that the service has opened. */
      onRetryActivity() {
        leave();
        window.location.reload();
      },
      onFailed: onFailed(playing),
    };
  },
};
