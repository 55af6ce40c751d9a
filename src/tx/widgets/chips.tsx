/** Short facts beside a name. */
import type { ReactNode } from 'react';
import { css, cx } from '../../core_styles/style';
import { strandName } from '../report_model';
import { colours, deep, halo } from '../theme';

export const countLook = css({
  display: 'inline-grid',
  flex: 'none',
  placeItems: 'center',
  width: '1.64rem',
  height: '1.64rem',
  padding: 0,
  border: 0,
  borderRadius: '50%',
  background: colours.blue,
  color: 'white',
  fontSize: '0.88rem',
  fontWeight: 700,
  lineHeight: 1,
  textShadow: halo(deep.blue),
  'button&': { position: 'relative', cursor: 'pointer' },
  // a finger needs more room than the circle has
  'button&::after': { position: 'absolute', inset: -8, content: '""' },
});
export const manyLook = css({ background: colours.red, textShadow: halo(deep.red) });
/** A number in a circle. */
export const CountChip = ({ count, className }: { count: number; className?: string }) => (
  <span className={cx(countLook, className)}>{count}</span>
);

const yearLook = css({
  display: 'inline-block',
  padding: '0 13px',
  background: '#dbf6ff',
  color: colours.blueFont,
  fontSize: '0.88rem',
  fontWeight: 700,
  letterSpacing: '0.07rem',
  lineHeight: '24px',
  textTransform: 'uppercase',
});
export const YearChip = ({ children }: { children: ReactNode }) => (
  <span className={yearLook}>{children}</span>
);

const strandLook = css({
  display: 'inline-block',
  padding: '0 10px',
  border: `1px solid ${colours.blue}`,
  borderRadius: 12,
  color: colours.blueFont,
  fontSize: '0.93rem',
  fontWeight: 500,
  lineHeight: '22px',
});
export const StrandChip = ({ children }: { children: string }) => (
  <span className={strandLook}>{strandName(children)}</span>
);
