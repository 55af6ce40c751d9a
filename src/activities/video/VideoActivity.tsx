import { ErrorKind, errorReporting, stringify } from '../../app/errors';
import { makeXapiRequest, useSendXapi } from '../../app/events';
import { DocumentTitle } from '../../app/page_frame';
import { ActivityToolbarLayout } from '../../exercises/toolbarLayouts';
import { ParentUuidProvider, type PlayerProps } from '../common';
import { VideoToolbarIcon } from './icons';
import { videoStyle } from './style';
import { VideoPlayer } from './VideoPlayer';

type Props = Pick<PlayerProps, 'userId' | 'state' | 'onExit' | 'onGoToMissions'>;

/** Shows the film of an activity. The service counts it as done when it has ended. */
export default function VideoActivity({ userId, state, onExit, onGoToMissions }: Props) {
  const { videoSource, title } = state;
  videoStyle.useGlobal();
  const sendXapi = useSendXapi();
  if (!videoSource) return null;
  return (
    <ParentUuidProvider>
      {(parentUuid) => (
        <DocumentTitle title={title}>
          <ActivityToolbarLayout
            icon={VideoToolbarIcon}
            title={title}
            exitTo={onExit}
            coverContent={false}
            pageStyles={{ background: '#000' }}
            fitsEveryWindow
          >
            <VideoPlayer
              key={videoSource}
              source={videoSource}
              onEvent={(event) => sendXapi(makeXapiRequest(userId, parentUuid, event))}
              onFailed={() => errorReporting.send(stringify(ErrorKind.ActivityError))}
              onContinue={onGoToMissions}
            />
          </ActivityToolbarLayout>
        </DocumentTitle>
      )}
    </ParentUuidProvider>
  );
}
