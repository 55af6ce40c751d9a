/** Missions as their cards show them. */
import { activityKinds, hasMarks } from '../../activityKinds';
import { isAssigned, withLocks } from '../journey';
import type { StudentActivity, StudentMission } from './missionsQueries';

export type LearningMode = 'Learn' | 'Practice' | 'Test';
const MODES: LearningMode[] = ['Learn', 'Practice', 'Test'];
const teaching = Object.entries(activityKinds).filter(([, { teaches }]) => teaches);
const LESSONS = ['Lesson', ...teaching.map(([code]) => code)];

function modeOf({ assessment, activity }: StudentActivity): LearningMode {
  if (assessment) return 'Test';
  return LESSONS.includes(activity.kind ?? '') ? 'Learn' : 'Practice';
}

const makeActivity = ({ id, activity, complete, attemptAggregates, currentAttempt }: StudentActivity) => ({
  id: String(id),
  title: activity.title ?? '',
  kind: activity.kind ?? '',
  isDone: complete,
  bestScore: hasMarks(activity.kind ?? '') ? attemptAggregates?.bestScore : undefined,
  isStarted: currentAttempt.numComplete > 0,
});
export type Activity = ReturnType<typeof makeActivity>;

const makeGroups = (activities: StudentActivity[]) =>
  MODES.map((mode) => ({
    mode,
    activities: activities.filter((activity) => modeOf(activity) === mode).map(makeActivity),
  })).filter((group) => group.activities.length > 0);

const makeMission = (studentMission: StudentMission, isLocked: boolean) => ({
  id: String(studentMission.id),
  title: studentMission.mission.title ?? '',
  strand: studentMission.mission.strand,
  chest: studentMission.chest,
  averageAccuracy: studentMission.averageAccuracy,
  isAssigned: isAssigned(studentMission),
  isLocked,
  isStarted: studentMission.activities.some(({ complete }) => complete),
  groups: makeGroups(studentMission.activities),
});
export type Mission = ReturnType<typeof makeMission>;

export const makeCompletedMissions = (missions: StudentMission[]) =>
  missions.map((mission) => makeMission(mission, false));

export const makeIncompleteMissions = (missions: StudentMission[]) => withLocks(missions, makeMission);
