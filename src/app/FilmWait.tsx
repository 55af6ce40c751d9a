import { type RefObject, useEffect, useState } from 'react';
import { Spinner } from '../core_styles/Spinner';
import { css } from '../core_styles/style';
import { Notice, NoticeButton } from './Waiting';

const LOOKS_MS = 500; // between two looks at the film
const WAIT_MS = 1000; // films that start well need less
const LONG_WAIT_MS = 10_000;

const layer = css({ position: 'absolute', inset: 0, pointerEvents: 'none' });

type Props = {
  film: RefObject<HTMLVideoElement | null>;
  /** It should be seen to load, though nobody has pressed Play. */
  startsByItself?: boolean;
  hasFailed?: boolean;
  onTryAgain(): void;
  onContinue(): void;
};

/** Where a film should play and stands still: a spinner, and after a while the ways on. */
export function FilmWait({ film, startsByItself = false, hasFailed = false, onTryAgain, onContinue }: Props) {
  const [stillMs, setStillMs] = useState(0);
  useEffect(() => {
    let place = 0;
    // Looked at, as browsers may give up a film without any event.
    const timer = setInterval(() => {
      const { paused, readyState, currentTime } = film.current ?? {
        paused: true,
        readyState: 0,
        currentTime: 0,
      };
      const isDue = !paused || (startsByItself && readyState === HTMLMediaElement.HAVE_NOTHING);
      const isStill = isDue && currentTime === place;
      place = currentTime;
      setStillMs((before) => (isStill ? before + LOOKS_MS : 0));
    }, LOOKS_MS);
    return () => clearInterval(timer);
  }, [film, startsByItself]);
  if (hasFailed || stillMs >= LONG_WAIT_MS)
    return (
      <Notice>
        The film won’t play just now. You can try again, or go on without it.
        <br />
        <NoticeButton
          onClick={() => {
            setStillMs(0);
            onTryAgain();
          }}
        >
          Try again
        </NoticeButton>
        <NoticeButton onClick={onContinue}>Continue</NoticeButton>
      </Notice>
    );
  return (
    stillMs >= WAIT_MS && (
      <div className={layer}>
        <Spinner />
      </div>
    )
  );
}
