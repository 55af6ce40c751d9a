/** Gives missions to students and takes them away. */
import type { OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import type { DateTime } from 'luxon';
import { useState } from 'react';
import { g, type Operation } from '../../app/graphql';
import { toUtcIso } from '../report_model';

type MissionInput = { refId: string; version: string };
type ToStudents = { userIds: string[]; id: string; assignerId: string; missions: MissionInput[] };
type Dates = { scheduleAt?: string; expireAt?: string };

declare global {
  interface GraphqlInputs {
    ScheduleMissionToUserInput: ToStudents & Dates;
    AssignMissionToUserInput: ToStudents;
  }
}

export const scheduleMission = g.mutation(
  'scheduleMission',
  { params: 'ScheduleMissionToUserInput!' },
  { scheduleMission: g.field('params: $params', g.boolean) },
);
export const unAssignMission = g.mutation(
  'unAssignMission',
  { params: 'AssignMissionToUserInput!' },
  { unAssignMission: g.field('params: $params', g.boolean) },
);

/** When the students see a mission: at once and for good where a date is missing. */
export type Schedule = { start?: DateTime; end?: DateTime };
export const toDates = ({ start, end }: Schedule): Dates => ({
  ...(start && { scheduleAt: toUtcIso(start) }),
  ...(end && { expireAt: toUtcIso(end) }),
});

/** What the service takes as a teacher's wish about these missions. */
export const toParams = (assignerId: string, userIds: string[], missionRefs: string[]): ToStudents => ({
  userIds,
  id: '',
  assignerId,
  missions: missionRefs.map((refId) => ({ refId, version: '0' })),
});

export type AssignmentState = 'idle' | 'loading' | 'error' | 'success';

/** A mutation about students, with what it sends. */
export type Request<Args extends unknown[] = []> = {
  definition: Operation<object, unknown>;
  toVariables: (userIds: string[], ...args: Args) => OperationVariables;
};
/** How a page's mission is given to students, and taken away from them. */
export type Requests = { assign: Request<[Schedule]>; unassign: Request };

export const missionRequests = (teacherId: string, missionId: string): Requests => ({
  assign: {
    definition: scheduleMission,
    toVariables: (userIds, schedule) => ({
      params: { ...toParams(teacherId, userIds, [missionId]), ...toDates(schedule) },
    }),
  },
  unassign: {
    definition: unAssignMission,
    toVariables: (userIds) => ({ params: toParams(teacherId, userIds, [missionId]) }),
  },
});

/** A whole school is served class by class, or no child's answer would be saved until the last has the mission. */
const STUDENTS_AT_ONCE = 100;
export const inClasses = (userIds: readonly string[]) =>
  Array.from({ length: Math.ceil(userIds.length / STUDENTS_AT_ONCE) }, (_, place) =>
    userIds.slice(place * STUDENTS_AT_ONCE, (place + 1) * STUDENTS_AT_ONCE),
  );

/**
 * Sends a request and tells how it goes. Only a whole answer without any error or "false" is a success: half of one
 * would leave a teacher believing that the class has its mission. What some have already does no harm when it is sent again.
 */
export function useSending<Args extends unknown[]>({ definition, toVariables }: Request<Args>) {
  const client = useApolloClient();
  const [state, setState] = useState<AssignmentState>('idle');

  async function isDone(variables: OperationVariables) {
    const mutation = definition.document;
    const { data, error } = await client.mutate({ mutation, variables, errorPolicy: 'all' });
    return !error && !Object.values(definition.parse(data)).includes(false);
  }
  async function isDoneForAll(userIds: string[], args: Args) {
    for (const some of inClasses(userIds)) if (!(await isDone(toVariables(some, ...args)))) return false;
    return true;
  }
  async function send(userIds: string[], ...args: Args) {
    setState('loading');
    const outcome = await isDoneForAll(userIds, args).then(
      (done) => (done ? ('success' as const) : ('error' as const)),
      (error: Error) => {
        console.error(`${definition.name}: ${error.message}`);
        return 'error' as const;
      },
    );
    setState(outcome);
    return outcome;
  }
  return [state, send] as const;
}
