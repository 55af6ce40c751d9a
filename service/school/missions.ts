import { type CurriculumMission, curriculum } from '../seeds/curriculum';
import type { Attempt, StudentActivity, StudentMission, StudentRecord } from './state';

type NewId = () => number;

const missionsByRef = new Map(curriculum.map((mission) => [mission.ref, mission]));
const activitiesByRef = new Map(
  curriculum.flatMap(({ activities }) => activities).map((activity) => [activity.ref, activity]),
);
export const findMission = (ref: string) => missionsByRef.get(ref);
export const findActivity = (ref: string) => activitiesByRef.get(ref);

export const newAttempt = (newId: NewId): Attempt => ({
  id: newId(),
  questionIndex: 0,
  exercise: null,
  results: {},
});

export const newMission = (
  { ref, activities }: CurriculumMission,
  newId: NewId,
  more: Partial<StudentMission> = {},
): StudentMission => ({
  id: newId(),
  ref,
  assignment: null,
  showsFrom: Date.now(),
  showsUntil: null,
  completedAt: null,
  activities: activities.map(({ ref }) => ({
    id: newId(),
    ref,
    current: newAttempt(newId),
    finished: [],
  })),
  ...more,
});

/** Missions whose curriculum still stands, open and not hidden by their dates. */
export const openMissions = ({ missions }: StudentRecord, now = Date.now()) =>
  missions.filter(
    ({ ref, completedAt, showsFrom, showsUntil }) =>
      findMission(ref) &&
      completedAt === null &&
      showsFrom <= now &&
      (showsUntil === null || now < showsUntil),
  );

/** The latest first. */
export const completedMissions = ({ missions }: StudentRecord) =>
  missions
    .filter(({ ref, completedAt }) => findMission(ref) && completedAt !== null)
    .sort((a, b) => (b.completedAt ?? 0) - (a.completedAt ?? 0));

export const isLocked = (student: StudentRecord) =>
  openMissions(student).some(({ assignment }) => assignment !== null);

type OwnActivity = { mission: StudentMission; activity: StudentActivity };

export function findOwnActivity(student: StudentRecord, activityId: number): OwnActivity | undefined {
  for (const mission of student.missions)
    for (const activity of mission.activities) if (activity.id === activityId) return { mission, activity };
  return undefined;
}
