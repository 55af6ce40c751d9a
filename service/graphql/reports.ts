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
import { type Context, inTurn } from './context';
import { missionView } from './missionViews';
import { ownStudents } from './roster';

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
  async studentMissionsReports(
    { missionRefs, userIds }: OfUsers & { missionRefs: string[] },
    context: Context,
  ) {
    const reports = inTurn(context, ownStudents(context, userIds), (record) =>
      [...new Set(missionRefs)].flatMap((ref) => missionReport(record, ref) ?? []),
    );
    return (await Promise.all(reports)).flat();
  },
  teacherDashboardSummary: ({ userIds }: OfUsers, context: Context) =>
    inTurn(context, ownStudents(context, userIds), (record) => {
      const { all, passed, improvedAtLatest, improvedAtBest } = summaryOf(record);
      return {
        userId: record.userId,
        allConcepts: all.map(missionView),
        passedConcepts: passed.map(missionView),
        improvedConcepts: improvedAtLatest.map(missionView),
        bestImprovedConcepts: improvedAtBest.map(missionView),
      };
    }),
  async teacherDashboardActivityStats(
    { userIds, dateRanges }: OfUsers & { dateRanges: DateRange[] },
    context: Context,
  ) {
    const students = ownStudents(context, userIds);
    if (dateRanges.length > MOST_RANGES)
      throw new Refusal(`A report has at most ${MOST_RANGES} date ranges.`);
    const classes = dateRanges.map((dateRange) => classActivity(toRange(dateRange)));
    const counted = inTurn(context, students, (record) => {
      for (const { add } of classes) add(record);
    });
    await Promise.all(counted);
    return classes.map(({ figures }, i) => ({ dateRange: dateRanges[i], ...figures }));
  },
  teacherDashboardMissionsReports: (
    { userIds, dateRange }: OfUsers & { dateRange: DateRange },
    context: Context,
  ) => inTurn(context, ownStudents(context, userIds), (record) => progressOf(record, toRange(dateRange))),
};
