import { useEffect, useRef } from 'react';

/** Plays one word at a time: the newest stops the one before. */
export function useSound() {
  const player = useRef<HTMLAudioElement>(undefined);
  useEffect(() => () => player.current?.pause(), []);
  return (source?: string) => {
    const { current } = player;
    const isPlaying = current && !current.paused && !current.ended;
    if (source !== undefined && isPlaying && current.dataset.source === source) return;
    current?.pause();
    if (source === undefined) return;
    const next = new Audio(source);
    next.dataset.source = source;
    player.current = next;
    next.play().catch((error: Error) => {
      if (error.name !== 'AbortError') console.error(`A word cannot be heard: ${error.message}`);
    });
  };
}
