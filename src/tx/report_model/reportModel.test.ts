import { DateTime } from 'luxon';
import { expect, test } from 'vitest';
import { constructChartData } from './chartData';
import { getSchoolYearStartDate, monthColumns, toYearWeekStr } from './dates';
import { readSettings, strandsOfYear, yearsOfStrand } from './settings';
import { getStudentDetailsList, studentsByGroupId } from './students';
import { yearToEnum } from './years';

const day = (text: string) => DateTime.fromISO(text);

test.each([
  ['2024-03-15', 1, '2024-01-01'],
  ['2024-03-15', 7, '2023-07-01'],
  ['2024-07-01', 7, '2024-07-01'],
])('on %s a school year that begins in month %i began on %s', (now, month, start) => {
  expect(getSchoolYearStartDate(day(now), month).toISODate()).toBe(start);
});

test('weeks and months have keys that sort, also over the new year', () => {
  expect([toYearWeekStr(day('2021-01-01')), toYearWeekStr(day('2021-01-04'))]).toEqual([
    '2020-53',
    '2021-01',
  ]);
  const months = monthColumns([day('2023-12-15'), day('2024-02-03')]);
  expect(months.map(({ key, label }) => `${key} ${label}`)).toEqual([
    '2023-12 Dec',
    '2024-01 Jan',
    '2024-02 Feb',
  ]);
});

const enrolee = (name: string | null, userId: string | null, group: string) => ({
  uuid: `classic-${name}`,
  lastLogin: null,
  profile: { name, givenName: name, familyName: null },
  student: { userId, outstandingAssignments: 0 },
  groups: [{ id: group }],
});

test('students are listed by given name; who has no name or no id is left out', () => {
  const list = getStudentDetailsList([
    enrolee('bea', '1', 'owls'),
    enrolee('Ada', '2', 'cats'),
    enrolee(null, '3', 'owls'),
    enrolee('Carl', null, 'owls'),
  ]);
  expect(list.map(({ name }) => name)).toEqual(['Ada', 'bea']);
  expect(studentsByGroupId(list, 'owls').map(({ name }) => name)).toEqual(['bea']);
  expect(studentsByGroupId(list, 'allstudents')).toHaveLength(2);
});

test("filters offer the school's own names for the years that have missions", () => {
  const settings = readSettings({
    currentTeacher: {
      staff: {
        schoolYearCommencesMonth: null,
        schoolYearsLong: ['Reception', 'Grade 1', 'Grade 2'],
        schoolYearsShort: ['R', 'G1'],
        learningLevels: ['LEVEL_0', 'LEVEL_1', 'LEVEL_2', 'LEVEL_3'],
        locale: 'en_US',
      },
    },
    strands: [
      { name: 'Spelling', years: ['Year1', 'Year2', 'Year3'] },
      { name: 'Phonics', years: ['Year1'] },
    ],
  });
  expect(settings.years).toEqual([
    ['Year 1', 'Grade 1'],
    ['Year 2', 'Grade 2'],
  ]);
  expect(yearsOfStrand(settings, 'Phonics')).toEqual([['Year 1', 'Grade 1']]);
  expect(strandsOfYear(settings, 'Year 2').map(([value]) => value)).toEqual(['All', 'Spelling']);
  expect(strandsOfYear(settings, 'Year 9').map(([value]) => value)).toEqual(['All']);
  expect([yearToEnum('Year 12'), yearToEnum('Prep'), yearToEnum('Year 13')]).toEqual([
    'Year12',
    'Prep',
    undefined,
  ]);
});

test('bars of one dataset become one series, with a value for each label', () => {
  const bars = [1, 2].flatMap((value) =>
    ['students', 'fail'].map((dataset) => ({
      point: [`${dataset}!`, value, [255, 114, 102, 1]] as const,
      dataset,
      stack: dataset,
    })),
  );
  const { labels, datasets } = constructChartData({ kind: 'StackedBar', bars, labels: ['a', 'b'] });
  expect(labels).toEqual(['a', 'b']);
  expect(datasets.map(({ label, data }) => [label, data])).toEqual([
    ['students!', [1, 2]],
    ['fail!', [1, 2]],
  ]);
  expect(datasets[0]?.backgroundColor).toEqual(Array(2).fill('rgba(255, 114, 102, 1)'));
});
