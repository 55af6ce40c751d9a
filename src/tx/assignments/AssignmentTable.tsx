import { memo } from 'react';
import { css, cx } from '../../core_styles/style';
import { studentInGroup } from '../report_model';
import {
  AttemptResultCells,
  AttemptResultHeader,
  AttemptsHead,
  ImprovementHead,
  type ImprovementMode,
  useImprovement,
} from '../results';
import { BARS_HEIGHT, figures, table, textButton, ticked } from '../theme';
import {
  Columns,
  EmptyRow,
  type HrefStudentLink,
  Pagination,
  StudentLink,
  TickCell,
  usePaginateData,
} from '../widgets';
import { AssignedIcon } from './AssignedIcon';
import type { AssignmentSummary } from './rosterQuery';
import type { Selection } from './selection';

export const TOOLBAR_HEIGHT = 52;

/** The schedule's dates have their place before they show. */
const WIDTHS = ['52px', '13%', '19.5%', '11.8%', 'auto', '14.5%'];
const UPRIGHT_WIDTHS = ['44px', '120px', '20%', '5.6rem', 'auto', '134px'];

const roster = css({
  // the selection's toolbar sticks between the bars and the heads
  '& thead': { top: BARS_HEIGHT + TOOLBAR_HEIGHT },
  '& thead th': { verticalAlign: 'top' },
  '& tbody td, & tbody th': { height: 48 },
  '& tbody td:nth-of-type(2)': { padding: '4px 2px' },
});

type RowProps = {
  summary: AssignmentSummary;
  isSelected: boolean;
  showSchedule: boolean;
  improvement: ImprovementMode;
  onSelectStudent: (userId: string) => void;
  hrefStudentLink: HrefStudentLink;
};

const Row = memo((props: RowProps) => {
  const { summary, isSelected, showSchedule, improvement, onSelectStudent, hrefStudentLink } = props;
  const { student, numAttempts, first, best, latest, openMission } = summary;
  const isAboutBest = improvement === 'FirstVsBest';
  return (
    <tr className={cx(isSelected && ticked)}>
      <TickCell label={student.name} isTicked={isSelected} onChange={() => onSelectStudent(student.userId)} />
      <td className={figures}>
        <AssignedIcon mission={openMission} showSchedule={showSchedule} />
      </td>
      <th scope="row">
        <StudentLink
          student={student}
          hrefStudentLink={hrefStudentLink}
          outstandingAssignments={student.outstandingAssignments}
        />
      </th>
      <td className={figures}>{numAttempts}</td>
      <AttemptResultCells first={first} best={best} latest={latest} />
      <td className={figures}>
        <b>{isAboutBest ? summary.firstVsBestImprovement : summary.firstVsLatestImprovement}</b>
      </td>
    </tr>
  );
});

type Props = {
  summaries: AssignmentSummary[];
  groupId: string;
  selection: Selection;
  showSchedule: boolean;
  onToggleShowSchedule: () => void;
  /** With everybody of the list, on all its pages. */
  onHeaderCheckbox: (listed: string[]) => void;
  onSelectStudent: (userId: string) => void;
  hrefStudentLink: HrefStudentLink;
};

/** Every student with their results at one mission, and how they come to have it. */
export function AssignmentTable(props: Props) {
  const { summaries, groupId, selection, showSchedule, onSelectStudent, hrefStudentLink } = props;
  const [improvement, setImprovement] = useImprovement();
  const ofGroup = summaries.filter(({ student }) => studentInGroup(student, groupId));
  const { items, ...pages } = usePaginateData(ofGroup, groupId);
  const listed = ofGroup.map(({ student }) => student.userId);
  const tickedCount = listed.filter((userId) => selection.has(userId)).length;
  return (
    <>
      <table className={cx(table, roster)}>
        <Columns widths={WIDTHS} upright={UPRIGHT_WIDTHS} />
        <thead>
          <tr>
            <TickCell
              label="All listed students"
              isTicked={tickedCount > 0 && tickedCount === listed.length}
              isMixed={tickedCount > 0 && tickedCount < listed.length}
              onChange={() => props.onHeaderCheckbox(listed)}
            />
            <th scope="col">
              Assigned
              <br />
              <button type="button" className={textButton} onClick={props.onToggleShowSchedule}>
                {showSchedule ? 'Hide Schedule' : 'Show Schedule'}
              </button>
            </th>
            <th scope="col">Student Name</th>
            <AttemptsHead />
            <AttemptResultHeader />
            <ImprovementHead mode={improvement} onChange={setImprovement} />
          </tr>
        </thead>
        <tbody>
          {items.map((summary) => (
            <Row
              key={summary.student.userId}
              summary={summary}
              isSelected={selection.has(summary.student.userId)}
              showSchedule={showSchedule}
              improvement={improvement}
              onSelectStudent={onSelectStudent}
              hrefStudentLink={hrefStudentLink}
            />
          ))}
          {ofGroup.length === 0 && <EmptyRow columns={6}>No Students Found</EmptyRow>}
        </tbody>
      </table>
      <Pagination {...pages} nouns="students" />
    </>
  );
}
