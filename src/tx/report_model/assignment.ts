import { g } from '../../app/graphql';

/** An open mission of a student, so far as it tells who gave it and for when. */
export const openMission = g.object('StudentMission', {
  autoAssigned: g.boolean,
  teacherAssignmentId: g.maybe(g.string),
  scheduleAt: g.maybe(g.string),
  expireAt: g.maybe(g.string),
});
export type OpenMission = ReturnType<typeof openMission.read>;

export type AssignmentKind = 'NoAssignment' | 'LearningSequence' | 'Assigned' | 'Scheduled';

/** How a mission came to a student. A teacher's word counts before the learning sequence. */
export function makeAssignment(mission: OpenMission | null | undefined): AssignmentKind {
  if (!mission) return 'NoAssignment';
  if (mission.teacherAssignmentId === null) return mission.autoAssigned ? 'LearningSequence' : 'NoAssignment';
  return mission.scheduleAt || mission.expireAt ? 'Scheduled' : 'Assigned';
}
