/** The Modern bar and the open menu, in fixed pixels. */
import { PHONE_SIDEWAYS } from '../../../core_styles/breakpoints';
import { css, cx } from '../../../core_styles/style';
import * as palette from './palette';

const { defaultFonts, defaultBoxShadow, headerGradient, plainButton, focusRing, onColours } = palette;
type Colours = palette.Colours;

const smallWindow = '@media (max-width: 1100px)';
const phone = `${PHONE_SIDEWAYS}, (max-width: 800px)`;

export const headerPanel = css({
  position: 'fixed',
  top: 0,
  left: 0,
  width: '100%',
  zIndex: 10,
  padding: '55px 10vw',
  display: 'grid',
  gridAutoFlow: 'column',
  gridAutoColumns: 'minmax(0, 1fr)',
  gap: 9,
  fontFamily: defaultFonts,
  background: headerGradient,
  pointerEvents: 'none', // what lies under the fading shade stays within reach
  '& > *': { pointerEvents: 'auto' },
  [smallWindow]: { padding: '24px 104px 40px 24px' },
  [phone]: { padding: '8px 74px 20px 8px', gap: 5 },
});

export const headerItem = (isCurrent: boolean, colours: Colours) =>
  css({
    ...plainButton,
    ...onColours(colours),
    position: 'relative',
    display: 'grid',
    gridTemplateColumns: '1fr auto auto 1fr',
    gap: 6,
    alignItems: 'center',
    height: 74,
    border: `2px solid ${isCurrent ? colours[2] : 'transparent'}`,
    borderRadius: 10,
    boxShadow: defaultBoxShadow,
    color: 'white',
    fontSize: 20,
    fontWeight: 'bold',
    ...focusRing,
    [smallWindow]: { fontSize: 16, gap: 4 },
    [phone]: {
      height: 50,
      gridTemplateColumns: '1fr',
      gap: 0,
      justifyItems: 'center',
      fontSize: 12,
      '& > i': { display: 'none' },
    },
  });
export const missionIcon = css({
  width: 32,
  fill: 'white',
  [smallWindow]: { width: 26 },
  [phone]: { width: 22 },
});

const badge = { borderRadius: '50%', background: 'red', color: 'white', fontWeight: 'bold' } as const;
const centred = { display: 'flex', alignItems: 'center', justifyContent: 'center' } as const;
export const itemNotification = css({
  ...badge,
  ...centred,
  position: 'absolute',
  top: -14,
  right: 14,
  width: 28,
  height: 28,
  fontSize: '1.4rem',
});

export const menuIcon = css({
  ...plainButton,
  ...centred,
  gap: 4,
  position: 'fixed',
  top: 21,
  right: 28,
  width: 70,
  height: 70,
  borderRadius: '50%',
  background: 'white',
  color: palette.iconText,
  fill: palette.iconText,
  font: `bold 22px ${defaultFonts}`,
  ...focusRing,
  [smallWindow]: { top: 24, right: 18 },
  [phone]: { top: 6, right: 8, width: 54, height: 54, fontSize: 16 },
});
export const menuOpenIcon = css({ width: 18, height: 18 });
export const notificationIcon = css({
  ...badge,
  ...centred,
  position: 'fixed',
  top: 14,
  right: 19,
  width: 28,
  height: 28,
  fontSize: '1.4rem',
});

const CLOSE_SIZE = 90;

// The open menu. Its elements also carry their names, for tests and for styles from outside.
export const navigationContainer = cx(
  'NavigationContainer',
  css({
    border: '4px solid white',
    zIndex: 30,
    background: 'white',
    userSelect: 'none',
    fontFamily: defaultFonts,
    display: 'grid',
    gridTemplateColumns: '1fr',
    gridTemplateRows: 'minmax(70px, auto) 1fr',
    gap: 4,
  }),
);
export const navigationName = cx(
  'NavigationName',
  css({
    ...centred,
    margin: 0,
    padding: `0 ${CLOSE_SIZE + 10}px`,
    color: 'white',
    background: palette.iconText,
    fontSize: 30,
    fontWeight: 'normal',
    lineHeight: 1.1,
    textAlign: 'center',
    overflowWrap: 'anywhere',
  }),
);
export const navigationLinksContainer = cx(
  'NavigationLinksContainer',
  css({ display: 'flex', flexWrap: 'wrap', gap: 4, background: 'white', minHeight: 0 }),
);
export const menuLink = (colours: Colours) =>
  cx(
    'MenuLink',
    css({
      ...plainButton,
      ...onColours(colours),
      flex: '1 0 calc(50% - 2px)',
      minHeight: 120,
      overflow: 'hidden',
      color: 'white',
      fontSize: 24,
      fontWeight: 'bold',
      '&:focus-visible': {
        outline: '5px solid white',
        outlineOffset: -10,
        boxShadow: 'inset 0 0 0 5px #062C45',
      },
    }),
  );
export const iconAndText = cx(
  'IconAndText',
  css({ display: 'flex', flexDirection: 'column', alignItems: 'center', justifyContent: 'center', gap: 8 }),
);
export const linkIcon = cx(
  'LinkIcon',
  css({ width: 100, height: 'auto', '@media (max-height: 600px)': { width: 'auto', height: 64 } }),
);
export const closeBtn = cx(
  'CloseBtn',
  css({
    ...plainButton,
    ...onColours(palette.close),
    position: 'fixed',
    top: 0,
    right: 0,
    width: CLOSE_SIZE,
    height: CLOSE_SIZE,
    borderBottomLeftRadius: '100%',
    zIndex: 50,
    color: palette.iconText,
    '&:focus-visible': { outline: 'none', boxShadow: `inset 0 0 0 5px ${palette.darkBlue}` },
  }),
);
export const closeIcon = cx(
  'SmallIcon',
  css({ position: 'absolute', left: '45%', top: '25%', width: '30%', height: '30%' }),
);
