/** What each page that loads on first use is given. A page takes its own: `({ bookId }: PageProps['Library'])`. */
import type { ReactNode } from 'react';
import type { Background, DiagReferrer, Layout, Page } from './page';

/** Goes to a page, unless it is locked. Moves that the student did not choose replace the place before. */
export type Redirect = (page: Page, how?: 'push' | 'replace') => void;
type Speech = { locale: string; accent: string };
type Locked = { isPageBlacklisted: (page: Page) => boolean };

/** What the frame round every student's page is given. */
export type FrameProps = Locked & {
  redirect: Redirect;
  layout: Layout;
  background: Background;
  page: Page;
  children: ReactNode;
};

type ActivityExits = {
  onExit: () => void;
  onGoToMissions: () => void;
  /** Takes the steps to run once the student has left for the collections. */
  onMaybeGotoCollections: (afterLeaving: () => void) => void;
};
type Collections = { userId: string; onClickShop: () => void };

export type PageProps = {
  SecondaryMissions: object;
  SecondaryMissionsOld: object;
  Library: {
    bookId?: string;
    groupIndex: number;
    onChangeBookId: (bookId: string) => void;
    onChangeGroupIndex: (groupIndex: number) => void;
  };
  Diagnostic: { params: Speech & { userId: string; studentDiagnosticId: string } };

  Activity: ActivityExits &
    Speech & { userId: string; studentActivityId: string; onActivityNotFound: () => void };
  PlayAnyActivity: ActivityExits &
    Speech & { contentId: string; contentVersion: string; contentKind: string; kind: string; title?: string };
  PieceOfCakeDemo: object;
  SkilfulDemo: object;

  PrimaryCollections: Collections;
  PrimaryCollectionsOld: Collections;
  SecondaryCollections: Collections;
  Shop: {
    slotName: string;
    userId: string;
    isPrimaryUi: boolean;
    onClickItemType: (slotName: string) => void;
    onExit: () => void;
  };
  WordTemple: { userId: string; onExit: () => void; reloadPage: () => void };

  Arcade: { onClickGame: (gameKind: string) => void };
  ArcadeGame: { onExit: () => void; locale: string; gameKind: string; userId: string };

  MyWordsIndex: {
    onNewList: () => void;
    onEditList: (customWordListId: string) => void;
    /** "replace" where the student did not choose the page. */
    onSetPage: (page: number, how?: 'replace') => void;
    page: number;
    searchName?: string;
    onSearchName: (text: string) => void;
  };
  MyWordsEdit: { onBack: () => void; onSave: () => void; customWordListId: string; userId: string };
  MyWordsAssign: {
    onBack: () => void;
    onEditList: () => void;
    onPlayActivity: (gameId: string) => void;
    customWordListId: string;
    userId: string;
  };
  MyWordsActivity: { gameId: string; onBack: () => void; customWordListId: string };

  StudentExperience: Locked & { redirect: Redirect };
  Journey: { redirect: Redirect };
  JourneyIntroPreDiag: { redirect: Redirect };
  JourneyIntroPostDiag: { redirect: Redirect };
  JourneyIntroNoDiag: { redirect: Redirect };
  JourneyMissions: { redirect: Redirect };
  JourneyDiagnostic: Speech & { redirect: Redirect; studentDiagnosticId: string; referrer: DiagReferrer };
  JourneyActivities: { redirect: Redirect; studentMissionId: string };
  JourneyActivity: Locked &
    Speech & {
      redirect: Redirect;
      studentMissionId: string;
      studentActivityId: string;
      isAssessment: boolean;
      onToggleLocked: () => void;
    };
};
