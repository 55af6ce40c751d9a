import { activityKinds } from '../../src/activityKinds';
import { findActivity } from './missions';
import type { Attempt, StudentActivity, StudentMission } from './state';

/** Missions below this accuracy earn an empty chest. */
export const ENOUGH_FOR_REWARD = 65;

const resultsOf = (attempt: Attempt) => Object.values(attempt.results);

export const numComplete = (attempt: Attempt) =>
  attempt.total?.complete ?? Math.max(0, ...Object.keys(attempt.results).map((index) => Number(index) + 1));
export const numCorrect = (attempt: Attempt) =>
  attempt.total?.correct ?? resultsOf(attempt).filter(({ passed }) => passed).length;

/** In per cent, rounded up as the results screen does. */
export const accuracy = (attempt: Attempt) => {
  const complete = numComplete(attempt);
  return complete === 0 ? 0 : Math.min(100, Math.ceil((numCorrect(attempt) * 100) / complete));
};

/** The score of each finished attempt, the earliest first. What reports no answers counts in full once it is done. */
export function scoresOf({ ref, finished }: StudentActivity) {
  const activity = findActivity(ref);
  const isWithoutMarks = activity && activityKinds[activity.kind].hasMarks === false;
  return finished.map((attempt) => (isWithoutMarks ? 100 : accuracy(attempt)));
}
export const bestScore = (activity: StudentActivity) => Math.max(0, ...scoresOf(activity));
export const isActivityDone = ({ finished }: StudentActivity) => finished.length > 0;

/** The average of what has been finished; null before. */
export function missionAccuracy({ activities }: StudentMission) {
  const done = activities.filter(isActivityDone);
  if (done.length === 0) return null;
  return Math.round(done.reduce((sum, activity) => sum + bestScore(activity), 0) / done.length);
}
