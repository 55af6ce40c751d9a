import { ErrorKind, useErrorModal } from '../../app/errors';
import { g, ok, QueryHook, type Result } from '../../app/graphql';
import { UserContext } from '../../app/session';

export const diagnostic = g.maybe(g.object('StudentDiagnostic', { studentDiagnosticId: g.string }));
export const diagnosticsQuery = g.query(
  'diagnosticsQuery',
  { userId: 'String!' },
  { currentStudent: g.field('userId: $userId', g.maybe(g.object('Student', { diagnostic }))) },
);

/** Whether a placement test waits for the student. */
export type DiagState = { status: 'loading' } | { status: 'none' } | { status: 'waiting'; id: string };
const loading = (): DiagState => ({ status: 'loading' });

export function useDiagnostic(): DiagState {
  const { userId } = UserContext.use();
  const { onSetError } = useErrorModal();
  return QueryHook.use(
    loading,
    loading,
    (answer): Result<DiagState, ErrorKind> => {
      if (!answer.isOk) return { isOk: false, error: ErrorKind.JourneyDiagnosticError };
      const id = answer.value.currentStudent?.diagnostic?.studentDiagnosticId;
      return ok(id === undefined ? { status: 'none' } : { status: 'waiting', id });
    },
    onSetError,
    { userId },
    false,
    diagnosticsQuery,
    'none',
  );
}
