import { DateTime, Settings } from 'luxon';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type DateRange, isInRange } from '../report_model';
import { groupMissions } from './group_strand/standings';
import { countByMonth, cumulativeLine, type Improvement, schoolYearSoFar } from './improvement/improvement';
import { earliestDay, lastWeek, rank } from './leaderboard/leaderboard';
import { dashboardSummary, defaultRange, overviewOf } from './overview/overview';

beforeAll(() => {
  Settings.defaultZone = 'Europe/London';
});
afterAll(() => {
  Settings.defaultZone = 'system';
});

const at = (text: string) => DateTime.fromISO(text);
const days = (range: DateRange) => range.map((date) => date.toFormat('yyyy-MM-dd HH:mm')).join(' to ');

test.each([
  ['2027-03-15T10:00', 1, '2027-02-08', 'five weeks'],
  ['2027-01-20T10:00', 1, '2027-01-01', 'as many as the school year has'],
  ['2027-01-03T10:00', 9, '2026-11-29', 'over the new year, in a school year that began in September'],
  ['2027-04-02T00:30', 1, '2027-02-26', 'over the night when the clocks go forward'],
])('on %s, with school from month %i on, the overview begins on %s: %s', (now, startMonth, start) => {
  expect(days(defaultRange(at(now), startMonth))).toBe(`${start} 00:00 to ${now.slice(0, 10)} 23:59`);
});

test.each([
  ['2027-01-03T10:00', 9, '2026-12-27 00:00 to 2027-01-03 23:59', '2026-09-01'],
  ['2027-03-30T10:00', 1, '2027-03-23 00:00 to 2027-03-30 23:59', '2027-01-01'],
  ['2027-07-08T10:00', 9, '2027-07-01 00:00 to 2027-07-08 23:59', '2027-02-15'],
])('on %s the leaderboard shows %s', (now, startMonth, week, earliest) => {
  expect(days(lastWeek(at(now)))).toBe(week);
  expect(earliestDay(at(now), startMonth as number).toISODate()).toBe(earliest);
});

const improved = (date: string) => ({ date: at(date) }) as Improvement;
const totals = (dates: string[], range: DateRange) =>
  cumulativeLine(countByMonth(dates.map(improved), range), range)
    .points.map(([month, total]) => `${month} ${total}`)
    .join(', ');

test('improvements add up from the first day of the school year, in the months of the school', () => {
  const range = schoolYearSoFar(at('2027-01-03T10:00'), 11);
  expect(days(range)).toBe('2026-11-01 00:00 to 2027-01-03 23:59');
  expect(totals(['2026-11-30T23:59', '2026-12-31T23:59', '2027-01-01T00:00'], range)).toBe(
    'Nov 1, Dec 2, Jan 3',
  );
  const summer = schoolYearSoFar(at('2027-05-02T10:00'), 4);
  expect(totals(['2027-04-30T23:30:00Z'], summer), 'in London it is May by then').toBe('Apr 0, May 1');
  expect(totals([], schoolYearSoFar(at('2027-01-01T08:00'), 1))).toBe('Jan 0');
});

const summary = (...missions: [date: string, score: number | null, strand: string][]) =>
  dashboardSummary.parse({
    teacherDashboardSummary: [
      null,
      {
        userId: 'ari',
        allConcepts: missions.map(([dateComplete, averageAccuracy, strand], id) => ({
          id,
          dateComplete,
          averageAccuracy,
          mission: { strand },
        })),
        improvedConcepts: [],
        bestImprovedConcepts: [],
      },
    ],
  });

test('the overview counts what lies within the dates, by strand and band', () => {
  const range = defaultRange(at('2027-03-15T10:00'), 1);
  const { attempted, strands } =
    overviewOf(
      summary(
        ['2027-02-07T23:59:59.999Z', 90, 'Grammar'],
        ['2027-02-08T00:00:00.000Z', 65, 'Spelling'],
        ['2027-03-15T23:59:00.000Z', 85, 'Phonics'],
        ['2027-03-01T12:00:00.000Z', null, 'Spelling'],
        ['nobody knows', 90, 'Writing'],
      ),
      'ari',
      range,
    ) ?? {};
  expect(attempted).toBe(3);
  expect(strands?.labels).toEqual(['Spelling', 'Phonics']);
  expect(strands?.bars.map(({ point: [band, count] }) => `${band} ${count}`)).toEqual([
    'Working Towards 1',
    'Near Proficiency 1',
    'Proficient 0',
    'Working Towards 0',
    'Near Proficiency 0',
    'Proficient 1',
  ]);
  expect(overviewOf(summary(), 'ari', range)).toBeUndefined();
  expect(overviewOf(summary(), 'nobody', range)).toBeUndefined();
  expect(isInRange([range[1], range[0]], at('2027-03-01T12:00')), 'a reversed range is empty').toBe(false);
});

const student = (userId: string, givenName = userId, familyName = '') => ({
  userId,
  classicUserId: userId,
  name: givenName,
  givenName,
  familyName,
  groups: [],
  outstandingAssignments: 0,
});

test('equal points keep the order of names, and nobody is left out', () => {
  const board = rank([student('amy'), student('Ben'), student('cleo'), student('dev')], {
    teacherDashboardMissionsReports: [
      { userId: 'cleo', totalPoints: 90 },
      { userId: 'Ben', totalPoints: 20 },
      { userId: 'amy', totalPoints: 20 },
    ],
  });
  expect(board.map(({ student, points }) => `${student.name} ${points}`)).toEqual([
    'cleo 90',
    'amy 20',
    'Ben 20',
    'dev 0',
  ]);
});

test('only neighbours share a heading', () => {
  const categories = [['S', 'V', 'L'], ['S', 'V'], ['S'], [], ['S', 'V']];
  const missions = categories.map((names, place) => ({ id: `${place}`, name: '', categories: names }));
  expect(
    groupMissions({ missions }).map(({ title, missions }) => `${title} ${missions.map(({ id }) => id)}`),
  ).toEqual(['V 0,1', 'S 2', 'undefined 3', 'V 4']);
});
