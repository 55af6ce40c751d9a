import { popups } from '#art';
import { type AssetDescriptor, image } from '../../core/assets/assetDescriptors';
import { createInlineSVGsForObj, type DimensionRecord, FIXED_TEXT_BUTTON, svgTypes, uiIcons } from '../../ui';
import { POPUP_HEADER_STYLE } from '../popupConstants';

export const HELP_MODAL_BACKING = 'helpModalBacking.png' satisfies keyof typeof popups.images;
export const RADARO = 'popupRadaro.png' satisfies keyof typeof popups.images;
export const HELP_MODAL_HEADER = 'Help!';

/** In units of the 1024 by 768 layout; all else is relative to the backing. */
export const BACKING = { x: 290, y: 268, width: 452 };
export const CHARACTER = { x: 325, y: -97 };
export const HEADER = { x: 30, y: 9, style: { ...POPUP_HEADER_STYLE, maxWidth: 392 } };
/** The slides are seen only there. */
export const MASK = { x: 11, y: 10, width: 430, height: 278 };
export const SLIDE = { x: 3, y: 54, width: 452 };

export const PREV_BTN = 'helpModalPrevBtn';
export const NEXT_BTN = 'helpModalNextBtn';
export const CONTINUE_BTN = 'helpModalContinueBtn';

export const HELP_MODAL_BUTTON = {
  width: 40,
  height: 40,
  strokeThickness: 0,
  svgs: { backing: { svgKey: 'helpModalButtonBacking', svgType: svgTypes.CIRCLE_BACKING } },
} satisfies DimensionRecord;
const arrow = (svgKey: string, svgString: typeof uiIcons.NEXT_ARROW_ICON) => ({
  width: 25,
  height: 25,
  svgs: { icon: { svgKey, svgType: svgTypes.ICON, svgString } },
});
const HELP_MODAL_LEFT_ARROW_ICON = arrow('helpModalLeftArrowIcon', uiIcons.PREV_ARROW_ICON);
const HELP_MODAL_RIGHT_ARROW_ICON = arrow('helpModalRightArrowIcon', uiIcons.NEXT_ARROW_ICON);

const button = { isAllowedToBeHiddenByPopups: false };
const ARROW_BTN = { ...button, y: 135, layer: 5 };
export const PREV_BTN_STYLE = { ...ARROW_BTN, x: 30, icon: HELP_MODAL_LEFT_ARROW_ICON };
export const NEXT_BTN_STYLE = { ...ARROW_BTN, x: 382, icon: HELP_MODAL_RIGHT_ARROW_ICON };
export const CONTINUE_BTN_STYLE = {
  ...button,
  x: (BACKING.width - FIXED_TEXT_BUTTON.width) / 2,
  y: 261,
  layer: 2,
};

/** For views that open help modals; the pictures of the slides are their own. */
export const HELP_MODAL_ASSETS: readonly AssetDescriptor[] = [
  image(HELP_MODAL_BACKING, popups.images[HELP_MODAL_BACKING]),
  image(RADARO, popups.images[RADARO]),
  ...[HELP_MODAL_BUTTON, HELP_MODAL_LEFT_ARROW_ICON, HELP_MODAL_RIGHT_ARROW_ICON].flatMap(
    createInlineSVGsForObj,
  ),
];
