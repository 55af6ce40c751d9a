import type { Redirect } from '../app/page';
import { VideoWithMarkSeenOnEnd, vodFolder } from './Video';

/** The film of students without a placement test. */
export default function JourneyIntroNoDiag({ redirect }: { redirect: Redirect }) {
  return (
    <VideoWithMarkSeenOnEnd
      source={vodFolder('dev_no_diagnostic')}
      onEnded={() => redirect({ name: 'JourneyMissions' })}
    />
  );
}
