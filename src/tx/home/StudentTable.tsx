import type { DateTime } from 'luxon';
import { memo, type ReactNode, useCallback, useMemo } from 'react';
import { ErrorKind } from '../../app/errors';
import { type DataOf, useAnswer } from '../../app/graphql';
import { css, cx } from '../../core_styles/style';
import {
  type ChosenDates,
  type DateRange,
  fromUtcIso,
  type StudentDetails,
  studentsByGroupId,
  toIsoRange,
  toMonthDayStr,
} from '../report_model';
import { ImprovementHead, type ImprovementMode, useImprovement } from '../results';
import { colours, figures, smallText, table, UPRIGHT } from '../theme';
import {
  Columns,
  EmptyRow,
  type HrefStudentLink,
  LoadingIndicator,
  Pagination,
  StudentLink,
  usePaginateData,
} from '../widgets';
import { type Concern, concernOf, noMissions, type Summary } from './concern';
import { missionsReports } from './queries';

const WIDTHS = ['18%', '12.2%', '13%', '16.8%', '6.3%', '7%', '15%', '11.7%'];
const UPRIGHT_WIDTHS = ['20.5%', '15.5%', '10.2%', '10.8%', '6%', '8%', '18.5%', '10.5%'];
const students = css({
  '& thead th': { verticalAlign: 'bottom' },
  // room for the choice of improvement beside it: Safari would put that below, between this head and its columns
  '& thead .over': {
    height: 75,
    paddingBottom: 0,
    borderBottom: 0,
    [UPRIGHT]: { height: 'auto' },
  },
  '& thead .under': { padding: '0 4px 8px' },
  '& tbody td, & tbody th': { height: 40 },
  '& tbody th + td': { paddingRight: 0, whiteSpace: 'nowrap' },
});
/** On paper the heads begin where a student fits below them: Firefox would leave them alone at the foot of a sheet. */
const roomForStudents = css({
  '@media print': {
    breakInside: 'avoid',
    '&::after': { display: 'block', height: 200, marginBottom: -200, content: '""' },
  },
});
/** The one figure to look at. */
const warning = css({
  display: 'inline-block',
  margin: '0 -8px',
  padding: '1px 8px',
  borderRadius: 4,
  background: colours.red,
  fontWeight: 700,
});

const readSummaries = ({ teacherDashboardMissionsReports: reports }: DataOf<typeof missionsReports>) =>
  new Map(reports.map((report): [string, Summary] => [report.userId, report]));

type RowProps = {
  student: StudentDetails;
  summary: Summary;
  improvement: ImprovementMode;
  now: DateTime;
  hrefStudentLink: HrefStudentLink;
};

const StudentRow = memo(({ student, summary, improvement, now, hrefStudentLink }: RowProps) => {
  const concern = concernOf(student, summary, now);
  const mark = (kind: Concern, value: ReactNode) =>
    concern === kind ? <strong className={warning}>{value}</strong> : value;
  const lastLogin = student.lastLogin === undefined ? undefined : fromUtcIso(student.lastLogin);
  const isHere = lastLogin && lastLogin > now.minus({ minutes: 1 }); // perhaps since this page was opened
  return (
    <tr>
      <th scope="row">
        <StudentLink
          student={student}
          hrefStudentLink={hrefStudentLink}
          outstandingAssignments={student.outstandingAssignments}
        />
      </th>
      <td>
        {mark('login', isHere ? 'Now' : (lastLogin?.toRelative({ base: now, locale: 'en' }) ?? 'Never'))}
      </td>
      <td className={figures}>{summary.numCompleteActivitiesInProgress}</td>
      <td className={figures}>
        {summary.numInProgressStudentMissions}/{summary.numIncompleteStudentMissions}
      </td>
      <td className={figures}>{mark('completed', summary.numCompleteStudentMissions)}</td>
      <td className={figures}>{summary.numPassingStudentMissions}</td>
      <td className={figures}>
        {improvement === 'FirstVsBest' ? summary.numFirstVsBestImproved : summary.numFirstVsLatestImproved}
      </td>
      <td className={figures}>{mark('average', Math.round(summary.averageScore))}</td>
    </tr>
  );
});

type Props = {
  students: StudentDetails[];
  groupId: string;
  dateRange: DateRange;
  /** The same days, for a student's report. */
  dates: ChosenDates;
  now: DateTime;
  hrefStudentLink: HrefStudentLink;
};

/** Each student's progress, with at most one figure marked: the reason to talk to that child. */
export function StudentTable({ students: all, groupId, dateRange, dates, now, hrefStudentLink }: Props) {
  const [improvement, setImprovement] = useImprovement();
  const variables = useMemo(() => ({ dateRange: toIsoRange(dateRange) }), [dateRange]);
  const { data: summaries } = useAnswer(missionsReports, variables, {
    read: readSummaries,
    errorKind: ErrorKind.TeacherDashboardError,
  });
  const hrefReport = useCallback<HrefStudentLink>(
    (student, children) => hrefStudentLink(student, children, dates),
    [hrefStudentLink, dates],
  );
  const ofGroup = useMemo(() => studentsByGroupId(all, groupId), [all, groupId]);
  const { items, ...pages } = usePaginateData(ofGroup, groupId);
  if (!summaries) return <LoadingIndicator height={600} />;

  const [from, to] = dateRange.map(toMonthDayStr);
  const small = cx(smallText, 'under');
  return (
    <>
      <div className={roomForStudents} />
      <table className={cx(table, students)}>
        <Columns widths={WIDTHS} upright={UPRIGHT_WIDTHS} />
        <thead>
          <tr>
            <th scope="col" rowSpan={3}>
              Student
            </th>
            <th scope="col" rowSpan={3}>
              Last Login
            </th>
            <th scope="colgroup" colSpan={2} rowSpan={2} className="over">
              Missions in Progress
            </th>
            <th scope="colgroup" colSpan={4}>
              Results from {from} to {to}
            </th>
          </tr>
          <tr>
            <th scope="colgroup" colSpan={2} className="over">
              Completed
            </th>
            <ImprovementHead mode={improvement} onChange={setImprovement}>
              <span className={smallText}>Missions</span>
            </ImprovementHead>
            <th scope="col" rowSpan={2}>
              Average Score
            </th>
          </tr>
          <tr>
            <th scope="col" className={small}>
              Activities Completed
            </th>
            <th scope="col" className={small}>
              Missions Started/
              <wbr />
              Available
            </th>
            <th scope="col" className={small}>
              Total
            </th>
            <th scope="col" className={small}>
              Passed
            </th>
          </tr>
        </thead>
        <tbody>
          {items.map((student) => (
            <StudentRow
              key={student.userId}
              student={student}
              summary={summaries.get(student.userId) ?? noMissions}
              improvement={improvement}
              now={now}
              hrefStudentLink={hrefReport}
            />
          ))}
          {ofGroup.length === 0 && <EmptyRow columns={8}>No Students Found</EmptyRow>}
        </tbody>
      </table>
      <Pagination {...pages} nouns="students" />
    </>
  );
}
