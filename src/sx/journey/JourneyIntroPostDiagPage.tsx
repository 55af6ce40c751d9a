import type { PageProps } from '../app/pageProps';
import { VideoWithMarkSeenOnEnd, vodFolder } from './Video';

/** The film after the placement test. */
export default function JourneyIntroPostDiag({ redirect }: PageProps['JourneyIntroPostDiag']) {
  return (
    <VideoWithMarkSeenOnEnd
      source={vodFolder('dev_post_diagnostic')}
      onEnded={() => redirect({ name: 'JourneyMissions' })}
    />
  );
}
