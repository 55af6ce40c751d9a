import type { ReactNode } from 'react';
import { FeatureFlags } from '../../app/features';
import { lazyComponent } from '../../app/lazyComponent';
import { Activity } from '../app/Activity';
import { Diagnostic } from '../app/Diagnostic';
import { useStudentMissionsRedirect } from '../app/ExperienceContext';
import type { Host } from './host';
import { NoMatch } from './NoMatch';

const PlayAnyActivityPage = lazyComponent(() => import('../../activities/preview/PlayAnyActivityPage'));
const demos = new Map<string, (props: object) => ReactNode>([
  ['K2PieceOfCake', lazyComponent(() => import('../../exercises/demo/PieceOfCakeDemoPage'))],
  ['SecondaryDemo', lazyComponent(() => import('../../exercises/demo/SkilfulDemoPage'))],
  ['k2', () => null], // it has no content of its own
]);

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
  const isDeveloper = FeatureFlags.use()('IsDeveloper');
  const Demo = (isDeveloper && demos.get(demoPage)) || NoMatch;
  return <Demo />;
};
