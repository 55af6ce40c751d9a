/**
 * What each page of the area is given. A page takes its own: `({ userId }: TeacherPageProps['Leaderboard'])`.
 * `userId` is the signed-in teacher. Pages build no addresses: they call what they are given.
 */
import type { ReactNode } from 'react';
import type { DateRange } from '../report_model';
import type { HrefStudentLink } from '../widgets';
import type { MissionRef } from './missionPage';
import type { GroupReportPage, ReportPage } from './teacherPage';

/** A link to the page where a mission is given to students. */
export type HrefMissionLink = (mission: MissionRef, children: ReactNode) => ReactNode;

/** The class on show. It stays while the teacher goes from page to page. */
export type ClassChoice = { selectedGroup?: string; onSelectGroup: (groupId: string) => void };

export type TeacherPageProps = {
  Home: ClassChoice & {
    userId: string;
    hrefStudentLink: HrefStudentLink;
    /** Where classes and students are added; undefined where teachers ask somebody else to. */
    provisionClassLink?: string;
    provisionStudentLink?: string;
  };
  Leaderboard: ClassChoice & { userId: string; hrefStudentLink: HrefStudentLink };

  BrowseMissions: {
    selectedYear?: string;
    selectedStrand: string;
    onSelectYear: (year: string) => void;
    onSelectStrand: (strand: string) => void;
    /** The mission's page, for a link and for a double click beside it. */
    hrefMission: (missionId: string) => string;
    visitMission: (missionId: string) => void;
  };
  MissionDetail: ClassChoice & { userId: string; missionId: string; hrefStudentLink: HrefStudentLink };
  CustomMissionDetail: ClassChoice & {
    userId: string;
    customAssignmentRef: string;
    customMissionTemplateId: string;
    customWordListId: string;
    hrefStudentLink: HrefStudentLink;
  };

  CustomWordListIndex: {
    /** "Private", "Shared" or "Archived". */
    currentStatusPage: string;
    /** Counted from 0. */
    page: number;
    searchTerm: string;
    /** "Starting with", "Containing" or "Ending with". */
    filter: string;
    authorFilter?: string;
    gotoNew: () => void;
    onViewStatusPage: (status: string) => void;
    /** "replace" where the teacher did not choose the page. */
    onPaginateSelect: (page: number, how?: 'replace') => void;
    onSearchTermChange: (text: string) => void;
    onFilterChange: (filter: string) => void;
    onAuthorFilterChange: (authorId: string) => void;
    hrefCustomWordListLink: (wordList: { id: string }, children: ReactNode) => ReactNode;
  };
  CustomWordListEdit: {
    userId: string;
    customWordListId: string;
    /** Back to the lists as they were shown before. */
    gotoIndex: () => void;
    onAssignButtonPressed: (customAssignmentRef: string, missionTemplateId: string) => void;
  };

  StudentReport: {
    userId: string;
    optionalStudentId?: string;
    selectedReport: ReportPage;
    selectedStrand: string;
    selectedYear?: string;
    /** Those of the page that led here. */
    firstDates?: DateRange;
    /** "replace" where the teacher did not choose the student. */
    onSelectStudentId: (classicUserId: string, how?: 'replace') => void;
    onSelectReportPage: (page: ReportPage) => void;
    onSelectStrand: (strand: string) => void;
    onSelectYear: (year: string) => void;
    hrefMissionLink: HrefMissionLink;
  };
  GroupReport: ClassChoice & {
    userId: string;
    selectedReport: GroupReportPage;
    selectedStrand?: string;
    selectedYear?: string;
    showAssignment: boolean;
    onSelectReport: (page: GroupReportPage) => void;
    onSelectStrand: (strand: string) => void;
    onSelectYear: (year: string) => void;
    /** "show" or "hide". */
    onShowAssignment: (text: string) => void;
    hrefMissionLink: HrefMissionLink;
    hrefStudentLink: HrefStudentLink;
  };
};
