import type { CSSProperties, ReactNode } from 'react';
import { ErrorScene, errorButton } from './ErrorScene';
import { missionsIcon, retryIcon } from './pictures';

type Props = {
  style?: CSSProperties;
  message: ReactNode;
  onClearError(): void;
  onClickHome(): void;
};

/** Covers the page that failed, until the user tries again or goes home. */
export function ErrorPage({ style, message, onClearError, onClickHome }: Props) {
  const goHome = () => {
    onClearError();
    onClickHome();
  };
  const buttons = (
    <>
      <button type="button" className={errorButton} onClick={onClearError}>
        <img src={retryIcon} alt="" />
        Retry
      </button>
      <button type="button" className={errorButton} onClick={goHome}>
        <img src={missionsIcon} alt="" />
        Missions
      </button>
    </>
  );
  return (
    <ErrorScene style={style} buttons={buttons}>
      <h1>{message}</h1>
    </ErrorScene>
  );
}
