import { TeacherModal } from '../widgets';
import { SendingDialog } from './SendingDialog';
import { type Requests, useSending } from './sending';

type BodyProps = {
  missionName: string;
  userIds: string[];
  request: Requests['unassign'];
  onSuccess: () => void;
  onClose: () => void;
};

function Body({ missionName, userIds, request, onSuccess, onClose }: BodyProps) {
  const [state, unassign] = useSending(request);
  async function send() {
    if ((await unassign(userIds)) === 'success') onSuccess();
  }
  return (
    <SendingDialog
      state={state}
      studentCount={userIds.length}
      action="Unassign"
      success={`‘${missionName}’ has been successfully unassigned.`}
      failure="Please close and try again"
      onSend={send}
      onClose={onClose}
    >
      <b>Are you sure you want to unassign?</b>
    </SendingDialog>
  );
}

/** Takes a mission away from the selected students. */
export const UnassignDialog = ({ isOpen, ...body }: BodyProps & { isOpen: boolean }) => (
  <TeacherModal isOpen={isOpen} title={`Unassign ‘${body.missionName}’`} onClose={body.onClose}>
    <Body {...body} />
  </TeacherModal>
);
