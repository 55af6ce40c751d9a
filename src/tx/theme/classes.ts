/** Looks that several pages share. */
import { css } from '../../core_styles/style';
import { colours } from './colours';

/** Both bars of the frame: what sticks to the window's top stands below them. */
export const BARS_HEIGHT = 104;

/**
 * A tablet held upright, or a laptop that enlarges its pages: those of a teacher fit into them, too. So does paper: Safari
 * would ask how wide the window is.
 */
export const UPRIGHT = '@media print, (max-width: 1023px)';

/** Half of a small laptop's screen, beside another window. Tablets and phones have pages that are as wide as this. */
export const HALF_A_SCREEN = '@media screen and (max-width: 719px)';

/** Read aloud, not seen. */
export const hidden = css({
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
  clipPath: 'inset(50%)',
  whiteSpace: 'nowrap',
});

/**
 * Figures and names on dotted lines. `thead` stays in sight while the rows scroll by. Columns keep their widths, and only
 * a word that is longer than its column breaks.
 */
export const table = css({
  tableLayout: 'fixed',
  width: '100%',
  overflowWrap: 'break-word',
  // collapsed lines would let rows shine through the heads that stay on top
  borderCollapse: 'separate',
  borderSpacing: 0,
  color: colours.blackFont,
  '& th, & td': {
    padding: '4px 16px',
    border: `0 dotted ${colours.borderBlue}`,
    borderWidth: '0 1px 1px 0',
    [UPRIGHT]: { paddingInline: 8 },
  },
  '& tr > :last-child': { borderRight: 0 },
  '& thead': {
    position: 'sticky',
    zIndex: 1,
    top: BARS_HEIGHT,
    boxShadow: `0 1px ${colours.borderBlue}`,
  },
  '& thead th, & thead td': { background: 'white' },
  '& thead th': { padding: 8, fontWeight: 700, textAlign: 'center' },
  '& tbody th': { fontWeight: 400, textAlign: 'left' },
  '& tbody tr:hover': { background: '#f5fbfd' },
  // whoever goes back by keyboard sees what has the focus: not under the heads
  '& tbody :is(a, button, input)': { scrollMarginTop: BARS_HEIGHT + 140 },
});

/** A row that is chosen. */
export const ticked = css({ '&&, &&:hover': { background: colours.lightBlueBg } });

/** A sheet with a round frame, for a chart, a figure or a table. */
export const paper = css({
  border: `1px solid ${colours.borderBlue}`,
  borderRadius: '0.86rem',
  background: 'white',
  // a frame that cuts off what is outside would hold the heads of a table back
  '& thead tr:first-of-type > :first-of-type': { borderTopLeftRadius: '0.8rem' },
  '& thead tr:first-of-type > :last-child': { borderTopRightRadius: '0.8rem' },
  '& tbody tr:last-child > *': { borderBottom: 0 },
  '& tbody tr:last-child': { borderRadius: '0 0 0.8rem 0.8rem' },
});

/** In a table's cell: figures that end on one line. */
export const figures = css({ fontVariantNumeric: 'tabular-nums', textAlign: 'center' });

/** Under a head or beside a value. */
export const smallText = css({
  '&&': { color: colours.greyFont, fontSize: '0.88rem', fontWeight: 400, lineHeight: 1.3 },
});

/** Looks like a link, does something here. */
export const textButton = css({
  padding: 0,
  border: 0,
  background: 'none',
  color: colours.blueFont,
  font: 'inherit',
  fontWeight: 500,
  cursor: 'pointer',
  '&:hover': { textDecoration: 'underline' },
});
