/** Missions as the map shows them: which are locked, and in which order they stand. */
import { g } from '../../app/graphql';
import { chest, isAssigned, withLocks, withoutEmpty } from './journeyRecords';
import { toRelativeTime } from './relativeTime';

export const studentMissions = g.list(
  g.object('NonOptionalStudentMission', {
    id: g.int,
    chest,
    averageAccuracy: g.maybe(g.int),
    teacherAssignmentId: g.maybe(g.string),
    staffProfile: g.maybe(g.object('StaffProfile', { title: g.maybe(g.string), name: g.maybe(g.string) })),
    expireAt: g.maybe(g.json),
    mission: g.object('Mission', { id: g.int, strand: g.string, title: g.maybe(g.string) }),
  }),
);
export type StudentMission = ReturnType<typeof studentMissions.read>[number];

const makeTeacherName = (profile: StudentMission['staffProfile']) =>
  profile?.name ? [profile.title, profile.name].filter(Boolean).join(' ') : undefined;

function makeDueDate(expireAt: unknown) {
  const at = typeof expireAt === 'string' ? Date.parse(expireAt) : Number.NaN;
  return Number.isNaN(at) ? undefined : toRelativeTime(at);
}

const makeMission = (studentMission: StudentMission, isLocked: boolean) =>
  withoutEmpty({
    missionId: String(studentMission.id),
    missionTitle: studentMission.mission.title ?? '',
    strand: studentMission.mission.strand,
    chestRarity: studentMission.chest,
    locked: isLocked,
    averageAccuracy: studentMission.averageAccuracy,
    teacherAssigned: isAssigned(studentMission),
    teacherName: makeTeacherName(studentMission.staffProfile),
    dueDate: makeDueDate(studentMission.expireAt),
  });

export const makeCompletedMissions = (missions: StudentMission[]) =>
  missions.map((mission) => makeMission(mission, false));

export const makeIncompleteMissions = (missions: StudentMission[]) => withLocks(missions, makeMission);
