import { type CSSProperties, type ReactNode, useEffect, useState } from 'react';
import { ErrorScene, errorButton } from './ErrorScene';
import { errorPictures } from './pictures';

type Props = {
  style?: CSSProperties;
  message: ReactNode;
  onClearError(): void;
  onClickHome(): void;
};

export const defaultMessage =
  'We seem to have encountered an error. Please retry or go back to the home page. If this problem persists, please contact our customer support team.';
/** In place of the default only: other messages name a cause that no network mends. */
export const offlineMessage = 'You are not connected to the internet. We will go on as soon as you are.';

/** Covers the page that failed, until the user tries again or goes home, or the network is back. */
export function ErrorPage({ style, message, onClearError, onClickHome }: Props) {
  const [isOffline] = useState(() => !navigator.onLine && message === defaultMessage);
  useEffect(() => {
    if (!isOffline) return;
    window.addEventListener('online', onClearError);
    return () => window.removeEventListener('online', onClearError);
  }, [isOffline, onClearError]);
  const goHome = () => {
    onClearError();
    onClickHome();
  };
  const buttons = (
    <>
      <button type="button" className={errorButton} onClick={onClearError}>
        <img src={errorPictures.retry} alt="" />
        Retry
      </button>
      <button type="button" className={errorButton} onClick={goHome}>
        <img src={errorPictures.missions} alt="" />
        Missions
      </button>
    </>
  );
  return (
    <ErrorScene style={style} buttons={buttons}>
      <h1>{isOffline ? offlineMessage : message}</h1>
    </ErrorScene>
  );
}
