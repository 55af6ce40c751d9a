import type { PointerType } from '../components/pointerInput';
import type { Context } from '../context';
import { defineSystem } from '../declare';
import { type Gesture, type GestureType, listenForGestures } from './gestures';

type Camera = Components['camera']['state'];
type Spot = { x: number | null; y: number | null };
type InWindow = { clientX: number; clientY: number };

export function toStage(
  { stage, xScale, yScale }: Camera,
  canvas: HTMLElement,
  { clientX, clientY }: InWindow,
) {
  const box = canvas.getBoundingClientRect();
  return {
    x: (clientX - box.left - (stage?.x ?? 0)) / xScale,
    y: (clientY - box.top - (stage?.y ?? 0)) / yScale,
  };
}

function isMouseOnCamera({ x, y }: Spot, camera: Camera) {
  if (x === null || y === null) return false;
  const [left, top] = [camera.virtualX, camera.virtualY];
  return x > left && x < left + camera.virtualWidth && y > top && y < top + camera.virtualHeight;
}

const SAME_SPOT = 24; // pixels: two taps within one frame that are no farther apart are one

const nowhere: Spot = { x: null, y: null };
const offStage: Spot = { x: Number.NEGATIVE_INFINITY, y: Number.NEGATIVE_INFINITY };
const noSwipe = { isFinal: false, velocityX: 0, velocityY: 0 };

/** Merges fingers and mouse into the one pointer that everything reads, once a frame. */
export const create = ({ tarnwick: { meta } }: Context) => {
  const touch = { ...nowhere, type: null as PointerType | null, new: false, down: false };
  const hover = { ...nowhere, down: false };
  let swipe = noSwipe;
  let draggedTo: Spot | undefined; // waits while a frame has yet to see where the drag began
  let hasMoved = false; // a frame has yet to see where the drag has come
  let hasLetGo = false; // a frame has yet to see where the drag ended
  let tapped: InWindow | undefined; // a frame has yet to see it
  const later: (() => void)[] = []; // what was done meanwhile
  let listening: AbortController | undefined;

  function listen(camera: Camera, canvas: HTMLElement) {
    const stagePoint = (at: InWindow) => toStage(camera, canvas, at);
    const begin = (type: PointerType, at: InWindow, down: boolean) =>
      Object.assign(touch, stagePoint(at), { type, new: true, down });
    const end = (type: PointerType) => Object.assign(touch, { type, down: false });
    function letGo() {
      end('pan');
      hasLetGo = true;
    }

    const handlers: Record<GestureType, (gesture: Gesture) => void> = {
      press: (at) => begin('longpress', at, true),
      pressup: () => end('longpress'),
      tap(at) {
        begin('tap', at, false);
        tapped = at;
      },
      // A drag begins where the finger went down, not where it had gone far enough to count.
      panstart(at) {
        begin('pan', { clientX: at.clientX - at.deltaX, clientY: at.clientY - at.deltaY }, true);
        draggedTo = stagePoint(at);
        hasMoved = true;
      },
      panmove(at) {
        if (touch.new) draggedTo = stagePoint(at);
        else Object.assign(touch, stagePoint(at), { type: 'pan' });
        hasMoved = true;
      },
      panend: letGo,
      // Nobody meant to let go there: it counts as outside the stage.
      pancancel() {
        letGo();
        Object.assign(touch, offStage);
        hover.down = false;
        hasMoved = false;
      },
      swipe({ velocityX, velocityY }) {
        swipe = { isFinal: true, velocityX, velocityY };
      },
    };

    const isNextTap = ({ clientX, clientY }: Gesture) =>
      tapped && Math.hypot(clientX - tapped.clientX, clientY - tapped.clientY) > SAME_SPOT;
    function receive(gesture: Gesture) {
      if (hasLetGo || later.length > 0 || isNextTap(gesture)) later.push(() => receive(gesture));
      else handlers[gesture.type](gesture);
    }

    listening = new AbortController();
    const { signal } = listening;
    listenForGestures(canvas, receive, signal);
    const on = (
      type: 'mousemove' | 'mousedown' | 'mouseup' | 'mouseleave',
      change: (at: MouseEvent) => object,
    ) => canvas.addEventListener(type, (event) => Object.assign(hover, change(event)), { signal });
    on('mousemove', (at) => ({ ...stagePoint(at), down: hover.down && at.buttons > 0 }));
    on('mousedown', (event) => {
      // Whoever writes keeps on writing: letters would be lost, and a tablet's keyboard would close for good.
      if (document.activeElement?.matches('input, textarea')) event.preventDefault();
      return { down: true };
    });
    on('mouseup', () => ({ down: false }));
    on('mouseleave', () => ({ down: false }));
  }

  return defineSystem({
    id: 'mouse_event_listener',
    entities: [],
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'pointerInput', component: 'pointerInput' },
    ],
    system({ camera, pointerInput }) {
      if (!listening && camera.state.stage && meta.canvasDiv) listen(camera.state, meta.canvasDiv);

      // What is dragged comes to where it is let go before it is judged there: on a slow device that is far away.
      const isArriving = hasLetGo && hasMoved;
      const down = isArriving || (!hasLetGo && (touch.down || hover.down));
      const spot = { x: touch.x ?? hover.x, y: touch.y ?? hover.y };
      const onCamera = isMouseOnCamera(spot, camera.state);
      pointerInput.state.mouse = { ...spot, onCamera, new: touch.new, down, type: touch.type };
      pointerInput.state.swipe = swipe;

      if (!down) Object.assign(touch, nowhere);
      if (!down && meta.isTablet) Object.assign(hover, nowhere);
      touch.new = false;
      touch.type = isArriving ? 'pan' : null;
      hasMoved = Boolean(down && draggedTo);
      if (hasMoved) Object.assign(touch, draggedTo, { type: 'pan' });
      draggedTo = undefined;
      swipe = noSwipe;
      tapped = undefined;
      if (isArriving) return;
      hasLetGo = false;
      for (const receiveNow of later.splice(0)) receiveNow();
    },
    destroy: () => listening?.abort(),
  });
};
