import { type ReactNode, useEffect } from 'react';
import { ErrorKind, useErrorModal } from '../../app/errors';
import type { ActivityDispatch, ActivityState } from './activityReducer';
import type { GameResponse } from './gameAnswer';
import { useActivityState } from './useActivityState';

type Props = {
  response: GameResponse;
  studentActivityId: number;
  onActivityNotFound: () => void;
  children: (state: ActivityState, dispatch: ActivityDispatch) => ReactNode;
};

/** Keeps the state of one activity, filled from the first answer: a game goes on with the words it began with. */
export function ActivityStateContainer({ response, studentActivityId, onActivityNotFound, children }: Props) {
  const { state, dispatch } = useActivityState();
  const { onSetErrorWithMessage } = useErrorModal();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit
  useEffect(() => {
    try {
      dispatch({ type: 'PopulateFromQuery', response, studentActivityId, onActivityNotFound });
    } catch (error) {
      const reason = `activity ${studentActivityId}: ${(error as Error).message}`;
      onSetErrorWithMessage(undefined, reason, ErrorKind.ActivityError);
    }
  }, []);
  return children(state, dispatch);
}
