import type { Context } from '../../core/context';
import { toStage } from '../../core/input/mouseEventListener';
import { FIRE } from './texts';

export type Point = { x: number; y: number };

const ARROWS: Record<string, Point> = {
  ArrowLeft: { x: -1, y: 0 },
  ArrowRight: { x: 1, y: 0 },
  ArrowUp: { x: 0, y: -1 },
  ArrowDown: { x: 0, y: 1 },
};
const TAP = 2; // pixels: as fine as the aim gets
const ACCELERATION = 400; // pixels per second, gained in each second that a key is held
const MAX_SPEED = 480;

/** What the engine's one pointer does not tell: keys, and fingers that come down beside the first. */
export function listenToKeysAndFingers({ engine, tarnwick }: Context) {
  /** For how many seconds each arrow key has moved the aim, and whether it is still down. */
  const arrows = new Map<string, { held: number; isDown: boolean }>();
  const heard = { isSpacePressed: false, fingers: [] as Point[] };
  const listening = new AbortController();
  const { signal } = listening;
  document.addEventListener(
    'keydown',
    ({ key, target }) => {
      if (key in ARROWS && !arrows.get(key)?.isDown) {
        arrows.set(key, { held: 0, isDown: true });
        // who aims fires next, also when the focus was left on a button of the strip
        document.querySelector<HTMLElement>(`button[aria-label="${FIRE}"]`)?.focus();
      }
      // a button that has the focus is pressed by it; the one that fires has it from the start
      const isButton = target instanceof HTMLButtonElement && target.ariaLabel !== FIRE;
      if (key === ' ' && !isButton) heard.isSpacePressed = true;
    },
    { signal },
  );
  document.addEventListener(
    'keyup',
    ({ key }) => {
      const arrow = arrows.get(key);
      if (arrow) arrow.isDown = false;
    },
    { signal },
  );
  window.addEventListener('blur', () => arrows.clear(), { signal });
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
    /** How far the arrow keys move the aim in a frame: a tap by a hair, a held key ever faster. */
    takeStep(dt: number) {
      const step = { x: 0, y: 0 };
      for (const [key, arrow] of arrows) {
        const { held, isDown } = arrow;
        if (!isDown) arrows.delete(key);
        const speed = isDown ? Math.min(held * ACCELERATION, MAX_SPEED) : 0;
        const distance = held === 0 ? TAP : speed * dt;
        const way = ARROWS[key] as Point;
        step.x += way.x * distance;
        step.y += way.y * distance;
        arrow.held += dt;
      }
      return step;
    },
    /** What has come since it was last asked. */
    takeHeard() {
      const { isSpacePressed, fingers } = heard;
      Object.assign(heard, { isSpacePressed: false, fingers: [] });
      return { isSpacePressed, fingers };
    },
    stop: () => listening.abort(),
  };
}
