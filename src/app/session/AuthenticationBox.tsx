import type { ReactNode } from 'react';
import { css } from '../../core_styles/style';

const layer = css({
  position: 'fixed',
  inset: 0,
  zIndex: 100,
  display: 'flex',
  justifyContent: 'center',
  alignItems: 'flex-start',
  padding: '4rem',
  background: 'white',
  fontFamily: 'sans-serif',
});
const panel = css({ minWidth: 400, padding: '2rem', border: '1px solid black' });

export const AuthenticationBox = ({ children }: { children: ReactNode }) => (
  <div className={layer}>
    <div className={panel}>{children}</div>
  </div>
);
