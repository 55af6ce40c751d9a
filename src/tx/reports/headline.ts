import { css } from '../../core_styles/style';
import { colours } from '../theme';

/** A choice that reads as a heading. */
export const headline = css({
  '&& .MuiInputBase-root': {
    height: 'auto',
    border: 0,
    borderBottom: `1px dotted ${colours.blue}`,
    borderRadius: 0,
    background: 'none',
    color: colours.blueFont,
    fontSize: '2.28rem',
    fontWeight: 700,
    lineHeight: '2.56rem', // Safari cuts off what hangs lower
  },
  '&& .MuiInputBase-root:hover, && .Mui-focused': { marginBottom: -1, borderBottomWidth: 2 },
  '&&& .MuiInputBase-root select': { height: 'auto', padding: '0 36px 0 0', textOverflow: 'ellipsis' },
  '& option': { fontSize: '1rem' }, // in Firefox eleven names would fill the screen
  '&& svg': { top: 'calc(50% - 16px)', width: 32, height: 32 },
});
