import { useState } from 'react';
import { Surroundings } from '../../app/engineView';
import { Spinner } from '../../core_styles/Spinner';
import { useVideo } from './useVideo';
import { VideoControls } from './VideoControls';
import type { VideoEvent } from './videoEvents';

type Props = {
  /** The address of the film. */
  source: string;
  onEvent(event: VideoEvent): void;
  onFailed(): void;
  /** The way on, once the film has ended. */
  onContinue(): void;
};

const play = (video: HTMLVideoElement) => void video.play().catch(() => {}); // paused again before it could begin
const pause = (video: HTMLVideoElement) => video.pause();
/** From the end there is nowhere to go: it would begin anew. */
const goOn = (video: HTMLVideoElement) => !video.ended && play(video);
const nothing = () => {};

/** A film with controls of its own. Another film is another player: give it the source as its key. */
export function VideoPlayer({ source, onEvent, onFailed, onContinue }: Props) {
  const { element, state, act } = useVideo(onEvent);
  const [isWaiting, setWaiting] = useState(false);
  const onPlayClick = () =>
    state.paused ? act(play, 'VideoPlayed', 'Pressed Play') : act(pause, 'VideoPaused', 'Pressed Paused');
  return (
    <div className="PlayerContainer">
      <div className="VPPlayer">
        {/* biome-ignore lint/a11y/noStaticElementInteractions: the button below is for the keyboard */}
        {/* biome-ignore lint/a11y/useKeyWithClickEvents: the button below is for the keyboard */}
        <div className="VPPlayer-video" onClick={onPlayClick}>
          <div className="VPVideo">
            <Surroundings stage={element} />
            {/* biome-ignore lint/a11y/useMediaCaption: the content holds none */}
            <video
              ref={element}
              playsInline
              preload="auto"
              onContextMenu={(event) => event.preventDefault()}
              onWaiting={() => setWaiting(true)}
              onPlaying={() => setWaiting(false)}
              onError={onFailed}
            >
              <source src={source} onError={onFailed} />
            </video>
          </div>
          {isWaiting && !state.paused && <Spinner />}
        </div>
        {state.ended && (
          <button type="button" className="VPPlayer-continue" onClick={onContinue}>
            Continue
          </button>
        )}
        <VideoControls
          {...state}
          onPlayClick={onPlayClick}
          onMuteClick={() =>
            act(
              (video) => {
                video.muted = !video.muted;
              },
              'VideoMuted',
              'Pressed Mute',
            )
          }
          onVolumeChange={(volume) =>
            act((video) => {
              video.volume = volume;
            })
          }
          onVolumeEnd={() => act(nothing, 'VideoVolumeChanged', 'Pressed Mute')}
          onScrubStart={() => act(pause, 'VideoScrubStarted', 'Started Scrubbing')}
          onScrubChange={(time) =>
            act((video) => {
              video.currentTime = time;
            })
          }
          onScrubEnd={() => act(goOn, 'VideoScrubEnded', 'Ended Scrubbing')}
        />
      </div>
    </div>
  );
}
