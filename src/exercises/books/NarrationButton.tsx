import { useState } from 'react';
import { onePress } from '../../app/presses';
import { ExerciseIcon } from '../icons';
import { SoundPlayer } from '../sound';

type Props = {
  src: string;
  className: string;
  /** With the next page when that one is turned to. */
  goesOn?: boolean;
};

/** Reads a page aloud, and stops. */
export function NarrationButton({ src, className, goesOn = false }: Props) {
  const [asked, setAsked] = useState<string>();
  const [heard, setHeard] = useState<string>();
  const isPlaying = asked !== undefined;
  const stop = () => setAsked(undefined);
  if (isPlaying && asked !== src && !goesOn) stop(); // its page was turned
  function press() {
    setHeard(undefined);
    setAsked(isPlaying ? undefined : src);
  }
  const sign = !isPlaying ? <ExerciseIcon icon="loud" /> : <ExerciseIcon icon="stop" />;
  return (
    <button
      type="button"
      className={`${className} ${isPlaying ? 'isPlaying' : ''}`}
      aria-label={isPlaying ? 'Stop reading' : 'Read this page to me'}
      onClick={onePress(press)}
    >
      {isPlaying && heard !== src ? <span className="BookSpinner" /> : sign}
      {isPlaying && <SoundPlayer src={src} onPlaying={() => setHeard(src)} onEnd={stop} />}
    </button>
  );
}
