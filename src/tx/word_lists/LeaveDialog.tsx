import Button from '@mui/material/Button';
import type { useLeaveGuard } from '../../my_words';
import { TeacherModal } from '../widgets';
import { actions } from './looks';

/** Before edits would be lost. */
export const LeaveDialog = ({ isAsking, stay, leave }: ReturnType<typeof useLeaveGuard>) => (
  <TeacherModal isOpen={isAsking} title="Are you sure you want to leave?" onClose={stay}>
    <p>Any changes you made will not be saved.</p>
    <div className={actions}>
      <Button onClick={leave}>Leave</Button>
      <Button variant="contained" onClick={stay}>
        Keep editing
      </Button>
    </div>
  </TeacherModal>
);
