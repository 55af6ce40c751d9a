import type { CSSProperties, ReactNode } from 'react';
import { PHONE_UPRIGHT } from '../../core_styles/breakpoints';
import { withoutSiteSpinner } from '../../core_styles/siteSpinner';
import { css } from '../../core_styles/style';
import { errorPictures } from './pictures';

/** A meadow without a file: it also shows when nothing can be fetched. */
const land = [
  'radial-gradient(62% 30% at 14% 106%, #86cc8b 99.7%, #86cc8b00)',
  'radial-gradient(76% 27% at 88% 108%, #9bd6a4 99.7%, #9bd6a400)',
  'radial-gradient(80% 42% at 52% 108%, #c3e9dd 99.7%, #c3e9dd00)',
  'linear-gradient(#8fd3ec, #e6f6f9)',
].join();

// One em is 10 px, and less in a window too small for the picture.
const layer = css({
  position: 'absolute',
  inset: 0,
  display: 'flex',
  overflow: 'auto',
  background: land,
  fontFamily: 'Lato, sans-serif',
  fontSize: 'min(10px, 1.22vw, 1.6vh)',
  [PHONE_UPRIGHT]: { fontSize: '1.75vw' },
});
const picture = css({
  position: 'relative',
  flex: 'none',
  width: '80em',
  height: '59.4em',
  margin: 'auto',
  borderRadius: '3em',
  background: '#eaf7fb', // as the picture ends
  boxShadow: '0 0 0 0.8em white',
  [PHONE_UPRIGHT]: { width: '54em', height: '57em' },
});
const artwork = css({ width: '100%', borderRadius: 'inherit' });
const words = css({
  position: 'absolute',
  bottom: 0,
  display: 'flex',
  flexDirection: 'column',
  width: '100%',
  height: '21.5em',
  padding: '0 3em 1.6em',
  boxSizing: 'border-box',
  color: '#062C45',
  textAlign: 'center',
  '::before': { content: '""', flex: '0 1 2.4em' }, // a long message takes this room too
  '& h1': { margin: 0, fontSize: '2.7em', lineHeight: 1.35 },
  '& p': { margin: 0, fontSize: '2.2em', lineHeight: 1.5 },
  [PHONE_UPRIGHT]: { height: '31.5em' }, // below the picture: in it they would be too small to read
});
const actions = css({ display: 'flex', flex: 'none', justifyContent: 'center', marginTop: 'auto' });

/** What a button of the scene looks like. */
export const errorButton = css({
  display: 'flex',
  justifyContent: 'center',
  alignItems: 'center',
  boxSizing: 'border-box',
  width: '9.6em',
  height: '2.05em',
  margin: '0 0.14em',
  border: '0.07em solid white',
  borderRadius: '1.1em',
  background: '#449bdf',
  color: 'white',
  font: 'bold 2.9em Lato, sans-serif',
  textDecoration: 'none',
  cursor: 'pointer',
  [PHONE_UPRIGHT]: { width: '7.8em', height: '2.3em', borderRadius: '1.2em' },
  '& img': { width: '1.25em', height: '1.25em', marginRight: '0.35em' },
});

type Props = { style?: CSSProperties; children: ReactNode; buttons: ReactNode };

/** A picture with what went wrong and what to do now, in place of a page. */
export function ErrorScene({ style, children, buttons }: Props) {
  withoutSiteSpinner.useGlobal();
  return (
    <div className={layer} style={style} role="alert">
      <div className={picture}>
        <img src={errorPictures.artwork} alt="" className={artwork} />
        <div className={words}>
          {children}
          <div className={actions}>{buttons}</div>
        </div>
      </div>
    </div>
  );
}
