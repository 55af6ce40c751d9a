import { useState } from 'react';
import { ExerciseIcon } from '../icons';
import { SoundPlayer } from './SoundPlayer';

/** A round button that plays one sound, from its beginning to its end. After one that doesn't load it can be pressed again. */
export function AudioPlayButton({ src }: { src: string }) {
  const [isPlaying, setPlaying] = useState(false);
  const stop = () => setPlaying(false);
  return (
    <button
      type="button"
      className={`AudioPlayButton ${isPlaying ? 'isPlaying' : ''}`}
      aria-label="Listen"
      onClick={() => setPlaying(true)}
    >
      <ExerciseIcon icon="play" />
      {isPlaying && <SoundPlayer src={src} onEnd={stop} onFailed={stop} />}
    </button>
  );
}
