import { useMemo } from 'react';
import { ErrorKind } from '../../app/errors';
import { DocumentTitle } from '../../app/page_frame';
import type { ClassChoice, HrefMissionLink } from '../app/links';
import type { GroupReportPage as ReportPage } from '../app/teacherPage';
import { ALL_STUDENTS, studentsByGroupId, useClasses } from '../report_model';
import { hidden } from '../theme';
import { type HrefStudentLink, LoadingIndicator } from '../widgets';
import { GroupStrandReport } from './group_strand/GroupStrandReport';
import { GroupImprovementReport } from './improvement/GroupImprovementReport';
import { ReportTabs } from './ReportTabs';

const pages = [
  { page: 'improvement', label: 'Improvement Report', iconName: 'chart-line' },
  { page: 'strand', label: 'Strand Report', iconName: 'list-ul' },
] as const;

type Props = ClassChoice & {
  userId: string;
  selectedReport: ReportPage;
  selectedStrand?: string;
  selectedYear?: string;
  showAssignment: boolean;
  onSelectReport: (page: ReportPage) => void;
  onSelectStrand: (strand: string) => void;
  onSelectYear: (year: string) => void;
  /** "show" or "hide". */
  onShowAssignment: (text: string) => void;
  hrefMissionLink: HrefMissionLink;
  hrefStudentLink: HrefStudentLink;
};

/** How is this class doing? */
export default function GroupReportPage(props: Props) {
  const { userId, selectedReport, onSelectReport, selectedGroup, selectedYear, ...links } = props;
  const { data: classes } = useClasses(userId, ErrorKind.TeacherError);
  const students = useMemo(
    () => studentsByGroupId(classes?.students ?? [], selectedGroup),
    [classes, selectedGroup],
  );
  const report = () => {
    if (!classes) return <LoadingIndicator height={600} />;
    const common = { ...links, groups: classes.groups };
    return selectedReport === 'strand' ? (
      <GroupStrandReport
        {...common}
        students={students}
        groupId={selectedGroup ?? ALL_STUDENTS}
        year={selectedYear}
      />
    ) : (
      <GroupImprovementReport {...common} teacherId={userId} selectedGroup={selectedGroup} />
    );
  };
  return (
    <DocumentTitle title="Group Activity - Teaching - Quorvel">
      <h1 className={hidden}>Group Report</h1>
      <ReportTabs label="Reports" pages={pages} selected={selectedReport} onSelect={onSelectReport}>
        {report()}
      </ReportTabs>
    </DocumentTitle>
  );
}
