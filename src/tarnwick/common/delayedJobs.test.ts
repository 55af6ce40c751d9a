import { expect, test } from 'vitest';
import { areAllJobsStarted, checkAndStartJobs, createJob } from './delayedJobs';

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
