import type { Context } from '../core/context';

/** A place on the stage. */
export type Spot = { x: number; y: number };

/** Plays the student's finger or mouse on a view's canvas. Times are frame times, so a test may run fast. */
export function createPointer({ engine, tarnwick }: Context, now: () => number) {
  const canvas = tarnwick.meta.canvasDiv as HTMLCanvasElement;

  /** The newest widget that bears the tag. */
  const widgetOf = (tag: string) =>
    engine
      .getIDsOfFilteredEntities(['uiComponent', 'uiContainer'])
      .findLast((id) => engine.entityApi.getComponent(id, 'uiComponent').state.tag === tag);

  /** The middle of the hit area of an entity or widget, else of what is drawn of it. */
  function middleOf(name: string): Spot {
    const id = engine.hasEntity(name) ? name : (widgetOf(name) ?? name);
    if (!engine.hasComponent({ entityID: id, componentType: 'hitTest' })) {
      const { x, y, width, height } = engine.entityApi.getComponent(id, 'display').state;
      return { x: x + width / 2, y: y + height / 2 };
    }
    const area = engine.entityApi.getComponent(id, 'hitTest').state;
    return {
      x: area.x + area.offsetX + area.hitTestWidth / 2,
      y: area.y + area.offsetY + area.hitTestHeight / 2,
    };
  }

  let isDown = false;
  function tell(type: 'down' | 'move' | 'up', spot: Spot) {
    if (type !== 'move') isDown = type === 'down';
    const { state } = engine.getSingleton('camera');
    const box = canvas.getBoundingClientRect();
    const event = {
      bubbles: true,
      button: type === 'move' ? -1 : 0,
      buttons: isDown ? 1 : 0,
      clientX: box.left + (state.stage?.x ?? 0) + spot.x * state.xScale,
      clientY: box.top + (state.stage?.y ?? 0) + spot.y * state.yScale,
    };
    const pointerEvent = new PointerEvent(`pointer${type}`, { ...event, pointerId: 1 });
    Object.defineProperty(pointerEvent, 'timeStamp', { value: now() });
    canvas.dispatchEvent(pointerEvent);
    canvas.dispatchEvent(new MouseEvent(`mouse${type}`, event));
  }

  return {
    tell,
    spotOf: (target: string | Spot) => (typeof target === 'string' ? middleOf(target) : target),
  };
}
