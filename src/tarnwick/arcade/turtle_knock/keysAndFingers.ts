import type { Context } from '../../core/context';
import { toStage } from '../../core/input/mouseEventListener';
import { FIRE } from './texts';

export type Point = { x: number; y: number };

export const ARROWS: Record<string, Point> = {
  ArrowLeft: { x: -1, y: 0 },
  ArrowRight: { x: 1, y: 0 },
  ArrowUp: { x: 0, y: -1 },
  ArrowDown: { x: 0, y: 1 },
};

/** What the engine's one pointer does not tell: keys, and fingers that come down beside the first. */
export function listenToKeysAndFingers({ engine, tarnwick }: Context) {
  const down = new Set<string>();
  const heard = { isSpacePressed: false, fingers: [] as Point[] };
  const listening = new AbortController();
  const { signal } = listening;
  document.addEventListener(
    'keydown',
    ({ key, target }) => {
      if (key in ARROWS) down.add(key);
      // a button that has the focus is pressed by it; the one that fires has it from the start
      const isButton = target instanceof HTMLButtonElement && target.ariaLabel !== FIRE;
      if (key === ' ' && !isButton) heard.isSpacePressed = true;
    },
    { signal },
  );
  document.addEventListener('keyup', ({ key }) => down.delete(key), { signal });
  window.addEventListener('blur', () => down.clear(), { signal });
  document.addEventListener(
    'pointerdown',
    (event) => {
      const canvas = tarnwick.meta.canvasDiv;
      if (event.isPrimary || !canvas) return;
      heard.fingers.push(toStage(engine.getSingleton('camera').state, canvas, event));
    },
    { signal },
  );
  return {
    /** Arrow keys that are down. */
    down,
    /** What has come since it was last asked. */
    takeHeard() {
      const { isSpacePressed, fingers } = heard;
      Object.assign(heard, { isSpacePressed: false, fingers: [] });
      return { isSpacePressed, fingers };
    },
    stop: () => listening.abort(),
  };
}
