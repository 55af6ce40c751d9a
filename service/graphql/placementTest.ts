import { findContentWord } from '../school/content';
import { giveNextMissions, placeOfYear } from '../school/nextMissions';
import { findOwnTest, startTest, takeAnswers, unansweredWords } from '../school/placement';
import { stream } from '../school/pushes';
import type { PlacementTest } from '../school/state';
import { type Context, mustBeStudent } from './context';

type OfTest = { studentDiagnosticId: string };
type Answers = OfTest & { words: { name: string; response?: string | null }[] };

const MOVED_ON = { source: 'placement test', action: 'moved on' };

export const placementTestFields = {
  startDiagnostic({ studentDiagnosticId }: OfTest, context: Context) {
    const student = mustBeStudent(context);
    const isNew = startTest(findOwnTest(student, studentDiagnosticId), placeOfYear(student));
    if (isNew) context.school.pushes.announce(student.userId, 'placementTest', MOVED_ON);
    return true;
  },
  diagnosticResponse({ studentDiagnosticId, words }: Answers, context: Context) {
    const student = mustBeStudent(context);
    const test = findOwnTest(student, studentDiagnosticId);
    const hasMovedOn = takeAnswers(test, words);
    if (hasMovedOn && test.isOver) giveNextMissions(context.school, student);
    if (hasMovedOn) context.school.pushes.announce(student.userId, 'placementTest', MOVED_ON);
    return true;
  },
};

function eventOf(test: PlacementTest, userId: string, { addresses }: Context) {
  if (test.isOver) return { __typename: 'DiagnoticTerminationEvent', status: 'finished' };
  const words = unansweredWords(test).map((name) => findContentWord(name, addresses, true));
  return {
    __typename: 'DiagnosticBatchOfQuestions',
    userId,
    questions: { __typename: 'WordGameData', kind: 'sd', extraVocals: [], wordGameContent: { words } },
  };
}

/** Who begins to listen hears at once where the test stands: a lost connection has lost no words, and no end. */
export function diagnosticEvents(
  { userId, studentDiagnosticId }: OfTest & { userId: string },
  context: Context,
) {
  const read = () => findOwnTest(mustBeStudent(context, userId), studentDiagnosticId);
  const { isOver, batch } = read();
  return stream<Record<string, unknown>>((add) => {
    const tell = () => add({ diagnosticEvents: eventOf(read(), userId, context) });
    if (isOver || batch.length > 0) tell();
    return context.school.pushes.watch(userId, 'placementTest', tell);
  });
}
