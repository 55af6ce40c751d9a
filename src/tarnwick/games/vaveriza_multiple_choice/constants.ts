import { generateIntroPopup, generateSavingGameScorePopup, TWITCH } from '../../popups';
import { INSTRUCTION } from './texts';

/** Seconds. */
export const TERMINATE_TIMER_DUR = 0.8;
export const REPLAY_WORD_PROMPT_TIMER = 15;

export const INTRO_POPUP = generateIntroPopup({ bodyStr: INSTRUCTION, character: TWITCH });
export const SAVING_GAME_SCORE_POPUP = generateSavingGameScorePopup({ character: TWITCH });

export const BG_LAYER = 1;
export const CLOUD_LAYER = 3;
export const MOUNTAIN_LAYER = 4;
export const VAVERIZA_HOLE_LAYER = 5;
export const VAVERIZA_COMPLETE_LAYER = 6;
export const TEXT_LAYER = 11;

/** Places in the 1024 by 768 layout: west, north, east, south. */
export const HOLE_POS_AR = [
  { x: 60, y: 500 },
  { x: 425, y: 350 },
  { x: 785, y: 500 },
  { x: 425, y: 690 },
];
export const HOLE_SCALE = 0.5;

/** Each question has the next colours. */
export const FILL_COLOURS = ['#FFD044', '#C6E542', '#75DBCA', '#C697C6', '#EC7F77', '#FFA943'];
export const MOUNTAIN_COLOURS = ['#EFB729', '#B1CE36', '#26BFB4', '#AF6FBF', '#E25656', '#FF8931'];

export const MOUNTAIN_W = 1930;
export const MOUNTAIN_OFFSET = -177;
export const MOUNTAIN_Y_POS = 80;
export const MOUNTAIN_SCALE = 2;
export const SLIDE_DURATION = 0.5; // seconds

export const SKY_HEIGHT_MIN = 50;
export const SKY_HEIGHT_MAX = 230;
/** Pixels a frame; during the slide they rush by. */
export const CLOUD_LARGE_SPEED = -0.4;
export const CLOUD_SMALL_SPEED = -0.2;
export const CLOUD_NORMAL_SPEED_MULTIPLIER = 1;
export const CLOUD_FAST_SPEED_MULTIPLIER = 30;

/** From its hole. */
export const VAVERIZA_OFFSET_X = -50;
export const VAVERIZA_OFFSET_Y = -208;
export const VAVERIZA_SCALE = 0.5;
/** From its Vaveriza. */
export const CARD_CENTER_OFFSET_X = 85;
export const CARD_CENTER_OFFSET_Y = 125;
export const HIT_WIDTH = 272;
export const HIT_HEIGHT = 256;

/** Seconds. */
export const MIN_SNIFF_TIMER = 1.5;
export const MAX_SNIFF_TIMER = 15;
export const VAVERIZA_EMERGE_DELAY = 0.1;

export const HEROWORD_FONT_SIZE = 50;
/** Longer words are written smaller. */
export const MAX_HEROWORD_WIDTH = 212;
export const DEFAULT_TEXT_COLOUR = '#3C3E3F';

/** After the second wrong answer the right card shows itself. */
export const EXPECTED_ANSWER_COLOUR = '#E9F44D';
export const REVEAL_EXPECTED_DUR = 0.4; // seconds
export const EXPAND_EXPECTED_SCALE = 1.3;
export const EXPAND_EXPECTED_DUR = 0.4; // seconds
export const FEEDBACK_DELAY_TIMER = 130; // frames
