import { useAnswer } from '../../app/graphql';
import { plural } from '../report_model';
import { TeacherModal } from '../widgets';
import { begunMissions, countBegun } from './begun';
import { SendingDialog } from './SendingDialog';
import { type Requests, useSending } from './sending';

type BodyProps = {
  missionId: string;
  missionName: string;
  userIds: string[];
  /** How many of them have it in their learning sequence, too: there it stays. */
  inSequence: number;
  request: Requests['unassign'];
  onSuccess: () => void;
  onClose: () => void;
};

const told = (begun: number) =>
  begun === 0
    ? 'Nobody is in the middle of it.'
    : `${begun} ${plural('student has', 'students have', begun)} begun it. What they have done is kept.`;

function Body({ missionId, missionName, userIds, inSequence, request, onSuccess, onClose }: BodyProps) {
  const [state, unassign] = useSending(request);
  // Kept to itself: the page behind reckons from its own answer what has changed since.
  const { data, isLoading } = useAnswer(begunMissions, { missionRefs: [missionId] }, { isWhole: true });
  async function send() {
    if ((await unassign(userIds)) === 'success') onSuccess();
  }
  return (
    <SendingDialog
      state={state}
      studentCount={userIds.length}
      action="Unassign"
      hint={isLoading ? 'Looking who has begun…' : undefined}
      success={`‘${missionName}’ has been successfully unassigned.`}
      failure="Please close and try again"
      onSend={send}
      onClose={onClose}
    >
      <b>Are you sure you want to unassign?</b>
      <p role="status">
        {data ? told(countBegun(data, userIds)) : !isLoading && 'Some may have begun it already.'}
      </p>
      {inSequence > 0 && (
        <p>
          {inSequence} {plural('student keeps', 'students keep', inSequence)} it: it is in their learning
          sequence.
        </p>
      )}
    </SendingDialog>
  );
}

/** Takes a mission away from the selected students. */
export const UnassignDialog = ({ isOpen, ...body }: BodyProps & { isOpen: boolean }) => (
  <TeacherModal isOpen={isOpen} title={`Unassign ‘${body.missionName}’`} onClose={body.onClose}>
    <Body {...body} />
  </TeacherModal>
);
