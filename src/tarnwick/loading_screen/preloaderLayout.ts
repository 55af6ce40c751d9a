import { LATO_AR } from '../core/assets/fonts';
import { svgTypes } from '../ui/uiTypes';
import { START_ICON } from './preloaderArt';

// Entity ids; that of the button is also its tag.
export const BG = 'preloaderBG';
export const HEADING = 'preloaderHeading';
export const SUB_HEADING = 'preloaderSubHeading';
export const PLANET = 'preloaderPlanet';
export const PLAY_BTN = 'preloaderPlayBtn';
export const BOTTOM_RING = 'preloaderBottomRing';
export const BLUE_RING = 'preloaderBlueRing';
export const GREEN_RING = 'preloaderGreenRing';

export const TEXT_COLOUR = '#062c45';
export const TOP_RING_BLUE_COLOUR = '#0ce581';
export const TOP_RING_GREEN_COLOUR = '#0c9ce5';
export const BOTTOM_RING_LOADING_COLOUR = '#f68a37';
export const BOTTOM_RING_LOADED_COLOUR = '#0c9ce5';
export const BG_COLOUR = '#ffffff';

export const BG_LAYER = 100;
export const LAND_LAYER = 101;
export const TEXT_LAYER = 102;
export const BOTTOM_RING_LAYER = 103;
export const TOP_RING_LAYER = 104;
export const PLANET_LAYER = 105;
export const BTN_LAYER = 106;

// seconds
export const FADE_DURATION = 0.8;
export const PLAY_BTN_PULSE_DELAY = FADE_DURATION;
export const PLAY_BTN_PULSE_DURATION = 0.6;
export const LOADING_MSG_DURATION = 3;

// Upper left corners on a stage of 1024 by 768.
export const BOTTOM_RING_PLACE = { x: 353, y: 136 };
export const TOP_RING_PLACE = { x: 346, y: 129 };
export const PLANET_PLACE = { x: 398, y: 184 };
export const PLAY_BTN_PLACE = { x: 435, y: 219 };

export const PLANET_SIZE = { width: 229, height: 227 };

export const PLAY_BTN_DIMENSIONS = {
  width: 154,
  height: 154,
  strokeThickness: 5,
  svgs: {
    backing: { svgKey: 'preloaderPlayButtonBacking', svgType: svgTypes.CIRCLE_BACKING },
    stroke: { svgKey: 'preloaderPlayButtonStroke', svgType: svgTypes.CIRCLE_STROKE },
  },
};
export const PLAY_BTN_PULSE_SCALE = 0.8;
/** The triangle looks centred a little to the right. */
export const START_EXERCISE_ICON_X = 49;
export const START_EXERCISE_ICON = {
  width: 66,
  height: 76,
  svgs: {
    icon: { svgKey: 'preloaderStartExerciseIcon', svgType: svgTypes.ICON, svgString: START_ICON },
  },
};

const DEFAULT_LABEL_STYLE = { alignH: 'center', fontFamily: LATO_AR } as const;
export const LABEL_HEADING_STYLE = { ...DEFAULT_LABEL_STYLE, fontSize: 50 };
export const LABEL_HEADING_Y = 480;
export const LABEL_MARGIN = 40;
export const LABEL_SUB_HEADING_STYLE = { ...DEFAULT_LABEL_STYLE, fontSize: 25 };
export const LABEL_SUB_HEADING_Y = 540;
