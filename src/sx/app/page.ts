import { addressTable } from '../../app/router';
import { Library, NoIcon, PrimaryCollectionsIcon } from '../../core_styles/icons/FrameIcons';

/**
 * The student's pages. Nothing else turns a page into an address or an address into a page:
 * whoever wants to go somewhere hands a `Page` to a redirect callback.
 */
export type Page =
  | { name: PlainPage }
  | { name: 'SecondaryMissions'; studentMissionId?: string }
  | { name: 'StudentLibrary'; groupIndex?: string; bookId?: string }
  | { name: 'StudentActivity'; locale: string; accent: string; studentActivityId: string }
  | { name: 'StudentDiagnostic'; locale: string; accent: string; studentDiagnosticId: string }
  | {
      name: 'PlayAnyActivity';
      locale: string;
      accent: string;
      contentId: string;
      contentVersion: string;
      contentKind: string;
      kind: string;
    }
  | { name: 'StudentShop'; slotName: string }
  | {
      name: 'JourneyDiagnostic';
      locale: string;
      accent: string;
      studentDiagnosticId: string;
      referrer: DiagReferrer;
    }
  | { name: 'JourneyActivities'; studentMissionId: string }
  | {
      name: 'JourneyActivity';
      locale: string;
      accent: string;
      studentMissionId: string;
      studentActivityId: string;
      isAssessment: boolean;
    }
  | { name: 'TupperwareDemo'; demoPage: string }
  | { name: 'ArcadeGame'; gameKind: string }
  | { name: 'MyWordsAssign' | 'MyWordsNew' | 'MyWordsEdit'; id: string }
  | { name: 'MyWordsActivity'; id: string; gameId: string };

type PlainPage =
  | 'StudentExperience'
  | 'StudentCollections'
  | 'WordTemple'
  | 'NoMatch'
  | 'Journey'
  | 'JourneyIntroPreDiag'
  | 'JourneyIntroPostDiag'
  | 'JourneyIntroNoDiag'
  | 'JourneyMissions'
  | 'Arcade'
  | 'MyWordsLists';

/** One page with its arguments: `PageOf<'StudentShop'>`. */
export type PageOf<Name extends Page['name']> = Page & { name: Name };

/** Goes to a page, unless it is locked. Moves that the student did not choose replace the place before. */
export type Redirect = (page: Page, how?: 'push' | 'replace') => void;

/** Where a journey's placement test was started. */
export type DiagReferrer = 'FromVideo' | 'FromMissions';
export const toDiagReferrerStr = (referrer: DiagReferrer) =>
  referrer === 'FromMissions' ? 'missions' : 'video';
export const toDiagReferrer = (text: string): DiagReferrer =>
  text === 'video' ? 'FromVideo' : 'FromMissions';

export const toIsAssessmentInt = (isAssessment: boolean) => (isAssessment ? 1 : 0);
export const toIsAssessment = (text: string) => text === '1';

/** The frame round a page. The numbers are shared with the frame's own bundle. */
export const Layout = {
  AuthWithMenu: 0,
  AuthWithTitleBar: 1,
  AuthWithTitleBarAndHeader: 2,
  DarkBackground: 3,
  AuthNoMenu: 4,
} as const;
export type Layout = (typeof Layout)[keyof typeof Layout];

export const Background = { MainBackground: 0, NoBackground: 1 } as const;
export type Background = (typeof Background)[keyof typeof Background];

const { AuthWithMenu, AuthWithTitleBar, AuthWithTitleBarAndHeader, DarkBackground, AuthNoMenu } = Layout;
const { MainBackground, NoBackground } = Background;

