import { Fragment, type ReactNode, useState } from 'react';
import { css, cx } from '../../core_styles/style';
import { colours, table } from '../theme';
import { FaIcon, StudentSubtitle } from '../widgets';
import { type Selection, toggle, toggleAll } from './selection';
import { type Assignment, groupByDay, type StudentAssignments } from './studentAssignments';
import { UnassignConfirm } from './UnassignConfirm';

const bar = css({ display: 'flex', alignItems: 'center', minHeight: 48 });
const chosen = css({ justifyContent: 'flex-end', gap: 8, padding: '0 8px', background: colours.lightBlueBg });
const bin = css({
  width: 40,
  height: 40,
  border: 0,
  borderRadius: '50%',
  background: 'none',
  color: '#b23325',
  fontSize: '1.2rem',
  cursor: 'pointer',
  '&:hover': { background: 'white' },
});
const panel = css({ minWidth: 500, maxHeight: 'min(360px, 50vh)', overflow: 'auto' });
const list = css({
  '&& thead': { top: 0 },
  '& td, & tbody th': { height: 40 },
  '& input': { width: 18, height: 18, margin: 0, accentColor: colours.blueFont, verticalAlign: 'middle' },
});
const centred = css({ textAlign: 'center' });
const heading = css({
  '&&': {
    paddingLeft: '4rem',
    background: colours.lightBlueBg,
    color: colours.greyFont,
    fontStyle: 'italic',
  },
});

type Props = StudentAssignments & {
  teacherId: string;
  hrefMissionLink: (assignment: Assignment) => ReactNode;
  onUnassigned: () => void;
  onClose: () => void;
};

/** What teachers have given to one student and is still open, with a way to take some of it back. */
export function StudentAssignmentsDialog(props: Props) {
  const { userId, year, assignments, teacherId, hrefMissionLink, onUnassigned, onClose } = props;
  const [selection, setSelection] = useState<Selection>(new Set());
  const [isConfirming, setIsConfirming] = useState(false);
  const [isDone, setIsDone] = useState(false);
  const refs = assignments.map(({ missionRefId }) => missionRefId);
  const select = (next: Selection) => {
    setSelection(next);
    if (next.size === 0) setIsConfirming(false);
  };
  return (
    <>
      {selection.size === 0 ? (
        <div className={bar}>
          <StudentSubtitle year={year} outstandingAssignments={assignments.length} />
        </div>
      ) : (
        <div className={cx(bar, chosen)}>
          {isConfirming ? (
            <UnassignConfirm
              studentId={userId}
              teacherId={teacherId}
              missionRefs={[...selection]}
              onCancel={() => setIsConfirming(false)}
              onClose={onClose}
              onSuccess={() => {
                setIsDone(true);
                onUnassigned();
              }}
            />
          ) : (
            <>
              <em>{selection.size} selected</em>
              <button
                type="button"
                className={bin}
                aria-label="Unassign"
                onClick={() => setIsConfirming(true)}
              >
                <FaIcon iconName="trash" />
              </button>
            </>
          )}
        </div>
      )}
      <div className={panel}>
        <table className={cx(table, list)}>
          <thead>
            <tr>
              <th scope="col">Mission</th>
              <th scope="col">Strand</th>
              <td className={centred}>
                <input
                  type="checkbox"
                  aria-label="All missions"
                  disabled={isDone}
                  checked={selection.size > 0 && selection.size === new Set(refs).size}
                  ref={(box) => {
                    if (box) box.indeterminate = selection.size > 0 && selection.size < new Set(refs).size;
                  }}
                  onChange={() => select(toggleAll(selection, refs))}
                />
              </td>
            </tr>
          </thead>
          <tbody>
            {groupByDay(assignments).map(([day, ofDay]) => (
              <Fragment key={day}>
                <tr>
                  <th scope="rowgroup" colSpan={3} className={heading}>
                    {day}
                  </th>
                </tr>
                {ofDay.map((assignment, place) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: a mission may stand there twice
                  <tr key={`${assignment.missionRefId} ${place}`}>
                    <th scope="row">{hrefMissionLink(assignment)}</th>
                    <td className={centred}>{assignment.strand}</td>
                    <td className={centred}>
                      <input
                        type="checkbox"
                        aria-label={assignment.title}
                        disabled={isDone}
                        checked={selection.has(assignment.missionRefId)}
                        onChange={() => select(toggle(selection, assignment.missionRefId))}
                      />
                    </td>
                  </tr>
                ))}
              </Fragment>
            ))}
          </tbody>
        </table>
      </div>
    </>
  );
}
