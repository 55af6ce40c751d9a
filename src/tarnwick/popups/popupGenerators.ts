import {
  CHECK_BTN_STR,
  CLEAR_BTN_STR,
  CONTINUE_BTN_STR,
  INTRO_POPUP_HEADER,
  SAVING_FINAL_SCORE_BODY,
  SAVING_FINAL_SCORE_HEADER,
  SKIP_BTN_STR,
} from '../common/commonGameTexts';
import {
  FLOATING_SPEAKER_ICON,
  type IconRecord,
  LARGE_ICON_AND_TEXT_CHECK_ICON_CUTOUT,
  LARGE_ICON_AND_TEXT_CLEAR_ICON_CUTOUT,
  LARGE_ICON_AND_TEXT_CONTINUE_ICON_CUTOUT,
  LARGE_ICON_AND_TEXT_SKIP_ICON_CUTOUT,
} from '../ui';
import { POPUP_SKIP_BTN } from './popupButtons';
import type { PopupSpec } from './popupSpec';

type Intro = Pick<PopupSpec, 'bodyStr' | 'character' | 'minDuration' | 'fadeDarkCoverIn'>;

export const generateIntroPopup = (intro: Intro): PopupSpec => ({
  id: 'introPopup',
  headerStr: INTRO_POPUP_HEADER,
  buttons: [POPUP_SKIP_BTN],
  ...intro,
});

const SAVING_DURATION = 1.5; // seconds

export const generateSavingGameScorePopup = ({
  character,
  showResultsScreen = true,
}: Pick<PopupSpec, 'character' | 'showResultsScreen'>): PopupSpec => ({
  id: 'savingGameScorePopup',
  headerStr: SAVING_FINAL_SCORE_HEADER,
  bodyStr: SAVING_FINAL_SCORE_BODY,
  character,
  minDuration: SAVING_DURATION,
  showResultsScreen,
});

type Place = { layer: number; x: number; y: number; visible?: boolean; enterPressEnabled?: boolean };

const largeButtonStyle =
  (icon: IconRecord, text: string) =>
  ({ layer, x, y, visible = false, enterPressEnabled = true }: Place) => ({
    layer,
    icon,
    text,
    x,
    y,
    visible,
    enterPressEnabled,
  });
export const generateLargeCheckBtnStyle = largeButtonStyle(
  LARGE_ICON_AND_TEXT_CHECK_ICON_CUTOUT,
  CHECK_BTN_STR,
);
export const generateLargeContinueBtnStyle = largeButtonStyle(
  LARGE_ICON_AND_TEXT_CONTINUE_ICON_CUTOUT,
  CONTINUE_BTN_STR,
);
export const generateLargeSkipBtnStyle = largeButtonStyle(LARGE_ICON_AND_TEXT_SKIP_ICON_CUTOUT, SKIP_BTN_STR);
export const generateLargeClearBtnStyle = largeButtonStyle(
  LARGE_ICON_AND_TEXT_CLEAR_ICON_CUTOUT,
  CLEAR_BTN_STR,
);

export const generateLargeSpeakerBtnStyle = ({ layer, x, y, visible = false }: Place) => ({
  layer,
  icon: FLOATING_SPEAKER_ICON,
  x,
  y,
  visible,
});
