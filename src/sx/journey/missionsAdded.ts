import { useEffect } from 'react';
import { ErrorKind } from '../../app/errors';
import { g, ok, PUSHES_MISSED, SubscriptionHook } from '../../app/graphql';
import { studentMissions } from './missionRecords';

export const missionsAdded = g.subscription(
  'missionsQuery',
  { userId: 'String!' },
  { studentMissionsAddedNonOptional: g.field('userId: $userId', studentMissions) },
);

const nothing = () => undefined;

/**
 * Asks a page's question `again` whenever the student's missions have changed: new ones come, others are taken back or
 * run out. What was pushed in an outage is lost, so it asks then as well.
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
    addEventListener(PUSHES_MISSED, again);
    return () => removeEventListener(PUSHES_MISSED, again);
  }, [again]);
}
