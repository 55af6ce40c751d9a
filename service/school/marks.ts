import { activityKinds } from '../../src/activityKinds';
import { findActivity } from './missions';
import type { Attempt, EndedAttempt, StudentActivity, StudentMission } from './state';

const numbers = (from: number, to: number) =>
  Array.from({ length: Math.max(0, to - from) }, (_, place) => from + place);

/** What remains of an attempt when it ends. */
export function totalsOf({ id, questionIndex, results }: Attempt): EndedAttempt {
  const complete = Math.max(0, ...Object.keys(results).map((index) => Number(index) + 1));
  const skipped = numbers(0, complete).filter((index) => !results[index] || results[index].isOpen);
  const correct = Object.values(results).filter(({ passed }) => passed).length;
  return { id, questionIndex, correct, complete, ...(skipped.length > 0 && { skipped }) };
}

/** An answer that comes after the end counts for a question that has none yet. */
export function addLateAnswer(attempt: EndedAttempt, questionIndex: number, passed: boolean) {
  const { complete, skipped = [] } = attempt;
  const open = [...skipped, ...numbers(complete, questionIndex + 1)];
  if (!open.includes(questionIndex)) return;
  attempt.skipped = open.filter((index) => index !== questionIndex);
  attempt.complete = Math.max(complete, questionIndex + 1);
  if (passed) attempt.correct += 1;
}

const hasEnded = (attempt: Attempt | EndedAttempt): attempt is EndedAttempt => 'complete' in attempt;
const totals = (attempt: Attempt | EndedAttempt) => (hasEnded(attempt) ? attempt : totalsOf(attempt));
export const numComplete = (attempt: Attempt | EndedAttempt) => totals(attempt).complete;
export const numCorrect = (attempt: Attempt | EndedAttempt) => totals(attempt).correct;

/** In per cent, rounded up as the results screen does. */
export const accuracy = (attempt: Attempt | EndedAttempt) => {
  const { complete, correct } = totals(attempt);
  return complete === 0 ? 0 : Math.min(100, Math.ceil((correct * 100) / complete));
};

/** The score of each finished attempt, the earliest first. What reports no answers counts in full once it is done. */
export function scoresOf({ ref, finished }: StudentActivity) {
  const activity = findActivity(ref);
  const isWithoutMarks = activity && activityKinds[activity.kind].hasMarks === false;
  return finished.map((attempt) => (isWithoutMarks ? 100 : accuracy(attempt)));
}
export const bestScore = (activity: StudentActivity) => Math.max(0, ...scoresOf(activity));
export const isActivityDone = ({ finished }: StudentActivity) => finished.length > 0;
export const hasBegun = ({ activities }: StudentMission) =>
  activities.some((activity) => isActivityDone(activity) || numComplete(activity.current) > 0);

/** The average of what has been finished; null before. */
export function missionAccuracy({ activities }: StudentMission) {
  const done = activities.filter(isActivityDone);
  if (done.length === 0) return null;
  return Math.round(done.reduce((sum, activity) => sum + bestScore(activity), 0) / done.length);
}
