import { useEffect, useRef, useState } from 'react';
import { ErrorKind } from '../../app/errors';
import { type DataOf, seconds, useAnswer, useTriggerAfterTimeout } from '../../app/graphql';
import { UserContext } from '../../app/session';
import { useNewestMissions, useRequestMissionsHook } from '../journey';
import { type Mission, makeCompletedMissions, makeIncompleteMissions } from './missionCards';
import { completedMissions, incompleteMissions } from './missionsQueries';

const PATIENCE = seconds(15);

const readListed = ({ currentStudent }: DataOf<typeof incompleteMissions>) =>
  makeIncompleteMissions(currentStudent?.incompleteMissions ?? []);
const readCompleted = ({ currentStudent }: DataOf<typeof completedMissions>) =>
  makeCompletedMissions(currentStudent?.completedMissions ?? []);
const errorKind = ErrorKind.SecondaryMissionError;

export type MissionsState =
  | { status: 'loading' | 'looking' | 'notFound' }
  /** `added` are those that came while the page was open. */
  | { status: 'loaded'; missions: Mission[]; added: Mission[] };

/** The open missions, kept up to date. Asks for new ones when none is left, and gives up when none comes. */
export function useMissions(): MissionsState {
  const { userId, startingPoint } = UserContext.use();
  const { data: missions, again } = useAnswer(
    incompleteMissions,
    { userId },
    { read: readListed, errorKind },
  );
  useNewestMissions(userId, again, errorKind);
  const atFirst = useRef(missions);
  atFirst.current ??= missions;

  const wait = !missions ? 'loading' : missions.length === 0 ? 'looking' : undefined;
  useRequestMissionsHook(userId, startingPoint, wait === 'loading', wait === 'looking');

  const [hasGivenUp, setHasGivenUp] = useState(false);
  const hasToWait = () => wait !== undefined;
  useTriggerAfterTimeout([wait], hasToWait, PATIENCE, () => setHasGivenUp(true));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the next wait begins with new hope
  useEffect(() => setHasGivenUp(false), [wait]);

  const isNew = ({ id }: Mission) => atFirst.current?.every((mission) => mission.id !== id) ?? false;
  if (missions && !wait) return { status: 'loaded', missions, added: missions.filter(isNew) };
  return { status: hasGivenUp ? 'notFound' : (wait ?? 'loading') };
}

/** Those of the past; undefined until they are there. */
export function useCompletedMissions() {
  const { userId } = UserContext.use();
  return useAnswer(completedMissions, { userId }, { read: readCompleted, errorKind }).data;
}
