/** One thin host for each page: it turns moves between pages into the callbacks that the page asks for. */
import type { ReactNode } from 'react';
import { ErrorKind, useErrorModal } from '../errors';
import { FeatureFlags } from '../features';
import { LocaleContext } from '../locale';
import { StudentCallbacks, UserContext } from '../session';
import { Currency, useCurrency, useStudentExperience } from './ExperienceContext';
import { lazyPage } from './lazyPage';
import { missionsOf } from './makeRoutes';
import type { Page, PageOf } from './page';
import type { PageProps, Redirect } from './pageProps';

export type RouteState = Record<string, string>;
export type Navigation = {
  redirect: Redirect;
  redirectWithState: (page: Page, state: RouteState) => void;
  goBack: () => void;
  state: RouteState;
  isPageBlacklisted: (page: Page) => boolean;
  onToggleLocked: () => void;
};
type Host<Name extends Page['name']> = (props: PageOf<Name> & Navigation) => ReactNode;

const SecondaryMissionsPage = lazyPage('SecondaryMissions');
const SecondaryMissionsOldPage = lazyPage('SecondaryMissionsOld');
const LibraryPage = lazyPage('Library');
const DiagnosticPage = lazyPage('Diagnostic');
const ActivityPage = lazyPage('Activity');
const PlayAnyActivityPage = lazyPage('PlayAnyActivity');
const PrimaryCollectionsPage = lazyPage('PrimaryCollections');
const PrimaryCollectionsOldPage = lazyPage('PrimaryCollectionsOld');
const SecondaryCollectionsPage = lazyPage('SecondaryCollections');
const ShopPage = lazyPage('Shop');
const WordTemplePage = lazyPage('WordTemple');
const ArcadePage = lazyPage('Arcade');
const ArcadeGamePage = lazyPage('ArcadeGame');
const MyWordsIndexPage = lazyPage('MyWordsIndex');
const MyWordsEditPage = lazyPage('MyWordsEdit');
const MyWordsAssignPage = lazyPage('MyWordsAssign');
const MyWordsActivityPage = lazyPage('MyWordsActivity');
const demos: Record<string, ReturnType<typeof lazyPage<'SkilfulDemo'>>> = {
  K2PieceOfCake: lazyPage('PieceOfCakeDemo'),
  SecondaryDemo: lazyPage('SkilfulDemo'),
};

/** A whole number of an address, or the fallback when somebody typed something else. */
const toWhole = (text: string | undefined, fallback: number) =>
  text && /^\d+$/.test(text) ? Number(text) : fallback;

export function useStudentMissionsRedirect(redirect: Redirect) {
  const experience = useStudentExperience();
  return () => redirect(missionsOf(experience));
}

type ActivityProps = Pick<
  PageProps['Activity'],
  'onGoToMissions' | 'onActivityNotFound' | 'onExit' | 'locale' | 'accent' | 'studentActivityId'
> &
  Pick<Navigation, 'redirect' | 'isPageBlacklisted' | 'onToggleLocked'>;

/** Hosts the student activity page, for the journey too. */
export function Activity({ redirect, isPageBlacklisted, onToggleLocked, ...props }: ActivityProps) {
  const { userId } = UserContext.use();
  const onMaybeGotoCollections = (afterLeaving: () => void) => {
    if (isPageBlacklisted({ name: 'StudentCollections' })) return onToggleLocked();
    redirect({ name: 'StudentCollections' });
    afterLeaving();
  };
  return <ActivityPage {...props} userId={userId} onMaybeGotoCollections={onMaybeGotoCollections} />;
}

type DiagnosticProps = { locale: string; accent: string; studentDiagnosticId: string } & {
  onDiagnosticTerminated: () => void;
  onExit?: () => void;
};
/** Hosts the placement test, for the journey too. */
export function Diagnostic({ onDiagnosticTerminated, onExit, ...params }: DiagnosticProps) {
  const { userId } = UserContext.use();
  return (
    <StudentCallbacks.Diagnostics.Provider value={{ onDiagnosticTerminated, onExit }}>
      <DiagnosticPage params={{ ...params, userId }} />
    </StudentCallbacks.Diagnostics.Provider>
  );
}

const StudentActivity: Host<'StudentActivity'> = ({ locale, accent, studentActivityId, ...navigation }) => {
  const goToMissions = useStudentMissionsRedirect(navigation.redirect);
  return (
    <Activity
      {...{ locale, accent, studentActivityId }}
      redirect={navigation.redirect}
      isPageBlacklisted={navigation.isPageBlacklisted}
      onToggleLocked={navigation.onToggleLocked}
      onGoToMissions={goToMissions}
      onActivityNotFound={goToMissions}
      onExit={goToMissions}
    />
  );
};

const StudentDiagnostic: Host<'StudentDiagnostic'> = ({ redirect, locale, accent, studentDiagnosticId }) => (
  <Diagnostic
    {...{ locale, accent, studentDiagnosticId }}
    onDiagnosticTerminated={useStudentMissionsRedirect(redirect)}
  />
);

const SecondaryMissions: Host<'SecondaryMissions'> = ({ redirect }) => {
  const { localeString: locale, accentString: accent } = LocaleContext.use();
  const hasFlag = FeatureFlags.use();
  const callbacks = {
    onClickActivity: (studentActivityId: string) =>
      redirect({ name: 'StudentActivity', locale, accent, studentActivityId }),
    onDiagnosticFound: (studentDiagnosticId: string) =>
      redirect({ name: 'StudentDiagnostic', locale, accent, studentDiagnosticId }),
    onClickMissionFilter: () => redirect({ name: 'SecondaryMissions' }),
  };
  return (
    <StudentCallbacks.Missions.Provider value={callbacks}>
      {hasFlag('RatioUI') ? <SecondaryMissionsPage /> : <SecondaryMissionsOldPage />}
    </StudentCallbacks.Missions.Provider>
  );
};

