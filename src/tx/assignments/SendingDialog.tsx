import Button from '@mui/material/Button';
import CircularProgress from '@mui/material/CircularProgress';
import type { ReactNode } from 'react';
import { css } from '../../core_styles/style';
import { colours } from '../theme';
import { CountChip } from '../widgets';
import type { AssignmentState } from './sending';

const selected = css({
  display: 'flex',
  alignItems: 'center',
  gap: 13,
  color: colours.blackFont,
  fontWeight: 700,
});
const panelBody = css({
  display: 'grid',
  alignContent: 'center',
  height: 150,
  background: colours.lightBlueBg,
  color: colours.blackFont,
  textAlign: 'center',
  '& h3': { marginBottom: 4 },
});
const footer = css({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 16,
  '& > div': { display: 'flex', gap: 16 },
});
const progress = css({ position: 'absolute', inset: 'calc(50% - 12px) auto auto calc(50% - 12px)' });

type Props = {
  state: AssignmentState;
  studentCount: number;
  /** "Assign" or "Unassign" */
  action: string;
  question?: string;
  success: string;
  failure: string;
  /** Why it cannot be sent as it is. */
  hint?: string;
  onSend: () => void;
  onClose: () => void;
  /** What is asked or set before sending. */
  children: ReactNode;
};

/** A dialog's way from the question to the answer. It keeps its size, so that nothing jumps. */
export function SendingDialog(props: Props) {
  const { state, studentCount, action, question, success, failure, hint, onSend, onClose, children } = props;
  const isOver = state === 'success' || state === 'error';
  return (
    <>
      <p className={selected} style={{ visibility: state === 'success' ? 'hidden' : undefined }}>
        Selected Students
        <CountChip count={studentCount} />
      </p>
      <div className={panelBody} role={isOver ? 'alert' : undefined}>
        {state === 'success' && (
          <>
            <h3>Success!</h3>
            <b>{success}</b>
          </>
        )}
        {state === 'error' && (
          <>
            <h3>Uh Oh!</h3>
            <p>{failure}</p>
          </>
        )}
        {!isOver && children}
      </div>
      <div className={footer}>
        <em style={{ visibility: state === 'idle' ? undefined : 'hidden' }}>
          {hint ?? question ?? '\u00a0'}
        </em>
        <div>
          {state === 'idle' && (
            <>
              <Button onClick={onClose}>Cancel</Button>
              <Button variant="contained" disabled={hint !== undefined} onClick={onSend}>
                {action}
              </Button>
            </>
          )}
          {state === 'loading' && (
            <Button variant="contained" disabled>
              Close
              <CircularProgress className={progress} size={24} />
            </Button>
          )}
          {isOver && (
            <Button variant="contained" autoFocus onClick={onClose}>
              Close
            </Button>
          )}
        </div>
      </div>
    </>
  );
}
