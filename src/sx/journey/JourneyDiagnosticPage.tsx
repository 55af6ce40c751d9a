import type { PageProps } from '../app/pageProps';
import { Diagnostic } from '../pages/activityPages';

/** The placement test, between two films or from the mission map. */
export default function JourneyDiagnostic({ redirect, referrer, ...test }: PageProps['JourneyDiagnostic']) {
  const goToMissions = () => redirect({ name: 'JourneyMissions' });
  const goOn = referrer === 'FromMissions' ? goToMissions : () => redirect({ name: 'JourneyIntroPostDiag' });
  return (
    <Diagnostic
      locale={test.locale}
      accent={test.accent}
      studentDiagnosticId={test.studentDiagnosticId}
      onDiagnosticTerminated={goOn}
      onExit={goToMissions}
    />
  );
}
