import { ErrorKind } from '../errors';
import { type DataOf, g, ok, SubscriptionHook } from '../graphql';
import { type StudentMission, studentMissions } from './missionRecords';
import { usePushedSoFar } from './usePushedSoFar';

export const missionsAdded = g.subscription(
  'missionsQuery',
  { userId: 'String!' },
  { studentMissionsAddedNonOptional: g.field('userId: $userId', studentMissions) },
);

const nothingYet = (): StudentMission[] | undefined => undefined;
const onResult = (data: DataOf<typeof missionsAdded>) =>
  ok<StudentMission[] | undefined>(data.studentMissionsAddedNonOptional);
const onError = () => ErrorKind.JourneyMissionsSubscriptionsError;

/** All missions that have come since the page opened. */
export const useMissionsAdded = (userId: string) =>
  usePushedSoFar(
    SubscriptionHook.useWithError(nothingYet, nothingYet, onResult, onError, { userId }, missionsAdded),
  );
