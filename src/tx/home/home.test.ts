import { DateTime } from 'luxon';
import { expect, test } from 'vitest';
import { wholeDays } from '../report_model';
import { type Concern, concernOf, noMissions } from './concern';
import { lastWeeks, splitIntoWeeks, weekLabel } from './weeks';

const day = (text: string) => DateTime.fromISO(text);

test.each([
  ['a Friday', '2027-01-01T13:00', 'Dec 28 to Jan 01'],
  ['a Monday', '2027-03-08T00:00', 'Mar 08 to Mar 08'],
  ['a Sunday evening', '2027-03-14T23:59:59.999', 'Mar 08 to Mar 14'],
])('on %s the home page shows six weeks', (_, now, last) => {
  const weeks = splitIntoWeeks(lastWeeks(day(now)));
  expect(weeks).toHaveLength(6);
  expect(weekLabel(weeks[5] as (typeof weeks)[0])).toBe(last);
});

test('a range cuts its first and last week short', () => {
  const range = wholeDays([day('2027-03-03T12:00'), day('2027-03-16T09:00')]);
  expect(splitIntoWeeks(range).map(weekLabel)).toEqual([
    'Mar 03 to Mar 07',
    'Mar 08 to Mar 14',
    'Mar 15 to Mar 16',
  ]);
  expect(splitIntoWeeks(wholeDays([day('2027-03-03'), day('2027-03-04')])).map(weekLabel)).toEqual([
    'Mar 03 to Mar 04',
  ]);
  const years = splitIntoWeeks(wholeDays([day('2024-02-07'), day('2027-03-04')]));
  expect([years.length, weekLabel(years[0] as (typeof years)[0])]).toEqual([100, 'Apr 07 to Apr 13']);
});

const now = day('2027-03-15T12:00');
const login = (ago: object) => now.minus(ago).toUTC().toISO();

test.each<[lastLogin: string | null, done: number, score: number, concern: Concern | undefined, why: string]>(
  [
    [null, 0, 0, 'login', 'the first reason counts'],
    ['0000-00-00 00:00:00 +0000', 5, 90, 'login', 'nobody can read when that was'],
    [login({ days: 14, hours: 1 }), 5, 90, 'login', 'more than two weeks'],
    [login({ days: 13 }), 5, 90, undefined, 'less than two weeks'],
    [login({ hours: 1 }), 1, 40, 'completed', 'too little to speak of scores'],
    [login({ hours: 1 }), 2, 64.6, 'average', 'it reads 65, but is less'],
    [login({ hours: 1 }), 2, 65, undefined, 'just enough'],
  ],
)('last seen %s, %i missions at %f: %s, %s', (lastLogin, done, score, concern) => {
  const summary = { ...noMissions, numCompleteStudentMissions: done, averageScore: score };
  expect(concernOf({ lastLogin: lastLogin ?? undefined }, summary, now)).toBe(concern);
});
