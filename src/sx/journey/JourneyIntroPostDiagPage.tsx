import type { Redirect } from '../app/page';
import { VideoWithMarkSeenOnEnd, vodFolder } from './Video';

/** The film after the placement test. */
export default function JourneyIntroPostDiag({ redirect }: { redirect: Redirect }) {
  return (
    <VideoWithMarkSeenOnEnd
      source={vodFolder('dev_post_diagnostic')}
      onEnded={() => redirect({ name: 'JourneyMissions' })}
    />
  );
}
