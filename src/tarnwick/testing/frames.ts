/** Takes the browser's animation frames over: they come when the test asks for them. */
export function takeOverFrames(frameRate: number) {
  const { requestAnimationFrame, cancelAnimationFrame } = window;
  let waiting = new Map<number, FrameRequestCallback>();
  let [now, lastID, isHidden] = [1000, 0, false];

  window.requestAnimationFrame = (callback) => {
    lastID += 1;
    waiting.set(lastID, callback);
    return lastID;
  };
  window.cancelAnimationFrame = (id) => void waiting.delete(id);
  Object.defineProperty(document, 'hidden', { configurable: true, get: () => isHidden });

  return {
    next() {
      now += 1000 / frameRate;
      if (isHidden) return;
      const due = waiting;
      waiting = new Map();
      for (const callback of due.values()) callback(now);
    },
    /** What a browser does with a tab that is not on show. */
    setHidden(hidden: boolean) {
      isHidden = hidden;
      document.dispatchEvent(new Event('visibilitychange'));
    },
    hasWaiting: () => waiting.size > 0,
    now: () => now,
    giveBack() {
      Object.assign(window, { requestAnimationFrame, cancelAnimationFrame });
      Reflect.deleteProperty(document, 'hidden');
    },
  };
}
export type Frames = ReturnType<typeof takeOverFrames>;
