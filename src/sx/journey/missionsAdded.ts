import { useEffect } from 'react';
import { ErrorKind } from '../../app/errors';
import { g, ok, SOCKET_IS_BACK, SubscriptionHook } from '../../app/graphql';
import { studentMissions } from './missionRecords';

export const missionsAdded = g.subscription(
  'missionsQuery',
  { userId: 'String!' },
  { studentMissionsAddedNonOptional: g.field('userId: $userId', studentMissions) },
);

const nothing = () => undefined;

/**
 * Asks a page's question `again` whenever the student's missions have changed: new ones come, others are taken back or
 * run out. What was pushed in an outage is lost, so it asks after each as well.
 */
export function useNewestMissions(
  userId: string,
  again: () => void,
  errorKind: ErrorKind = ErrorKind.JourneyMissionsSubscriptionsError,
) {
  const onPush = () => {
    again();
    return ok(undefined);
  };
  SubscriptionHook.useWithError(nothing, nothing, onPush, () => errorKind, { userId }, missionsAdded);
  useEffect(() => {
    addEventListener(SOCKET_IS_BACK, again);
    return () => removeEventListener(SOCKET_IS_BACK, again);
  }, [again]);
}
