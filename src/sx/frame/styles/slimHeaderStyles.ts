/** The slim bar, in design pixels. Each element also carries its name as a class. */
import { designPixel, maximumWidth, resize, resizeGridRows } from '../../../core_styles/ratioStyles';
import { css, cx } from '../../../core_styles/style';
import * as palette from './palette';

export const headerBackground = cx(
  'HeaderBackground',
  css({
    position: 'fixed',
    top: 0,
    left: 0,
    width: '100%',
    zIndex: 10,
    display: 'grid',
    justifyContent: 'center',
    fontFamily: palette.defaultFonts,
    background: palette.headerGradient,
    pointerEvents: 'none', // what lies under the fading shade stays within reach
    '& button': { pointerEvents: 'auto' },
  }),
);
export const headerPanel = cx(
  'HeaderPanel',
  css({ display: 'grid', gridAutoFlow: 'column', gridAutoColumns: 'minmax(0, 1fr)' }),
  resize({ width: maximumWidth, paddingBottom: 23, paddingLeft: 100, paddingRight: 100, gap: 9 }),
);
export const slimHeaderItem = cx(
  'SlimHeaderItem',
  css({
    ...palette.plainButton,
    display: 'grid',
    gridTemplateColumns: '1fr',
    '&:focus-visible': { outline: 'none' },
  }),
  resize({ height: 94 }),
  resizeGridRows([33, 25, '1fr']),
);
export const slimHeaderItemButton = (isCurrent: boolean, colours: palette.Colours) =>
  cx(
    'SlimHeaderItemButton',
    css({
      gridRow: '2 / 4',
      gridColumn: 1,
      display: 'flex',
      alignItems: 'flex-end',
      justifyContent: 'center',
      color: 'white',
      fontWeight: 'bold',
      background: colours[0],
      borderStyle: 'solid',
      borderColor: isCurrent ? colours[2] : 'transparent',
      'button:hover > &': { background: colours[1] },
      'button:active > &': { background: colours[2] },
      'button:focus-visible > &': { outline: '3px solid white', outlineOffset: 2 },
    }),
    css({ fontSize: `max(20 * ${designPixel}, min(9px, 2.4vw))` }), // a phone held upright has small design pixels
    resize({ borderRadius: 10, borderWidth: 4, paddingBottom: 4 }),
  );
export const slimHeaderItemIcon = cx(
  'SlimHeaderItemIcon',
  css({ gridRow: '1 / 3', gridColumn: 1, display: 'flex', justifyContent: 'center', alignItems: 'flex-end' }),
);
export const slimHeaderItemWrapper = cx(
  'SlimHeaderItemWrapper',
  css({ position: 'relative' }),
  resize({ width: 58 }),
);
export const slimIcon = cx('SlimIcon', css({ display: 'block', width: '100%' }));
export const slimHeaderLockIcon = cx(
  'SlimHeaderLockIcon',
  css({ position: 'absolute' }),
  resize({ width: 25, right: -15, top: 18 }),
);
export const slimHeaderNotificationCount = cx(
  'SlimHeaderNotificationCount',
  css({
    position: 'absolute',
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'center',
    color: 'white',
    fontWeight: 'bold',
    background: palette.notificationColor,
  }),
  resize({
    left: -10,
    top: 5,
    minWidth: 20,
    minHeight: 20,
    paddingLeft: 5,
    paddingRight: 5,
    borderRadius: 12,
    fontSize: 12,
  }),
);
