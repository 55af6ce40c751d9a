import { ELDER_WORDSMITH, POPUP_OK_BTN, type PopupSpec } from '../../popups';
import * as texts from './texts';

/** Seconds. */
const LOAD_INCOMPLETE_MISSIONS_TIMEOUT_DELAY = 30;

export const LOCKED_MISSION_POPUP: PopupSpec = {
  id: 'lockedMissionPopup',
  character: ELDER_WORDSMITH,
  headerStr: texts.LOCKED_MISSION_POPUP_HEADER,
  bodyStr: texts.LOCKED_MISSION_POPUP_BODY,
  buttons: [POPUP_OK_BTN],
};
export const COMPLETED_MISSION_POPUP: PopupSpec = {
  id: 'completedMissionPopup',
  character: ELDER_WORDSMITH,
  headerStr: texts.COMPLETED_MISSION_POPUP_HEADER,
  bodyStr: texts.COMPLETED_MISSION_POPUP_BODY,
  buttons: [POPUP_OK_BTN],
};
export const LOADING_INCOMPLETE_MISSIONS_POPUP: PopupSpec = {
  id: 'loadingIncompleteMissions',
  character: ELDER_WORDSMITH,
  headerStr: texts.LOADING_INCOMPLETE_MISSIONS_POPUP_HEADER,
  bodyStr: texts.LOADING_INCOMPLETE_MISSIONS_POPUP_BODY,
  minDuration: 1.5,
  maxDuration: LOAD_INCOMPLETE_MISSIONS_TIMEOUT_DELAY,
  fadeDarkCoverIn: false,
};
