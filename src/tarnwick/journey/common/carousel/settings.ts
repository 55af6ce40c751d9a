import { uiIcons } from '../../../ui';
import type { Prefix } from '../scene';
import { disc, iconShape } from '../shapes';

/** What differs between the strips of the two scenes. Heights count in the 1024 by 768 layout. */
export type CarouselSettings = {
  prefix: Prefix;
  strip: {
    y: number;
    layer: number;
    /** Its place while page 0 is shown. */
    restX: number;
  };
  /** Where the pointer brings out the arrows. */
  hotSpot: { y: number; height: number };
  buttons: { y: number; layer: number };
  breadcrumbs: { y: number; layer: number };
  /** The measures of the pages, for the scene's `NavData`, on a stage of some width. */
  layOut(stageWidth: number): { xPosOfFirst: number; scrollDeltaX: number; [more: string]: number };
  /** A button that rises from the bottom edge while the student is away from page 0. */
  hasHomeButton?: true;
};

export const NAV_CONTAINER = 'navContainer';
export const NAV_BTN_HOT_SPOT = 'navBtnHotSpot';
export const PREV_BTN = 'prevBtn';
export const NEXT_BTN = 'nextBtn';
export const HOME_BTN = 'homeBtn';

export const NAV_BTN_X_BUFFER_FROM_EDGE_OF_SCREEN = 24;
export const BREADCRUMB_X_BUFFER = 14;
export const NAV_CONTAINER_SCROLL_DUR = 0.5; // seconds
export const HOME_BTN_TWEEN_DUR = 0.5;

const HOUSE = {
  viewBox: '0 0 100 100',
  defs: '<path fill="#fff" d="M50 8Q53 8 56 11L95 47Q99 55 90 56H83V84Q83 91 76 91H61V66H39V91H24Q17 91 17 84V56H10Q1 55 5 47L44 11Q47 8 50 8Z"/>',
};

/** The carousel's own pictures, under keys that begin with the scene's prefix. */
export const carouselShapes = (prefix: Prefix) => ({
  NAV_BTN_DIMENSIONS: disc(74, 6, `${prefix}NavBtn`),
  PREV_ICON: iconShape(40, 40, `${prefix}PrevIcon`, uiIcons.PREV_ARROW_ICON),
  NEXT_ICON: iconShape(40, 40, `${prefix}NextIcon`, uiIcons.NEXT_ARROW_ICON),
  BREADCRUMB_BTN_DIMENSIONS: disc(10, 0, `${prefix}Breadcrumb`),
  HOME_BTN_DIMENSIONS: disc(180, 6, `${prefix}HomeBtn`),
  HOME_ICON: iconShape(53, 53, `${prefix}HomeIcon`, HOUSE),
});
