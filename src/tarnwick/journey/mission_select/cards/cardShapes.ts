import { MUSEO_SANS_ROUNDED_AR, QUICKSAND_BOLD_AR } from '../../../core/assets/fonts';
import { UI_DEFAULT_BLUE } from '../../../ui';
import { disc, panel } from '../../common';

export const MISSION = panel(137, 134, 5, 21, 'jmsMission');
export const MISSION_Y = 10;
export const MISSION_LAYER = 10;

/** Taken in turn. */
export const MISSION_COLOURS = [
  { defaultColour: '#9966cc', rollOverColour: '#c48ef8', mouseDownColour: '#714f9c' },
  { defaultColour: '#f68016', rollOverColour: '#ffa04d', mouseDownColour: '#b8660e' },
  { defaultColour: '#0099CC', rollOverColour: '#00c5f8', mouseDownColour: '#007ba7' },
];
export const CHOCOLATE_MISSION_COLOURS = [
  { defaultColour: '#8f321b', rollOverColour: '#a25147', mouseDownColour: '#551710' },
];

export const AVERAGE_ACCURACY = disc(54, 5.4, 'jmsAverageAccuracy');
export const AVERAGE_ACCURACY_X = 41.5;
export const AVERAGE_ACCURACY_Y = 107;
export const AVERAGE_ACCURACY_STYLE = {
  fontFamily: QUICKSAND_BOLD_AR,
  fontSize: 18,
  textColour: '#062c45', // white is lost on the yellow one
  letterSpacing: -1,
  alignH: 'center',
  alignV: 'center',
  maxWidth: AVERAGE_ACCURACY.width,
  maxHeight: AVERAGE_ACCURACY.height,
} as const;
export const RESULT_COLOURS = { mastered: '#00cc99', passed: '#ffd736', failed: '#ff6666' };
export const MISSION_TICK_W = 14;
export const MISSION_TICK_H = 10;

export const MISSION_LOCK_W = 39;
export const MISSION_LOCK_H = 56;
export const MISSION_LOCK_BACKING_COLOUR = '#000000';
export const MISSION_LOCK_BACKING_ALPHA = 0.5;

export const TEACHER_ASSIGNED_BACKING_Y = -20;
/** The label's middle, seen from the ribbon. */
export const TEACHER_ASSIGNED_TEXT_X = 54;
export const TEACHER_ASSIGNED_TEXT_Y = 10;
export const TEACHER_ASSIGNED_ICON_X = 30;
export const TEACHER_ASSIGNED_ICON_Y = 4;
export const TEACHER_ASSIGNED_STYLE = {
  fontFamily: MUSEO_SANS_ROUNDED_AR,
  fontSize: 15,
  textColour: '#3b4c90',
  letterSpacing: 0,
  alignV: 'center',
  maxHeight: 0,
} as const;

/** On the ground below a card, seen from its corner. */
export const SHADOW_X = -29;
export const SHADOW_Y = 175;
export const SHADOW_W = 241;
export const SHADOW_H = 36;

export const CHEST = { x: 5, y: 92, scale: 0.2 };

/** Seconds. Each card follows the one before it after the offset. */
export const MISSION_POP_IN_DELAY = 0.1;
export const MISSION_POP_IN_DUR = 0.8;
export const MISSION_LEVITATE_DELAY = 0.9;
export const MISSION_LEVITATE_DUR = 1.2;
export const MISSION_TWEEN_OFFSET = 0.2;

/** The card that tells of a mission, by its number of lines. */
export const METADATA_CARD_W = 300;
export const METADATA_CARD_ONE_LINE = panel(METADATA_CARD_W, 50, 5, 21, 'jmsMetadataCardOneLine');
export const METADATA_CARD_TWO_LINE = panel(METADATA_CARD_W, 72, 5, 21, 'jmsMetadataCardTwoLine');
export const METADATA_CARD_THREE_LINE = panel(METADATA_CARD_W, 94, 5, 21, 'jmsMetadataCardThreeLine');
export const METADATA_CARD_LAYER = 1;
export const METADATA_CARD_STROKE_COLOUR = UI_DEFAULT_BLUE;
export const METADATA_CARD_HOVER_DELAY = 1; // seconds
export const METADATA_CARD_FADE_DUR = 0.1;

export const METADATA_CARD_MARGIN = 14;
const DEFAULT_METADATA_CARD_STYLE = {
  fontFamily: MUSEO_SANS_ROUNDED_AR,
  textColour: '#0077b3',
  letterSpacing: 0.5,
  maxWidth: METADATA_CARD_W - 2 * METADATA_CARD_MARGIN,
  shrinkToFit: true,
  alignH: 'center',
} as const;
export const METADATA_CARD_TITLE_STYLE = { ...DEFAULT_METADATA_CARD_STYLE, fontSize: 18 };
/** For the teacher and the due date. */
export const METADATA_CARD_LINE_STYLE = { ...DEFAULT_METADATA_CARD_STYLE, fontSize: 16 };
