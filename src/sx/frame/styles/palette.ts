/** What the bars and menus of the student frame share. */
export { defaultFonts } from '../../../core_styles/theme';

export type Colours = [rest: string, hover: string, active: string];

/** Each destination's colours; the last is also the border of the current item. */
export const missions: Colours = ['#0077b3', '#006ca3', '#a3e1fe'];
export const collections: Colours = ['#374d95', '#475da4', '#6c83ce'];
export const wordTemple: Colours = ['#008069', '#008a72', '#43ebce'];
export const library: Colours = ['#75258e', '#8832a3', '#ab30d1'];
export const hexlark = library;
export const myWords = collections;
export const avatar: Colours = ['#a055b7', '#b169c7', '#d091e3'];
export const qvClassic: Colours = ['#4f7f17', '#487514', '#3f6a10'];
export const logOut: Colours = ['#c52c2c', '#b82e2e', '#a62626'];
export const close: Colours = ['rgb(255, 255, 255)', 'rgb(218, 240, 251)', 'rgb(200, 220, 230)'];

export const iconText = '#0077b3';
export const notificationColor = '#ff0000';
export const primaryBlue = iconText;
export const darkBlue = 'rgba(25, 79, 120, 1)';

export const defaultBoxShadow = '4px 0 19px 2px rgba(0, 0, 0, 0.39)';

/** Black that fades out so gently that no edge shows: opacity and place in percent. */
const fade = [
  [0.8, 0],
  [0.79, 18.5],
  [0.761, 34.1],
  [0.717, 47.1],
  [0.66, 57.7],
  [0.593, 66.4],
  [0.518, 73.2],
  [0.44, 78.6],
  [0.36, 82.7],
  [0.282, 85.8],
  [0.207, 88.3],
  [0.14, 90.4],
  [0.083, 92.3],
  [0.039, 94.4],
  [0.01, 96.8],
  [0, 100],
];
export const headerGradient = `linear-gradient(180deg, ${fade
  .map(([opacity, place]) => `rgba(0, 0, 0, ${opacity}) ${place}%`)
  .join(', ')})`;

/** The rules of a control that changes colour under the pointer and while it is pressed. */
export const onColours = ([rest, hover, active]: Colours) => ({
  background: rest,
  '&:hover': { background: hover },
  '&:active': { background: active },
});
export const plainButton = {
  margin: 0,
  padding: 0,
  border: 0,
  background: 'none',
  color: 'inherit',
  font: 'inherit',
  cursor: 'pointer',
  userSelect: 'none',
} as const;
/** Keyboard focus, readable on every colour of the frame. */
export const focusRing = {
  '&:focus-visible': { outline: '3px solid white', outlineOffset: 2, boxShadow: '0 0 0 8px #062C45' },
} as const;
