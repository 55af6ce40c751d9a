import { useEffect } from 'react';
import { useEarlyActivities } from '../../activities/lazyActivity';
import { EngineScene, useEarlyView } from '../../app/engineView';
import { ErrorKind, useErrorModal } from '../../app/errors';
import { LocaleContext } from '../../app/locale';
import { Notice, Waiting } from '../../app/Waiting';
import type { Redirect } from '../app/page';
import { useMission } from './journeyMission';
import { useNoteOpened } from './lastOpened';

type Props = { redirect: Redirect; studentMissionId: string };

function NoSuchMission() {
  const { onSetError } = useErrorModal();
  // biome-ignore lint/correctness/useExhaustiveDependencies: one address, one report
  useEffect(() => onSetError(ErrorKind.JourneyActivitiesError), []);
  return null;
}

const TIME_TO_READ_MS = 4000;

/** A teacher has taken the mission back, or its time is over: says so, and goes to the map. */
function MissionIsOver({ redirect }: Pick<Props, 'redirect'>) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: leaves once
  useEffect(() => {
    const timer = setTimeout(() => redirect({ name: 'JourneyMissions' }, 'replace'), TIME_TO_READ_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <>
      <Waiting />
      <Notice>This mission is closed now. Let's find another one!</Notice>
    </>
  );
}

function ActivityScene({ redirect, studentMissionId }: Props) {
  const { localeString: locale, accentString: accent } = LocaleContext.use();
  useEarlyView('jas');
  const props = useMission(Number(studentMissionId));
  useEarlyActivities(props?.activities.map(({ kind }) => kind) ?? []);
  useNoteOpened('mission', studentMissionId);
  if (props === null) return <MissionIsOver redirect={redirect} />;
  if (!props) return <Waiting />;
  const callbacks = {
    onJourneyActivitySelected(studentActivityId: string) {
      const others = props.activities.filter(({ id }) => id !== studentActivityId);
      const chosen = props.activities.find(({ id }) => id === studentActivityId);
      // From the last one that is left, as from the test, the way leads to the next mission.
      const isAssessment = chosen?.assessment || others.every(({ complete }) => complete);
      redirect({
        name: 'JourneyActivity',
        locale,
        accent,
        studentMissionId,
        studentActivityId,
        isAssessment,
      });
    },
    onExit: () => redirect({ name: 'JourneyMissions' }),
  };
  return (
    <EngineScene
      view="jas"
      props={props}
      callbacks={callbacks}
      errorKind={ErrorKind.JourneyActivitiesError}
    />
  );
}

/** The activities of one mission. */
export default function JourneyActivities(props: Props) {
  return /^\d+$/.test(props.studentMissionId) ? (
    <ActivityScene key={props.studentMissionId} {...props} />
  ) : (
    <NoSuchMission />
  );
}
