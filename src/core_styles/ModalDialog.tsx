import { type MouseEventHandler, type ReactNode, useLayoutEffect, useRef } from 'react';
import { css, cx } from './style';

const wholeWindow = css({
  position: 'fixed',
  top: 0,
  left: 0,
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  margin: 0,
  padding: 0,
  border: 0,
});

type Props = {
  className: string;
  label: string;
  /** Escape calls it. */
  onClose: () => void;
  onClick?: MouseEventHandler;
  children: ReactNode;
};

/** Covers the window with a dialogue of the browser's own: it keeps the keyboard inside and gives the focus back. */
export function ModalDialog({ className, label, onClose, onClick, children }: Props) {
  const dialog = useRef<HTMLDialogElement>(null);
  useLayoutEffect(() => {
    const element = dialog.current;
    element?.showModal();
    return () => element?.close();
  }, []);
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: what a click does, Escape and the buttons inside do too
    <dialog
      ref={dialog}
      className={cx(wholeWindow, className)}
      aria-label={label}
      onClick={onClick}
      onCancel={(event) => {
        event.preventDefault(); // it goes when its owner takes it away
        onClose();
      }}
    >
      {children}
    </dialog>
  );
}
