export const JAS_HOST_DIV_BG_COLOUR = '#000000';

/** From back to front. */
export const BG_LAYER = 1;
export const TITLE_GRADIENT_LAYER = 3;
export const CLOUD_LAYER_BEHIND_CYLINDER = 10;
export const SPEECH_BUBBLE_LAYER = 10;
export const ELDER_LAYER = 20;
export const CYLINDER_LAYER = 30;
export const CHEST_LAYER = 40;
export const MISSION_TITLE_LAYER = 60;
export const CLOUD_LAYER_IN_FRONT_OF_CYLINDER = 100;
export const NAV_CONTAINER_LAYER = 110;
export const NAV_BTN_LAYER = 300;
export const BREADCRUMB_LAYER = 350;
export const BACK_BTN_LAYER = 350;
export const GLOVE_POINTER_LAYER = 350;

export const ACTIVITY_W = 160;
export const ACTIVITY_H = 160;
/** Between two tiles of a group. */
export const ACTIVITY_X_BUFFER = 30;
