import type { CSSProperties, ReactNode } from 'react';
import { css } from '../../core_styles/style';
import { errorArtwork } from './pictures';

// One em is 10 px, and less in a window too small for the picture.
const layer = css({
  position: 'absolute',
  inset: 0,
  display: 'flex',
  overflow: 'auto',
  background: 'white',
  fontFamily: 'Lato, sans-serif',
  fontSize: 'min(10px, 1.22vw, 1.6vh)',
});
const picture = css({ position: 'relative', flex: 'none', width: '80em', height: '59.4em', margin: 'auto' });
const artwork = css({ width: '100%', height: '100%', borderRadius: '3em' });
const words = css({
  position: 'absolute',
  bottom: 0,
  display: 'flex',
  flexDirection: 'column',
  width: '100%',
  height: '21.5em',
  color: 'black',
  textAlign: 'center',
  '::before': { content: '""', flex: '0 1 3.6em' }, // a long message takes this room too
  '& h1': { margin: 0, fontSize: '3.2em', lineHeight: 1.5 },
  '& p': { margin: 0, fontSize: '2.4em', lineHeight: 1.5 },
});
const actions = css({ display: 'flex', flex: 'none', justifyContent: 'center', marginTop: '0.4em' });

/** What a button of the scene looks like. */
export const errorButton = css({
  display: 'flex',
  justifyContent: 'center',
  alignItems: 'center',
  boxSizing: 'border-box',
  width: '8.75em',
  height: '1.875em',
  margin: '0.125em',
  border: '0.0625em solid white',
  borderRadius: '1em',
  background: '#449bdf',
  color: 'white',
  font: 'bold 3.2em Lato, sans-serif',
  textDecoration: 'none',
  cursor: 'pointer',
  '& img': { width: '1.25em', height: '1.25em', marginRight: '0.3125em' },
});

type Props = { style?: CSSProperties; children: ReactNode; buttons: ReactNode };

/** A picture with what went wrong and what to do now, in place of a page. */
export const ErrorScene = ({ style, children, buttons }: Props) => (
  <div className={layer} style={style} role="alert">
    <div className={picture}>
      <img src={errorArtwork} alt="" className={artwork} />
      <div className={words}>
        {children}
        <div className={actions}>{buttons}</div>
      </div>
    </div>
  </div>
);
