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

function afterEvent(attempt: Attempt, { verb, context }: Statement): Attempt {
  const details = context.extensions?.[genericExtensionsKey] as Details | undefined;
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
