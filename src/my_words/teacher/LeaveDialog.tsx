import Button from '@mui/material/Button';
import { TeacherModal } from '../../tx/widgets';
import type { useLeaveGuard } from '../model';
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
