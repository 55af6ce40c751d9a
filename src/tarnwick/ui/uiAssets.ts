import { ui } from '#art';
import { artOf } from '../core/assets/art';
import type { AssetDescriptor } from '../core/assets/assetDescriptors';
import { createInlineSVG, createInlineSVGsForObj } from './inlineSvg';
import * as sizes from './uiConstants';

const drawn = [
  sizes.INPUT_TEXT_SPEAKER_BTN,
  sizes.INPUT_TEXT_SPEAKER_ICON,
  sizes.INPUT_TEXT_CHECK_ICON_CUTOUT,
  sizes.INPUT_TEXT_CORRECT_ICON,
  sizes.INPUT_TEXT_WRONG_ICON,
  sizes.INPUT_TEXT_CONTINUE_BTN,
  sizes.INPUT_TEXT_CONTINUE_ICON,
  sizes.NAV_BACK_ICON_CUTOUT,
  sizes.NAV_CONTINUE_ICON_CUTOUT,
  sizes.NAV_EXIT_ICON_CUTOUT,
  sizes.NAV_RETRY_ICON_CUTOUT,
  sizes.NAV_MISSIONS_ICON_CUTOUT,
  sizes.NAV_COLLECTIONS_ICON_CUTOUT,
  sizes.NAV_MY_AVATAR_ICON_CUTOUT,
  sizes.SMALL_TOOLBAR_BUTTON,
  sizes.SMALL_TOOLBAR_HELP_ICON,
  sizes.SMALL_TOOLBAR_SFX_ON_ICON,
  sizes.SMALL_TOOLBAR_SFX_OFF_ICON,
  sizes.SMALL_TOOLBAR_EXIT_ICON,
  sizes.LARGE_TOOLBAR_BUTTON,
  sizes.LARGE_TOOLBAR_SFX_ON_ICON,
  sizes.LARGE_TOOLBAR_SFX_OFF_ICON,
  sizes.LARGE_TOOLBAR_PAUSE_ICON,
  sizes.LOW_RES_PHONE_TOOLBAR_BUTTON,
  sizes.LOW_RES_PHONE_TOOLBAR_SFX_ON_ICON,
  sizes.LOW_RES_PHONE_TOOLBAR_SFX_OFF_ICON,
  sizes.LOW_RES_PHONE_TOOLBAR_PAUSE_ICON,
  sizes.FLOATING_SPEAKER_BTN,
  sizes.FLOATING_SPEAKER_ICON,
  sizes.NOUN_SPEAKER_BUTTON,
  sizes.NOUN_SPEAKER_ICON,
  sizes.ADHOC_BUTTON_LEFT_END,
  sizes.ADHOC_BUTTON_RIGHT_END,
  sizes.ICON_AND_TEXT_BUTTON,
  sizes.LARGE_ICON_AND_TEXT_BUTTON,
  sizes.LARGE_ICON_AND_TEXT_CHECK_ICON_CUTOUT,
  sizes.LARGE_ICON_AND_TEXT_CONTINUE_ICON_CUTOUT,
  sizes.LARGE_ICON_AND_TEXT_SKIP_ICON_CUTOUT,
  sizes.LARGE_ICON_AND_TEXT_CLEAR_ICON_CUTOUT,
  sizes.FIXED_TEXT_BUTTON,
];

/** What a view loads to draw widgets, after the core's own assets. */
export const UI_ASSETS: readonly AssetDescriptor[] = [
  ...artOf(ui),
  ...drawn.flatMap(createInlineSVGsForObj),
  createInlineSVG(sizes.BACK_BTN_CONTAINER),
  ...createInlineSVGsForObj(sizes.BACK_BTN_ICON_BACKING),
  ...createInlineSVGsForObj(sizes.BACK_BTN_ICON),
];
