import type { ReactNode } from 'react';
import planet from '../core_styles/icons/planet.svg';
import { withoutSiteSpinner } from '../core_styles/siteSpinner';
import { css } from '../core_styles/style';
import { defaultFonts } from '../core_styles/theme';
import { Link } from './router';

const sky = css({
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 16,
  paddingTop: '14vh',
  background: 'linear-gradient(#12365C, #0C5C8E)',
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
