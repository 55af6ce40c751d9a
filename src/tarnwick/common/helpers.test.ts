import { expect, test } from 'vitest';
import { areAllJobsStarted, checkAndStartJobs, createJob } from './delayedJobs';
import * as format from './numberFormatting';

test.each([
  [1, '1st'],
  [2, '2nd'],
  [11, '11th'],
  [13, '13th'],
  [21, '21st'],
  [111, '111th'],
  [122, '122nd'],
])('%i is written %s', (number, written) => expect(format.ordinalise(number)).toBe(written));

test.each([
  [59.9, '00:59', '59 seconds'],
  [-3, '00:00', '0 seconds'],
  [61, '01:01', '1 minute 1 second'],
  [7500, '125:00', '125 minutes 0 seconds'],
])('%s seconds are written %s and %s', (seconds, short, long) => {
  expect(format.formatTotalSecondsToString(seconds)).toBe(short);
  expect(format.formatTotalSecondsToStringMinSec(seconds)).toBe(long);
});

test('jobs start once each, in list order, when their time has come', () => {
  const log: string[] = [];
  const say = (context: string, word = '') => log.push(context + word);
  const jobs = [createJob(0, say), createJob(2, say, ['!']), createJob(1, say, ['?'])];
  checkAndStartJobs(jobs, 0, 'a');
  expect(areAllJobsStarted(jobs)).toBe(false);
  checkAndStartJobs(jobs, 2.5, 'b');
  checkAndStartJobs(jobs, 3, 'c');
  expect(log).toEqual(['a', 'b!', 'b?']);
  expect(areAllJobsStarted(jobs)).toBe(true);
});
