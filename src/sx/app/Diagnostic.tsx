import { lazyComponent } from '../../app/lazyComponent';
import { StudentCallbacks, UserContext } from '../../app/session';

const DiagnosticPage = lazyComponent(() => import('../placement_test/DiagnosticPage'));

type Props = {
  locale: string;
  accent: string;
  studentDiagnosticId: string;
  onDiagnosticTerminated: () => void;
  onExit?: () => void;
};

/** The signed-in student's placement test, wherever it was opened. */
export function Diagnostic({ onDiagnosticTerminated, onExit, ...params }: Props) {
  const { userId } = UserContext.use();
  return (
    <StudentCallbacks.Diagnostics.Provider value={{ onDiagnosticTerminated, onExit }}>
      <DiagnosticPage params={{ ...params, userId }} />
    </StudentCallbacks.Diagnostics.Provider>
  );
}
