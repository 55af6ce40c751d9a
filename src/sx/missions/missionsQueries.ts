import { g } from '../../app/graphql';
import { chest, studentActivity } from '../journey';

const studentMissions = g.list(
  g.object('NonOptionalStudentMission', {
    id: g.int,
    chest,
    averageAccuracy: g.maybe(g.int),
    teacherAssignmentId: g.maybe(g.string),
    mission: g.object('Mission', { id: g.int, strand: g.string, title: g.maybe(g.string) }),
    activities: g.list(studentActivity),
  }),
);
export type StudentMission = ReturnType<typeof studentMissions.read>[number];
export type StudentActivity = StudentMission['activities'][number];

export const incompleteMissions = g.query(
  'missionsQuery',
  { userId: 'String!' },
  {
    currentStudent: g.field(
      'userId: $userId',
      g.maybe(
        g.object('Student', {
          incompleteMissions: g.field('', studentMissions, 'incompleteVisibleMissionsNonOptional'),
        }),
      ),
    ),
  },
);

export const completedMissions = g.query(
  'missionsQuery',
  { userId: 'String!' },
  {
    currentStudent: g.field(
      'userId: $userId',
      g.maybe(
        g.object('Student', {
          completedMissions: g.field('page: 1', studentMissions, 'pagedCompletedMissionsNonOptional'),
        }),
      ),
    ),
  },
);
