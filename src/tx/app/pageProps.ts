/**
 * What each page of the area is given. A page takes its own: `({ userId }: TeacherPageProps['Leaderboard'])`.
 * `userId` is the signed-in teacher. Pages build no addresses: they call what they are given.
 */
import type { ReactNode } from 'react';
import type { HrefStudentLink } from '../widgets';
import type { MissionRef } from './missionPage';
import type { GroupReportPage, ReportPage } from './teacherPage';

/** A link to the page where a mission is given to students. */
export type HrefMissionLink = (mission: MissionRef, children: ReactNode) => ReactNode;

export type TeacherPageProps = {
  Home: {
    userId: string;
    hrefStudentLink: HrefStudentLink;
    provisionClassLink: string;
    provisionStudentLink: string;
  };
  Leaderboard: { userId: string; hrefStudentLink: HrefStudentLink };

  BrowseMissions: {
    selectedYear?: string;
    selectedStrand: string;
    onSelectYear: (year: string) => void;
    onSelectStrand: (strand: string) => void;
    /** The mission's page, for a link and for a double click beside it. */
    hrefMission: (missionId: string) => string;
    visitMission: (missionId: string) => void;
  };
  MissionDetail: { userId: string; missionId: string; hrefStudentLink: HrefStudentLink };
  CustomMissionDetail: {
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
    onSelectStudentId: (classicUserId: string) => void;
    onSelectReportPage: (page: ReportPage) => void;
    onSelectStrand: (strand: string) => void;
    onSelectYear: (year: string) => void;
    hrefMissionLink: HrefMissionLink;
  };
  GroupReport: {
    userId: string;
    selectedReport: GroupReportPage;
    selectedGroup?: string;
    selectedStrand?: string;
    selectedYear?: string;
    showAssignment: boolean;
    onSelectReport: (page: GroupReportPage) => void;
    onSelectGroup: (groupId: string) => void;
    onSelectStrand: (strand: string) => void;
    onSelectYear: (year: string) => void;
    /** "show" or "hide". */
    onShowAssignment: (text: string) => void;
    hrefMissionLink: HrefMissionLink;
    hrefStudentLink: HrefStudentLink;
  };
};
