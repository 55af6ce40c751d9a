import { useEffect, useRef, useState } from 'react';
import { atRest, stateOf, type VideoEvent, type VideoState } from './videoEvents';

const names = Object.keys(atRest) as (keyof VideoState)[];
const isSame = (a: VideoState, b: VideoState) => names.every((name) => a[name] === b[name]);

/** Follows a film from frame to frame, and tells what happens to it: its begin, its end once, and when it is left. */
export function useVideo(onEvent: (event: VideoEvent) => void) {
  const element = useRef<HTMLVideoElement>(null);
  const [state, setState] = useState(atRest);
  const newest = useRef(onEvent);
  newest.current = onEvent;

  useEffect(() => {
    const video = element.current;
    if (!video) return;
    const tell = (kind: VideoEvent['kind'], message: string) =>
      newest.current({ kind, message, ...stateOf(video) });
    const tellEnd = () => tell('VideoEnded', 'Video Ended');
    let frame = 0;
    const follow = () => {
      setState((before) => (isSame(before, stateOf(video)) ? before : stateOf(video)));
      frame = requestAnimationFrame(follow);
    };
    tell('VideoInitialized', 'Video Initialized');
    video.addEventListener('ended', tellEnd, { once: true });
    follow();
    return () => {
      cancelAnimationFrame(frame);
      video.removeEventListener('ended', tellEnd);
      tell('VideoTerminated', 'User Cancelled Video');
    };
  }, []);

  /** Tells first, so that the event holds the film as the student found it. */
  function act(change: (video: HTMLVideoElement) => void, kind?: VideoEvent['kind'], message = '') {
    const video = element.current;
    if (!video) return;
    if (kind) onEvent({ kind, message, ...stateOf(video) });
    change(video);
    setState(stateOf(video));
  }
  return { element, state, act };
}
