import { ErrorKind } from '../../app/errors';
import { g, useAnswer } from '../../app/graphql';
import { UserContext } from '../../app/session';

export const diagnostic = g.maybe(g.object('StudentDiagnostic', { studentDiagnosticId: g.string }));
export const diagnosticsQuery = g.query(
  'diagnosticsQuery',
  { userId: 'String!' },
  { currentStudent: g.field('userId: $userId', g.maybe(g.object('Student', { diagnostic }))) },
);

/** Whether a placement test waits for the student. */
export type DiagState = { status: 'loading' } | { status: 'none' } | { status: 'waiting'; id: string };

export function useDiagnostic(): DiagState {
  const { userId } = UserContext.use();
  const { data } = useAnswer(
    diagnosticsQuery,
    { userId },
    {
      errorKind: ErrorKind.JourneyDiagnosticError,
      isWhole: true,
    },
  );
  const id = data?.currentStudent?.diagnostic?.studentDiagnosticId;
  if (!data) return { status: 'loading' };
  return id === undefined ? { status: 'none' } : { status: 'waiting', id };
}
