import { Diagnostic } from '../app/Diagnostic';
import type { DiagReferrer, Redirect } from '../app/page';

type Props = {
  redirect: Redirect;
  referrer: DiagReferrer;
  locale: string;
  accent: string;
  studentDiagnosticId: string;
};

/** The placement test, between two films or from the mission map. */
export default function JourneyDiagnostic({ redirect, referrer, ...test }: Props) {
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
