import { useState } from 'react';
import { ExerciseIcon } from '../icons';
import { SoundPlayer } from '../sound';

/** Reads a page aloud, and stops. It goes on with the next page when that one is turned to. */
export function NarrationButton({ src, className }: { src: string; className: string }) {
  const [isPlaying, setPlaying] = useState(false);
  const [heard, setHeard] = useState<string>();
  const stop = () => setPlaying(false);
  function press() {
    setHeard(undefined);
    setPlaying(!isPlaying);
  }
  const sign = !isPlaying ? <ExerciseIcon icon="loud" /> : <ExerciseIcon icon="stop" />;
  return (
    <button
      type="button"
      className={`${className} ${isPlaying ? 'isPlaying' : ''}`}
      aria-label={isPlaying ? 'Stop reading' : 'Read this page to me'}
      onClick={press}
    >
      {isPlaying && heard !== src ? <span className="BookSpinner" /> : sign}
      {isPlaying && <SoundPlayer src={src} onPlaying={() => setHeard(src)} onEnd={stop} onFailed={stop} />}
    </button>
  );
}
