/** What engine views tell their page: each callback is first an action, then a learning event. */
import { EngineFailure } from '../../app/errors';
import type { ActivityState } from './activityReducer';
import { eventsOfAll, type Playing } from './playing';

const onFailed =
  ({ onSetError }: Playing) =>
  (failure: EngineFailure.EngineFailureReport) =>
    onSetError(EngineFailure.makeError(undefined, failure));

/** Views count questions from 1, learning events from 0. */
type Question = { question: number };
/** The spelling test grows while it is taken, and so gives its words no numbers. */
type Told = { question?: number; id?: string };
type Answered = Told & { answers: unknown };

/** An activity has all its words from the start. Of one that stands there twice, the next to be answered counts. */
function numberOf({ question, id }: Told, { tarnwickActivityProps, numComplete }: ActivityState) {
  if (question !== undefined) return question;
  const ids = tarnwickActivityProps?.wordGameContent.words.map((word) => word.id) ?? [];
  const next = ids.indexOf(id ?? '', numComplete);
  return (next < 0 ? ids.lastIndexOf(id ?? '') : next) + 1;
}

export const EngineActivityEvents = {
  onDispatch(playing: Playing, { onExit, onGoToMissions }: Omit<ResultsExits, 'onMaybeGotoCollections'>) {
    const { dispatch, state, saving } = playing;
    // Some games end without results: who leaves them then has finished.
    const leave = state.tarnwickResultProps ? onGoToMissions : onExit;
    const { ids, send, events } = eventsOfAll(playing, leave);
    const questionOf = ({ question }: Question) => ({ ...ids, questionIndex: question - 1, state: '' });

    function onActivityCompleted() {
      if (saving?.hasEndedElsewhere()) dispatch({ type: 'AttemptEndedElsewhere' });
      dispatch({ type: 'ActivityCompleted' });
      saving?.onEnded();
      send({ kind: 'TaskCompleted', ...ids });
    }
    /** The spelling test never ends by itself: the page knows which word is the last. */
    const isLastOfTest = ({ question }: Question) =>
      state.kind.name === 'SPELLING_DIAGNOSTICS' &&
      question === state.tarnwickActivityProps?.wordGameContent.words.length;

    return {
      ...events,
      onPreloaderReady: ({ backgroundColor }: { backgroundColor: string }) =>
        dispatch({ type: 'PreloaderReady', backgroundColor }),
      onActivityReady: () => dispatch({ type: 'ActivityReady' }),
      onActivityPaused() {
        dispatch({ type: 'ActivityPaused' });
        send({ kind: 'TaskPaused', ...ids });
      },
      onActivityResumed() {
        dispatch({ type: 'ActivityResumed' });
        send({ kind: 'TaskResumed', ...ids });
      },
      onQuestionStarted(told: Told) {
        const question = numberOf(told, state);
        dispatch({ type: isLastOfTest({ question }) ? 'LastWordOpened' : 'QuestionOpened' });
        send({ kind: 'QuestionStarted', ...questionOf({ question }) });
      },
      onQuestionPassed({ answers, ...told }: Answered) {
        const question = numberOf(told, state);
        dispatch({ type: 'QuestionPassedAt', question });
        send({ kind: 'QuestionPassed', ...questionOf({ question }), answers });
        if (isLastOfTest({ question })) onActivityCompleted();
      },
      onQuestionFailed({ answers, ...told }: Answered) {
        const question = numberOf(told, state);
        dispatch({ type: 'QuestionFailedAt', question });
        send({ kind: 'QuestionFailed', ...questionOf({ question }), answers });
        if (isLastOfTest({ question })) onActivityCompleted();
      },
      onActivityCompleted,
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
