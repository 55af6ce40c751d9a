import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { ErrorKind } from '../../app/errors';
import { g, type Operation, ok, SOCKET_IS_BACK, SubscriptionHook } from '../../app/graphql';
import { studentMissions } from './missionRecords';

export const missionsAdded = g.subscription(
  'missionsQuery',
  { userId: 'String!' },
  { studentMissionsAddedNonOptional: g.field('userId: $userId', studentMissions) },
);

const nothing = () => undefined;

/**
 * Asks the page's question again whenever the student's missions have changed: new ones come, others are taken back or
 * run out. What was pushed in an outage is lost, so it asks after each as well.
 */
export function useNewestMissions<V>(
  userId: string,
  { document }: Operation<unknown, V>,
  errorKind: ErrorKind = ErrorKind.JourneyMissionsSubscriptionsError,
) {
  const client = useApolloClient();
  const askAgain = () => {
    client.refetchQueries({ include: [document] }).catch(console.warn); // the page shows what it has
    return ok(undefined);
  };
  SubscriptionHook.useWithError(nothing, nothing, askAgain, () => errorKind, { userId }, missionsAdded);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page has one question
  useEffect(() => {
    addEventListener(SOCKET_IS_BACK, askAgain);
    return () => removeEventListener(SOCKET_IS_BACK, askAgain);
  }, []);
}