/** Path, layout and background of each page. */
const pages: Record<Page['name'], [path: string, layout: Layout, background: Background]> = {
  StudentExperience: ['', AuthNoMenu, NoBackground],
  StudentCollections: ['collections', AuthWithTitleBar, NoBackground],
  WordTemple: ['word_temple', AuthNoMenu, NoBackground],
  Journey: ['journey', AuthNoMenu, NoBackground],
  JourneyIntroPreDiag: ['journey/pre_diag', AuthNoMenu, NoBackground],
  JourneyIntroPostDiag: ['journey/post_diag', AuthNoMenu, NoBackground],
  JourneyIntroNoDiag: ['journey/no_diag', AuthNoMenu, NoBackground],
  JourneyMissions: ['journey/missions', AuthWithMenu, NoBackground],
  JourneyActivities: ['journey/activities/:studentMissionId', AuthNoMenu, NoBackground],
  JourneyDiagnostic: [
    'journey/diag/:locale/:accent/:studentDiagnosticId/:referrer',
    AuthNoMenu,
    NoBackground,
  ],
  JourneyActivity: [
    'journey/activity/:locale/:accent/:studentMissionId/:studentActivityId/:isAssessment',
    AuthNoMenu,
    NoBackground,
  ],
  SecondaryMissions: ['secondary/:studentMissionId?', AuthWithMenu, MainBackground],
  StudentLibrary: ['library/:groupIndex?/:bookId?', AuthWithTitleBarAndHeader, MainBackground],
  StudentShop: ['shop/:slotName', AuthNoMenu, NoBackground],
  Arcade: ['arcade', AuthWithTitleBarAndHeader, MainBackground],
  ArcadeGame: ['arcade/:gameKind', AuthNoMenu, NoBackground],
  MyWordsLists: ['my_words', AuthWithMenu, MainBackground],
  MyWordsAssign: ['my_words_assign/:id', DarkBackground, MainBackground],
  MyWordsNew: ['my_words_new/:id', DarkBackground, MainBackground],
  MyWordsEdit: ['my_words_edit/:id', DarkBackground, MainBackground],
  MyWordsActivity: ['my_words_activities/:id/:gameId', AuthNoMenu, NoBackground],
  TupperwareDemo: ['demo/:demoPage', AuthNoMenu, NoBackground],
  StudentActivity: [':locale/:accent/activities/:studentActivityId', AuthNoMenu, NoBackground],
  StudentDiagnostic: [':locale/:accent/diagnostics/:studentDiagnosticId', AuthNoMenu, NoBackground],
  PlayAnyActivity: [
    ':locale/:accent/:contentId/:contentVersion/:contentKind/:kind',
    AuthNoMenu,
    NoBackground,
  ],
  NoMatch: ['/', AuthWithMenu, NoBackground],
};

export const pageToLayout = (page: Page) =>
  page.name === 'StudentLibrary' && page.bookId !== undefined ? DarkBackground : pages[page.name][1];
export const pageToBackground = (page: Page) => pages[page.name][2];

const titles: { [name in Page['name']]?: string } = {
  StudentCollections: 'Collections',
  StudentLibrary: 'Library',
};
export const pageToTitle = (page: Page) => titles[page.name] ?? 'Quorvel';

const icons: { [name in Page['name']]?: typeof NoIcon } = {
  StudentCollections: PrimaryCollectionsIcon,
  StudentLibrary: Library,
};
/** The icon beside the title. */
export const pageToIcon = (page: Page) => icons[page.name] ?? NoIcon;

const pathOf = ([path]: (typeof pages)[Page['name']]) => path;
const addresses = addressTable<Page>(
  Object.fromEntries(Object.entries(pages).map(([name, page]) => [name, pathOf(page)])) as Record<
    Page['name'],
    string
  >,
  {
    isAssessment: {
      write: (is: boolean) => String(toIsAssessmentInt(is)),
      read: (text = '') => toIsAssessment(text),
    },
    referrer: { write: toDiagReferrerStr, read: (text = '') => toDiagReferrer(text) },
  },
);

export const pageToUrl = (page: Page) =>
  page.name === 'NoMatch' ? '/sx/' : ['', 'sx', ...addresses.toSegments(page)].join('/');

/** The page at a path's segments: "sx", "shop", "head". What fits nowhere is `NoMatch`. */
export function pathToPage(segments: string[]): Page {
  const [first, ...rest] = segments;
  if (rest.length === 0 || (rest.length === 1 && rest[0] === 'home'))
    return { name: first === 'sx' ? 'StudentExperience' : 'NoMatch' };
  return addresses.toPage(rest) ?? { name: 'NoMatch' };
}

/** "/sx/shop/head" is "sx", "shop", "head"; a slash at the end counts for nothing. */
export const toSegments = (pathname: string) => pathname.replace(/^\/|\/+$/g, '').split('/');
