import { ErrorKind } from '../../app/errors';
import { DocumentTitle } from '../../app/page_frame';
import { css } from '../../core_styles/style';
import type { ClassChoice } from '../app/links';
import {
  ALL_STUDENTS,
  type Classes,
  type DatesChoice,
  getSchoolYearStartDate,
  useClasses,
  useDateRange,
  useNewDay,
  useNow,
} from '../report_model';
import { colours, smallText, UPRIGHT } from '../theme';
import { ClassSelect, DateRangeFields, FilterCard, type HrefStudentLink, LoadingIndicator } from '../widgets';
import { ActivityChart } from './ActivityChart';
import { StudentTable } from './StudentTable';
import { WelcomePanel } from './WelcomePanel';
import { lastWeeks } from './weeks';

const heading = css({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: '8px 16px',
  marginBottom: 16,
  color: colours.blackFont,
  '& h1': { marginRight: 16, whiteSpace: 'nowrap', [UPRIGHT]: { marginRight: 0 } },
});

type DashboardProps = Classes & ClassChoice & DatesChoice & { hrefStudentLink: HrefStudentLink };

function Dashboard(props: DashboardProps) {
  const { students, groups, schoolYearCommencesMonth, hrefStudentLink } = props;
  const { selectedGroup: groupId = ALL_STUDENTS, onSelectGroup } = props;
  const now = useNow();
  const { dates, ...range } = useDateRange(lastWeeks(now), props.chosenDates, props.onChooseDates);
  return (
    <>
      <FilterCard>
        <ClassSelect
          isEverybodyLast
          everybody="All Classes"
          groups={groups}
          value={groupId}
          onSelect={onSelectGroup}
        />
      </FilterCard>
      <div className={heading}>
        <h1>Mission Progress</h1>
        <DateRangeFields {...range} minDate={getSchoolYearStartDate(now, schoolYearCommencesMonth)} />
        {groupId !== ALL_STUDENTS && <p className={smallText}>The chart shows all of your classes.</p>}
      </div>
      <ActivityChart dateRange={range.dateRange} />
      <StudentTable
        students={students}
        groupId={groupId}
        dateRange={range.dateRange}
        dates={dates}
        now={now}
        hrefStudentLink={hrefStudentLink}
      />
    </>
  );
}

type Props = ClassChoice &
  DatesChoice & {
    userId: string;
    hrefStudentLink: HrefStudentLink;
    /** Where classes and students are added; undefined where teachers ask somebody else to. */
    provisionClassLink?: string;
    provisionStudentLink?: string;
  };

/** Who needs me? The last weeks of all classes, and every student's progress. */
export default function HomePage({
  userId,
  hrefStudentLink,
  provisionClassLink,
  provisionStudentLink,
  ...choices
}: Props) {
  const { data: classes, again } = useClasses(userId, ErrorKind.TeacherDashboardError);
  useNewDay(again); // who has come since?
  const page = () => {
    if (!classes) return <LoadingIndicator height={600} />;
    if (classes.groups.length === 0) return <WelcomePanel missing="class" href={provisionClassLink} />;
    if (classes.students.length === 0) return <WelcomePanel missing="students" href={provisionStudentLink} />;
    return <Dashboard {...classes} {...choices} hrefStudentLink={hrefStudentLink} />;
  };
  return <DocumentTitle title="Home - Quorvel">{page()}</DocumentTitle>;
}
