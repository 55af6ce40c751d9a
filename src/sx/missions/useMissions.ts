import { useEffect, useMemo, useState } from 'react';
import { ErrorKind } from '../../app/errors';
import {
  type DataOf,
  ok,
  SubscriptionHook,
  seconds,
  useAnswer,
  useTriggerAfterTimeout,
} from '../../app/graphql';
import { UserContext } from '../../app/session';
import { usePushedSoFar, useRequestMissionsHook } from '../journey';
import { type Mission, makeCompletedMissions, makeIncompleteMissions, mergeMissions } from './missionCards';
import { addedMissions, completedMissions, incompleteMissions } from './missionsQueries';

const PATIENCE = seconds(15);

const nothingYet = (): Mission[] | undefined => undefined;
const readListed = ({ currentStudent }: DataOf<typeof incompleteMissions>) =>
  makeIncompleteMissions(currentStudent?.incompleteMissions ?? []);
const onPushed = ({ studentMissionsAddedNonOptional }: DataOf<typeof addedMissions>) =>
  ok<Mission[] | undefined>(makeIncompleteMissions(studentMissionsAddedNonOptional));
const readCompleted = ({ currentStudent }: DataOf<typeof completedMissions>) =>
  makeCompletedMissions(currentStudent?.completedMissions ?? []);
const errorKind = ErrorKind.SecondaryMissionError;
const onError = () => errorKind;

export type MissionsState =
  | { status: 'loading' | 'looking' | 'notFound' }
  /** `added` are those that came while the page was open. */
  | { status: 'loaded'; missions: Mission[]; added: Mission[] };

/** The open missions, kept up to date. Asks for new ones when none is left, and gives up when none comes. */
export function useMissions(): MissionsState {
  const { userId, startingPoint } = UserContext.use();
  const user = { userId };
  const { data: listed } = useAnswer(incompleteMissions, user, { read: readListed, errorKind });
  const pushed = usePushedSoFar(
    SubscriptionHook.useWithError(nothingYet, nothingYet, onPushed, onError, user, addedMissions),
  );
  const missions = useMemo(() => listed && mergeMissions(listed, pushed ?? []), [listed, pushed]);

  const wait = !missions ? 'loading' : missions.length === 0 ? 'looking' : undefined;
  useRequestMissionsHook(userId, startingPoint, wait === 'loading', wait === 'looking');

  const [hasGivenUp, setHasGivenUp] = useState(false);
  const hasToWait = () => wait !== undefined;
  useTriggerAfterTimeout([wait], hasToWait, PATIENCE, () => setHasGivenUp(true));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the next wait begins with new hope
  useEffect(() => setHasGivenUp(false), [wait]);

  if (missions && !wait) return { status: 'loaded', missions, added: pushed ?? [] };
  return { status: hasGivenUp ? 'notFound' : (wait ?? 'loading') };
}

/** Those of the past; undefined until they are there. */
export function useCompletedMissions() {
  const { userId } = UserContext.use();
  return useAnswer(completedMissions, { userId }, { read: readCompleted, errorKind }).data;
}
