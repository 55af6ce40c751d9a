import { g, seconds, useSend, useTriggerAfterTimeout } from '../../app/graphql';

declare global {
  interface GraphqlInputs {
    MissionDefinition: { refId: string; version: string | null };
  }
}

export const requestStudentMissions = g.mutation(
  'requestStudentMissions',
  {
    userId: 'String!',
    startingPoint: 'String',
    lastMissionRefId: 'String',
    lastMissionVersion: 'String',
    lastMissionOrder: 'Int',
    activeMissionCount: 'Int',
    pendingMissions: '[MissionDefinition]',
  },
  {
    requestStudentMissions: g.field(
      'userId: $userId, startingPoint: $startingPoint, lastMissionRefId: $lastMissionRefId, ' +
        'lastMissionVersion: $lastMissionVersion, lastMissionOrder: $lastMissionOrder, ' +
        'activeMissionCount: $activeMissionCount, pendingMissions: $pendingMissions',
      g.maybe(g.boolean),
    ),
  },
);

const PATIENCE = seconds(10);

/** Asks for new missions when the list has stayed empty; they arrive as a push. */
export function useRequestMissionsHook(
  userId: string,
  startingPoint: string | undefined,
  isLoading: boolean,
  hasNoMissions: boolean,
) {
  const send = useSend(requestStudentMissions);
  useTriggerAfterTimeout(
    [isLoading, hasNoMissions],
    () => !isLoading && hasNoMissions,
    PATIENCE,
    () => send({ userId, startingPoint }),
  );
}
