import {
  FIXED_TEXT_BUTTON,
  ICON_AND_TEXT_BUTTON,
  type IconRecord,
  NAV_CONTINUE_ICON_CUTOUT,
  NAV_EXIT_ICON_CUTOUT,
  NAV_RETRY_ICON_CUTOUT,
} from '../ui';
import type { PopupButton } from './popupSpec';

const PLACE = { y: 162, layer: 2 };

const textButton = (tag: string, text: string): PopupButton => ({
  tag,
  text,
  width: FIXED_TEXT_BUTTON.width,
  ...PLACE,
  y: PLACE.y - (FIXED_TEXT_BUTTON.height - ICON_AND_TEXT_BUTTON.height),
});

export function iconAndTextButton(tag: string, text: string, icon: IconRecord | undefined): PopupButton {
  const spec = { tag, text, width: ICON_AND_TEXT_BUTTON.width, ...PLACE };
  if (!icon) throw new Error(`Popup button icon not set: ${JSON.stringify(spec)}`);
  return { ...spec, icon };
}

export const POPUP_OK_BTN = textButton('popupOkBtn', 'OK');
export const POPUP_YES_BTN = textButton('popupYesBtn', 'Yes');
export const POPUP_NO_BTN: PopupButton = { ...textButton('popupNoBtn', 'No'), invertedColours: false };
export const POPUP_SKIP_BTN = textButton('popupSkipBtn', 'Skip');
export const POPUP_EXIT_BTN = iconAndTextButton('popupExitBtn', 'Exit', NAV_EXIT_ICON_CUTOUT);
export const POPUP_RETRY_BTN = iconAndTextButton('popupRetryBtn', 'Retry', NAV_RETRY_ICON_CUTOUT);
export const POPUP_CONTINUE_BTN = iconAndTextButton('popupContinueBtn', 'Continue', NAV_CONTINUE_ICON_CUTOUT);
