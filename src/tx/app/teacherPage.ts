/**
 * The teacher's pages. Nothing else turns a page into an address or an address into a page: whoever wants to go
 * somewhere hands a `TeacherPage` to a callback.
 */
import { addressTable } from '../../app/router';
import { CLASSIC_URL, HAS_CLASSIC } from '../../settings';

/** Pages of the student report, in the order of its tabs, as the address names them. */
export const reportPages = ['overview', 'activity', 'strand', 'improvement'] as const;
export type ReportPage = (typeof reportPages)[number];
export const groupReportPages = ['improvement', 'strand'] as const;
export type GroupReportPage = (typeof groupReportPages)[number];

export type TeacherPage =
  | { name: 'Home' | 'Leaderboard' | 'BrowseMissions' | 'CustomWordListIndex' }
  | { name: 'StudentReport'; studentId?: string; reportPage?: ReportPage; strand?: string }
  | { name: 'GroupReport'; selectedReport: GroupReportPage; strand?: string; year?: string }
  | { name: 'MissionDetail'; missionId: string }
  | { name: 'CustomWordListEdit'; customWordListId: string }
  | {
      name: 'CustomMissionDetail';
      customAssignmentRef: string;
      customMissionTemplateId: string;
      customWordListId: string;
    };
export type PageOf<Name extends TeacherPage['name']> = TeacherPage & { name: Name };

/** What the classic web application shows. */
export const classicUrl = (path: string) => CLASSIC_URL + path;
/** The same for what only the whole application has: undefined at a school that does without. */
export const classicTool = (path: string) => (HAS_CLASSIC ? classicUrl(path) : undefined);

const addresses = addressTable<TeacherPage>(
  {
    Home: 'home',
    Leaderboard: 'leaderboard',
    BrowseMissions: 'teaching/missions',
    MissionDetail: 'teaching/missions/:missionId',
    CustomWordListIndex: 'teaching/word_lists',
    CustomWordListEdit: 'teaching/word_lists/:customWordListId',
    CustomMissionDetail:
      'teaching/word_lists/:customAssignmentRef/:customMissionTemplateId/:customWordListId',
    StudentReport: 'reports/student_report/:studentId?/:reportPage?/:strand?',
    GroupReport: 'reports/group_report/:selectedReport?/:strand?/:year?',
  },
  {
    reportPage: {
      write: String,
      read: (text) => text && (reportPages.find((page) => page === text) ?? 'overview'),
    },
    selectedReport: {
      write: String,
      read: (text) => groupReportPages.find((page) => page === text) ?? 'improvement',
    },
  },
);

export const pageToUrl = (page: TeacherPage) => ['', 'tx', ...addresses.toSegments(page)].join('/');

/** What no page has for its address shows the home page. */
export function pathToPage(pathname: string): TeacherPage {
  const [area, ...rest] = pathname.split('/').filter(Boolean);
  return (area === 'tx' && addresses.toPage(rest)) || { name: 'Home' };
}

/** The texts of an address's query, by name. */
export type QueryState = Record<string, string>;

/** What every page keeps of the one before: the class that the teacher has chosen. */
export const chosenClass = ({ group }: QueryState): QueryState => (group === undefined ? {} : { group });
