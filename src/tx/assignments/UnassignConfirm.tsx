import Button from '@mui/material/Button';
import CircularProgress from '@mui/material/CircularProgress';
import { useAnswer } from '../../app/graphql';
import { css } from '../../core_styles/style';
import { plural } from '../report_model';
import { begunMissions, countBegun } from './begun';
import { toParams, unAssignMission, useSending } from './sending';

const row = css({ display: 'flex', alignItems: 'center', gap: 8 });

type Props = {
  studentId: string;
  teacherId: string;
  missionRefs: string[];
  onCancel: () => void;
  onSuccess: () => void;
  onClose: () => void;
};

/** Asks once more, takes the missions away, and lets the teacher try again when that failed. */
export function UnassignConfirm({ studentId, teacherId, missionRefs, onCancel, onSuccess, onClose }: Props) {
  const [state, unassign] = useSending({
    definition: unAssignMission,
    toVariables: (userIds) => ({ params: toParams(teacherId, userIds, missionRefs) }),
  });
  // Kept to itself: a report behind may be about the same missions.
  const { data, isLoading } = useAnswer(
    begunMissions,
    { missionRefs, userIds: [studentId] },
    { isWhole: true },
  );
  const begun = data ? countBegun(data, [studentId]) : 0;
  async function send() {
    if ((await unassign([studentId])) === 'success') onSuccess();
  }
  if (state === 'success')
    return (
      <span className={row} role="status">
        These missions will be unassigned shortly
        <Button onClick={onClose}>Close</Button>
      </span>
    );
  if (isLoading) return <CircularProgress size={24} aria-label="Loading" />;
  return (
    <span className={row} role={state === 'error' ? 'alert' : undefined}>
      {state === 'idle' && begun > 0 && (
        <b>{`${begun} ${plural('has', 'have', begun)} been begun. What is done is kept.`}</b>
      )}
      {state === 'idle' && 'Are you sure you want to delete?'}
      {state === 'error' && 'An error occurred, please try again'}
      <Button variant="contained" autoFocus disabled={state === 'loading'} onClick={send}>
        {state === 'loading' ? <CircularProgress size={24} /> : 'Confirm'}
      </Button>
      <Button disabled={state === 'loading'} onClick={onCancel}>
        Cancel
      </Button>
    </span>
  );
}
