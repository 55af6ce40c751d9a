export { App, type ErrorState, useErrorModal } from './App';
export { ErrorBoundary } from './ErrorBoundary';
export { ErrorPage, offlineMessage } from './ErrorPage';
export { ErrorScene, errorButton } from './ErrorScene';
export * as EngineFailure from './engineFailure';
export { ErrorKind, type GraphqlError, stringify } from './errorKind';
export { errorReporting } from './errorReporting';
export { type ErrorModalProps, Modal, notBuiltMessage } from './Modal';
export type { Reporter } from './reporter';
