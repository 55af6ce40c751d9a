import { lazyPage } from '../../app/lazyComponent';
import { StudentCallbacks, UserContext } from '../../app/session';
import { useStudentMissionsRedirect } from '../app/ExperienceContext';
import type { PageProps } from '../app/pageProps';
import type { Host, Navigation } from './host';
import { NoMatch } from './NoMatch';

const ActivityPage = lazyPage('Activity');
const DiagnosticPage = lazyPage('Diagnostic');
const PlayAnyActivityPage = lazyPage('PlayAnyActivity');
const demos = new Map([
  ['K2PieceOfCake', lazyPage('PieceOfCakeDemo')],
  ['SecondaryDemo', lazyPage('SkilfulDemo')],
]);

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

export const StudentActivity: Host<'StudentActivity'> = ({
  locale,
  accent,
  studentActivityId,
  ...navigation
}) => {
  const goToMissions = useStudentMissionsRedirect(navigation.redirect);
  const giveUp = useStudentMissionsRedirect((page) => navigation.redirect(page, 'replace'));
  return (
    <Activity
      {...{ locale, accent, studentActivityId }}
      redirect={navigation.redirect}
      isPageBlacklisted={navigation.isPageBlacklisted}
      onToggleLocked={navigation.onToggleLocked}
      onGoToMissions={goToMissions}
      onActivityNotFound={giveUp}
      onExit={goToMissions}
    />
  );
};

export const StudentDiagnostic: Host<'StudentDiagnostic'> = ({
  redirect,
  locale,
  accent,
  studentDiagnosticId,
}) => {
  const goToMissions = useStudentMissionsRedirect(redirect);
  return (
    <Diagnostic
      {...{ locale, accent, studentDiagnosticId }}
      onDiagnosticTerminated={goToMissions}
      onExit={goToMissions}
    />
  );
};

export const PlayAnyActivity: Host<'PlayAnyActivity'> = ({ goBack, state, ...content }) => (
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

export const TupperwareDemo: Host<'TupperwareDemo'> = ({ demoPage }) => {
  const Demo = demos.get(demoPage) ?? NoMatch;
  return <Demo />;
};
