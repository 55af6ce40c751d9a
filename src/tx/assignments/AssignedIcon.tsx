import { css } from '../../core_styles/style';
import { fromUtcIso, makeAssignment, type OpenMission } from '../report_model';
import { smallText } from '../theme';
import { AssignmentIcons } from '../widgets';

const { Calendar, InLearningSequence, TeacherAssigned } = AssignmentIcons;
const dates = css({ display: 'block', fontStyle: 'italic' });

/** "12/03/27 @ 8:00am" */
const timeText = (iso: string) => fromUtcIso(iso).toFormat('dd/MM/yy @ h:mma').toLowerCase();

function Dates({ scheduleAt, expireAt }: Pick<OpenMission, 'scheduleAt' | 'expireAt'>) {
  if (!scheduleAt) return expireAt && `Expires - ${timeText(expireAt)}`;
  return (
    <>
      {timeText(scheduleAt)}
      {expireAt && (
        <>
          {' -'}
          <br />
          {timeText(expireAt)}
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
