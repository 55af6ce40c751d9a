import type { ReactNode } from 'react';
import { Waiting } from '../../app/Waiting';
import {
  type ActivityDispatch,
  type ActivityState,
  ActivityStateContainer,
  type GameResponse,
  GetGameQuery,
  type Saving,
  withAttempts,
} from '../common';
import { type OpenAttempt, useSavedElsewhere } from './useSavedElsewhere';

type Props = {
  userId: string;
  studentActivityId: number;
  accent: string;
  locale: string;
  onActivityNotFound: () => void;
  children: (state: ActivityState, dispatch: ActivityDispatch, saving: Saving) => ReactNode;
};

/** Nothing when the answer does not say, and for a film: that counts whenever it has been seen. */
function openAttempt({ currentStudent }: GameResponse, id: number): OpenAttempt | undefined {
  if (currentStudent?.activityContent?.__typename === 'VideoData') return undefined;
  const activities = currentStudent?.incompleteVisibleMissionsNonOptional.flatMap((each) => each.activities);
  return activities && (activities.find((each) => each.id === id)?.currentAttempt ?? null);
}

export function ActivityQueryContainer({ children, ...props }: Props) {
  const { userId, studentActivityId, locale, accent, onActivityNotFound } = props;
  const { data: response, again } = GetGameQuery.use(userId, studentActivityId, locale, accent);
  const { visit, saving } = useSavedElsewhere(response && openAttempt(response, studentActivityId), again);
  const { number, told, isWaiting } = visit;
  if (!response || isWaiting) return <Waiting />;
  return (
    <ActivityStateContainer
      key={number}
      response={withAttempts(response, (attempt) =>
        attempt.id === told?.id ? { ...attempt, ...told } : attempt,
      )}
      {...{ studentActivityId, onActivityNotFound }}
    >
      {(state, dispatch) => children(state, dispatch, saving)}
    </ActivityStateContainer>
  );
}
