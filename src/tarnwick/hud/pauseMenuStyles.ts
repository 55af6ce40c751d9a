import { RESUME_ACTIVITY_BTN_STR } from '../common/commonGameTexts';
import { LATO_AR } from '../core/assets/fonts';
import { NAV_CONTINUE_ICON_CUTOUT, NAV_EXIT_ICON_CUTOUT, UI_DEFAULT_BLUE } from '../ui';

export const DARK_COVER = 'pauseMenuDarkCover';
export const CONTAINER = 'pauseMenuContainer';
export const HEADER_BACKING = 'pauseMenuHeaderBacking';
export const FOOTER_BACKING = 'pauseMenuFooterBacking';
export const HEADER = 'pauseMenuHeader';
export const EXIT_BTN = 'pauseMenuExitBtn';
export const CONTINUE_BTN = 'pauseMenuContinueBtn';
export const TITLE = 'pauseMenuTitle';
export const INSTR = 'pauseMenuInstr';
export const PLANET_ID = 'pauseMenuPlanet';

export const DARK_COVER_LAYER = 2000;
export const BACKING_LAYER = 2001;
export const PLANET_LAYER = 2002;
export const UI_LAYER = 2003;

export const BACKING_TOTAL_WIDTH = 689;
export const Y_PADDING = 25;
export const Y_BUFFER_FROM_TITLE_TO_INSTR = 15;
export const Y_BUFFER_FROM_INSTR_TO_PLANET = 30;
export const BTN_HEIGHT = 41;
export const PLANET_HEIGHT = 152.5;
export const PLANET_X = 20;

const TEXT_X = 25;
const textStyle = (fontSize: number, textColour: string) => ({
  fontFamily: LATO_AR,
  fontSize,
  textColour,
  alignH: 'center' as const,
  maxWidth: BACKING_TOTAL_WIDTH - 2 * TEXT_X,
  wordWrap: true,
});
const text = (fontSize: number, textColour: string) => ({
  x: TEXT_X,
  layer: UI_LAYER,
  style: textStyle(fontSize, textColour),
});
export const HEADER_TEXT_STYLE = text(34, '#FFFFFF');
export const TITLE_STYLE = text(30, '#062c45');
export const INSTR_STYLE = text(26, '#062c45');

const backing = { width: BACKING_TOTAL_WIDTH, layer: BACKING_LAYER };
export const HEADER_BACKING_STYLE = {
  ...backing,
  bgColour: UI_DEFAULT_BLUE,
  bottomLeft: null,
  bottomRight: null,
};
export const FOOTER_BACKING_STYLE = { ...backing, bgColour: '#FFFFFF', topLeft: null, topRight: null };

export const EXIT_BTN_STYLE = { x: 172, icon: NAV_EXIT_ICON_CUTOUT, layer: UI_LAYER };
export const CONTINUE_BTN_STYLE = {
  x: 366,
  icon: NAV_CONTINUE_ICON_CUTOUT,
  layer: UI_LAYER,
  text: RESUME_ACTIVITY_BTN_STR,
  invertedColours: true,
  enterPressEnabled: true,
};
