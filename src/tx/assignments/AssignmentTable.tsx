import { memo } from 'react';
import { css, cx } from '../../core_styles/style';
import { studentInGroup } from '../report_model';
import {
  AttemptResultCells,
  AttemptResultHeader,
  type ImprovementMode,
  ImprovementSelect,
  useImprovement,
} from '../results';
import { BARS_HEIGHT, colours, figures, table, textButton } from '../theme';
import { type HrefStudentLink, Pagination, StudentLink, usePaginateData } from '../widgets';
import { AssignedIcon } from './AssignedIcon';
import type { AssignmentSummary } from './rosterQuery';
import type { Selection } from './selection';

export const TOOLBAR_HEIGHT = 52;

const roster = css({
  // the selection's toolbar sticks between the bars and the heads
  '& thead': { top: BARS_HEIGHT + TOOLBAR_HEIGHT },
  '& thead th': { verticalAlign: 'top' },
  '& tbody td, & tbody th': { height: 48 },
  // the schedule's dates have their place before they show, on a tablet too
  '& thead th:first-of-type': { minWidth: 128 },
  '& tbody td:nth-of-type(2)': { padding: '4px 2px' },
  '& input[type=checkbox]': {
    width: 18,
    height: 18,
    margin: 0,
    accentColor: colours.blueFont,
    verticalAlign: 'middle',
    cursor: 'pointer',
  },
});
const tick = css({ '&&': { padding: 0, textAlign: 'center', verticalAlign: 'middle' } });
/** The whole cell is the target of a finger. */
const target = css({ display: 'grid', placeItems: 'center', minHeight: 44, cursor: 'pointer' });
const ticked = css({ '&&, &&:hover': { background: colours.lightBlueBg } });
const select = css({ minWidth: 122, maxWidth: 140, margin: '4px auto 0' });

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
      <td className={tick}>
        <label className={target}>
          <input
            type="checkbox"
            aria-label={student.name}
            checked={isSelected}
            onChange={() => onSelectStudent(student.userId)}
          />
        </label>
      </td>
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
  onHeaderCheckbox: (onPage: string[]) => void;
  onSelectStudent: (userId: string) => void;
  hrefStudentLink: HrefStudentLink;
};

/** Every student with their results at one mission, and how they come to have it. */
export function AssignmentTable(props: Props) {
  const { summaries, groupId, selection, showSchedule, onSelectStudent, hrefStudentLink } = props;
  const [improvement, setImprovement] = useImprovement();
  const ofGroup = summaries.filter(({ student }) => studentInGroup(student, groupId));
  const { items, ...pages } = usePaginateData(ofGroup, groupId);
  const isWhole = selection.size > 0 && selection.size === ofGroup.length;
  return (
    <>
      <table className={cx(table, roster)}>
        <colgroup>
          {[52, 172, 252, 110, undefined, 160].map((width, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: columns stay in their places
            <col key={place} style={{ width }} />
          ))}
        </colgroup>
        <thead>
          <tr>
            <td className={tick}>
              <label className={target}>
                <input
                  type="checkbox"
                  aria-label="All students on this page"
                  checked={isWhole}
                  ref={(box) => {
                    if (box) box.indeterminate = selection.size > 0 && selection.size < ofGroup.length;
                  }}
                  onChange={() => props.onHeaderCheckbox(items.map(({ student }) => student.userId))}
                />
              </label>
            </td>
            <th scope="col">
              Assigned
              <br />
              <button type="button" className={textButton} onClick={props.onToggleShowSchedule}>
                {showSchedule ? 'Hide Schedule' : 'Show Schedule'}
              </button>
            </th>
            <th scope="col">Student Name</th>
            <th scope="col"># of Attempts</th>
            <AttemptResultHeader />
            <th scope="col">
              Improvement
              <ImprovementSelect className={select} mode={improvement} onChange={setImprovement} />
            </th>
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
          {ofGroup.length === 0 && (
            <tr>
              <td colSpan={6}>No Students Found</td>
            </tr>
          )}
        </tbody>
      </table>
      <Pagination {...pages} label={`${pages.totalCount} students`} />
    </>
  );
}
