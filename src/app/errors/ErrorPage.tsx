import type { CSSProperties, ReactNode } from 'react';
import { css } from '../../core_styles/style';
import { errorArtwork, missionsIcon, retryIcon } from './pictures';

const layer = css({
  position: 'absolute',
  inset: 0,
  background: 'white',
  fontFamily: 'Lato, sans-serif',
  overflow: 'auto',
});
const picture = css({ position: 'relative', width: 800, height: 594, margin: '50px auto' });
const artwork = css({ width: 800, height: 594, borderRadius: 30 });
const words = css({
  position: 'absolute',
  bottom: 0,
  display: 'flex',
  flexDirection: 'column',
  width: 800,
  height: 215,
  color: 'black',
  fontSize: 'xx-large',
  fontWeight: 'bold',
  lineHeight: '1.5em',
  textAlign: 'center',
  '::before': { content: '""', flex: '0 1 36px' }, // a long message takes this room too
});
const heading = css({ margin: 0, font: 'inherit' });
const buttons = css({ display: 'flex', flex: 'none', justifyContent: 'center' });
const button = css({
  display: 'flex',
  justifyContent: 'center',
  alignItems: 'center',
  boxSizing: 'border-box',
  width: 280,
  height: 60,
  margin: 4,
  border: '2px solid white',
  borderRadius: 30,
  background: '#449bdf',
  color: 'white',
  font: 'inherit',
  cursor: 'pointer',
});
const icon = css({ width: 40, height: 40, marginRight: 10 });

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
        <img src={errorArtwork} alt="" className={artwork} />
        <div className={words}>
          <h1 className={heading}>{message}</h1>
          <div className={buttons}>
            <button type="button" className={button} onClick={onClearError}>
              <img src={retryIcon} alt="" className={icon} />
              Retry
            </button>
            <button type="button" className={button} onClick={goHome}>
              <img src={missionsIcon} alt="" className={icon} />
              Missions
            </button>
          </div>
        </div>
      </div>
    </div>
  );
}
