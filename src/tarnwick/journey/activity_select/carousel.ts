import { createCarousel } from '../common';
import {
  ACTIVITY_H,
  ACTIVITY_W,
  ACTIVITY_X_BUFFER,
  BREADCRUMB_LAYER,
  NAV_BTN_LAYER,
  NAV_CONTAINER_LAYER,
} from './constants';

const NAV_CONTAINER_Y = 512;
const NAV_CONTAINER_H = 215;
/** How far above and below the strip the arrows already show. */
const NAV_DELTA_H = 25;
const ACTIVITY_X_BUFFER_TO_EDGE_OF_SCREEN = 30;

export const carousel = createCarousel({
  prefix: 'jas',
  strip: { y: NAV_CONTAINER_Y, layer: NAV_CONTAINER_LAYER, restX: ACTIVITY_X_BUFFER_TO_EDGE_OF_SCREEN },
  hotSpot: { y: NAV_CONTAINER_Y - NAV_DELTA_H, height: NAV_CONTAINER_H + 2 * NAV_DELTA_H },
  // Below the tiles: no game lies under an arrow.
  buttons: { y: NAV_CONTAINER_Y + ACTIVITY_H + 6, layer: NAV_BTN_LAYER },
  breadcrumbs: { y: 740, layer: BREADCRUMB_LAYER },
  // The last tile of a page is the first of the next.
  layOut: (stageWidth) => ({
    xPosOfFirst: ACTIVITY_X_BUFFER_TO_EDGE_OF_SCREEN,
    scrollDeltaX: stageWidth - (ACTIVITY_W + ACTIVITY_X_BUFFER),
  }),
});
