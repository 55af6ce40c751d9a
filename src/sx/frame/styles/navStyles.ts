/** The Bubble bar, the journey's menu button and the locks of both pixel worlds, in design pixels. */
import { PHONE_SIDEWAYS } from '../../../core_styles/breakpoints';
import { dims, resize, toVh } from '../../../core_styles/ratioStyles';
import { css, cx } from '../../../core_styles/style';
import { close, defaultFonts, focusRing, plainButton, primaryBlue } from './palette';

export const planetColor = 'rgba(121, 206, 255, 0.7)';
export const chestColor = 'rgba(255, 236, 168, 0.7)';
export const avatarColor = 'rgba(205, 252, 137, 0.7)';
export const bookColor = 'rgba(186, 220, 186, 0.7)';
export const letteraColor = 'rgba(181, 224, 255, 0.7)';
export const dropShadowColor = '#000000';

export const headerPanel = css({
  position: 'relative',
  zIndex: 10,
  display: 'flex',
  justifyContent: 'center',
  fontFamily: defaultFonts,
});
/** On a phone the virtual screen is small: what must be read and touched grows, and moves up to cover no face. */
const onPhone = (origin: string, up = 0, originUpright = origin) => ({
  [PHONE_SIDEWAYS]: { transform: `translateY(-${up}vh) scale(1.5)`, transformOrigin: origin },
  '@media (max-width: 520px)': { transform: 'scale(2)', transformOrigin: originUpright },
});
export const headerSubPanel = css({
  position: 'absolute',
  top: 0,
  display: 'inline-block',
  ...onPhone('top center', 1),
});
export const headerSubSubPanel = cx(
  css({ position: 'relative' }),
  resize({ marginLeft: 20, marginRight: 20 }),
);
export const headerBar = cx(
  css({ position: 'absolute', left: 0, bottom: 0, width: '100%', zIndex: 1, background: primaryBlue }),
  resize({ height: 45, borderRadius: 22 }),
);
export const headerList = cx(
  css({ display: 'grid', gridAutoFlow: 'column' }),
  resize({ gridAutoColumns: 92, height: 100 }),
);

const shadow = (colour: string, down: number) => `drop-shadow(0 ${down}vh 0.5vh ${colour})`;

export const headerItem = (isCurrent: boolean, glow: string) =>
  cx(
    css({
      ...plainButton,
      position: 'relative',
      zIndex: 10,
      display: 'flex',
      flexDirection: 'column',
      alignItems: 'center',
      color: 'white',
      fontWeight: 'bold',
      '& img': isCurrent ? { filter: shadow(dropShadowColor, 0.1) } : {},
      '&:hover img, &:focus-visible img': {
        filter: isCurrent ? shadow(dropShadowColor, 0.1) : shadow(glow, 0),
      },
      // white and dark: the pages under the bar are both
      '&:focus-visible': {
        outline: '3px solid white',
        outlineOffset: -5,
        boxShadow: 'inset 0 0 0 2px #062C45',
        borderRadius: toVh(14),
      },
    }),
    resize({ width: 92, height: 100, paddingTop: isCurrent ? 0 : 10, fontSize: isCurrent ? 14 : 12 }),
  );
export const missionIcon = (isCurrent: boolean) =>
  cx(css({ objectFit: 'contain', maxWidth: '100%' }), resize({ height: isCurrent ? 72 : 60 }));
export const missionText = css({ color: 'white', flex: 1, display: 'flex', alignItems: 'center' });

export const headerLockOverlay = css({
  position: 'absolute',
  top: 0,
  right: 0,
  height: '100%',
  padding: '8% 12% 0 0',
});
export const lockSmallIcon = css({ height: '25%' });
export const modernHeaderLockOverlay = css({ position: 'absolute', top: '14%', right: '4%', height: '100%' });
export const modernLockSmallIcon = css({ height: '50%' });

export const menuPanel = cx(
  css({ position: 'fixed', top: 0, left: '50%', zIndex: 10, fontFamily: defaultFonts }),
  resize({ marginLeft: Math.floor(dims.width / 2) - 86, marginTop: 32 }),
);
export const menuIcon = cx(
  css({
    ...plainButton,
    ...focusRing,
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '50%',
    background: 'white',
    color: primaryBlue,
    fill: primaryBlue,
    fontWeight: 'bold',
    letterSpacing: '-0.08em', // wide initials stay inside the disc
    boxShadow: '0 1px 6px rgba(6, 44, 69, 0.35)', // white clouds pass behind it
    '&:hover': { background: close[1] },
    ...onPhone('top left', 0, 'top right'),
    position: 'relative',
    '&::before': { content: '""', position: 'absolute', inset: 'min(0px, (100% - 22px) / 2)' }, // room for a finger
  }),
  resize({ width: 54, height: 54, fontSize: 18, gap: 1 }),
);
export const menuOpenIcon = resize({ width: 16, height: 16 });
