/**
 * The teacher's pages. Nothing else turns a page into an address or an address into a page: whoever wants to go
 * somewhere hands a `TeacherPage` to a callback.
 */
import { decode } from '../../app/router';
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

/** Up to the first segment that is missing: nothing can stand behind a gap. */
function pathOf(...segments: (string | undefined)[]) {
  const end = segments.indexOf(undefined);
  const whole = (end < 0 ? segments : segments.slice(0, end)) as string[];
  return `/tx/${whole.map(encodeURIComponent).join('/')}`;
}

export function pageToUrl(page: TeacherPage): string {
  switch (page.name) {
    case 'Home':
      return pathOf('home');
    case 'Leaderboard':
      return pathOf('leaderboard');
    case 'BrowseMissions':
      return pathOf('teaching', 'missions');
    case 'MissionDetail':
      return pathOf('teaching', 'missions', page.missionId);
    case 'CustomWordListIndex':
      return pathOf('teaching', 'word_lists');
    case 'CustomWordListEdit':
      return pathOf('teaching', 'word_lists', page.customWordListId);
    case 'CustomMissionDetail':
      return pathOf(
        'teaching',
        'word_lists',
        page.customAssignmentRef,
        page.customMissionTemplateId,
        page.customWordListId,
      );
    case 'StudentReport':
      return pathOf('reports', 'student_report', page.studentId, page.reportPage, page.strand);
    case 'GroupReport':
      return pathOf('reports', 'group_report', page.selectedReport, page.strand, page.year);
  }
}

const home: TeacherPage = { name: 'Home' };

function teachingPage([kind, ...ids]: string[]): TeacherPage {
  const [first, second, third] = ids;
  if (kind === 'missions' && ids.length === 0) return { name: 'BrowseMissions' };
  if (kind === 'missions' && first && ids.length === 1) return { name: 'MissionDetail', missionId: first };
  if (kind !== 'word_lists') return home;
  if (ids.length === 0) return { name: 'CustomWordListIndex' };
  if (first && ids.length === 1) return { name: 'CustomWordListEdit', customWordListId: first };
  return first && second && third && ids.length === 3
    ? {
        name: 'CustomMissionDetail',
        customAssignmentRef: first,
        customMissionTemplateId: second,
        customWordListId: third,
      }
    : home;
}

const toReportPage = (text: string) => reportPages.find((page) => page === text) ?? 'overview';

function reportPage([kind, ...rest]: string[]): TeacherPage {
  const [first, second, third] = rest;
  if (rest.length > 3) return home;
  if (kind === 'student_report')
    return {
      name: 'StudentReport',
      studentId: first,
      reportPage: second === undefined ? undefined : toReportPage(second),
      strand: third,
    };
  if (kind !== 'group_report') return home;
  const selectedReport = groupReportPages.find((page) => page === first) ?? 'improvement';
  return { name: 'GroupReport', selectedReport, strand: second, year: third };
}

/** What no page has for its address shows the home page. */
export function pathToPage(pathname: string): TeacherPage {
  const [area, kind, ...rest] = pathname.split('/').filter(Boolean).map(decode);
  if (area !== 'tx') return home;
  if (kind === 'leaderboard' && rest.length === 0) return { name: 'Leaderboard' };
  if (kind === 'teaching') return teachingPage(rest);
  return kind === 'reports' ? reportPage(rest) : home;
}

/** The texts of an address's query, by name. */
export type QueryState = Record<string, string>;

/** What every page keeps of the one before: the class that the teacher has chosen. */
export const chosenClass = ({ group }: QueryState): QueryState => (group === undefined ? {} : { group });
