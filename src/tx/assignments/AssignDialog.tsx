import { DateTime } from 'luxon';
import { useState } from 'react';
import { css } from '../../core_styles/style';
import { textButton } from '../theme';
import { DateTimeField, TeacherModal } from '../widgets';
import { faultOf } from './faultOf';
import { SendingDialog } from './SendingDialog';
import { type Requests, type Schedule, useSending } from './sending';

const rows = css({
  display: 'grid',
  gridTemplateColumns: '1fr 1.75fr',
  alignItems: 'center',
  gap: 16,
  '& > b': { textAlign: 'right' },
  '& > div': { display: 'flex', alignItems: 'center', gap: 16, height: 36 },
});

type RowProps = {
  label: string;
  /** What holds without a date. */
  otherwise: string;
  value: DateTime;
  isOpen: boolean;
  minDate: DateTime;
  onToggle: () => void;
  onChange: (date: DateTime) => void;
};
const ScheduleRow = ({ label, otherwise, value, isOpen, minDate, onToggle, onChange }: RowProps) => (
  <>
    <b>{label}</b>
    <div>
      {isOpen ? (
        <DateTimeField
          autoFocus={matchMedia('(pointer: fine)').matches} // on a tablet letters would slide over the dialog
          label={label}
          value={value}
          onChange={onChange}
          minDate={minDate}
        />
      ) : (
        otherwise
      )}
      <button
        type="button"
        className={textButton}
        aria-label={`${isOpen ? 'cancel' : 'change'}: ${label}`}
        onClick={onToggle}
      >
        {isOpen ? 'cancel' : 'change'}
      </button>
    </div>
  </>
);

type BodyProps = {
  missionName: string;
  userIds: string[];
  request: Requests['assign'];
  onSuccess: (schedule: Schedule) => void;
  onClose: () => void;
};

/** Eight o'clock, today or tomorrow. */
function nextMorning() {
  const now = DateTime.now();
  const morning = now.startOf('day').set({ hour: 8 });
  return morning > now ? morning : morning.plus({ days: 1 });
}
const twoWeeksAfter = (date: DateTime) => date.startOf('day').plus({ weeks: 2 }).set({ hour: 17 });

function Body({ missionName, userIds, request, onSuccess, onClose }: BodyProps) {
  const [state, assign] = useSending(request);
  const today = DateTime.now().startOf('day');
  const [start, setStart] = useState<DateTime>(nextMorning);
  const [likelyStart, setLikelyStart] = useState(start); // what is half typed is no date yet, or one in the year 20
  const [hasStart, setHasStart] = useState(false);
  const [chosenEnd, setChosenEnd] = useState<DateTime>();
  const [hasEnd, setHasEnd] = useState(false);
  const end = chosenEnd ?? twoWeeksAfter(hasStart ? likelyStart : today);
  const schedule: Schedule = { start: hasStart ? start : undefined, end: hasEnd ? end : undefined };

  async function send() {
    if ((await assign(userIds, schedule)) === 'success') onSuccess(schedule);
  }
  return (
    <SendingDialog
      state={state}
      studentCount={userIds.length}
      action="Assign"
      question="Are you sure you want to assign?"
      hint={faultOf(schedule)}
      success={`‘${missionName}’ has been successfully assigned.`}
      failure="Something went wrong when assigning. Please close and try again"
      onSend={send}
      onClose={onClose}
    >
      <div className={rows}>
        <ScheduleRow
          label="Show the assignment"
          otherwise="Now"
          value={start}
          isOpen={hasStart}
          minDate={today}
          onToggle={() => setHasStart(!hasStart)}
          onChange={(date) => {
            setStart(date);
            if (date >= today) setLikelyStart(date);
          }}
        />
        <ScheduleRow
          label="Remove the assignment"
          otherwise="Never"
          value={end}
          isOpen={hasEnd}
          minDate={hasStart ? DateTime.max(today, start.startOf('day')) : today}
          onToggle={() => {
            setHasEnd(!hasEnd);
            setChosenEnd(undefined);
          }}
          onChange={setChosenEnd}
        />
      </div>
    </SendingDialog>
  );
}

/** Gives a mission to the selected students, if wanted from one time until another. */
export const AssignDialog = ({ isOpen, ...body }: BodyProps & { isOpen: boolean }) => (
  <TeacherModal isOpen={isOpen} title={`Assign ‘${body.missionName}’`} onClose={body.onClose}>
    <Body {...body} />
  </TeacherModal>
);
