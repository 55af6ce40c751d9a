import { createCamera } from '../componentFactories';
import type { Context, LaunchRecord } from '../context';

const FRAME = 1000 / 60; // milliseconds
const EARLY_ENOUGH = 2; // milliseconds: animation frames come a little before or after their time

/** Drives one view: an update for every animation frame, but never more than 60 a second. */
export function create({ engine, tarnwick }: Context) {
  let state: 'waiting' | 'running' | 'stopped' | 'leaving' | 'gone' = 'waiting';
  let isUpdating = false;
  let request: number | undefined;
  let lastTime: number | undefined;
  let due = 0;
  let onFailed: ((report: { reason: string }) => void) | undefined;

  /** A frame without a time counts as 0 seconds, and so does the one after it: no time passes while hidden. */
  function update(time?: number) {
    request = undefined;
    if (time === undefined || time >= due - EARLY_ENOUGH || state === 'leaving') {
      const dt = time === undefined || lastTime === undefined ? 0 : time - lastTime;
      lastTime = time;
      due = Math.max(due + FRAME, time ?? 0);
      isUpdating = true;
      try {
        engine.update(dt / 1000);
      } finally {
        isUpdating = false;
      }
    }
    if (state === 'running') request = requestAnimationFrame(onFrame);
    if (state === 'leaving') leave();
  }

  /** Runs a step of a view that is on show: an error ends the view for good, and the page hears of it. */
  function guard(step: () => void) {
    try {
      step();
    } catch (error) {
      if (state === 'leaving') leave();
      else {
        halt();
        state = 'stopped';
        onFailed?.({ reason: 'ViewStopped' });
      }
      throw error;
    }
  }
  const onFrame = (time?: number) => guard(() => update(time));

  function halt() {
    if (request !== undefined) cancelAnimationFrame(request);
    request = undefined;
    lastTime = undefined;
  }

  function leave() {
    halt();
    state = 'gone';
    document.removeEventListener('visibilitychange', handleVisibilityChange);
    engine.resetEngine();
  }

  function handleVisibilityChange() {
    if (state === 'leaving') return leave();
    halt();
    if (state === 'running' && !document.hidden) onFrame();
  }

  return {
    /** False when the browser cannot draw: the page has been told. */
    init(launch: LaunchRecord) {
      onFailed = launch.dispatch.onFailed;
      const dispatch = engine.addAndGetSingleton('dispatch');
      dispatch.setCallbackFunctions(launch.dispatch);
      if (!tarnwick.isWebGLSupported()) {
        dispatch.failedWebGLTest();
        return false;
      }
      tarnwick.init(launch);
      const { actualWidth, actualHeight, virtualWidth, virtualHeight } = tarnwick.meta;
      const actualRect = { width: actualWidth, height: actualHeight };
      const virtualRect = { width: virtualWidth, height: virtualHeight };
      engine.addSingletons(createCamera({ actualRect, virtualRect }));
      return true;
    },
    /** Runs the first frame at once. */
    start() {
      document.addEventListener('visibilitychange', handleVisibilityChange);
      state = 'running';
      update();
    },
    /** Hands something to the view while it runs. */
    whileRunning(step: () => void) {
      if (state === 'running') guard(step);
    },
    /** One more update runs, then everything is released; at once where no frame would come. */
    cleanup() {
      if (state === 'leaving' || state === 'gone') return;
      state = 'leaving';
      if (isUpdating || (request !== undefined && !document.hidden)) return;
      leave();
    },
  };
}
