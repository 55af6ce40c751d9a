/** A student's open assignments, as a number to click. */
import type { ReactNode } from 'react';
import { createContextModule } from '../../app/contextModule';
import { css, cx } from '../../core_styles/style';
import { type ChosenDates, plural, type StudentDetails } from '../report_model';
import { colours } from '../theme';
import { countLook, manyLook, YearChip } from './chips';

const TOO_MANY = 6;

type ChipProps = { outstandingAssignments: number; onClick?: () => void };
export function OutstandingChip({ outstandingAssignments: count, onClick }: ChipProps) {
  if (count <= 0) return null;
  const look = cx(countLook, count >= TOO_MANY && manyLook);
  if (!onClick) return <span className={look}>{count}</span>;
  const label = `${count} ${plural('Mission', 'Missions', count)} Assigned`;
  return (
    <button type="button" className={look} aria-label={label} title={label} onClick={onClick}>
      {count}
    </button>
  );
}

/** Shows a student's open assignments, from any page: `StudentAssignmentsContext.use()(classicUserId)`. */
export const StudentAssignmentsContext = createContextModule<(classicUserId: string) => void>(() => {});

type OutstandingProps = { outstandingAssignments: number; classicUserId?: string };
export function OutstandingAssignments({ outstandingAssignments, classicUserId }: OutstandingProps) {
  const open = StudentAssignmentsContext.use();
  return (
    <OutstandingChip
      outstandingAssignments={outstandingAssignments}
      onClick={classicUserId === undefined ? undefined : () => open(classicUserId)}
    />
  );
}

const row = css({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 12,
  maxWidth: 220,
  minHeight: '1.64rem',
  '& a': { minWidth: 0 },
});
/** A link to a student's report, of these dates if any are given. */
export type HrefStudentLink = (
  student: Pick<StudentDetails, 'classicUserId'>,
  children: ReactNode,
  dates?: ChosenDates,
) => ReactNode;

type LinkProps = {
  student: StudentDetails;
  hrefStudentLink: HrefStudentLink;
  outstandingAssignments?: number;
};
/** Leads to the student's report; the count, if any, to the open assignments. */
export const StudentLink = ({ student, hrefStudentLink, outstandingAssignments }: LinkProps) => (
  <span className={row}>
    {hrefStudentLink(student, student.name)}
    {outstandingAssignments !== undefined && (
      <OutstandingAssignments
        outstandingAssignments={outstandingAssignments}
        classicUserId={student.classicUserId}
      />
    )}
  </span>
);

const subtitle = css({
  display: 'flex',
  alignItems: 'center',
  gap: 10,
  minHeight: 48,
  color: colours.blackFont,
});
/** A click on the words counts as one on the number. */
const withWords = css({
  position: 'relative',
  display: 'flex',
  alignItems: 'center',
  gap: 10,
  '&& button': { position: 'static' },
});

type SubtitleProps = OutstandingProps & { year: string };
/** Under a student's name: the school year, and what is still to do. */
export const StudentSubtitle = ({ year, outstandingAssignments: count, classicUserId }: SubtitleProps) => (
  <div className={subtitle}>
    <YearChip>{year}</YearChip>
    {count > 0 && (
      <>
        |
        <span className={withWords}>
          <OutstandingAssignments outstandingAssignments={count} classicUserId={classicUserId} />
          {plural('Mission', 'Missions', count)} Assigned
        </span>
      </>
    )}
  </div>
);
