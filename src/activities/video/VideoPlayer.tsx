import { useState } from 'react';
import { Surroundings } from '../../app/engineView';
import { FilmWait } from '../../app/FilmWait';
import { onePress } from '../../app/presses';
import { useVideo } from './useVideo';
import { VideoControls } from './VideoControls';
import type { VideoEvent } from './videoEvents';

type Props = {
  /** The address of the film. */
  source: string;
  onEvent(event: VideoEvent): void;
  onFailed(): void;
  /** The way on, once the film has ended or where it cannot be played. */
  onContinue(): void;
};

const play = (video: HTMLVideoElement) => void video.play().catch(() => {}); // paused again before it could begin
const pause = (video: HTMLVideoElement) => video.pause();
/** From the end there is nowhere to go: it would begin anew. */
const goOn = (video: HTMLVideoElement) => !video.ended && play(video);
/** What a reload of the page would do, at the same place. */
function loadAgain(video: HTMLVideoElement) {
  const { currentTime } = video;
  video.load();
  video.currentTime = currentTime;
  play(video);
}
/** Counts the film as done where it does not play: its mission, and all that waits for it, could never be finished. */
const tellEnd = (video: HTMLVideoElement) => video.dispatchEvent(new Event('ended'));
const nothing = () => {};

/** A film with controls of its own. Another film is another player: give it the source as its key. */
export function VideoPlayer({ source, onEvent, onFailed, onContinue }: Props) {
  const { element, state, act } = useVideo(onEvent);
  const [hasFailed, setHasFailed] = useState(false);
  const fail = () => {
    setHasFailed(true);
    onFailed();
  };
  const tryAgain = () => {
    setHasFailed(false);
    act(loadAgain);
  };
  const goOnWithout = () => {
    act(tellEnd);
    onContinue();
  };
  const onPlayClick = onePress(() =>
    state.paused ? act(play, 'VideoPlayed', 'Pressed Play') : act(pause, 'VideoPaused', 'Pressed Paused'),
  );
  return (
    <div className="PlayerContainer">
      <div className="VPPlayer">
        <div className="VPPlayer-video">
          {/* biome-ignore lint/a11y/noStaticElementInteractions: the button below is for the keyboard */}
          {/* biome-ignore lint/a11y/useKeyWithClickEvents: the button below is for the keyboard */}
          <div className="VPVideo" onClick={onPlayClick}>
            <Surroundings stage={element} />
            {/* biome-ignore lint/a11y/useMediaCaption: the content holds none */}
            <video
              ref={element}
              playsInline
              preload="auto"
              onContextMenu={(event) => event.preventDefault()}
              onError={fail}
            >
              <source src={source} onError={fail} />
            </video>
          </div>
          <FilmWait film={element} hasFailed={hasFailed} onTryAgain={tryAgain} onContinue={goOnWithout} />
        </div>
        {state.ended && (
          <button type="button" className="VPPlayer-continue" onClick={onContinue}>
            Continue
          </button>
        )}
        <VideoControls
          {...state}
          onPlayClick={onPlayClick}
          onMuteClick={onePress(() =>
            act(
              (video) => {
                video.muted = !video.muted;
              },
              'VideoMuted',
              'Pressed Mute',
            ),
          )}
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
