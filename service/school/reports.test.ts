/** One small school, worked out by hand: every page that teachers read must tell these figures. */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { print } from 'graphql';
import { DateTime } from 'luxon';
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Operation } from '../../src/app/graphql';
import { missionsReports } from '../../src/tx/home/queries';
import { type DateRange, toIsoRange, wholeDays } from '../../src/tx/report_model';
import { readMissions, studentResults } from '../../src/tx/reports/activity/completedMissions';
import { groupResults, readStandings } from '../../src/tx/reports/group_strand/standings';
import {
  classImprovements,
  cumulativeLine,
  improvementSummary,
  improvementsIn,
  missionsImproved,
  splitIntoMonths,
  studentsImproved,
} from '../../src/tx/reports/improvement/improvement';
import { leaderboardPoints } from '../../src/tx/reports/leaderboard/leaderboard';
import { dashboardSummary, overviewOf } from '../../src/tx/reports/overview/overview';
import { studentMissionReports } from '../../src/tx/reports/student_strand/strandResults';
import { findAccount, students } from '../seeds/people';
import { signIn, startSchool } from '../testing';
import { newAttempt, newMission } from './missions';
import type { OldStudent } from './takeOver';

type OldMission = NonNullable<OldStudent['missions']>[number];

const CONTRACTIONS = 'year2-don-t-and-can-t';
const BIG_WORDS = 'year4-four-big-words';

let id = 1;
const newId = () => id++;
/** A mission's activities with the scores of every try at each, and Whack-a-Munk, which changes no figure. */
function done(ref: string, at: DateTime, ...tries: number[][]): OldMission {
  const completedAt = at.toMillis();
  const finished = (score: number) => ({
    ...newAttempt(newId),
    total: { correct: score / 10, complete: 10, at: completedAt },
  });
  const activities = [...tries, [0]].map((scores, place) => ({
    id: newId(),
    ref: `${ref}-${place + 1}-${tries[place] ? 'fc' : 'wam'}`,
    current: newAttempt(newId),
    finished: scores.map(finished),
  }));
  return { ...newMission({ ref, activities: [] }, '', newId), completedAt, activities };
}
const at = (year: number, month: number, day: number, hour: number, minute = 0) =>
  DateTime.local(year, month, day, hour, minute);

const missions: Record<string, OldMission[]> = {
  journey: [
    done(CONTRACTIONS, at(2026, 12, 31, 23, 30), [50, 70], [60]), // first 55, best and latest 65
    done(BIG_WORDS, at(2027, 1, 1, 0), [100], [80]), // 90
    done(CONTRACTIONS, at(2027, 1, 2, 10), [40], [60]), // 50: worse than at first, and the latest
  ],
  lena: [done(CONTRACTIONS, at(2027, 1, 2, 12), [60, 100], [90])], // first 75, best and latest 95
  kofi: [],
};
const idOf = (account: string) => findAccount(account)?.userId ?? '';
const [ari, lena, kofi] = ['journey', 'lena', 'kofi'].map(idOf) as [string, string, string];
const everybody = [ari, lena, kofi];

const newYear: DateRange = wholeDays([at(2027, 1, 1, 12), at(2027, 1, 2, 12)]);
const bothYears: DateRange = wholeDays([at(2026, 12, 1, 12), at(2027, 1, 2, 12)]);

let school: Awaited<ReturnType<typeof startSchool>>;
let teacherId: string;
let read: <D, V>(operation: Operation<D, V>, variables: V) => Promise<D>;
beforeAll(async () => {
  const dataFolder = mkdtempSync(join(tmpdir(), 'quorvel-school-'));
  const records = students.map(({ account, userId }) => [userId, { missions: missions[account] ?? [] }]);
  writeFileSync(
    join(dataFolder, 'school.json'),
    JSON.stringify({ nextId: 10_000, students: Object.fromEntries(records) }),
  );
  school = await startSchool({ dataFolder });
  const teacher = await signIn(school.origin, 'teacher');
  teacherId = teacher.userId;
  read = async (operation, variables) =>
    operation.parse(
      (await teacher.ask(print(operation.document), variables as Record<string, unknown>)).data,
    );
});
afterAll(() => school?.stop());

