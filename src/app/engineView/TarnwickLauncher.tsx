import { useEffect, useRef, useState } from 'react';
import { Spinner } from '../../core_styles/Spinner';
import { css, keyframes } from '../../core_styles/style';
import type { HostCallbacks, ViewHandle } from '../../tarnwick/core/context';
import { loadTarnwickView, VIEW_NOT_BUILT } from '../../tarnwick/loadTarnwickView';
import { ErrorKind, notBuiltMessage, useErrorModal } from '../errors';
import { SlowNotice } from '../Waiting';
import { Surroundings } from './Surroundings';
import { useFixedSize } from './useFixedSize';

type Props = {
  /** The view's code. */
  view: string;
  /** Two views on one page need two names. */
  name?: string;
  width?: string | number;
  height?: string | number;
  /** Shows the page behind the view from the start, not white until the view is there. */
  transparent?: 'true';
  /** Every new record is handed to the running view, once. */
  props: unknown;
  /** What the view may call; the newest functions count, the names are those of the first record. */
  onDispatch: HostCallbacks;
};

/** The stage keeps its shape: in a window of another one it stands in the middle. */
const container = css({
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'center',
  width: '100%',
  height: '100%',
  overflow: 'clip', // where the focus goes, nothing scrolls
});
const canvas = css({ position: 'relative', flexShrink: 0, margin: '0 auto' });
const growing = keyframes({ from: { transform: 'scale(0.4)' } });
/** The small globe grows, and moves to where the loading screen will put houses on it. */
const waiting = css({
  '--stage': 'min(100cqh, 60cqw)', // its height
  position: 'absolute',
  inset: 0,
  containerType: 'size',
  pointerEvents: 'none',
  '& .Spinner': {
    transform: 'translateY(calc(var(--stage) * -86.5 / 768))',
    animation: `${growing} 0.4s ease-out`,
  },
  '& .Spinner-smallGlobe': {
    width: 'calc(var(--stage) * 160 / 768)',
    height: 'calc(var(--stage) * 160 / 768)',
    animationDuration: '10.5s',
    animationDelay: '0s !important',
  },
  '@media (pointer: coarse)': { '--stage': 'min(100cqh, 75cqw)' }, // narrower on tablets
  '@media (prefers-reduced-motion: reduce)': { '& .Spinner': { animation: 'none' } },
});
/**
 * Texts lie over the canvas and let fingers through; fields do not. The overlay begins directly below the canvas:
 * the view counts from there upwards.
 */
const overlay = css({
  position: 'relative',
  height: 0,
  pointerEvents: 'none',
  '& input, & textarea': { pointerEvents: 'auto' },
});

/** Hosts one engine view for as long as it is on the page. */
export function TarnwickLauncher(props: Props) {
  // A canvas serves one view, so another view or name gets new elements.
  return <Host key={`${props.view} ${props.name}`} {...props} />;
}

function Host({ view, name = view, width = 1280, height = 768, transparent, props, onDispatch }: Props) {
  useFixedSize();
  const [isRunning, setIsRunning] = useState(false);
  const [isShown, setIsShown] = useState(false);
  const { onSetErrorWithMessage } = useErrorModal();
  const [failure, setFailure] = useState<{ error: unknown }>();
  const callbacks = useRef(onDispatch);
  callbacks.current = onDispatch;
  const stage = useRef<HTMLCanvasElement>(null);
  const handle = useRef<ViewHandle>(undefined);
  const firstProps = useRef(props);
  const waitingProps = useRef<unknown[]>([]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a view starts once; what is new reaches it below
  useEffect(() => {
    const page = new AbortController();
    // Views without a loading screen say in their own words that they can be seen: "onResultReady", "onRewardReady".
    const newest = ['onPreloaderReady', ...Object.keys(onDispatch)].map((each) => [
      each,
      (...payload: [unknown?]) => {
        if (each.endsWith('Ready')) setIsShown(true);
        return callbacks.current[each]?.(...payload);
      },
    ]);
    const heard: HostCallbacks = Object.fromEntries(newest);
    const fail = (error: Error) => {
      if (page.signal.aborted) return;
      console.error(error);
      if (error.name === VIEW_NOT_BUILT)
        return onSetErrorWithMessage(notBuiltMessage, error.message, ErrorKind.ActivityError);
      if (callbacks.current.onFailed) callbacks.current.onFailed({ reason: 'ViewStopped' });
      else setFailure({ error });
    };
    const request = { view, name, width, height, props, onDispatch: heard };
    loadTarnwickView(request, page.signal).then((started) => {
      if (page.signal.aborted) return started?.cleanup();
      if (!started) return fail(new Error(`There is no view "${view}"`));
      handle.current = started;
      for (const newer of waitingProps.current.splice(0)) started.render(newer);
      setIsRunning(true);
    }, fail);
    return () => {
      page.abort();
      handle.current?.cleanup();
      handle.current = undefined;
    };
  }, []);

  useEffect(() => {
    if (props === firstProps.current) return;
    firstProps.current = undefined;
    if (handle.current) handle.current.render(props);
    else waitingProps.current.push(props);
  }, [props]);

  if (failure) throw failure.error; // the page's error boundary shows it
  return (
    <div
      id={`${name}-tarnwick-container`}
      className={container}
      style={{ background: isRunning || transparent ? undefined : 'white' }}
    >
      {!isShown && !transparent && (
        <>
          <div className={waiting}>
            <Spinner />
          </div>
          <SlowNotice />
        </>
      )}
      {isShown && !transparent && <Surroundings stage={stage} />}
      <canvas ref={stage} id={`${name}-tarnwick-canvas`} className={canvas} />
      <div id={`${name}-tarnwick-html`} className={overlay} />
    </div>
  );
}
