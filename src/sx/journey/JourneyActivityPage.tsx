import { Activity, type LockedNavigation } from '../app/Activity';
import { useNoteOpened } from './lastOpened';
import { useReferrerSetter } from './referrer';

type Props = LockedNavigation & {
  locale: string;
  accent: string;
  studentMissionId: string;
  studentActivityId: string;
  isAssessment: boolean;
};

/** An activity opened from its mission, to which the student returns. */
export default function JourneyActivity(props: Props) {
  const { redirect, studentMissionId, isAssessment } = props;
  const setReferrer = useReferrerSetter();
  useNoteOpened('mission', studentMissionId);
  useNoteOpened('activity', props.studentActivityId);
  const finish = (how: 'push' | 'replace') => {
    setReferrer('activityComplete');
    redirect(
      isAssessment ? { name: 'JourneyMissions' } : { name: 'JourneyActivities', studentMissionId },
      how,
    );
  };
  return (
    <Activity
      redirect={redirect}
      isPageBlacklisted={props.isPageBlacklisted}
      onToggleLocked={props.onToggleLocked}
      locale={props.locale}
      accent={props.accent}
      studentActivityId={props.studentActivityId}
      onGoToMissions={() => finish('push')}
      onActivityNotFound={() => finish('replace')}
      onExit={() => {
        setReferrer('activityAbort');
        redirect({ name: 'JourneyActivities', studentMissionId });
      }}
    />
  );
}
