import type { CSSProperties, ReactNode } from 'react';
import { css } from '../../core_styles/style';
import { ErrorArtwork, MissionsIcon, RetryIcon } from './pictures';

const layer = css({
  position: 'absolute',
  inset: 0,
  background: 'white',
  fontFamily: 'Lato, sans-serif',
  overflow: 'auto',
});
const picture = css({ position: 'relative', width: 800, height: 594, margin: '50px auto' });
const words = css({ position: 'absolute', bottom: 0, width: 800, height: 215 });
const heading = css({
  margin: '36px 0 0',
  color: 'black',
  fontSize: 'xx-large',
  lineHeight: '1.5em',
  textAlign: 'center',
});
const buttons = css({ display: 'flex', justifyContent: 'center' });
const button = css({
  display: 'flex',
  justifyContent: 'center',
  width: 280,
  height: 60,
  margin: 4,
  border: '2px solid white',
  borderRadius: 30,
  background: '#449bdf',
  color: 'white',
  font: 'inherit',
  textDecoration: 'none',
  cursor: 'pointer',
  boxSizing: 'border-box',
});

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
  return (
    <div className={layer} style={style} role="alert">
      <div className={picture}>
        <ErrorArtwork />
        <div className={words}>
          <h1 className={heading}>{message}</h1>
          <div className={buttons}>
            <button type="button" className={button} onClick={onClearError}>
              <RetryIcon />
              Retry
            </button>
            <button type="button" className={button} onClick={goHome}>
              <MissionsIcon />
              Missions
            </button>
          </div>
        </div>
      </div>
    </div>
  );
}
