import Fade from '@mui/material/Fade';
import Modal from '@mui/material/Modal';
import { type ReactNode, useId } from 'react';
import { css } from '../../core_styles/style';
import { colours } from '../theme';
import { FaIcon } from './icons';

const middle = css({ display: 'flex', alignItems: 'center', justifyContent: 'center' });
const paper = css({
  position: 'relative',
  minWidth: 560,
  maxWidth: 'min(900px, 96vw)',
  maxHeight: '96vh',
  overflow: 'auto',
  padding: 32,
  borderRadius: '0.85rem',
  background: 'white',
  boxShadow: '0 8px 32px rgb(30 78 131 / 0.35)',
  '& > h2': { margin: '0 32px 0 0', fontSize: '2rem' },
  '& > * + *': { marginTop: 16 },
});
const close = css({
  position: 'absolute',
  top: '1rem',
  right: '1rem',
  display: 'grid',
  placeItems: 'center',
  width: 36,
  height: 36,
  '&&': { margin: 0 },
  padding: 0,
  border: 0,
  borderRadius: '50%',
  background: 'none',
  color: colours.blueFont,
  fontSize: '1.57rem',
  cursor: 'pointer',
  '&:hover': { background: colours.lightBlueBg },
});

/** A press beside an open calendar closes the calendar alone. */
const isPicking = () => document.querySelector('.MuiPickerPopper-root') !== null;

type Props = {
  isOpen: boolean;
  title: ReactNode;
  /** The cross, Escape and a click beside the dialog call it; the dialog never closes itself. */
  onClose: () => void;
  /** Made anew at every opening. */
  children: ReactNode;
};

/** The area's dialog. What a teacher reads first is its title. */
export function TeacherModal({ isOpen, title, onClose, children }: Props) {
  const titleId = useId();
  return (
    <Modal
      open={isOpen}
      onClose={(_, reason) => {
        if (reason !== 'backdropClick' || !isPicking()) onClose();
      }}
      className={middle}
      style={{ pointerEvents: isOpen ? undefined : 'none' }} // the page can be pressed while it fades
      closeAfterTransition
    >
      <Fade in={isOpen}>
        <div className={`${paper} TeacherArea`} role="dialog" aria-modal="true" aria-labelledby={titleId}>
          <h2 id={titleId}>{title}</h2>
          {children}
          <button type="button" className={close} aria-label="Close" onClick={onClose}>
            <FaIcon iconName="close" />
          </button>
        </div>
      </Fade>
    </Modal>
  );
}
