/** The closed ratio menu, in design pixels. */
import { resize } from '../../../core_styles/ratioStyles';
import { css, cx } from '../../../core_styles/style';
import { defaultFonts, focusRing, iconText, plainButton } from './palette';

const disc = {
  position: 'fixed',
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: '50%',
  fontFamily: defaultFonts,
  fontWeight: 'bold',
} as const;

export const menuIcon = cx(
  'MenuIcon',
  css({
    ...plainButton,
    ...disc,
    ...focusRing,
    background: 'white',
    color: iconText,
    fill: iconText,
    // Room for a finger on a phone, also on one held upright.
    '&::before': { content: '""', position: 'absolute', inset: 'min(-5px, (100% - 44px) / 2)' },
  }),
  resize({ top: 19, right: 19, width: 70, height: 70, fontSize: 22, gap: 3 }),
);
export const menuOpenIcon = cx('MenuOpenIcon', resize({ width: 18, height: 18 }));
export const notificationIcon = cx(
  'NotificationIcon',
  css({ ...disc, background: 'red', color: 'white' }),
  resize({ top: 14, right: 19, width: 28, height: 28, fontSize: 22 }),
);
