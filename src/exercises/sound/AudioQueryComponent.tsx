import { useEffect, useId, useState } from 'react';
import { onePress } from '../../app/presses';
import { ExerciseIcon } from '../icons';
import { AudioQueueContext } from './AudioQueue';
import { SoundPlayer } from './SoundPlayer';

const looks = {
  idle: { label: 'Listen', sign: <ExerciseIcon icon="loud" /> },
  loading: { label: 'Stop', sign: <span className="ExerciseButton-spinner" /> },
  playing: { label: 'Stop', sign: <ExerciseIcon icon="stop" /> },
};

/** A button that plays a recording, and stops it. `autoPlay` begins as soon as it is there. */
export function AudioQueryComponent({ audioId, autoPlay = false }: { audioId: string; autoPlay?: boolean }) {
  const own = useId();
  const { queueSound, sources, player, setPlayer, tryAgain } = AudioQueueContext.use();
  const [hasBegun, setBegun] = useState(false);
  const isPlaying = player === own;
  const source = sources[audioId];
  const stop = () => setPlayer((now) => (now === own ? undefined : now));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another recording begins anew
  useEffect(() => {
    if (autoPlay) setPlayer(() => own);
    const unqueue = queueSound(audioId);
    return () => {
      unqueue();
      stop();
    };
  }, [audioId]);
  const { label, sign } = looks[!isPlaying ? 'idle' : hasBegun ? 'playing' : 'loading'];

  function press() {
    setBegun(false);
    tryAgain();
    if (isPlaying) stop();
    else setPlayer(() => own);
  }
  return (
    <button
      type="button"
      className="AudioQueryComponentButtonContainer"
      aria-label={label}
      onClick={onePress(press)}
    >
      {sign}
      {isPlaying && source && <SoundPlayer src={source} onPlaying={() => setBegun(true)} onEnd={stop} />}
    </button>
  );
}
