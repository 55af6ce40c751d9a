import { createCarousel } from '../common';
import { MISSION } from './cards/cardShapes';
import {
  BREADCRUMB_LAYER,
  NAV_BTN_LAYER,
  NAV_CONTAINER_LAYER,
  NUM_MISSIONS_FULLY_VISIBLE_PER_SCREEN,
} from './constants';

const NAV_CONTAINER_Y = 325;
const NAV_CONTAINER_H = 250;
/** How far above the strip the arrows already show. */
const NAV_DELTA_H = 25;

/** Three whole cards on a page, with half a card of each neighbouring page at the edges. */
function layOut(stageWidth: number) {
  const { width } = MISSION;
  const gap = (stageWidth - (NUM_MISSIONS_FULLY_VISIBLE_PER_SCREEN + 1) * width) / 4;
  return { widthPerGap: gap, xPosOfFirst: width / 2 + gap, scrollDeltaX: stageWidth - (width + gap) };
}

export const carousel = createCarousel({
  prefix: 'jms',
  strip: { y: NAV_CONTAINER_Y, layer: NAV_CONTAINER_LAYER, restX: 0 },
  hotSpot: { y: NAV_CONTAINER_Y - NAV_DELTA_H, height: NAV_CONTAINER_H + NAV_DELTA_H },
  // On the road, below the cards of the neighbouring pages.
  buttons: { y: NAV_CONTAINER_Y + 173, layer: NAV_BTN_LAYER },
  breadcrumbs: { y: 590, layer: BREADCRUMB_LAYER },
  layOut,
  hasHomeButton: true,
});
