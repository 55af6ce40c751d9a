import { DateTime } from 'luxon';
import { useCallback, useMemo } from 'react';
import { ErrorKind } from '../../../app/errors';
import { useAnswer } from '../../../app/graphql';
import { DocumentTitle } from '../../../app/page_frame';
import { css, cx } from '../../../core_styles/style';
import { shortName } from '../../../shortName';
import type { ClassChoice } from '../../app/links';
import {
  ALL_STUDENTS,
  type Classes,
  type DateRange,
  type DatesChoice,
  type StudentDetails,
  studentInGroup,
  toIsoRange,
  useClasses,
  useDateRange,
  useNow,
} from '../../report_model';
import { colours, figures, paper, table } from '../../theme';
import {
  ClassSelect,
  DateRangeFields,
  EmptyRow,
  FilterCard,
  type HrefStudentLink,
  LoadingIndicator,
  Pagination,
  StudentLink,
  usePaginateData,
} from '../../widgets';
import { GetCertificate } from './GetCertificate';
import { earliestDay, lastWeek, leaderboardPoints, type Ranked, rank } from './leaderboard';

const heading = css({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 12,
  marginBottom: 16,
  color: colours.blackFont,
  '& h1': { marginRight: 20, whiteSpace: 'nowrap' },
});
const board = css({
  '& th, & td': { height: 48 },
  '& thead th:first-of-type': { width: '30%', paddingLeft: 16, textAlign: 'left' },
  '& thead th:nth-of-type(n + 3)': { width: '27%' },
});
/** Figures stand in the middle of their column and end under one another. */
const points = css({ display: 'inline-block', minWidth: '3em', fontWeight: 700, textAlign: 'right' });

type RowProps = { ranked: Ranked; date: string; hrefStudentLink: HrefStudentLink };

function Row({ ranked, date, hrefStudentLink }: RowProps) {
  const { student } = ranked;
  const words = { name: shortName(student), points: ranked.points, date };
  return (
    <tr>
      <th scope="row">
        <StudentLink student={student} hrefStudentLink={hrefStudentLink} />
      </th>
      <td className={figures}>
        <span className={points}>{ranked.points}</span>
      </td>
      <td className={figures}>
        <GetCertificate
          label={`Participation certificate for ${student.name}`}
          words={{ ...words, certType: 'PARTICIPATION' }}
        />
      </td>
      <td className={figures}>
        <GetCertificate
          label={`Leaderboard certificate for ${student.name}`}
          words={{ ...words, certType: 'LEADERBOARD' }}
        />
      </td>
    </tr>
  );
}

type TableProps = {
  students: StudentDetails[];
  groupId: string;
  dateRange: DateRange;
  hrefStudentLink: HrefStudentLink;
};

function LeaderboardTable({ students, groupId, dateRange, hrefStudentLink }: TableProps) {
  const variables = useMemo(() => ({ dateRange: toIsoRange(dateRange) }), [dateRange]);
  const { data: answer } = useAnswer(leaderboardPoints, variables, {
    errorKind: ErrorKind.TeacherDashboardError,
  });
  const ranked = useMemo(() => (answer ? rank(students, answer) : []), [students, answer]);
  const ofGroup = ranked.filter(({ student }) => studentInGroup(student, groupId));
  const { items, ...pages } = usePaginateData(ofGroup, groupId);
  if (!answer) return <LoadingIndicator height={600} />;
  const today = DateTime.now().toLocaleString(DateTime.DATE_MED);
  return (
    <>
      <div className={paper}>
        <table className={cx(table, board)}>
          <thead>
            <tr>
              <th scope="col">Student</th>
              <th scope="col">Points</th>
              <th scope="col">Participation Certificate</th>
              <th scope="col">Leaderboard Certificate</th>
            </tr>
          </thead>
          <tbody>
            {items.map((each) => (
              <Row key={each.student.userId} ranked={each} date={today} hrefStudentLink={hrefStudentLink} />
            ))}
            {items.length === 0 && <EmptyRow columns={4}>No student activity in this period</EmptyRow>}
          </tbody>
        </table>
      </div>
      <Pagination {...pages} nouns="students" />
    </>
  );
}

type LayoutProps = Classes & ClassChoice & DatesChoice & { hrefStudentLink: HrefStudentLink };

function Leaderboard(props: LayoutProps) {
  const { students, groups, schoolYearCommencesMonth, selectedGroup, onSelectGroup, hrefStudentLink } = props;
  const now = useNow();
  const { dates, ...range } = useDateRange(lastWeek(now), props.chosenDates, props.onChooseDates);
  const hrefReport = useCallback<HrefStudentLink>(
    (student, children) => hrefStudentLink(student, children, dates),
    [hrefStudentLink, dates],
  );
  return (
    <>
      <FilterCard>
        <ClassSelect
          isEverybodyLast
          everybody="All Classes / Groups"
          groups={groups}
          value={selectedGroup}
          onSelect={onSelectGroup}
        />
      </FilterCard>
      <div className={heading}>
        <h1>Leaderboard</h1>
        <DateRangeFields
          from="From:"
          to="To:"
          {...range}
          minDate={earliestDay(now, schoolYearCommencesMonth)}
        />
      </div>
      <LeaderboardTable
        students={students}
        groupId={selectedGroup ?? ALL_STUDENTS}
        dateRange={range.dateRange}
        hrefStudentLink={hrefReport}
      />
    </>
  );
}

type Props = ClassChoice & DatesChoice & { userId: string; hrefStudentLink: HrefStudentLink };

/** Who earned most? With certificates for everybody who took part. */
export default function LeaderboardPage({ userId, ...props }: Props) {
  const { data: classes } = useClasses(userId, ErrorKind.TeacherDashboardError);
  return (
    <DocumentTitle title="Leaderboard - Quorvel">
      {classes ? <Leaderboard {...classes} {...props} /> : <LoadingIndicator height={600} />}
    </DocumentTitle>
  );
}
