import { useEffect, useRef } from 'react';

type Props = {
  src: string;
  /** The sound is over, or the browser won't let it begin. */
  onEnd(): void;
  onPlaying?(): void;
  /** Without it, a sound that doesn't load is tried again after 1, 2, 3 ... seconds. */
  onFailed?(): void;
};

const SECOND = 1000;

/** Plays a sound as long as it is on the page. */
export function SoundPlayer({ src, ...handlers }: Props) {
  const newest = useRef(handlers);
  newest.current = handlers;
  useEffect(() => {
    const sound = new Audio();
    const isOver = new AbortController();
    const on = (type: string, listener: () => void) =>
      sound.addEventListener(type, listener, { signal: isOver.signal });
    let failures = 0;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const play = () => {
      sound.src = src;
      sound.play().catch(({ name }: Error) => {
        if (name === 'NotAllowedError' && !isOver.signal.aborted) newest.current.onEnd(); // nothing has been touched yet
      });
    };
    on('playing', () => newest.current.onPlaying?.());
    on('ended', () => newest.current.onEnd());
    on('pause', () => newest.current.onEnd()); // a tablet that rings, or loses its headphones, halts it for good
    on('error', () => {
      if (newest.current.onFailed) return newest.current.onFailed();
      failures += 1;
      timer = setTimeout(play, failures * SECOND);
    });
    play();
    return () => {
      clearTimeout(timer);
      isOver.abort();
      sound.pause();
    };
  }, [src]);
  return null;
}
