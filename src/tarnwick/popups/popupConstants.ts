import { LATO_AR } from '../core/assets/fonts';

/** Places in units of the 1024 by 768 layout; those of the parts are relative to the backing's top left corner. */
export const DARK_COVER_LAYER = 2000;
export const POPUP_LAYER = 2001;
export const POPUP_BACKING_X = 241;
export const POPUP_BACKING_Y = 312;
export const POPUP_BACKING_W = 543;
export const POPUP_H = 203; // with the buttons that hang over its edge
export const MOST_POPUP_H = 740;
export const MOST_POPUP_W = 1000; // a phone held upright shows the stage smaller still
export const POPUP_HEADER_W = 543;
export const POPUP_HEADER_H = 54;
export const POPUP_HEADER_X_MARGIN = 30;
export const POPUP_HEADER_MAX_W = POPUP_HEADER_W - 2 * POPUP_HEADER_X_MARGIN;
export const POPUP_HEADER_X = 30;
export const POPUP_HEADER_Y = 9;
export const POPUP_BODY_W = 543;
export const POPUP_BODY_WITH_BTNS_H = 92; // three lines
export const POPUP_BODY_WITHOUT_BTNS_H = 119;
export const POPUP_BODY_X_MARGIN = 30;
export const POPUP_BODY_MAX_W = POPUP_BODY_W - 2 * POPUP_BODY_X_MARGIN;
export const POPUP_BODY_X = 30;
export const POPUP_BODY_Y = 64;
export const PART_LAYER = 2;
export const SPACE_BETWEEN_BUTTONS = 40;

export const DARK_COVER_FADE_DUR = 0.4; // seconds
export const DARK_COVER_DEST_ALPHA = 0.8;

const centred = { fontFamily: LATO_AR, alignH: 'center', alignV: 'center', trim: false } as const;

export const POPUP_HEADER_STYLE = {
  ...centred,
  fontSize: 36,
  maxWidth: POPUP_HEADER_MAX_W,
  maxHeight: POPUP_HEADER_H,
  textColour: '#ffffff',
};
export const POPUP_BODY_STYLE = {
  ...centred,
  fontSize: 28,
  lineHeight: 1.1,
  wordWrap: true,
  maxWidth: POPUP_BODY_MAX_W,
  textColour: '#062c45',
};
const MOST_ON_TWO_LINES = 80; // characters
const THREE_LINES_FONT_SIZE = 23;

/** What takes three lines is a little smaller: it would touch the title bar and the ring round a button. */
export const bodyStyleOf = (text: string, hasButtons: boolean) => ({
  ...POPUP_BODY_STYLE,
  ...(hasButtons && text.length > MOST_ON_TWO_LINES && { fontSize: THREE_LINES_FONT_SIZE }),
  maxHeight: hasButtons ? POPUP_BODY_WITH_BTNS_H : POPUP_BODY_WITHOUT_BTNS_H,
});
