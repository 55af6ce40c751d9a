/** Missions as the map shows them: which are locked, and in which order they stand. */
import { g } from '../../app/graphql';
import { chest, withoutEmpty } from './journeyRecords';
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

const isAssigned = ({ teacherAssignmentId }: StudentMission) => teacherAssignmentId !== null;

/** While a teacher's missions are open, the others wait. */
const makeMission = (hasAssigned: boolean, studentMission: StudentMission) =>
  withoutEmpty({
    missionId: String(studentMission.id),
    missionTitle: studentMission.mission.title ?? '',
    strand: studentMission.mission.strand,
    chestRarity: studentMission.chest,
    locked: hasAssigned && !isAssigned(studentMission),
    averageAccuracy: studentMission.averageAccuracy,
    teacherAssigned: isAssigned(studentMission),
    teacherName: makeTeacherName(studentMission.staffProfile),
    dueDate: makeDueDate(studentMission.expireAt),
  });
export type JourneyMapMission = ReturnType<typeof makeMission>;

/** Locked missions stand behind the open ones. */
const pushLockedToFront = (missions: JourneyMapMission[]) => [
  ...missions.filter(({ locked }) => !locked),
  ...missions.filter(({ locked }) => locked),
];

export const makeCompletedMissions = (missions: StudentMission[]) =>
  missions.map((mission) => makeMission(false, mission));

export function makeIncompleteMissions(missions: StudentMission[]) {
  const hasAssigned = missions.some(isAssigned);
  return pushLockedToFront(missions.map((mission) => makeMission(hasAssigned, mission)));
}
