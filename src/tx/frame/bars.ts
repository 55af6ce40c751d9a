import { css } from '../../core_styles/style';
import { deep, halo, UPRIGHT } from '../theme';

export const bars = css({
  position: 'fixed',
  zIndex: 2,
  inset: '0 0 auto',
  color: 'white',
  fontWeight: 500,
  textShadow: halo(deep.blue),
  '&& :focus-visible': { outlineColor: 'white', outlineOffset: -4 },
});
export const bar = css({
  display: 'flex',
  alignItems: 'stretch',
  '& a': {
    display: 'flex',
    alignItems: 'center',
    gap: 8,
    padding: '0 24px',
    borderRight: '1px solid rgb(255 255 255 / 0.2)',
    color: 'rgb(255 255 255 / 0.95)',
    textDecoration: 'none',
    whiteSpace: 'nowrap',
  },
  '& a:hover': { background: 'rgb(255 255 255 / 0.1)' },
  '& a[aria-current]': {
    background: `rgb(255 255 255 / 0.2) linear-gradient(white, white) 0 calc(100% - 6px) / 100% 2px no-repeat`,
    backgroundOrigin: 'content-box',
    color: 'white',
  },
  '& svg': { filter: `drop-shadow(0 0 1px ${deep.blue})` },
  '& nav': { flex: 'none' },
  '@media (max-width: 1200px)': { '& a': { padding: '0 14px' } },
});
export const mainBar = css({
  height: 64,
  background: '#03a9f4',
  fontSize: 16,
  // where there are as many as five
  [UPRIGHT]: { fontSize: 15, '& nav a': { gap: 6, padding: '0 10px' } },
});
export const subBar = css({
  height: 40,
  background: '#0288d1',
  fontSize: 14,
  '& a:first-of-type': { paddingLeft: 30, [UPRIGHT]: { paddingLeft: 20 } },
});
/** On a narrow screen the planet alone. */
export const logo = css({
  '&&': { padding: '0 24px 0 30px' },
  '& img': { height: 36 },
  [UPRIGHT]: {
    '&&': { padding: '0 10px 0 20px' },
    '& img': { width: 34, objectFit: 'cover', objectPosition: 'left' },
  },
});
