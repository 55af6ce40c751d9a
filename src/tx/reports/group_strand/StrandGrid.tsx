import CircularProgress from '@mui/material/CircularProgress';
import { type CSSProperties, memo } from 'react';
import { cx } from '../../../core_styles/style';
import type { HrefMissionLink } from '../../app/links';
import type { AssignmentKind, StudentDetails } from '../../report_model';
import { BandSign, type ImprovementMode, type StudentMissionStatus } from '../../results';
import { paper } from '../../theme';
import { AssignmentIcons, type HrefStudentLink, Pagination, type usePaginateData } from '../../widgets';
import type { Category, Standings } from './standings';

const assignments = {
  LearningSequence: { Icon: AssignmentIcons.InLearningSequence, label: 'In Learning Sequence' },
  Assigned: { Icon: AssignmentIcons.TeacherAssigned, label: 'Teacher Assigned' },
  Scheduled: { Icon: AssignmentIcons.TeacherScheduled, label: 'Scheduled' },
};

type CellProps = { status: StudentMissionStatus; assignment: AssignmentKind };

/** How a student did at a mission and, if it is open, who gave it. */
const StatusAssignedCell = memo(({ status, assignment }: CellProps) => {
  const { Icon, label } = assignment === 'NoAssignment' ? {} : assignments[assignment];
  return (
    <td className="MissionCategory-cell">
      <BandSign status={status} className="MissionCategory-statusIcon" />
      {Icon && <Icon className="MissionCategory-assignmentIcon" label={label} />}
    </td>
  );
});

type StudentsProps = {
  students: StudentDetails[];
  pages: Omit<ReturnType<typeof usePaginateData>, 'items'>;
  hrefStudentLink: HrefStudentLink;
};

/** The heads of the columns, which stay in sight. */
export const StudentHeads = ({ students, pages, hrefStudentLink }: StudentsProps) => (
  <thead className="StrandGrid-students">
    <tr>
      <td className="StrandGrid-total">
        <b>Students ({pages.totalCount})</b>
        <Pagination {...pages} isNarrow />
      </td>
      {students.map((student) => (
        <th key={student.userId} scope="col">
          {hrefStudentLink(student, student.name)}
        </th>
      ))}
    </tr>
  </thead>
);

type RowsProps = {
  missions: Category['missions'];
  students: StudentDetails[];
  standings: Standings;
  mode: ImprovementMode;
  hrefMissionLink: HrefMissionLink;
};

const MissionRows = memo(({ missions, students, standings, mode, hrefMissionLink }: RowsProps) =>
  missions.map(({ id, name }) => (
    <tr key={id}>
      <th scope="row">{hrefMissionLink({ missionRefId: id }, name)}</th>
      {students.map(({ userId }) => {
        const standing = standings.get(id)?.get(userId);
        return (
          <StatusAssignedCell
            key={userId}
            status={standing?.[mode === 'FirstVsBest' ? 'best' : 'latest'] ?? 'UNKNOWN'}
            assignment={standing?.assignment ?? 'NoAssignment'}
          />
        );
      })}
    </tr>
  )),
);

const ROW_HEIGHT = 51;

type CategoryProps = Omit<RowsProps, 'missions'> & {
  category: Category;
  showAssignment: boolean;
  isLoading: boolean;
};

/** Missions of one kind, a row each. */
export function MissionCategory({ category, showAssignment, isLoading, ...rows }: CategoryProps) {
  const { title, missions } = category;
  const height = (missions.length + (title === undefined ? 0 : 1)) * ROW_HEIGHT;
  return (
    <tbody
      className={cx(paper, 'MissionCategory', showAssignment && 'MissionCategory--showAssignment')}
      style={{ '--height': `${height}px` } as CSSProperties}
    >
      {title !== undefined && (
        <tr className="MissionCategory-title">
          <th scope="rowgroup">
            <h3>{title}</h3>
            {isLoading && <CircularProgress size={24} aria-label="Loading" />}
          </th>
        </tr>
      )}
      <MissionRows missions={missions} {...rows} />
    </tbody>
  );
}
