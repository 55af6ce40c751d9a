export const MISSION_TITLE = 'missionTitle';
export const MISSION_TITLE_Y = 31;
export const MISSION_TITLE_MAX_WIDTH = 750;
/** What the way back and the sound button need, on both sides of a title in the middle. */
const ROOM_FOR_BUTTONS = 476;
export const widthOfTitleBox = (stageWidth: number) =>
  Math.min(MISSION_TITLE_MAX_WIDTH, stageWidth - ROOM_FOR_BUTTONS);

export const MISSION_TITLE_CLICK_HEIGHT = 64;
export const MISSION_TITLE_SCROLL_SPEED = 250; // a second
export const MISSION_TITLE_SCROLL_END_DELAY = 1; // seconds
/** On either side of the box the title fades out. */
export const MISSION_TITLE_MASK_FEATHER = 40;
