import * as uiIcons from '../uiIcons';
import { type IconDrawing, svgTypes } from '../uiTypes';

const icon = (width: number, height: number, svgKey: string, svgString: IconDrawing) => ({
  width,
  height,
  svgs: { icon: { svgKey, svgType: svgTypes.ICON, svgString } },
});

export const INPUT_TEXT_SPEAKER_ICON = icon(50, 50, 'inputTextSpeakerIcon', uiIcons.SPEAKER_ICON);
export const INPUT_TEXT_CONTINUE_ICON = icon(43, 25, 'inputTextContinueIcon', uiIcons.CONTINUE_ICON);
export const INPUT_TEXT_CHECK_ICON_CUTOUT = icon(
  34,
  34,
  'inputTextCheckIconCutout',
  uiIcons.CHECK_ICON_CUTOUT,
);
export const INPUT_TEXT_CORRECT_ICON = icon(35, 28, 'inputTextCorrectIcon', uiIcons.CORRECT_ICON);
export const INPUT_TEXT_WRONG_ICON = icon(28, 28, 'inputTextWrongIcon', uiIcons.WRONG_ICON);
export const LARGE_ICON_AND_TEXT_CHECK_ICON_CUTOUT = icon(
  45,
  45,
  'largeIconAndTextCheckIconCutout',
  uiIcons.CHECK_ICON_CUTOUT,
);
export const LARGE_ICON_AND_TEXT_CONTINUE_ICON_CUTOUT = icon(
  45,
  45,
  'largeIconAndTextContinueIconCutout',
  uiIcons.CONTINUE_ICON_CUTOUT,
);
export const LARGE_ICON_AND_TEXT_SKIP_ICON_CUTOUT = icon(
  45,
  45,
  'largeIconAndTextSkipIconCutout',
  uiIcons.SKIP_ICON_CUTOUT,
);
export const LARGE_ICON_AND_TEXT_CLEAR_ICON_CUTOUT = icon(
  45,
  45,
  'largeIconAndTextClearIconCutout',
  uiIcons.CLEAR_ICON_CUTOUT,
);
export const FLOATING_SPEAKER_ICON = icon(50, 50, 'floatingSpeakerIcon', uiIcons.SPEAKER_ICON);
export const SMALL_TOOLBAR_HELP_ICON = icon(19, 19, 'smallToolbarHelpIcon', uiIcons.HELP_ICON);
export const SMALL_TOOLBAR_SFX_ON_ICON = icon(27, 27, 'smallToolbarSfxOnIcon', uiIcons.SFX_ON_ICON);
export const SMALL_TOOLBAR_SFX_OFF_ICON = icon(27, 27, 'smallToolbarSfxOffIcon', uiIcons.SFX_OFF_ICON);
export const SMALL_TOOLBAR_EXIT_ICON = icon(15, 15, 'smallToolbarExitIcon', uiIcons.EXIT_ICON);
export const LARGE_TOOLBAR_SFX_ON_ICON = icon(40, 40, 'largeToolbarSfxOnIcon', uiIcons.SFX_ON_ICON);
export const LARGE_TOOLBAR_SFX_OFF_ICON = icon(40, 40, 'largeToolbarSfxOffIcon', uiIcons.SFX_OFF_ICON);
export const LARGE_TOOLBAR_PAUSE_ICON = icon(21.5, 21.5, 'largeToolbarPauseIcon', uiIcons.PAUSE_ICON);
export const LOW_RES_PHONE_TOOLBAR_SFX_ON_ICON = icon(
  87,
  87,
  'lowResPhoneToolbarSfxOnIcon',
  uiIcons.SFX_ON_ICON,
);
export const LOW_RES_PHONE_TOOLBAR_SFX_OFF_ICON = icon(
  87,
  87,
  'lowResPhoneToolbarSfxOffIcon',
  uiIcons.SFX_OFF_ICON,
);
export const LOW_RES_PHONE_TOOLBAR_PAUSE_ICON = icon(
  43,
  43,
  'lowResPhoneToolbarPauseIcon',
  uiIcons.PAUSE_ICON,
);
export const NOUN_SPEAKER_ICON = icon(20, 20, 'nounSpeakerIcon', uiIcons.SPEAKER_ICON);
export const NAV_BACK_ICON_CUTOUT = icon(31, 32, 'navBackIconCutout', uiIcons.BACK_ICON_CUTOUT);
export const NAV_CONTINUE_ICON_CUTOUT = icon(31, 32, 'navContinueIconCutout', uiIcons.CONTINUE_ICON_CUTOUT);
export const NAV_RETRY_ICON_CUTOUT = icon(31, 32, 'navRetryIconCutout', uiIcons.RETRY_ICON_CUTOUT);
export const NAV_EXIT_ICON_CUTOUT = icon(31, 32, 'navExitIconCutout', uiIcons.EXIT_ICON_CUTOUT);
export const NAV_COLLECTIONS_ICON_CUTOUT = icon(
  31,
  32,
  'navCollectionsIconCutout',
  uiIcons.COLLECTIONS_ICON_CUTOUT,
);
export const NAV_MISSIONS_ICON_CUTOUT = icon(31, 32, 'navMissionsIconCutout', uiIcons.MISSIONS_ICON_CUTOUT);
export const NAV_MY_AVATAR_ICON_CUTOUT = icon(31, 32, 'navMyAvatarIconCutout', uiIcons.MY_AVATAR_ICON_CUTOUT);
export const ADHOC_BUTTON_LEFT_END = icon(38, 76, 'adhocButtonLeftEnd', uiIcons.BUTTON_LEFT_END);
export const ADHOC_BUTTON_RIGHT_END = icon(38, 76, 'adhocButtonRightEnd', uiIcons.BUTTON_RIGHT_END);
export const BACK_BTN_ICON = icon(25, 25, 'uiBackBtnIcon', uiIcons.PREV_ARROW_ICON);
