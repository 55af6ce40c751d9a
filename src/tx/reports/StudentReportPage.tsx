import { useEffect } from 'react';
import { useAnswer } from '../../app/graphql';
import { DocumentTitle } from '../../app/page_frame';
import { css, cx } from '../../core_styles/style';
import type { HrefMissionLink } from '../app/links';
import type { ReportPage } from '../app/teacherPage';
import { type ChosenDates, FilterContext, type Option } from '../report_model';
import { hidden } from '../theme';
import { LabeledSelect, LoadingIndicator, StudentSubtitle } from '../widgets';
import { StudentActivityReport } from './activity/StudentActivityReport';
import { headline } from './headline';
import { StudentImprovementReport } from './improvement/StudentImprovementReport';
import { StudentOverview } from './overview/StudentOverview';
import { NobodyPanel, SelectStudentPanel } from './panels';
import { type ReportStudent, readStudents, studentList } from './pickerQuery';
import { ReportTabs } from './ReportTabs';
import { StudentStrandReport } from './student_strand/StudentStrandReport';

const picker = css({
  width: 'fit-content', // as wide as the longest name
  minWidth: '25%',
  minHeight: 38,
  '@media (max-width: 1279px)': { minWidth: '50%' },
  '@media (max-width: 959px)': { minWidth: '100%' },
});

const prompt = css({ marginTop: 30 });

const pages = [
  { page: 'overview', label: 'Overview' },
  { page: 'activity', label: 'Activity Report', iconName: 'chart-bar' },
  { page: 'strand', label: 'Strand Report', iconName: 'list-ul' },
  { page: 'improvement', label: 'Improvement Report', iconName: 'chart-line' },
] as const;

type Props = {
  userId: string;
  optionalStudentId?: string;
  selectedReport: ReportPage;
  selectedStrand: string;
  selectedYear?: string;
  /** Of the overview; another page may have led here with its own. */
  chosenDates: ChosenDates;
  /** "replace" where the teacher did not choose the student. */
  onSelectStudentId: (classicUserId: string, how?: 'replace') => void;
  onSelectReportPage: (page: ReportPage) => void;
  onSelectStrand: (strand: string) => void;
  onSelectYear: (year: string) => void;
  onChooseDates: (dates: ChosenDates) => void;
  hrefMissionLink: HrefMissionLink;
};

function Report({ student, ...props }: Props & { student: ReportStudent }) {
  const { userId, selectedReport, selectedStrand: strand, onSelectStrand, hrefMissionLink } = props;
  const { isLoading, schoolYearCommencesMonth } = FilterContext.use();
  const common = { studentId: student.userId, strand, onSelectStrand, hrefMissionLink };
  const reports = {
    overview: () => (
      <StudentOverview
        studentId={student.userId}
        chosenDates={props.chosenDates}
        onChooseDates={props.onChooseDates}
        schoolYearCommencesMonth={schoolYearCommencesMonth}
      />
    ),
    activity: () => (
      <StudentActivityReport {...common} teacherId={userId} classicUserId={student.classicUserId} />
    ),
    strand: () => (
      <StudentStrandReport {...common} year={props.selectedYear} onSelectYear={props.onSelectYear} />
    ),
    improvement: () => <StudentImprovementReport key={student.userId} {...common} teacherId={userId} />,
  };
  return (
    <>
      <StudentSubtitle
        year={student.schoolYear}
        outstandingAssignments={student.outstandingAssignments}
        classicUserId={student.classicUserId}
      />
      <ReportTabs label="Reports" pages={pages} selected={selectedReport} onSelect={props.onSelectReportPage}>
        {isLoading ? <LoadingIndicator height={400} /> : reports[selectedReport]()}
      </ReportTabs>
    </>
  );
}

const nobody: ReportStudent[] = [];

/** How is this child doing? One student's reports, in four tabs. */
export default function StudentReportPage(props: Props) {
  const { userId, optionalStudentId, onSelectStudentId } = props;
  const { data, error } = useAnswer(studentList, { userId }, { read: readStudents });
  const students = data ?? nobody;
  const isLoading = !data && !error;
  const student = students.find(({ classicUserId }) => classicUserId === optionalStudentId);

  const [first, second] = students;
  const onlyId = optionalStudentId || second ? undefined : first?.classicUserId;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the address takes a moment to follow
  useEffect(() => {
    if (onlyId) onSelectStudentId(onlyId, 'replace');
  }, [onlyId]);

  const choices = students.flatMap(({ classicUserId, name }): Option[] =>
    name ? [[classicUserId, name]] : [],
  );
  const pick = () => {
    if (isLoading) return null;
    if (!data) return <p role="alert">{error?.message}</p>;
    return (
      <LabeledSelect
        labelAsPlaceholder
        label={choices.length > 0 ? 'Select Student' : 'No Students Found'}
        items={choices}
        value={optionalStudentId}
        onSelect={onSelectStudentId}
      />
    );
  };
  return (
    <DocumentTitle title="Student Report - Reports - Quorvel">
      <h1 className={hidden}>Student Report</h1>
      <div className={cx(headline, picker)}>{pick()}</div>
      {student && <Report {...props} student={student} />}
      {isLoading && <LoadingIndicator height={400} />}
      {!student && !isLoading && (
        <div className={prompt}>
          {data && choices.length === 0 ? <NobodyPanel /> : <SelectStudentPanel />}
        </div>
      )}
    </DocumentTitle>
  );
}
