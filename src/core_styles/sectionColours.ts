/** The colours of the application's sections, and what is drawn in them. */
import * as theme from './theme';

export type Colours = [rest: string, hover: string, active: string];
export const missions: Colours = [
  theme.MISSIONS_COLOUR,
  theme.MISSIONS_HOVER_COLOUR,
  theme.MISSIONS_ACTIVE_COLOUR,
];
export const reports: Colours = [
  theme.REPORTS_COLOUR,
  theme.REPORTS_HOVER_COLOUR,
  theme.REPORTS_ACTIVE_COLOUR,
];
export const collections: Colours = [
  theme.COLLECTIONS_COLOUR,
  theme.COLLECTIONS_HOVER_COLOUR,
  theme.COLLECTIONS_ACTIVE_COLOUR,
];
export const wordTemple: Colours = [
  theme.WORD_TEMPLE_COLOUR,
  theme.WORD_TEMPLE_HOVER_COLOUR,
  theme.WORD_TEMPLE_ACTIVE_COLOUR,
];
export const library: Colours = [
  theme.LIBRARY_COLOUR,
  theme.LIBRARY_HOVER_COLOUR,
  theme.LIBRARY_ACTIVE_COLOUR,
];
export const myAvatar: Colours = [
  theme.MY_AVATAR_COLOUR,
  theme.MY_AVATAR_HOVER_COLOUR,
  theme.MY_AVATAR_ACTIVE_COLOUR,
];
export const qvClassic: Colours = [
  theme.QV_CLASSIC_COLOUR,
  theme.QV_CLASSIC_HOVER_COLOUR,
  theme.QV_CLASSIC_ACTIVE_COLOUR,
];
export const conversation: Colours = [
  theme.CONVERSATION_COLOUR,
  theme.CONVERSATION_HOVER_COLOUR,
  theme.CONVERSATION_ACTIVE_COLOUR,
];

export const PLAIN_BUTTON =
  'padding: 0; border: 0; background: none; color: inherit; font: inherit; cursor: pointer;';

/** One property in a section's colours: at rest, under the pointer and pressed. */
export const coloured = (
  [rest, hover, active]: Colours,
  selector: string,
  property: 'background' | 'color',
) => `
  ${selector} { ${property}: ${rest}; }
  ${selector}:hover { ${property}: ${hover}; }
  ${selector}:active { ${property}: ${active}; }`;
