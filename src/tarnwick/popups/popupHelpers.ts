import * as buttons from './popupButtons';
import type { PopupButton, PopupCharacter, PopupSpec } from './popupSpec';

type Popup = Components['popup'];

export const getPopupEntity = <Entity extends { id: string }>(
  entities: readonly Entity[],
  spec: Pick<PopupSpec, 'id'>,
) => entities.find(({ id }) => id === spec.id);

/** Whether someone looks over the edge of a popup. */
export const isPictured = (popups: readonly { popup: Popup }[], character: PopupCharacter) =>
  popups.some(({ popup: { state } }) => state.initialised && state.character === character);

export const wasBtnClicked = (popup: Popup, { tag }: PopupButton) => popup.state.buttonClicks.includes(tag);
const wasClicked = (button: PopupButton) => (popup: Popup) => wasBtnClicked(popup, button);

export const wasOkBtnClicked = wasClicked(buttons.POPUP_OK_BTN);
export const wasYesBtnClicked = wasClicked(buttons.POPUP_YES_BTN);
export const wasNoBtnClicked = wasClicked(buttons.POPUP_NO_BTN);
export const wasSkipBtnClicked = wasClicked(buttons.POPUP_SKIP_BTN);
export const wasExitBtnClicked = wasClicked(buttons.POPUP_EXIT_BTN);
export const wasRetryBtnClicked = wasClicked(buttons.POPUP_RETRY_BTN);
export const wasContinueBtnClicked = wasClicked(buttons.POPUP_CONTINUE_BTN);

/** The next reader takes these for clicks. */
export const simulateBtnClick = (popup: Popup, specs: PopupButton | readonly PopupButton[]) =>
  popup.state.buttonClicks.push(...[specs].flat().map(({ tag }) => tag));
