import type { ReactNode } from 'react';
import planet from '../core_styles/icons/planet.svg';
import { withoutSiteSpinner } from '../core_styles/siteSpinner';
import { css } from '../core_styles/style';
import { defaultFonts } from '../core_styles/theme';
import { Link } from './router';

/** Small and large ones, by their places in percent. */
const stars = [
  [9, 34, 3],
  [17, 68, 2],
  [26, 46, 2],
  [33, 82, 3],
  [41, 30, 2],
  [62, 36, 3],
  [68, 76, 2],
  [77, 52, 2],
  [84, 30, 2],
  [91, 66, 3],
].map(([x, y, r]) => `radial-gradient(circle at ${x}% ${y}%, #ffe9a0 ${r}px, #ffe9a000 ${Number(r) + 1}px)`);

const sky = css({
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 16,
  paddingTop: '14vh',
  background: [...stars, 'linear-gradient(#12365C, #0C5C8E)'].join(),
  color: 'white',
  font: `bold 18px ${defaultFonts}`,
  textAlign: 'center',
  '& img': { height: '24vh' },
  '& h1': { margin: 0, fontSize: 34 },
  '& p': { margin: 0 },
});
const wayHome = css({
  padding: '12px 32px',
  border: '3px solid white',
  borderRadius: 30,
  background: '#0077B3',
  color: 'white',
  textDecoration: 'none',
});

type Props = { home: string; children: ReactNode };

/** For addresses without a page: `<NotFound home="/sx">Back to my missions</NotFound>`. */
export function NotFound({ home, children }: Props) {
  withoutSiteSpinner.useGlobal();
  return (
    <div className={sky}>
      <img src={planet} alt="" />
      <h1>Page Not Found</h1>
      <p>There is nothing at this address.</p>
      <Link to={home} className={wayHome}>
        {children}
      </Link>
    </div>
  );
}
