import type { CloudSettings } from '../../common/effects';
import { CLOUDS_AR } from './art';

export const JMS_HOST_DIV_BG_COLOUR = '#000000';

/** From back to front. */
export const SKY_LAYER = 1;
export const CLOUD_LAYER = 2;
export const BG_LAYER = 8;
export const EXTRA_AVATAR_LAYER = 10;
export const SEASON_LAYER = 20;
export const BG_BUSH_LAYER = 30;
export const SPEECH_BUBBLE_LAYER = 32;
export const MAIN_AVATAR_LAYER = 40;
export const ELDER_LAYER = 40;
export const SHADOW_LAYER = 50;
export const NAV_CONTAINER_LAYER = 60;
export const NAV_BTN_LAYER = 80;
export const BREADCRUMB_LAYER = 80;
export const DIAG_LAYER = 80;
export const HEXLARK_BTN_LAYER = 80;
export const GLOVE_POINTER_LAYER = 90;

// All places below are those of the 1024 by 768 layout.

export const CLOUDS: CloudSettings = {
  textures: CLOUDS_AR,
  count: [2, 7],
  x: [-100, 1500],
  y: [-100, 125],
  alpha: [0.6, 0.9],
  scale: [0.3, 1],
  speed: [0.3, 0.8],
  layers: [CLOUD_LAYER],
};

export const MAX_COMPLETE_MISSIONS = 20;
export const MAX_INCOMPLETE_MISSIONS = 20;
export const NUM_MISSIONS_FULLY_VISIBLE_PER_SCREEN = 3;

/** Even a tall hat stays below the page's menu, also where a phone makes that larger. */
export const MAIN_AVATAR_SCALE = 0.31;
export const MAIN_AVATAR_X_WHEN_HAS_DIAG = 250;
export const MAIN_AVATAR_Y_WHEN_HAS_DIAG = 560;
export const MAIN_AVATAR_Y_WHEN_NO_DIAG = 470;

/**
 * Where friends may stand, far ones small and near ones large, each tall hat below the page's menu; one list is drawn
 * for each visit.
 */
const [FAR_LEFT, NEAR_LEFT] = [
  { x: 160, y: 300, scale: 0.17 },
  { x: 200, y: 356, scale: 0.23 },
];
const [FAR_MIDDLE, FAR_RIGHT] = [
  { x: 525, y: 300, scale: 0.17 },
  { x: 580, y: 310, scale: 0.18 },
];
const [NEAR_MIDDLE, NEAR_RIGHT, NEAR_EDGE] = [
  { x: 670, y: 356, scale: 0.23 },
  { x: 750, y: 356, scale: 0.23 },
  { x: 850, y: 356, scale: 0.23 },
];
export const EXTRA_AVATAR_POSITIONS = [
  [FAR_MIDDLE, NEAR_MIDDLE],
  [FAR_LEFT, FAR_MIDDLE, NEAR_MIDDLE],
  [FAR_LEFT, FAR_RIGHT, NEAR_RIGHT],
  [NEAR_LEFT, FAR_RIGHT, NEAR_RIGHT],
  [FAR_LEFT, FAR_MIDDLE, NEAR_MIDDLE, NEAR_EDGE],
  [NEAR_LEFT, FAR_MIDDLE, NEAR_MIDDLE, NEAR_EDGE],
  [FAR_RIGHT, NEAR_EDGE],
  [FAR_LEFT, NEAR_RIGHT],
  [FAR_LEFT, NEAR_EDGE],
  [NEAR_LEFT, NEAR_EDGE],
  [NEAR_LEFT, NEAR_RIGHT],
] as const;
