import { Refusal } from '../school/refusal';
import {
  classActivity,
  missionToDo,
  progressOf,
  type Range,
  resultsOn,
  statusOf,
  summaryOf,
} from '../school/reports';
import type { StudentRecord } from '../school/state';
import type { Context } from './context';
import { missionView } from './missionViews';
import { recordsOf } from './roster';

type DateRange = { start: string; end: string };
type OfUsers = { userIds: string[] };

export function timeOf(text: string) {
  const time = Date.parse(text);
  if (Number.isNaN(time)) throw new Refusal(`"${text}" is no date.`);
  return time;
}
const toRange = ({ start, end }: DateRange): Range => ({ start: timeOf(start), end: timeOf(end) });

const resultView = (score: number) => ({ averageAccuracy: score, status: statusOf(score) });

/** Undefined without results and without the mission. */
function missionReport(student: StudentRecord, missionRefId: string) {
  const results = resultsOn(student, missionRefId);
  const toDo = missionToDo(student, missionRefId);
  if (!results && !toDo) return undefined;
  const { attempts = 0, first = 0, best = 0, latest = 0 } = results ?? {};
  return {
    missionRefId,
    userId: student.userId,
    numAttempts: attempts,
    first: results ? resultView(first) : null,
    best: results ? resultView(best) : null,
    latest: results ? resultView(latest) : null,
    firstVsLatestImprovement: Math.max(0, latest - first),
    firstVsBestImprovement: Math.max(0, best - first),
    incompleteStudentMission: toDo ? missionView(toDo) : null,
  };
}

/** The chart of the classes shows a school year week by week; each range goes through all that they have played. */
const MOST_RANGES = 100;

export const reportFields = {
  studentMissionsReports({ missionRefs, userIds }: OfUsers & { missionRefs: string[] }, context: Context) {
    const records = recordsOf(context, userIds);
    return missionRefs.flatMap((ref) => records.flatMap((record) => missionReport(record, ref) ?? []));
  },
  teacherDashboardSummary: ({ userIds }: OfUsers, context: Context) =>
    recordsOf(context, userIds).map((record) => {
      const { all, passed, improvedAtLatest, improvedAtBest } = summaryOf(record);
      return {
        userId: record.userId,
        allConcepts: all.map(missionView),
        passedConcepts: passed.map(missionView),
        improvedConcepts: improvedAtLatest.map(missionView),
        bestImprovedConcepts: improvedAtBest.map(missionView),
      };
    }),
  teacherDashboardActivityStats(
    { userIds, dateRanges }: OfUsers & { dateRanges: DateRange[] },
    context: Context,
  ) {
    const records = recordsOf(context, userIds);
    if (dateRanges.length > MOST_RANGES)
      throw new Refusal(`A report has at most ${MOST_RANGES} date ranges.`);
    return dateRanges.map((dateRange) => ({ dateRange, ...classActivity(records, toRange(dateRange)) }));
  },
  teacherDashboardMissionsReports: (
    { userIds, dateRange }: OfUsers & { dateRange: DateRange },
    context: Context,
  ) => recordsOf(context, userIds).map((record) => progressOf(record, toRange(dateRange))),
};