const StudentCollections: Host<'StudentCollections'> = ({ redirect }) => {
  const { userId } = UserContext.use();
  const hasFlag = FeatureFlags.use();
  const hasTiles = useCurrency() === Currency.Tiles;
  const GemsPage = hasFlag('RatioUI') ? PrimaryCollectionsPage : PrimaryCollectionsOldPage;
  const Collections = hasTiles ? SecondaryCollectionsPage : GemsPage;
  return (
    <Collections userId={userId} onClickShop={() => redirect({ name: 'StudentShop', slotName: 'head' })} />
  );
};

const StudentLibrary: Host<'StudentLibrary'> = ({ redirect, groupIndex: group, bookId }) => {
  const groupIndex = toWhole(group, 0);
  return (
    <LibraryPage
      bookId={bookId}
      groupIndex={groupIndex}
      onChangeBookId={(id) =>
        redirect({ name: 'StudentLibrary', groupIndex: String(groupIndex), bookId: id })
      }
      onChangeGroupIndex={(index) => redirect({ name: 'StudentLibrary', groupIndex: String(index) })}
    />
  );
};

const WordTemple: Host<'WordTemple'> = ({ redirect }) => {
  const { userId } = UserContext.use();
  const { onSetError } = useErrorModal();
  const goToMissions = useStudentMissionsRedirect(redirect);
  return (
    <WordTemplePage
      userId={userId}
      onExit={goToMissions}
      reloadPage={() => onSetError(ErrorKind.WordTempleError)}
    />
  );
};

const StudentShop: Host<'StudentShop'> = ({ redirect, slotName }) => {
  const { userId } = UserContext.use();
  const isPrimaryUi = useCurrency() === Currency.Gems;
  return (
    <ShopPage
      {...{ slotName, userId, isPrimaryUi }}
      onClickItemType={(name) => redirect({ name: 'StudentShop', slotName: name })}
      onExit={useStudentMissionsRedirect(redirect)}
    />
  );
};

const PlayAnyActivity: Host<'PlayAnyActivity'> = ({ goBack, state, ...content }) => (
  <PlayAnyActivityPage
    locale={content.locale}
    accent={content.accent}
    contentId={content.contentId}
    contentVersion={content.contentVersion}
    contentKind={content.contentKind}
    kind={content.kind}
    title={state.title}
    onExit={goBack}
    onGoToMissions={goBack}
    onMaybeGotoCollections={(afterLeaving) => afterLeaving()}
  />
);

const TupperwareDemo: Host<'TupperwareDemo'> = ({ demoPage }) => {
  const Demo = demos[demoPage];
  return Demo ? <Demo /> : null;
};

const Arcade: Host<'Arcade'> = ({ redirect }) => (
  <ArcadePage onClickGame={(gameKind) => redirect({ name: 'ArcadeGame', gameKind })} />
);

const ArcadeGame: Host<'ArcadeGame'> = ({ redirect, gameKind }) => {
  const { userId } = UserContext.use();
  const { localeString } = LocaleContext.use();
  return (
    <ArcadeGamePage
      {...{ gameKind, userId }}
      locale={localeString}
      onExit={() => redirect({ name: 'Arcade' })}
    />
  );
};

const MyWordsLists: Host<'MyWordsLists'> = ({ redirect, redirectWithState, state }) => {
  const show = (changed: { page: string; searchName?: string }) => {
    const { searchName, ...rest } = { ...state, ...changed };
    redirectWithState({ name: 'MyWordsLists' }, searchName ? { ...rest, searchName } : rest);
  };
  return (
    <MyWordsIndexPage
      page={toWhole(state.page, 1)}
      searchName={state.searchName}
      onNewList={() => redirect({ name: 'MyWordsNew', id: crypto.randomUUID() })}
      onEditList={(id) => redirect({ name: 'MyWordsAssign', id })}
      onSetPage={(page) => show({ page: String(page) })}
      onSearchName={(searchName) => show({ page: '1', searchName })}
    />
  );
};

const MyWordsAssign: Host<'MyWordsAssign'> = ({ redirect, id }) => (
  <MyWordsAssignPage
    customWordListId={id}
    userId={UserContext.use().userId}
    onBack={() => redirect({ name: 'MyWordsLists' })}
    onEditList={() => redirect({ name: 'MyWordsEdit', id })}
    onPlayActivity={(gameId) => redirect({ name: 'MyWordsActivity', id, gameId })}
  />
);
const MyWordsEdit: Host<'MyWordsEdit'> = ({ redirect, id }) => (
  <MyWordsEditPage
    customWordListId={id}
    userId={UserContext.use().userId}
    onBack={() => redirect({ name: 'MyWordsAssign', id })}
    onSave={() => redirect({ name: 'MyWordsAssign', id })}
  />
);
const MyWordsNew: Host<'MyWordsNew'> = ({ redirect, id }) => (
  <MyWordsEditPage
    customWordListId={id}
    userId={UserContext.use().userId}
    onBack={() => redirect({ name: 'MyWordsLists' })}
    onSave={() => redirect({ name: 'MyWordsAssign', id })}
  />
);
const MyWordsActivity: Host<'MyWordsActivity'> = ({ redirect, id, gameId }) => (
  <MyWordsActivityPage
    gameId={gameId}
    customWordListId={id}
    onBack={() => redirect({ name: 'MyWordsAssign', id })}
  />
);

const NoMatch = () => null;
