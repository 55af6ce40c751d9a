import { useEffect } from 'react';
import { useEarlyView } from '../../app/engineView';
import { FeatureFlags } from '../../app/features';
import { Waiting } from '../../app/Waiting';
import { Experience, missionsOf, useStudentExperience } from '../app/ExperienceContext';
import type { Redirect } from '../app/page';
import { useSeenBefore } from './seenBefore';

type Props = { redirect: Redirect };

/** On the first visit the introduction comes before the mission map. */
function JourneyIntroCheck({ redirect }: Props) {
  const hasIntro = FeatureFlags.use()('StudentHasJourneyIntro');
  const seen = useSeenBefore();
  useEarlyView('jms');
  // biome-ignore lint/correctness/useExhaustiveDependencies: it leads on when the answer is there
  useEffect(() => {
    if (!hasIntro || seen?.includes('JOURNEY_INTRO')) redirect({ name: 'JourneyMissions' }, 'replace');
    else if (seen) redirect({ name: 'Journey' }, 'replace');
  }, [seen]);
  return <Waiting />;
}

function ToMissions({ redirect }: Props) {
  const experience = useStudentExperience();
  // biome-ignore lint/correctness/useExhaustiveDependencies: it leads on once
  useEffect(() => redirect(missionsOf(experience), 'replace'), [experience]);
  return <Waiting />;
}

/** The student's home: leads on to where they start. */
export default function StudentExperience({ redirect }: Props) {
  const isJourney = useStudentExperience() === Experience.Journey;
  return isJourney ? <JourneyIntroCheck redirect={redirect} /> : <ToMissions redirect={redirect} />;
}
