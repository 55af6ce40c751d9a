import { type MouseEventHandler, useEffect, useState } from 'react';
import { formatSeconds } from '../common';
import { PauseIcon, PlayIcon, VolumeIcon } from './icons';
import { Slider } from './Slider';
import type { VideoState } from './videoEvents';

type Props = Omit<VideoState, 'ended'> & {
  onPlayClick: MouseEventHandler;
  onMuteClick: MouseEventHandler;
  onVolumeChange(volume: number): void;
  onVolumeEnd(): void;
  onScrubStart(): void;
  onScrubChange(time: number): void;
  onScrubEnd(): void;
};

/** A film has this many steps for the arrow keys. */
const KEY_STEPS = 20;

/** Longer than a tablet takes to put the volume back, in milliseconds. */
const SECOND_LOOK = 100;

/**
 * Tablets leave the volume to their own keys: a slider would do nothing. Some seem to take it for a moment, so nobody knows
 * at once: until then it is undefined.
 */
function useCanSetVolume() {
  const [canSet, setCanSet] = useState<boolean>();
  useEffect(() => {
    const film = document.createElement('video');
    film.volume = 0.5;
    const timer = setTimeout(() => setCanSet(film.volume === 0.5), SECOND_LOOK);
    return () => clearTimeout(timer);
  }, []);
  return canSet;
}

export function VideoControls({ currentTime, duration, paused, volume, muted, ...on }: Props) {
  const hasVolume = useCanSetVolume();
  const loudness = muted ? 0 : volume;
  const times = [currentTime, duration].map(formatSeconds);
  return (
    <div className="VPPlayer-controls VPControls">
      <div className="VPControls-progress">
        <div className="VPControls-time">
          {times[0]} / <span style={{ visibility: duration === 0 ? 'hidden' : undefined }}>{times[1]}</span>
        </div>
        <div className="VPControls-progressBar">
          <Slider
            label="Place in the film"
            value={currentTime}
            valueText={times.join(' of ')}
            max={duration}
            step={0.1}
            keyStep={duration / KEY_STEPS}
            onHold={on.onScrubStart}
            onChange={on.onScrubChange}
            onRelease={on.onScrubEnd}
          />
        </div>
      </div>
      <div className="VPControls-controls">
        <div className="VPControls-buttons">
          <button
            type="button"
            className="VPControls-playPause"
            aria-label={paused ? 'Play' : 'Pause'}
            onClick={on.onPlayClick}
          >
            {paused ? <PlayIcon /> : <PauseIcon />}
          </button>
          <div
            className="VPControls-volume"
            style={{ visibility: hasVolume === undefined ? 'hidden' : undefined }}
          >
            <button
              type="button"
              className="VPControls-volumeIcon canMute"
              aria-label={muted ? 'Sound on' : 'Sound off'}
              onClick={on.onMuteClick}
            >
              <VolumeIcon volume={volume} muted={muted} />
            </button>
            {hasVolume !== false && (
              <Slider
                label="Volume"
                value={loudness}
                valueText={`${Math.round(loudness * 100)} %`}
                max={1}
                step={0.05}
                keyStep={0.1}
                onChange={on.onVolumeChange}
                onRelease={on.onVolumeEnd}
              />
            )}
          </div>
        </div>
      </div>
    </div>
  );
}
