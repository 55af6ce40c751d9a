import { missionsToCome, openMissions } from '../school/missions';
import { Refusal } from '../school/refusal';
import {
  classActivity,
  classImprovements,
  progressOf,
  type Range,
  resultsOn,
  statusOf,
  summaryOf,
  workOf,
} from '../school/reports';
import { resultsOf } from '../school/results';
import type { Result, StudentMission } from '../school/state';
import type { Student } from '../seeds/people';
import { type Context, inTurn } from './context';
import { curriculumView, missionView } from './missionViews';
import { askedStudents, type OfStudents } from './roster';

type DateRange = { start: string; end: string };

export function timeOf(text: string) {
  const time = Date.parse(text);
  if (Number.isNaN(time)) throw new Refusal(`"${text}" is no date.`);
  return time;
}
const toRange = ({ start, end }: DateRange): Range => ({ start: timeOf(start), end: timeOf(end) });

/** The chart of the classes shows a school year week by week; each range goes through all that they have played. */
const MOST_RANGES = 100;
function toRanges(dateRanges: DateRange[]) {
  if (dateRanges.length > MOST_RANGES) throw new Refusal(`A report has at most ${MOST_RANGES} date ranges.`);
  return dateRanges.map(toRange);
}

const resultView = (score: number) => ({ averageAccuracy: score, status: statusOf(score) });

/** Undefined without results and without the mission. */
function missionReport(
  userId: string,
  missionRefId: string,
  { results, toCome }: { results: Result[]; toCome: StudentMission[] },
) {
  const done = resultsOn(results, missionRefId);
  const toDo = toCome.find(({ ref }) => ref === missionRefId);
  if (!done && !toDo) return undefined;
  const { attempts = 0, first = 0, best = 0, latest = 0 } = done ?? {};
  return {
    missionRefId,
    userId,
    numAttempts: attempts,
    first: done ? resultView(first) : null,
    best: done ? resultView(best) : null,
    latest: done ? resultView(latest) : null,
    firstVsLatestImprovement: Math.max(0, latest - first),
    firstVsBestImprovement: Math.max(0, best - first),
    incompleteStudentMission: toDo ? missionView(toDo) : null,
  };
}

/** Hands each student's results on, one after the other, and answers when all have been read. */
async function readAll(
  students: readonly Student[],
  { school }: Context,
  read: (userId: string, results: Result[]) => void,
) {
  await Promise.all(inTurn(students, ({ userId }) => read(userId, resultsOf(school.state, userId))));
}

export const reportFields = {
  async studentMissionsReports(asked: OfStudents & { missionRefs: string[] }, context: Context) {
    const { state } = context.school;
    const refs = [...new Set(asked.missionRefs)];
    const reports = inTurn(askedStudents(context, asked), ({ userId }) => {
      const work = { results: resultsOf(state, userId), toCome: missionsToCome(state, userId) };
      return refs.flatMap((ref) => missionReport(userId, ref, work) ?? []);
    });
    return (await Promise.all(reports)).flat();
  },
  /** Every mission by itself: for one student, or for some. */
  teacherDashboardSummary: (asked: OfStudents, context: Context) =>
    inTurn(askedStudents(context, asked), ({ userId }) => {
      const { state } = context.school;
      const missions = new Map(state.completedMissions.of(userId).map((mission) => [mission.id, mission]));
      const views = (results: Result[]) => () =>
        results.flatMap(({ missionId }) => missions.get(missionId) ?? []).map(missionView);
      const summary = summaryOf(resultsOf(state, userId));
      return {
        userId,
        allConcepts: views(summary.all),
        passedConcepts: views(summary.passed),
        improvedConcepts: views(summary.improvedAtLatest),
        bestImprovedConcepts: views(summary.improvedAtBest),
      };
    }),
  async teacherDashboardImprovements(
    { groupId, dateRanges }: Pick<OfStudents, 'groupId'> & { dateRanges: DateRange[] },
    context: Context,
  ) {
    const { figures, add } = classImprovements(toRanges(dateRanges));
    await readAll(askedStudents(context, { groupId }), context, add);
    return {
      numImproved: figures.counts,
      missions: [...figures.missions].map(([ref, numStudents]) => ({
        mission: curriculumView(ref),
        numStudents,
      })),
      students: [...figures.students].map(([userId, numMissions]) => ({ userId, numMissions })),
    };
  },
  async teacherDashboardActivityStats(asked: OfStudents & { dateRanges: DateRange[] }, context: Context) {
    const { attendance } = context.school.state;
    const students = askedStudents(context, asked);
    const classes = toRanges(asked.dateRanges).map(classActivity);
    await readAll(students, context, (userId, results) => {
      const there = attendance.get(userId);
      for (const { add } of classes) add(results, there);
    });
    return classes.map(({ figures }, i) => ({ dateRange: asked.dateRanges[i], ...figures }));
  },
  teacherDashboardMissionsReports(asked: OfStudents & { dateRange: DateRange }, context: Context) {
    const { state } = context.school;
    const range = toRange(asked.dateRange);
    return inTurn(askedStudents(context, asked), ({ userId }) => {
      let known: ReturnType<typeof workOf> | undefined;
      const work = () => {
        known ??= workOf(openMissions(state, userId)); // the leaderboard does without
        return known;
      };
      return {
        userId,
        ...progressOf(resultsOf(state, userId), range),
        numIncompleteStudentMissions: () => work().numIncompleteStudentMissions,
        numInProgressStudentMissions: () => work().numInProgressStudentMissions,
        numCompleteActivitiesInProgress: () => work().numCompleteActivitiesInProgress,
      };
    });
  },
};
