import type { ComponentType, ReactNode } from 'react';
import { WEBGL_HELP_URL } from '../../settings';
import { useErrorModal } from './App';
import { defaultMessage, ErrorPage } from './ErrorPage';
import { ErrorKind } from './errorKind';

export const notBuiltMessage =
  'This activity is still being made. Please go back to your missions and choose another one.';

export type ErrorModalProps = {
  message: ReactNode;
  onClickHome(): void;
  onClearError(): void;
  onShowReportDialog(): void;
};

const WebGLError = () => (
  <div>
    Oh no! We need WebGL turned on.
    <br />
    Learn how at our <a href={WEBGL_HELP_URL}>Knowledge Hub.</a>
  </div>
);

type Props = {
  message?: string;
  errorModal?: ComponentType<ErrorModalProps>;
  onClickHome(): void;
  children(): ReactNode;
};

/** Shows the page, or in its place the error that stands in the error state. */
export function Modal({ message, errorModal: Page = ErrorPage, onClickHome, children }: Props) {
  const { error, modalMessage, onClearError, onShowReportDialog } = useErrorModal();
  if (error === undefined) return children();
  const isAboutWebGL = error === ErrorKind.WebGLNotSupported && modalMessage === undefined;
  return (
    <Page
      message={isAboutWebGL ? <WebGLError /> : (modalMessage ?? message ?? defaultMessage)}
      onClickHome={onClickHome}
      onClearError={onClearError}
      onShowReportDialog={onShowReportDialog}
    />
  );
}