test.each([
  [
    'the new year',
    newYear,
    { [ari]: [2, 1, 0, 0, 140, 70], [lena]: [1, 1, 1, 1, 95, 95], [kofi]: Array(6).fill(0) },
  ],
  ['both years', bothYears, { [ari]: [3, 2, 1, 1, 205, 205 / 3], [lena]: [1, 1, 1, 1, 95, 95] }],
])('in %s the home page, the leaderboard and the overview agree', async (_, range, figures) => {
  const variables = { dateRange: toIsoRange(range) };
  const home = (await read(missionsReports, variables)).teacherDashboardMissionsReports;
  const board = (await read(leaderboardPoints, variables)).teacherDashboardMissionsReports;
  const summaries = await read(dashboardSummary, { userIds: everybody });
  for (const [userId, [completed, passed, atBest, atLatest, points, average]] of Object.entries(figures)) {
    expect(home.find((report) => report.userId === userId)).toMatchObject({
      numCompleteStudentMissions: completed,
      numPassingStudentMissions: passed,
      numFirstVsBestImproved: atBest,
      numFirstVsLatestImproved: atLatest,
      averageScore: average,
    });
    expect(board.find((report) => report.userId === userId)?.totalPoints).toBe(points);
    const overview = overviewOf(summaries, userId, range);
    expect(overview?.attempted ?? 0).toBe(completed);
    expect(overview?.improved ?? { FirstVsBest: 0, FirstVsLatest: 0 }).toEqual({
      FirstVsBest: atBest,
      FirstVsLatest: atLatest,
    });
  }
});

test("a student's activities, strand results and place in the class tell the same scores", async () => {
  const activities = await read(studentResults, {
    userId: teacherId,
    students: ['classic-journey'],
    page: 1,
  });
  expect(
    readMissions(activities).map(({ mission, averageAccuracy }) => [mission.refId, averageAccuracy]),
  ).toEqual([
    [CONTRACTIONS, 50],
    [BIG_WORDS, 90],
    [CONTRACTIONS, 65],
  ]);

  const strand = await read(studentMissionReports, { missionIds: [CONTRACTIONS], studentNextId: [ari] });
  expect(strand.studentMissionsReports).toEqual([
    {
      missionRefId: CONTRACTIONS,
      numAttempts: 3,
      first: { averageAccuracy: 55, status: 'WORKING_TOWARDS' },
      best: { averageAccuracy: 65, status: 'NEAR_PROFICIENT' },
      latest: { averageAccuracy: 50, status: 'WORKING_TOWARDS' },
      firstVsBestImprovement: 10,
      firstVsLatestImprovement: 0,
    },
  ]);

  const standings = readStandings(await read(groupResults, { missionIds: [CONTRACTIONS] })).get(CONTRACTIONS);
  expect(standings?.get(ari)).toMatchObject({ best: 'NEAR_PROFICIENT', latest: 'WORKING_TOWARDS' });
  expect(standings?.get(lena)).toMatchObject({ best: 'PROFICIENT', latest: 'PROFICIENT' });
  expect(standings?.get(kofi)).toBeUndefined();
});

test('improvements are counted by month, by mission and by student', async () => {
  const dateRanges = splitIntoMonths(bothYears).map(toIsoRange);
  const answer = await read(classImprovements, { userId: teacherId, dateRanges });
  const line = cumulativeLine(answer.teacherDashboardImprovements.numImproved, bothYears);
  expect(line.points.map(([month, total]) => `${month} ${total}`)).toEqual(['Dec 1', 'Jan 2']);
  expect(missionsImproved(answer).map(({ title, numStudents }) => [title, numStudents])).toEqual([
    ["Don't and can't", 2],
  ]);
  expect(studentsImproved(answer)).toMatchObject([
    { name: 'Ari S.', numberOfMissions: 1 },
    { name: 'Lena F.', numberOfMissions: 1 },
  ]);
  const each = await read(improvementSummary, { userId: teacherId, userIds: everybody });
  expect(improvementsIn(each, 'FirstVsLatest', bothYears).map(({ userId }) => userId)).toEqual([ari, lena]);
});
