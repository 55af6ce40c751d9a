import { createCarousel } from '../common';
import {
  ACTIVITY_W,
  ACTIVITY_X_BUFFER,
  BREADCRUMB_LAYER,
  NAV_BTN_LAYER,
  NAV_CONTAINER_LAYER,
} from './constants';

const NAV_CONTAINER_Y = 472;
/** Below the tiles and their labels: nothing lies under an arrow. */
const NAV_BTN_Y = 688;
/** How far above the strip the arrows already show. */
const NAV_DELTA_H = 25;
const STAGE_H = 768;
const ACTIVITY_X_BUFFER_TO_EDGE_OF_SCREEN = 30;

export const carousel = createCarousel({
  prefix: 'jas',
  strip: { y: NAV_CONTAINER_Y, layer: NAV_CONTAINER_LAYER, restX: ACTIVITY_X_BUFFER_TO_EDGE_OF_SCREEN },
  hotSpot: { y: NAV_CONTAINER_Y - NAV_DELTA_H, height: STAGE_H - NAV_CONTAINER_Y + NAV_DELTA_H },
  buttons: { y: NAV_BTN_Y, layer: NAV_BTN_LAYER },
  breadcrumbs: { y: 740, layer: BREADCRUMB_LAYER },
  // The last tile of a page is the first of the next.
  layOut: (stageWidth) => ({
    xPosOfFirst: ACTIVITY_X_BUFFER_TO_EDGE_OF_SCREEN,
    scrollDeltaX: stageWidth - (ACTIVITY_W + ACTIVITY_X_BUFFER),
  }),
});
