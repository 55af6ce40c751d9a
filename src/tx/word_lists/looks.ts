/** Looks that the teacher's pages of word lists share. */
import { css } from '../../core_styles/style';
import { colours } from '../theme';

/** A sign to press. */
export const signButton = css({
  display: 'inline-grid',
  placeItems: 'center',
  flex: 'none',
  width: 36,
  height: 36,
  padding: 0,
  border: 0,
  borderRadius: '50%',
  background: 'none',
  color: colours.blueFont,
  fontSize: 16,
  cursor: 'pointer',
  '&:hover': { background: colours.lightBlueBg },
});

/** The body of a dialog. */
export const panelBody = css({
  boxSizing: 'border-box',
  width: '100%',
  height: 150,
  background: colours.lightBlueBg,
  color: colours.blackFont,
});
export const actions = css({ display: 'flex', justifyContent: 'center', gap: 16 });

/** What went wrong, in words that can be read on its ground. */
export const warning = css({
  width: 'fit-content',
  padding: '2px 8px',
  borderRadius: 4,
  background: colours.red,
  color: colours.blackFont,
  fontWeight: 500,
});
