/** The colours that tell the student's areas apart, each at rest, under the pointer and pressed, and fixed sizes. */
import { block } from './style';

/** The families of the student's frame. */
export const defaultFonts = 'Quicksand, Lato, Arial';

export const HOME_LINK_WIDTH = '87px';
export const NAV_LINK_WIDTH = 'calc(100% /7)';
export const SECONDARY_HEADER_COLOUR = '#D9F1FF';
export const SECONDARY_NAV_HEIGHT = '56px';
export const SECONDARY_TOOLBAR_HEIGHT = '42px';
export const PRIMARY_HEADER_COLOUR = '#043249';

export const MISSIONS_COLOUR = '#0C9CE5';
export const MISSIONS_HOVER_COLOUR = '#0A88E0';
export const MISSIONS_ACTIVE_COLOUR = '#0974BF';
export const REPORTS_COLOUR = '#E67F22';
export const REPORTS_HOVER_COLOUR = '#E1661B';
export const REPORTS_ACTIVE_COLOUR = '#BF5717';
export const COLLECTIONS_COLOUR = '#D25400';
export const COLLECTIONS_HOVER_COLOUR = '#C94300';
export const COLLECTIONS_ACTIVE_COLOUR = '#AB3900';
export const WORD_TEMPLE_COLOUR = '#16A086';
export const WORD_TEMPLE_HOVER_COLOUR = '#128D6E';
export const WORD_TEMPLE_ACTIVE_COLOUR = '#0F785E';
export const LIBRARY_COLOUR = '#34495E';
export const LIBRARY_HOVER_COLOUR = '#2A3A4B';
export const LIBRARY_ACTIVE_COLOUR = '#243140';
export const MY_AVATAR_COLOUR = '#9A59B5';
export const MY_AVATAR_HOVER_COLOUR = '#8647A6';
export const MY_AVATAR_ACTIVE_COLOUR = '#723C8D';
export const QV_CLASSIC_COLOUR = '#8dcb46';
export const QV_CLASSIC_HOVER_COLOUR = '#84bc40';
export const QV_CLASSIC_ACTIVE_COLOUR = '#78aa3a';
export const HEXLARK_COLOUR = QV_CLASSIC_COLOUR;
export const HEXLARK_HOVER_COLOUR = QV_CLASSIC_HOVER_COLOUR;
export const HEXLARK_ACTIVE_COLOUR = QV_CLASSIC_ACTIVE_COLOUR;
export const CONVERSATION_COLOUR = '#1BBC9B';
export const CONVERSATION_HOVER_COLOUR = '#16AF87';
export const CONVERSATION_ACTIVE_COLOUR = '#139573';

export const PRIMARY_MISSIONS_COLOUR = MISSIONS_COLOUR;
export const PRIMARY_MISSIONS_HOVER_COLOUR = MISSIONS_HOVER_COLOUR;
export const PRIMARY_MISSIONS_ACTIVE_COLOUR = MISSIONS_ACTIVE_COLOUR;
export const PRIMARY_COLLECTIONS_COLOUR = '#ff6667';
export const PRIMARY_COLLECTIONS_HOVER_COLOUR = '#e65e60';
export const PRIMARY_COLLECTIONS_ACTIVE_COLOUR = '#d9575b';
export const PRIMARY_ARCADE_COLOUR = '#00cc99';
export const PRIMARY_ARCADE_HOVER_COLOUR = '#00bf8c';
export const PRIMARY_ARCADE_ACTIVE_COLOUR = '#00a67c';
export const PRIMARY_LIBRARY_COLOUR = '#03dede';
export const PRIMARY_LIBRARY_HOVER_COLOUR = '#04cccc';
export const PRIMARY_LIBRARY_ACTIVE_COLOUR = '#04b3b3';
export const PRIMARY_MY_AVATAR_COLOUR = '#9A59B5';
export const PRIMARY_MY_AVATAR_HOVER_COLOUR = '#8647A6';
export const PRIMARY_MY_AVATAR_ACTIVE_COLOUR = '#723C8D';
export const PRIMARY_QV_CLASSIC_COLOUR = QV_CLASSIC_COLOUR;
export const PRIMARY_QV_CLASSIC_HOVER_COLOUR = QV_CLASSIC_HOVER_COLOUR;
export const PRIMARY_QV_CLASSIC_ACTIVE_COLOUR = QV_CLASSIC_ACTIVE_COLOUR;
export const PRIMARY_HEXLARK_COLOUR = '#582087';
export const PRIMARY_HEXLARK_HOVER_COLOUR = '#4a1c73';
export const PRIMARY_HEXLARK_ACTIVE_COLOUR = '#421866';
export const PRIMARY_LOG_OUT_COLOUR = '#c52c2c';
export const PRIMARY_LOG_OUT_HOVER_COLOUR = '#b82e2e';
export const PRIMARY_LOG_OUT_ACTIVE_COLOUR = '#a62626';

/** Under whole pages of the navigation package: 1rem is 10 px, text 12 px. Mount with `useGlobal`. */
export const globalDefinition = block(
  'globalDefinition',
  () => `
  * { box-sizing: border-box; }
  html { font-family: 'Lato', sans-serif; font-size: 62.5%; -webkit-font-smoothing: antialiased; }
  img { margin: 0; padding: 0; }
  body { background: white; font-size: 1.2rem; }`,
);

/** What each area's sizes count on: the root font size in its own measure, and boxes that hold their padding. */
const areaStyle = (area: string, rootFontSize: string, more = '') =>
  block(
    area,
    () => `*, *::before, *::after { box-sizing: border-box; } html { font-size: ${rootFontSize}; }${more}`,
  );
/**
 * Its pages reach the window's edges, whether or not they lie in the flow: the top bar stands still between them. A
 * child's finger may rest on a picture or a link: iPads would offer to save or to open it.
 */
export const studentArea = areaStyle(
  'studentArea',
  '62.5%',
  ' body { margin: 0; -webkit-touch-callout: none; }',
);
export const teacherArea = areaStyle('teacherArea', '14px');
