import { EngineScene, useEarlyView } from '../../app/engineView';
import { ErrorKind } from '../../app/errors';
import { FeatureFlags } from '../../app/features';
import { LocaleContext } from '../../app/locale';
import { openHexlark } from '../../app/session';
import { Waiting } from '../../app/Waiting';
import type { Redirect } from '../app/page';
import { useJourneyMissions } from './journeyMissions';
import { useReferrerOnLoad } from './referrer';

/** The map of all missions. */
export default function JourneyMissions({ redirect }: { redirect: Redirect }) {
  const { localeString: locale, accentString: accent } = LocaleContext.use();
  const hasFlag = FeatureFlags.use();
  useEarlyView('jms');
  const props = useJourneyMissions();
  useReferrerOnLoad('mission');
  if (!props) return <Waiting />;
  const { studentDiagnosticId } = props;
  const callbacks = {
    onJourneyMissionSelected: (studentMissionId: string) =>
      redirect({ name: 'JourneyActivities', studentMissionId }),
    onJourneyDiagSelected() {
      if (studentDiagnosticId === undefined) return;
      redirect({ name: 'JourneyDiagnostic', locale, accent, studentDiagnosticId, referrer: 'FromMissions' });
    },
    // The map shows its button exactly when this is there.
    ...(hasFlag('StudentCanAccessHX') && { onGoToHexlark: openHexlark }),
  };
  return (
    <EngineScene view="jms" props={props} callbacks={callbacks} errorKind={ErrorKind.JourneyMissionsError} />
  );
}
