import { decode } from '../../app/router';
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

/**
 * Path, layout and background of each page. ":id" is an argument, ":id?" one that may be missing at the end.
 * The first path that fits is taken, so fixed words stand before ":locale".
 */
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

/** An id may hold anything: what would cut the address or start its query is written as a code. */
const escapeId = (text: string) => text.replace(/[/?#%]/g, encodeURIComponent);

function write(value: unknown) {
  if (typeof value === 'boolean') return String(toIsAssessmentInt(value));
  if (value === 'FromVideo' || value === 'FromMissions') return toDiagReferrerStr(value);
  return escapeId(String(value));
}
function read(key: string, text: string) {
  if (key === 'isAssessment') return toIsAssessment(text);
  if (key === 'referrer') return toDiagReferrer(text);
  return decode(text);
}

export function pageToUrl(page: Page): string {
  if (page.name === 'NoMatch') return '/sx/';
  const values = page as Record<string, unknown>;
  const segments = ['', 'sx'];
  for (const part of pages[page.name][0].split('/').filter(Boolean)) {
    const key = part.match(/^:(\w+)/)?.[1];
    if (key && values[key] === undefined) break;
    segments.push(key ? write(values[key]) : part);
  }
  return segments.join('/');
}

function matchPath(path: string, segments: string[]) {
  const parts = path.split('/').filter(Boolean);
  if (segments.length > parts.length) return null;
  const values: Record<string, unknown> = {};
  for (const [index, part] of parts.entries()) {
    const [, key, isOptional] = part.match(/^:(\w+)(\?)?/) ?? [];
    const segment = segments[index];
    if (segment === undefined) {
      if (isOptional) break;
      return null;
    }
    if (key) values[key] = read(key, segment);
    else if (part !== segment) return null;
  }
  return values;
}

/** The page at a path's segments: "sx", "shop", "head". What fits nowhere is `NoMatch`. */
export function pathToPage(segments: string[]): Page {
  const [first, ...rest] = segments;
  if (rest.length === 0 || (rest.length === 1 && rest[0] === 'home'))
    return { name: first === 'sx' ? 'StudentExperience' : 'NoMatch' };
  for (const [name, [path]] of Object.entries(pages)) {
    const values = matchPath(path, rest);
    if (values) return { name, ...values } as Page;
  }
  return { name: 'NoMatch' };
}

/** "/sx/shop/head" is "sx", "shop", "head"; a slash at the end counts for nothing. */
export const toSegments = (pathname: string) => pathname.replace(/^\/|\/+$/g, '').split('/');
