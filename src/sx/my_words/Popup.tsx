import { ModalDialog } from '../../core_styles/ModalDialog';
import { Sign } from './signs';

type Props = { title: string; text: string; isBusy?: boolean; onCancel: () => void; onConfirm: () => void };

/** Asks before something is lost. */
export const Popup = ({ title, text, isBusy, onCancel, onConfirm }: Props) => (
  <ModalDialog className="ExitConfirmation" label={title} onClose={onCancel}>
    <div className="ExitConfirmationPanel">
      <button type="button" className="WordButton" aria-label="Close" onClick={onCancel}>
        <Sign name="cross" />
      </button>
      <h2>{title}</h2>
      <p>{text}</p>
      <div className="PopupButtonPanel">
        <button type="button" className="PillButton SecondaryPopupPillButton" onClick={onCancel}>
          cancel
        </button>
        <button type="button" className="PillButton" disabled={isBusy} onClick={onConfirm}>
          yes
        </button>
      </div>
    </div>
  </ModalDialog>
);
