const PAN_DISTANCE = 20; // pixels
const TAP_DISTANCE = 15; // pixels
const SWIPE_SPEED = 0.3; // pixels in a millisecond
const SWIPE_TIME = 100; // milliseconds at the end of a pan that decide on its speed

export type GestureType =
  'press' | 'pressup' | 'tap' | 'panstart' | 'panmove' | 'panend' | 'pancancel' | 'swipe';

export type Gesture = {
  type: GestureType;
  /** Where the pointer is, in the window. */
  clientX: number;
  clientY: number;
  /** How far it has come since it went down. */
  deltaX: number;
  deltaY: number;
  /** Pixels in a millisecond at the end of a swipe. */
  velocityX: number;
  velocityY: number;
};

type Point = { x: number; y: number; time: number };
const pointOf = (event: PointerEvent): Point => ({
  x: event.clientX,
  y: event.clientY,
  time: event.timeStamp,
});

const isRecent = (at: Point) => (point: Point) => at.time - point.time <= SWIPE_TIME;
const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

function velocityAt(end: Point, recent: readonly Point[]) {
  const from = recent.find(isRecent(end)) ?? end;
  const time = Math.max(end.time - from.time, 1);
  return { velocityX: (end.x - from.x) / time, velocityY: (end.y - from.y) / time };
}

/**
 * Tells taps, holds, pans and swipes apart, of mouse and finger alike. Each begins with "press" and ends with one
 * of "tap", "pressup", "panend" and "pancancel".
 */
export function listenForGestures(
  element: HTMLElement,
  onGesture: (gesture: Gesture) => void,
  signal: AbortSignal,
) {
  let pointer: { id: number; start: Point; recent: Point[]; isPanning: boolean } | undefined;

  function tell(type: GestureType, at: Point) {
    const { start, recent } = pointer ?? { start: at, recent: [] };
    const [deltaX, deltaY] = [at.x - start.x, at.y - start.y];
    onGesture({ type, clientX: at.x, clientY: at.y, deltaX, deltaY, ...velocityAt(at, recent) });
  }

  function down(event: PointerEvent) {
    cancel(event); // it went up where nobody told the page
    if (event.button !== 0 || pointer?.isPanning) return;
    const at = pointOf(event);
    if (pointer) tell('pressup', at); // a resting hand gives way to the next finger
    pointer = { id: event.pointerId, start: at, recent: [at], isPanning: false };
    tell('press', at);
  }

  function move(event: PointerEvent) {
    if (event.pointerId !== pointer?.id) return;
    if (event.buttons === 0) return cancel(event);
    const at = pointOf(event);
    // A busy page hears of a quick swipe in a single event.
    const way = event.getCoalescedEvents?.().map(pointOf) ?? [];
    pointer.recent = [...pointer.recent, ...way, at].filter(isRecent(at));
    if (pointer.isPanning) return tell('panmove', at);
    pointer.isPanning = distance(at, pointer.start) >= PAN_DISTANCE;
    if (pointer.isPanning) tell('panstart', at);
  }

  function up(event: PointerEvent) {
    if (event.pointerId !== pointer?.id) return;
    const at = pointOf(event);
    const { start, recent, isPanning } = pointer;
    const { velocityX, velocityY } = velocityAt(at, recent);
    if (isPanning && Math.hypot(velocityX, velocityY) > SWIPE_SPEED) tell('swipe', at);
    const isTap = distance(at, start) <= TAP_DISTANCE; // however long it took: small children press slowly
    tell(isPanning ? 'panend' : isTap ? 'tap' : 'pressup', at);
    pointer = undefined;
  }

  function cancel(event: PointerEvent) {
    if (event.pointerId !== pointer?.id) return;
    tell(pointer.isPanning ? 'pancancel' : 'pressup', pointOf(event));
    pointer = undefined;
  }

  element.style.touchAction = 'none'; // else the browser takes a finger's pan for scrolling
  element.addEventListener('pointerdown', down, { signal });
  window.addEventListener('pointermove', move, { signal });
  window.addEventListener('pointerup', up, { signal });
  window.addEventListener('pointercancel', cancel, { signal });
}
