import { createTheme } from '@mui/material/styles';
import type {} from '@mui/x-date-pickers/themeAugmentation';
import { colours, deep, halo } from './colours';

export const fontFamily = 'Roboto, Helvetica, Arial, sans-serif';
const { blue, blueFont, borderBlue, blackFont, greyFont, lightBlueBg, navyFont } = colours;
/** Tablets: a finger needs more room than a mouse. */
const FINGER = '@media (pointer: coarse)';
const field = { border: `1px solid ${borderBlue}`, borderRadius: '0.21rem', background: 'white' };

/** The component kit in the area's clothes. Sizes count on a root font of 14 px. */
export const theme = createTheme({
  palette: {
    primary: { main: blue, dark: '#1b7aa4', contrastText: '#ffffff' },
    secondary: { main: deep.red },
    text: { primary: blackFont, secondary: greyFont },
  },
  shape: { borderRadius: 6 },
  typography: {
    fontFamily,
    htmlFontSize: 14,
    fontSize: 14,
    body1: { fontSize: '1rem' },
    h2: { color: navyFont, fontSize: '2.28rem', fontWeight: 700, lineHeight: '2.42rem' },
    h3: {
      color: navyFont,
      fontSize: '1.57rem',
      fontWeight: 700,
      lineHeight: '1.85rem',
    },
    button: { fontSize: '1rem', fontWeight: 500, lineHeight: '1.4rem', textTransform: 'none' },
  },
  components: {
    MuiButtonBase: { defaultProps: { disableRipple: true } },
    MuiButton: {
      defaultProps: { disableElevation: true },
      styleOverrides: {
        root: { minWidth: 96, padding: '7px 16px', borderRadius: '0.43rem', [FINGER]: { minHeight: 44 } },
        text: { color: blueFont, '&:hover': { background: lightBlueBg } },
        contained: {
          fontWeight: 700,
          textShadow: halo(deep.blue),
          '&.Mui-disabled': { background: '#e0e0e0', color: '#6b6b6b', textShadow: 'none' },
        },
      },
    },
    MuiChip: {
      styleOverrides: {
        outlined: { border: `1px solid ${blue}`, background: 'inherit', color: blueFont },
      },
    },
    MuiInputBase: {
      styleOverrides: {
        root: {
          ...field,
          height: 36,
          color: blackFont,
          fontSize: '1rem',
          '&:hover': { borderColor: blue },
          '&.Mui-disabled': { background: '#f6f6f6' },
          [FINGER]: { height: 44 },
        },
        input: { boxSizing: 'border-box', height: 34, padding: '6px 6px 7px 10px', [FINGER]: { height: 42 } },
      },
    },
    MuiNativeSelect: { styleOverrides: { icon: { right: 4, color: blueFont } } },
    MuiPickersOutlinedInput: {
      styleOverrides: {
        root: {
          ...field,
          height: 36,
          color: blackFont,
          fontSize: '1rem',
          '&:hover': { borderColor: blue },
          '&.Mui-error': { borderColor: colours.red },
          [FINGER]: { height: 44 },
          // the field has the focus mark, not the day or month in it: that would cover its neighbour
          '&:has([role="spinbutton"]:focus-visible)': {
            outline: `3px solid ${navyFont}`,
            outlineOffset: 2,
          },
          '& [role="spinbutton"]:focus-visible': { outline: 0 },
        },
        notchedOutline: { border: 0 },
      },
    },
    MuiPaper: {
      styleOverrides: {
        elevation1: { boxShadow: 'none' },
        rounded: { border: `1px solid ${borderBlue}`, borderRadius: '0.86rem' },
      },
    },
    MuiTabs: { styleOverrides: { indicator: { background: blue } } },
    MuiTab: { styleOverrides: { root: { '&.Mui-selected': { color: blueFont } } } },
  },
});
