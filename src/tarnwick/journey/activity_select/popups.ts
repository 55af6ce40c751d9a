import { ELDER_WORDSMITH, POPUP_OK_BTN, type PopupSpec } from '../../popups';
import { LOCKED_ACTIVITY_POPUP_BODY, LOCKED_ACTIVITY_POPUP_HEADER } from './texts';

export const LOCKED_ACTIVITY_POPUP: PopupSpec = {
  id: 'lockedActivityPopup',
  character: ELDER_WORDSMITH,
  headerStr: LOCKED_ACTIVITY_POPUP_HEADER,
  bodyStr: LOCKED_ACTIVITY_POPUP_BODY,
  buttons: [POPUP_OK_BTN],
};
