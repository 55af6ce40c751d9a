import { hasMarks } from '../../src/activityKinds';
import { findActivity, isLost } from './missions';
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

/** References end with the kind: it is known also of what has left the curriculum. */
const isMarked = ({ ref }: StudentActivity) =>
  hasMarks(findActivity(ref)?.kind ?? ref.slice(ref.lastIndexOf('-') + 1));

/** The score of each finished attempt, the earliest first. What has no marks counts in full once it is done. */
export function scoresOf(activity: StudentActivity) {
  const score = isMarked(activity) ? accuracy : () => 100;
  return activity.finished.map(score);
}
const highest = (scores: readonly number[]) => Math.max(0, ...scores);
export const bestScore = (activity: StudentActivity) => highest(scoresOf(activity));
export const isActivityDone = ({ finished }: StudentActivity) => finished.length > 0;
export const hasBegun = ({ activities }: StudentMission) =>
  activities.some((activity) => isActivityDone(activity) || numComplete(activity.current) > 0);

/**
 * The average of what has marks and is finished; null before. Films and the like count only where there is nothing else.
 * Of several tries at an activity, `choose` finds the one that counts.
 */
export function missionAccuracy({ activities, completedAt }: StudentMission, choose = highest) {
  // A mission may have ended without a game that has come back to the curriculum since.
  const isToCome = (activity: StudentActivity) => completedAt === null && !isLost(activity);
  const marked = activities.filter((each) => isMarked(each) && (isActivityDone(each) || isToCome(each)));
  const done = (marked.length > 0 ? marked : activities).filter(isActivityDone);
  if (done.length === 0) return null;
  return Math.round(done.reduce((sum, activity) => sum + choose(scoresOf(activity)), 0) / done.length);
}
