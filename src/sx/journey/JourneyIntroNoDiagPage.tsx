import type { PageProps } from '../app/pageProps';
import { VideoWithMarkSeenOnEnd, vodFolder } from './Video';

/** The film of students without a placement test. */
export default function JourneyIntroNoDiag({ redirect }: PageProps['JourneyIntroNoDiag']) {
  return (
    <VideoWithMarkSeenOnEnd
      source={vodFolder('dev_no_diagnostic')}
      onEnded={() => redirect({ name: 'JourneyMissions' })}
    />
  );
}
