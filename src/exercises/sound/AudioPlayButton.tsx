import { type MouseEvent, useState } from 'react';
import { ExerciseIcon } from '../icons';
import { SoundPlayer } from './SoundPlayer';

/** Two words at once are none. */
let stopTheOther = () => {};

type Props = { src: string; onPlay?: (event: MouseEvent<HTMLButtonElement>) => void };

/** A round button that plays one sound, from its beginning to its end. After one that doesn't load it can be pressed again. */
export function AudioPlayButton({ src, onPlay }: Props) {
  const [isPlaying, setPlaying] = useState(false);
  const stop = () => setPlaying(false);
  function press(event: MouseEvent<HTMLButtonElement>) {
    if (!isPlaying) stopTheOther();
    stopTheOther = stop;
    setPlaying(true);
    onPlay?.(event);
  }
  return (
    <button
      type="button"
      className={`AudioPlayButton ${isPlaying ? 'isPlaying' : ''}`}
      aria-label="Listen"
      onClick={press}
    >
      <ExerciseIcon icon="play" />
      {isPlaying && <SoundPlayer src={src} onEnd={stop} onFailed={stop} />}
    </button>
  );
}
