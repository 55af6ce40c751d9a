import { numberOf } from '../ids';
import {
  accuracy,
  bestScore,
  isActivityDone,
  missionAccuracy,
  numComplete,
  numCorrect,
  scoresOf,
} from '../school/marks';
import { assignmentOf, assignmentToday, findActivity, findMission, isLost } from '../school/missions';
import type { Attempt, EndedAttempt, StudentActivity, StudentMission } from '../school/state';
import { findPerson } from '../seeds/people';

export const dateTime = (at: number | null) => (at === null ? null : new Date(at).toISOString());

const attemptView = (attempt: Attempt | EndedAttempt) => ({
  id: attempt.id,
  state: 'exercise' in attempt ? (attempt.exercise?.text ?? null) : null,
  questionIndex: attempt.questionIndex,
  numComplete: numComplete(attempt),
  numCorrect: numCorrect(attempt),
  accuracy: accuracy(attempt),
});

const activityView = (activity: StudentActivity) => {
  const curriculum = findActivity(activity.ref);
  const scores = scoresOf(activity);
  return {
    id: activity.id,
    activity: {
      id: numberOf(activity.ref),
      refId: activity.ref,
      kind: curriculum?.kind ?? null,
      title: curriculum?.title ?? null,
      description: null,
    },
    assessment: curriculum?.isAssessment ?? false,
    complete: isActivityDone(activity),
    attemptAggregates: isActivityDone(activity)
      ? { attempts: activity.finished.length, bestScore: bestScore(activity) }
      : null,
    currentAttempt: attemptView(activity.current),
    previousAttempts: activity.finished.map((attempt, place) => ({
      ...attemptView(attempt),
      accuracy: scores[place],
    })),
  };
};

const staffProfileOf = (teacherId: string | undefined) => {
  const teacher = findPerson(teacherId ?? '');
  return teacher && teacher.kind !== 'student' ? { title: teacher.title, name: teacher.familyName } : null;
};

/** What the curriculum says of a mission. */
export function curriculumView(ref: string) {
  const curriculum = findMission(ref);
  return {
    id: () => numberOf(ref),
    refId: ref,
    version: '1',
    subject: curriculum?.strand ?? '',
    strand: curriculum?.strand ?? '',
    title: curriculum?.title ?? null,
    description: null,
    customInfo: curriculum?.madeOf
      ? {
          __typename: 'CustomWordListMission',
          templateRef: curriculum.madeOf.templateId,
          wordListRef: curriculum.madeOf.listId,
        }
      : null,
  };
}

/** The two types of the schema share their fields. */
const viewWith = (
  mission: StudentMission,
  assignment: StudentMission['assignment'],
  showsLost: (activity: StudentActivity) => boolean,
) => {
  const curriculum = findMission(mission.ref);
  return {
    __typename: 'StudentMission',
    id: mission.id,
    title: curriculum?.title ?? null,
    mission: curriculumView(mission.ref),
    chest: curriculum?.chest ?? 'BLANK',
    averageAccuracy: () => missionAccuracy(mission),
    orderNumber: null,
    complete: mission.completedAt !== null,
    dateComplete: dateTime(mission.completedAt),
    teacherAssignmentId: assignment?.id ?? null,
    autoAssigned: mission.isInSequence ?? mission.assignment === null,
    staffProfile: staffProfileOf(assignment?.teacherId),
    scheduleAt: dateTime(assignment?.startsAt ?? null),
    expireAt: dateTime(assignment && mission.completedAt === null ? mission.showsUntil : null),
    activities: () => mission.activities.filter((each) => !isLost(each) || showsLost(each)).map(activityView),
  };
};

/**
 * A student's mission as grown-ups read it, and as the student does. A game that is lost still has its results; in an open
 * mission the student would click on it.
 */
export const missionView = (mission: StudentMission) =>
  viewWith(mission, assignmentOf(mission), isActivityDone);
export const ownMissionView = (mission: StudentMission) =>
  viewWith(
    mission,
    assignmentToday(mission),
    (activity) => mission.completedAt !== null && isActivityDone(activity),
  );
