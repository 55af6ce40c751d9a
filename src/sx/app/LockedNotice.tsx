import { PHONE_SIDEWAYS } from '../../core_styles/breakpoints';
import { CloseIcon, LockIcon } from '../../core_styles/icons/FrameIcons';
import { ModalDialog } from '../../core_styles/ModalDialog';
import { resize } from '../../core_styles/ratioStyles';
import { css, cx } from '../../core_styles/style';
import { defaultFonts } from '../../core_styles/theme';

export const lockedMessage = 'You need to finish your assigned Missions to unlock access to other areas.';

const lockedModalBackground = css({
  zIndex: 100,
  display: 'grid',
  placeContent: 'center',
  background: 'rgba(0, 0, 0, 0.5)',
  cursor: 'pointer',
  userSelect: 'none', // else the double click that has opened it marks a word
});
const lockedModal = cx(
  css({
    display: 'grid',
    background: 'white',
    gridTemplateColumns: '13.3% 1fr 13.3%',
    // a phone's virtual screen is small, and smaller still upright
    [PHONE_SIDEWAYS]: { transform: 'scale(1.6)' },
    '@media (max-width: 520px)': { transform: 'scale(2.6)' },
  }),
  resize({ width: 450, height: 274, borderRadius: 22, fontSize: 24 }),
);
const lockedModalContent = css({
  height: '100%',
  minHeight: 0,
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'center',
});
const lockedModalIcon = css({ height: '30%', marginBottom: '5%' });
const lockedModalText = css({
  margin: 0,
  fontFamily: defaultFonts,
  fontWeight: 'bold',
  textAlign: 'center',
  color: 'rgba(25, 79, 120, 1)',
});
const closeButton = cx(
  css({
    alignSelf: 'start',
    justifySelf: 'end',
    padding: 0,
    border: 0,
    background: 'none',
    color: 'rgba(13, 156, 229, 1)',
    cursor: 'pointer',
  }),
  resize({ width: 20, height: 20, marginTop: 18, marginRight: 18 }),
);
const closeModalIcon = css({ display: 'block', width: '100%', height: '100%' });

type Props = { message?: string; onClose: () => void };

/** Tells why something stays shut, most often an area to a locked student. A click anywhere closes it. */
export const LockedNotice = ({ message = lockedMessage, onClose }: Props) => (
  <ModalDialog className={lockedModalBackground} label={message} onClose={onClose} onClick={onClose}>
    <div className={lockedModal}>
      <div />
      <div className={lockedModalContent}>
        <LockIcon className={lockedModalIcon} />
        <p className={lockedModalText}>{message}</p>
      </div>
      <button type="button" className={closeButton} aria-label="Close">
        <CloseIcon className={closeModalIcon} />
      </button>
    </div>
  </ModalDialog>
);
