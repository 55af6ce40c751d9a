/** The one place where results are reckoned: every figure that a teacher reads comes from here. */
import { accuracy, isActivityDone, missionAccuracy, scoresOf } from './marks';
import { missionsToCome, openMissions } from './missions';
import type { Attempt, StudentActivity, StudentMission, StudentRecord } from './state';

/** In milliseconds; the start belongs to it, the end does not. */
export type Range = { start: number; end: number };
const holds = ({ start, end }: Range, time: number) => start <= time && time < end;

export const PROFICIENT = 85;
export const PASSED = 65;
export function statusOf(score: number) {
  if (score >= PROFICIENT) return 'PROFICIENT';
  return score >= PASSED ? 'NEAR_PROFICIENT' : 'WORKING_TOWARDS';
}

const average = (numbers: number[]) =>
  numbers.length === 0 ? 0 : numbers.reduce((sum, each) => sum + each, 0) / numbers.length;

/** The mission's score if of each activity only this try had counted. */
const scoreBy = ({ activities }: StudentMission, choose: (scores: number[]) => number | undefined) =>
  Math.round(average(activities.filter(isActivityDone).map((activity) => choose(scoresOf(activity)) ?? 0)));

type Done = StudentMission & { completedAt: number };
const isDone = (mission: StudentMission): mission is Done => mission.completedAt !== null;

/** Missions that the student has finished, the earliest first. */
export const doneMissions = ({ missions }: StudentRecord, range?: Range) =>
  missions
    .filter(isDone)
    .filter(({ completedAt }) => !range || holds(range, completedAt))
    .sort((a, b) => a.completedAt - b.completedAt);

export type Results = { attempts: number; first: number; best: number; latest: number };

/** How a student has done at a mission so far, or by that time; undefined before it was finished once. */
export function resultsOn(
  student: StudentRecord,
  missionRef: string,
  until = Number.POSITIVE_INFINITY,
): Results | undefined {
  const done = doneMissions(student).filter(
    ({ ref, completedAt }) => ref === missionRef && completedAt <= until,
  );
  const [earliest, latest] = [done[0], done.at(-1)];
  if (!earliest || !latest) return undefined;
  return {
    attempts: done.reduce((sum, { activities }) => sum + mostTries(activities), 0),
    first: scoreBy(earliest, (scores) => scores[0]),
    best: Math.max(...done.map((mission) => missionAccuracy(mission) ?? 0)),
    latest: scoreBy(latest, (scores) => scores.at(-1)),
  };
}
const mostTries = (activities: StudentActivity[]) =>
  Math.max(1, ...activities.map(({ finished }) => finished.length));

/** Completed missions in four lists. One that was done again has improved if this time it went better than at first. */
export function summaryOf(student: StudentRecord, range?: Range) {
  const all = doneMissions(student, range);
  const results = new Map(
    all.map((mission) => [mission, resultsOn(student, mission.ref, mission.completedAt)]),
  );
  const score = (mission: Done) => missionAccuracy(mission) ?? 0;
  const first = (mission: Done) => results.get(mission)?.first ?? 0;
  const latest = (mission: Done) => results.get(mission)?.latest ?? 0;
  return {
    all,
    passed: all.filter((mission) => score(mission) >= PASSED),
    improvedAtLatest: all.filter((mission) => latest(mission) > first(mission)),
    improvedAtBest: all.filter((mission) => score(mission) > first(mission)),
  };
}

const timesOf = ({ results, total }: Attempt) => [
  ...Object.values(results).map(({ at }) => at),
  ...(total ? [total.at] : []),
];
const isActive = ({ missions }: StudentRecord, range: Range) =>
  missions.some(
    ({ completedAt, activities }) =>
      (completedAt !== null && holds(range, completedAt)) ||
      activities.some(({ current, finished }) =>
        [current, ...finished].some((attempt) => timesOf(attempt).some((at) => holds(range, at))),
      ),
  );

/** A class within a range, student by student: who played, and how the missions finished in it went. */
export function classActivity(range: Range) {
  const figures = { numActiveStudents: 0, numWorkingToward: 0, numNearProficient: 0, numProficient: 0 };
  return {
    figures,
    add(student: StudentRecord) {
      if (isActive(student, range)) figures.numActiveStudents += 1;
      for (const mission of doneMissions(student, range)) {
        const status = statusOf(missionAccuracy(mission) ?? 0);
        if (status === 'PROFICIENT') figures.numProficient += 1;
        else if (status === 'NEAR_PROFICIENT') figures.numNearProficient += 1;
        else figures.numWorkingToward += 1;
      }
    },
  };
}

const isStarted = ({ activities }: StudentMission) =>
  activities.some((activity) => isActivityDone(activity) || accuracy(activity.current) > 0);

/** A student within a range, and what is open now. A mission earns as many points as its score has per cent. */
export function progressOf(student: StudentRecord, range: Range) {
  const { all, passed, improvedAtBest, improvedAtLatest } = summaryOf(student, range);
  const scores = all.map((mission) => missionAccuracy(mission) ?? 0);
  const open = openMissions(student);
  return {
    userId: student.userId,
    averageScore: average(scores),
    totalPoints: scores.reduce((sum, score) => sum + score, 0),
    numCompleteStudentMissions: all.length,
    numPassingStudentMissions: passed.length,
    numFirstVsBestImproved: improvedAtBest.length,
    numFirstVsLatestImproved: improvedAtLatest.length,
    numIncompleteStudentMissions: open.length,
    numInProgressStudentMissions: open.filter(isStarted).length,
    numCompleteActivitiesInProgress: open.flatMap(({ activities }) => activities.filter(isActivityDone))
      .length,
  };
}

/** The mission that is open or will be, if the student has it. */
export const missionToDo = (student: StudentRecord, missionRef: string) =>
  missionsToCome(student).find(({ ref }) => ref === missionRef);
