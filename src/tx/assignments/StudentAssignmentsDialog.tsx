import { Fragment, type ReactNode, useState } from 'react';
import { css, cx } from '../../core_styles/style';
import { strandName } from '../report_model';
import { colours, table } from '../theme';
import { Columns, FaIcon, StudentSubtitle, TickCell } from '../widgets';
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
/** A shadow at its lower edge for as long as more missions stand below: many screens hide their scroll bars. */
const panel = css({
  minWidth: 500,
  maxHeight: 'calc(100vh - 270px)',
  overflow: 'auto',
  background: [
    'linear-gradient(white, white) bottom / 100% 24px no-repeat local',
    'linear-gradient(transparent, rgb(30 78 131 / 0.4)) bottom / 100% 16px no-repeat scroll',
  ].join(),
});
const list = css({
  '&& thead': { top: 0 },
  '& td, & tbody th': { height: 40 },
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
  const refCount = new Set(refs).size;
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
          <Columns widths={['auto', '160px', '52px']} />
          <thead>
            <tr>
              <th scope="col">Mission</th>
              <th scope="col">Strand</th>
              <TickCell
                label="All missions"
                disabled={isDone}
                isTicked={selection.size > 0 && selection.size === refCount}
                isMixed={selection.size > 0 && selection.size < refCount}
                onChange={() => select(toggleAll(selection, refs))}
              />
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
                    <td className={centred}>{strandName(assignment.strand)}</td>
                    <TickCell
                      label={assignment.title}
                      disabled={isDone}
                      isTicked={selection.has(assignment.missionRefId)}
                      onChange={() => select(toggle(selection, assignment.missionRefId))}
                    />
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
