import type { ReactNode } from 'react';
import { arcade_stalls } from '#art';
import { withoutSiteSpinner } from '../../core_styles/siteSpinner';
import { css, cx } from '../../core_styles/style';
import land from '../frame/pictures/background.svg';

// One em is 10 px, and less in a window too small for it all.
const meadow = css({
  position: 'absolute',
  inset: 0,
  display: 'flex',
  justifyContent: 'center',
  alignItems: 'center',
  gap: '4em',
  overflow: 'auto',
  background: `#a5dbea url("${land}") center / cover`,
  color: '#062c45',
  fontFamily: 'Quicksand, Lato, sans-serif',
  fontSize: 'min(10px, 1.04vw, 1.7vh)',
  '@media (max-aspect-ratio: 1/1)': { flexDirection: 'column', fontSize: 'min(10px, 2vw, 1.1vh)' },
});
const stall = css({ position: 'relative', flex: 'none', width: '39em', height: '49.4em' });
const written = css({
  position: 'absolute',
  display: 'grid',
  placeItems: 'center',
  '& span': { fontSize: '3.6em', fontWeight: 700 },
});
const sign = css({ inset: '59.5% 14% 27.5%' });
const board = css({ inset: '79% 8% 4%', color: 'white' });
const card = css({
  display: 'grid',
  flex: 'none',
  justifyItems: 'center',
  gap: '3em',
  boxSizing: 'border-box',
  width: '48em',
  padding: '4em 3em',
  borderRadius: '3em',
  background: 'white',
  textAlign: 'center',
  '& h1': { margin: 0, fontSize: '3.2em', fontWeight: 700, lineHeight: 1.3, textWrap: 'balance' },
});

/** The way on from there. */
export const wayOn = css({
  display: 'grid',
  placeItems: 'center',
  boxSizing: 'border-box',
  minWidth: '9em',
  height: '2.2em',
  padding: '0 1em',
  border: 0,
  borderRadius: '1.1em',
  background: '#0077b3',
  color: 'white',
  font: '700 2.8em Quicksand, Lato, sans-serif',
  textDecoration: 'none',
  cursor: 'pointer',
  '&:hover': { background: '#005f91' },
  '&:focus-visible': { outline: '4px solid #062c45', outlineOffset: 3 },
});

type Props = { name?: string; picture?: string; children: ReactNode };

/** In place of what is not there yet: a stall on the meadow whose players still rehearse. */
export function StillBeingMade({ name, picture = arcade_stalls.images['stallGold.png'], children }: Props) {
  withoutSiteSpinner.useGlobal();
  return (
    <main className={meadow}>
      <div className={stall} aria-hidden="true">
        <img src={picture} alt="" width="100%" height="100%" />
        <div className={cx(written, sign)}>
          <span>Coming soon</span>
        </div>
        <div className={cx(written, board)}>
          <span>{name}</span>
        </div>
      </div>
      <div className={card} role="alert">
        {children}
      </div>
    </main>
  );
}
