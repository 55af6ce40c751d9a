/** Lets the pointer, mouse or finger, carry a thing to a place. */

/** Less is a click. */
const SHORTEST_WAY = 5;
const EDGE = 48;
const SCROLL_STEP = 8;

type Drag = {
  /** The element that a copy of is carried. */
  source: HTMLElement;
  /** Scrolls when the pointer comes near its upper or lower edge. */
  scroller: HTMLElement | null;
  onStart(): void;
  /** The place under the pointer has changed: the value of its `data-place`. */
  onOver(place?: string): void;
  /** Let go; without a place it was dropped nowhere. */
  onEnd(place?: string): void;
};

/** Only what can be seen there: a place may lie beneath something else. */
const placeAt = (x: number, y: number) =>
  document.elementFromPoint(x, y)?.closest<HTMLElement>('[data-place]')?.dataset.place;

function copyOf(source: HTMLElement) {
  const copy = source.cloneNode(true) as HTMLElement;
  const { left, top, width } = source.getBoundingClientRect();
  const { font } = getComputedStyle(source);
  copy.classList.add('source-preview');
  Object.assign(copy.style, { font, left: `${left}px`, top: `${top}px`, minWidth: `${width}px` });
  document.body.append(copy);
  return copy;
}

/** One thing at a time is carried, whichever finger does it: another may rest on the tablet. */
let isCarrying = false;

/** Starts where the pointer is pressed, and ends by itself. */
export function carry(start: PointerEvent, { source, scroller, onStart, onOver, onEnd }: Drag) {
  if (start.isPrimary) isCarrying = false; // no other finger is there
  if (start.button !== 0 || isCarrying) return;
  let pointer = start;
  let copy: HTMLElement | undefined;
  let over: string | undefined;
  let frame = 0;
  let hasLeftEdge = false;

  function follow() {
    if (copy)
      copy.style.transform = `translate(${pointer.clientX - start.clientX}px, ${pointer.clientY - start.clientY}px)`;
    const place = placeAt(pointer.clientX, pointer.clientY);
    if (place !== over) onOver(place);
    over = place;
  }
  function scrollAtEdges() {
    follow();
    const { top = 0, bottom = 0 } = scroller?.getBoundingClientRect() ?? {};
    const direction = Number(pointer.clientY > bottom - EDGE) - Number(pointer.clientY < top + EDGE);
    hasLeftEdge ||= direction === 0; // what is lifted near an edge scrolls nothing on its way out
    const isAtPlace = over !== undefined; // which must not slip away from under the pointer
    if (hasLeftEdge && !isAtPlace) scroller?.scrollBy(0, direction * SCROLL_STEP);
    frame = requestAnimationFrame(scrollAtEdges);
  }
  function onMove(event: PointerEvent) {
    if (event.pointerId !== start.pointerId) return;
    pointer = event;
    if (isCarrying || Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) < SHORTEST_WAY)
      return;
    isCarrying = true;
    copy = copyOf(source);
    onStart();
    scrollAtEdges();
  }
  function end(place?: string) {
    for (const [type, listener] of Object.entries(listeners))
      removeEventListener(type, listener as EventListener);
    cancelAnimationFrame(frame);
    if (!copy) return;
    isCarrying = false;
    copy.remove();
    onEnd(place);
    swallowClick();
  }
  const listeners = {
    pointermove: onMove,
    pointerup({ pointerId }: PointerEvent) {
      if (pointerId !== start.pointerId) return;
      if (copy) follow();
      end(over);
    },
    pointercancel: ({ pointerId }: PointerEvent) => pointerId === start.pointerId && end(),
    keydown: ({ key }: KeyboardEvent) => key === 'Escape' && end(),
  };
  for (const [type, listener] of Object.entries(listeners)) addEventListener(type, listener as EventListener);
}

/** Browsers end a drag with a click, which nobody meant. */
function swallowClick() {
  const swallow = (event: Event) => event.stopPropagation();
  addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => removeEventListener('click', swallow, { capture: true }));
}
