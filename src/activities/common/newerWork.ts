/** What was done after the service has answered: a child goes on from there, however slow the line is. */
import { genericExtensionsKey, getVerb, type Statement } from '../../app/events';
import type { GameResponse, ResponseActivity } from './gameAnswer';

type Attempt = ResponseActivity['currentAttempt'];

/** The answer with each open attempt as it is by now. */
export function withAttempts(answer: GameResponse, update: (attempt: Attempt) => Attempt): GameResponse {
  const { currentStudent } = answer;
  if (!currentStudent) return answer;
  const missions = currentStudent.incompleteVisibleMissionsNonOptional.map((mission) => ({
    ...mission,
    activities: mission.activities.map((activity) => ({
      ...activity,
      currentAttempt: update(activity.currentAttempt),
    })),
  }));
  return { ...answer, currentStudent: { ...currentStudent, incompleteVisibleMissionsNonOptional: missions } };
}

type Details = { studentActivityAttemptId: number; questionIndex?: number; state?: string };

const detailsOf = ({ context }: Statement) =>
  context.extensions?.[genericExtensionsKey] as Details | undefined;

function afterEvent(attempt: Attempt, event: Statement): Attempt {
  const { verb } = event;
  const details = detailsOf(event);
  if (details?.studentActivityAttemptId !== attempt.id) return attempt;
  const { questionIndex = -1, state } = details;
  const now = { ...attempt, state: state || attempt.state };
  const isRight = verb.id === getVerb('PASSED').id;
  const isAnswer = isRight || verb.id === getVerb('FAILED').id;
  // Questions come in their order: the service may have counted this one already.
  if (!isAnswer || questionIndex < attempt.numComplete) return now;
  return { ...now, numComplete: questionIndex + 1, numCorrect: attempt.numCorrect + (isRight ? 1 : 0) };
}

/** The answer with the learning events that the service has yet to hear, the oldest first. */
export const withUnsentWork = (answer: GameResponse, unsent: Statement[]) =>
  unsent.length === 0 ? answer : withAttempts(answer, (attempt) => unsent.reduce(afterEvent, attempt));

/** Whether the student has finished the attempt that the answer has open: only the service knows the next one. */
export function isOverByNow({ currentStudent }: GameResponse, activityId: number, unsent: Statement[]) {
  const ends = unsent.filter(({ verb }) => verb.id === getVerb('COMPLETED').id);
  const ended = ends.map((event) => detailsOf(event)?.studentActivityAttemptId);
  const missions = currentStudent?.incompleteVisibleMissionsNonOptional ?? [];
  return missions
    .flatMap(({ activities }) => activities)
    .some(({ id, currentAttempt }) => id === activityId && ended.includes(currentAttempt.id));
}
