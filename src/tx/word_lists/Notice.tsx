import Snackbar from '@mui/material/Snackbar';
import SnackbarContent from '@mui/material/SnackbarContent';
import { css } from '../../core_styles/style';
import { BARS_HEIGHT, deep } from '../theme';
import { FaIcon } from '../widgets';
import { signButton } from './looks';

const SHOWN_MS = 6000;
const place = css({ '&&': { top: BARS_HEIGHT + 16 } });
const closeButton = css({ '&&': { color: 'white', background: 'none' } });
const grounds = { success: deep.green, failure: deep.red };

export type NoticeText = { kind: keyof typeof grounds; text: string };

/** Says for a moment what has happened. */
export const Notice = ({ notice, onClose }: { notice?: NoticeText; onClose: () => void }) => (
  <Snackbar
    key={notice?.text}
    className={place}
    open={notice !== undefined}
    autoHideDuration={SHOWN_MS}
    anchorOrigin={{ vertical: 'top', horizontal: 'right' }}
    onClose={(_, reason) => reason !== 'clickaway' && onClose()}
  >
    <SnackbarContent
      style={{ background: notice && grounds[notice.kind], color: 'white' }}
      message={notice?.text}
      action={
        <button type="button" className={`${signButton} ${closeButton}`} aria-label="Close" onClick={onClose}>
          <FaIcon iconName="close" />
        </button>
      }
    />
  </Snackbar>
);
