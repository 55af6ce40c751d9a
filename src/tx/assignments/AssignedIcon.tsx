import { css } from '../../core_styles/style';
import { fromUtcIso, makeAssignment, type OpenMission } from '../report_model';
import { smallText } from '../theme';
import { AssignmentIcons } from '../widgets';

const { Calendar, InLearningSequence, TeacherAssigned } = AssignmentIcons;
const dates = css({ display: 'block', fontStyle: 'italic' });

const unbroken = css({ whiteSpace: 'nowrap' });

/** "12/03/27 @ 8:00am" */
const Time = ({ iso }: { iso: string }) => (
  <span className={unbroken}>{fromUtcIso(iso).toFormat('dd/MM/yy @ h:mma').toLowerCase()}</span>
);

function Dates({ scheduleAt, expireAt }: Pick<OpenMission, 'scheduleAt' | 'expireAt'>) {
  if (!scheduleAt)
    return (
      expireAt && (
        <>
          Expires - <Time iso={expireAt} />
        </>
      )
    );
  return (
    <>
      <Time iso={scheduleAt} />
      {expireAt && (
        <>
          {' -'}
          <br />
          <Time iso={expireAt} />
        </>
      )}
    </>
  );
}

/** How the mission came to a student, and for when. */
export function AssignedIcon({
  mission,
  showSchedule,
}: {
  mission: OpenMission | null;
  showSchedule: boolean;
}) {
  const kind = makeAssignment(mission);
  if (kind === 'NoAssignment') return null;
  if (kind === 'LearningSequence') return <InLearningSequence label="In Learning Sequence" />;
  if (kind === 'Assigned' || !mission) return <TeacherAssigned label="Teacher Assigned" />;
  return (
    <>
      <TeacherAssigned label="Teacher Assigned" />
      <Calendar label="Scheduled" />
      {showSchedule && (
        <span className={`${smallText} ${dates}`}>
          <Dates {...mission} />
        </span>
      )}
    </>
  );
}
