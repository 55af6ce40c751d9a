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
    let failures = 0;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const play = () => {
      sound.src = src;
      sound.play().catch(({ name }: Error) => {
        if (name === 'NotAllowedError') newest.current.onEnd(); // nothing has been touched yet
      });
    };
    sound.addEventListener('playing', () => newest.current.onPlaying?.());
    sound.addEventListener('ended', () => newest.current.onEnd());
    sound.addEventListener('error', () => {
      if (newest.current.onFailed) return newest.current.onFailed();
      failures += 1;
      timer = setTimeout(play, failures * SECOND);
    });
    play();
    return () => {
      clearTimeout(timer);
      newest.current = { onEnd() {} };
      sound.pause();
    };
  }, [src]);
  return null;
}
