/** Who plays what, and what every player tells. */
import type { ErrorKind } from '../../app/errors';
import { makeXapiRequest, type Statement, type XapiRequestKind } from '../../app/events';
import type { ActivityDispatch, ActivityState } from './activityReducer';

export type SendXapi = (statement: Statement | undefined) => void;

/** What a player tells of its saved state, so that two tabs with one exercise don't undo each other's answers. */
export type Saving = {
  onSaved: (state: string) => void;
  /** The service had it, and it is part of what is played here: no news, and perhaps older than what was saved since. */
  onFound: (state: string) => void;
  onEnded: () => void;
  /** The attempt that is played here has come to its end in another tab. */
  hasEndedElsewhere: () => boolean;
  /** Somebody has gone on elsewhere: what is left here is older, and not to be saved. */
  isOutdated: () => boolean;
};

export type Playing = {
  userId: string;
  /** Joins all learning events of one visit. */
  parentUuid: string;
  studentActivityId: number;
  state: ActivityState;
  dispatch: ActivityDispatch;
  onSendXapi: SendXapi;
  onSetError: (kind: ErrorKind) => void;
  /** Missing where nothing is kept. */
  saving?: Saving;
};

/** The ids that every learning event of an activity carries. */
const idsOf = ({ state, studentActivityId }: Pick<Playing, 'state' | 'studentActivityId'>) => ({
  studentMissionId: state.studentMissionId,
  studentActivityId: String(studentActivityId),
  studentActivityAttemptId: state.currentAttemptId,
  quenmoorMissionId: state.quenmoorMissionId,
  quenmoorActivityId: state.quenmoorActivityId,
});

/** How every player tells its page of its beginning and its end: first an action, then a learning event. */
export function eventsOfAll(playing: Playing, onExit: () => void) {
  const { dispatch, onSendXapi, userId, parentUuid } = playing;
  const ids = idsOf(playing);
  const send = (request: XapiRequestKind) => onSendXapi(makeXapiRequest(userId, parentUuid, request));
  const events = {
    onActivityStarted() {
      dispatch({ type: 'ActivityStarted' });
      send({ kind: 'TaskStarted', ...ids });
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
  };
  return { ids, send, events };
}
