export const MISSION_TITLE = 'missionTitle';
export const MISSION_TITLE_Y = 31;
export const MISSION_TITLE_MAX_WIDTH = 750;
export const MISSION_TITLE_CLICK_HEIGHT = 64;
export const MISSION_TITLE_SCROLL_SPEED = 250; // a second
export const MISSION_TITLE_SCROLL_END_DELAY = 1; // seconds
/** On either side of the box the title fades out. */
export const MISSION_TITLE_MASK_FEATHER = 40;
