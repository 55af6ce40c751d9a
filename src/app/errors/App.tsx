import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { type ErrorKind, stringify } from './errorKind';
import { errorReporting } from './errorReporting';
import type { Reporter } from './reporter';

export type ErrorState = {
  onSetError(kind: ErrorKind): void;
  /** The message is for the user, the log text for the error-reporting service. */
  onSetErrorWithMessage(modalMessage: string | undefined, logText: string | undefined, kind: ErrorKind): void;
  onClearError(): void;
  onShowReportDialog(): void;
  error?: ErrorKind;
  modalMessage?: string;
};

const doNothing = () => {};
const ErrorContext = createContext<ErrorState>({
  onSetError: doNothing,
  onSetErrorWithMessage: doNothing,
  onClearError: doNothing,
  onShowReportDialog: doNothing,
});

/** The application-wide error state: every page reports its failures here. */
export const useErrorModal = () => useContext(ErrorContext);

type Props = {
  reporter?: Reporter;
  /** An error belongs to its page: it goes when the address changes. */
  address?: string;
  children: ReactNode;
};

/** Keeps the one error on show, and reports each that is set. */
export function App({ reporter = errorReporting, address, children }: Props) {
  const [shown, setShown] = useState<Pick<ErrorState, 'error' | 'modalMessage'>>({});
  const callbacks = useMemo(
    () => ({
      onSetError(error: ErrorKind) {
        reporter.send(stringify(error));
        setShown((before) => ({ ...before, error }));
      },
      onSetErrorWithMessage(modalMessage: string | undefined, logText: string | undefined, error: ErrorKind) {
        reporter.send(stringify(error) + (logText === undefined ? '' : ` ::: ${logText}`));
        setShown({ error, modalMessage });
      },
      onClearError: () => setShown({}),
      onShowReportDialog: () => reporter.showReportDialog(),
    }),
    [reporter],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: the address counts
  useEffect(() => callbacks.onClearError, [address]);
  const state = useMemo(() => ({ ...callbacks, ...shown }), [callbacks, shown]);
  return (
    <div>
      <ErrorContext value={state}>{children}</ErrorContext>
    </div>
  );
}
