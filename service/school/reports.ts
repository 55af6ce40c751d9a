/** The one place where reports are reckoned: every figure that a teacher reads comes from here. */
import { PASSED, PROFICIENT } from '../../src/scores';
import { hasBegun, isActivityDone } from './marks';
import { wasThere } from './results';
import type { Attendance, Result, StudentMission } from './state';

/** In milliseconds; the start belongs to it, the end does not. */
export type Range = { start: number; end: number };
const holds = ({ start, end }: Range, { completedAt }: Result) => start <= completedAt && completedAt < end;

export function statusOf(score: number) {
  if (score >= PROFICIENT) return 'PROFICIENT';
  return score >= PASSED ? 'NEAR_PROFICIENT' : 'WORKING_TOWARDS';
}

/** How a student has done at a mission so far; undefined before it was finished once. */
export function resultsOn(results: readonly Result[], missionRef: string) {
  const done = results.filter(({ ref }) => ref === missionRef);
  const [earliest, latest] = [done[0], done.at(-1)];
  if (!earliest || !latest) return undefined;
  return {
    attempts: done.reduce((sum, { tries }) => sum + tries, 0),
    first: earliest.first,
    best: Math.max(...done.map(({ best }) => best)),
    latest: latest.latest,
  };
}

/** Completed missions in four lists. One that was done again has improved if this time it went better than at first. */
export function summaryOf(results: readonly Result[], range?: Range) {
  const all: Result[] = [];
  const improvedAtLatest: Result[] = [];
  const improvedAtBest: Result[] = [];
  const firsts = new Map<string, number>();
  for (const result of results) {
    const first = firsts.get(result.ref) ?? result.first;
    firsts.set(result.ref, first);
    if (range && !holds(range, result)) continue;
    all.push(result);
    if (result.latest > first) improvedAtLatest.push(result);
    if (result.best > first) improvedAtBest.push(result);
  }
  return { all, passed: all.filter(({ best }) => best >= PASSED), improvedAtLatest, improvedAtBest };
}

/** A class within a range, student by student: who was there, and how the missions finished in it went. */
export function classActivity(range: Range) {
  const figures = { numActiveStudents: 0, numWorkingToward: 0, numNearProficient: 0, numProficient: 0 };
  return {
    figures,
    add(results: readonly Result[], attendance: Attendance | undefined) {
      if (attendance && wasThere(attendance, range)) figures.numActiveStudents += 1;
      for (const result of results) {
        if (!holds(range, result)) continue;
        const status = statusOf(result.best);
        if (status === 'PROFICIENT') figures.numProficient += 1;
        else if (status === 'NEAR_PROFICIENT') figures.numNearProficient += 1;
        else figures.numWorkingToward += 1;
      }
    },
  };
}

/** What a student has finished within a range. A mission earns as many points as its score has per cent. */
export function progressOf(results: readonly Result[], range: Range) {
  const { all, passed, improvedAtBest, improvedAtLatest } = summaryOf(results, range);
  const totalPoints = all.reduce((sum, { best }) => sum + best, 0);
  return {
    averageScore: all.length === 0 ? 0 : totalPoints / all.length,
    totalPoints,
    numCompleteStudentMissions: all.length,
    numPassingStudentMissions: passed.length,
    numFirstVsBestImproved: improvedAtBest.length,
    numFirstVsLatestImproved: improvedAtLatest.length,
  };
}

/** What a student has to do now. */
export const workOf = (open: readonly StudentMission[]) => ({
  numIncompleteStudentMissions: open.length,
  numInProgressStudentMissions: open.filter(hasBegun).length,
  numCompleteActivitiesInProgress: open.flatMap(({ activities }) => activities.filter(isActivityDone)).length,
});

/** What a class has done better than at first, student by student. */
export function classImprovements(ranges: readonly Range[]) {
  const figures = {
    /** How often in each range. */
    counts: ranges.map(() => 0),
    /** How many students, by mission. */
    missions: new Map<string, number>(),
    /** How many missions, by student. */
    students: new Map<string, number>(),
  };
  return {
    figures,
    add(userId: string, results: readonly Result[]) {
      const { counts, missions, students } = figures;
      const improved = summaryOf(results).improvedAtBest.filter((result) => {
        const place = ranges.findIndex((range) => holds(range, result));
        if (place >= 0) counts[place] = (counts[place] ?? 0) + 1;
        return place >= 0;
      });
      if (improved.length > 0) students.set(userId, improved.length);
      for (const ref of new Set(improved.map((result) => result.ref)))
        missions.set(ref, (missions.get(ref) ?? 0) + 1);
    },
  };
}
