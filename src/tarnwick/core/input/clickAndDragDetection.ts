import { defineSystem, type EntityView } from '../declare';
import { repositionBasedOnDragExtents } from './dragExtentsRepositioner';

type Mouse = Components['pointerInput']['state']['mouse'];
type Camera = Components['camera']['state'];
type Draggable = EntityView<'hitTest' | 'drag' | 'position' | 'display'>;
type Pressable = EntityView<'hitTest' | 'mousePress' | 'display'>;

export const isInside = ({ state: area }: Components['hitTest'], x: number, y: number) => {
  const [left, top] = [area.x + area.offsetX, area.y + area.offsetY];
  return x >= left && x <= left + area.hitTestWidth && y >= top && y <= top + area.hitTestHeight;
};
const isReached = ({ state }: Components['hitTest']) => state.hit && (state.topMost || state.ignoreDepth);

/** The highest layer is on top, among equal ones the entity that came later. */
function findHits(entities: readonly EntityView<'hitTest' | 'display'>[], x: number, y: number) {
  let top: Components['hitTest'] | undefined;
  for (const { hitTest, display } of entities) {
    if (!hitTest.state.enabled || !display.state.visible || !isInside(hitTest, x, y)) continue;
    hitTest.state.hit = true;
    if (!top || hitTest.state.layer >= top.state.layer) top = hitTest;
  }
  if (top) top.state.topMost = true;
}

function updatePress({ hitTest, mousePress: { state }, display }: Pressable, isDown: boolean) {
  const wasDown = state.mouseDown;
  state.mouseDown = isDown && state.enabled && display.state.visible && isReached(hitTest);
  if (state.mouseDown && !wasDown) state.justStartedMouseDown = true;
  if (!state.mouseDown && wasDown) state.released = true;
}

function startDrag({ drag: { state }, position, display }: Draggable, x: number, y: number) {
  state.dragging = true;
  state.justStartedDragging = true;
  state.startX = position.state.x;
  state.startY = position.state.y;
  state.offsetX = state.startX - x;
  state.offsetY = state.startY - y;
  state.startScaleX = display.state.scaleX;
  state.startScaleY = display.state.scaleY;
}

function updateDrag(entity: Draggable, mouse: Mouse, x: number, y: number) {
  const { state } = entity.drag;
  if (!state.enabled || !entity.display.state.visible) return;
  if (isReached(entity.hitTest) && mouse.down && mouse.new) startDrag(entity, x, y);
  state.mouseX = x;
  state.mouseY = y;
}

/** In every frame: it may grow while the pointer rests. */
function followPointer({ drag: { state }, position, display }: Draggable) {
  if (!state.dragging || !state.enabled || !display.state.visible) return;
  // The point that was grabbed stays under the pointer while the entity grows or shrinks.
  const [shrunkX, shrunkY] = [
    state.startScaleX - display.state.scaleX,
    state.startScaleY - display.state.scaleY,
  ];
  if (!state.xDragLocked) position.state.x = state.mouseX + state.offsetX - state.offsetX * shrunkX;
  if (!state.yDragLocked) position.state.y = state.mouseY + state.offsetY - state.offsetY * shrunkY;
}

/** Off the stage it is dragged along the edge, where it can be seen. */
function nearestOnStage({ virtualX, virtualY, virtualWidth, virtualHeight }: Camera, x: number, y: number) {
  const within = (value: number, start: number, size: number) =>
    Math.min(Math.max(value, start), start + size);
  return [within(x, virtualX, virtualWidth), within(y, virtualY, virtualHeight)] as const;
}

/** Finds what lies under the pointer, and what is clicked, pressed and dragged. */
export const create = () =>
  defineSystem({
    id: 'hit_test_click_and_drag_detection',
    entities: [
      { name: 'hitTestEntities', components: ['hitTest'] },
      { name: 'clickEntities', components: ['hitTest', 'click', 'display'] },
      { name: 'dragEntities', components: ['hitTest', 'drag', 'position', 'display'] },
      { name: 'mousePressEntities', components: ['hitTest', 'mousePress', 'display'] },
      { name: 'displayableHitTestEntities', components: ['display', 'position', 'hitTest'] },
    ],
    singleton: [
      { name: 'pointerInput', component: 'pointerInput' },
      { name: 'camera', component: 'camera' },
    ],
    system(lists) {
      const { mouse } = lists.pointerInput.state;
      const { x, y } = mouse;

      for (const { hitTest } of lists.hitTestEntities) {
        hitTest.state.hit = false;
        hitTest.state.topMost = false;
      }
      for (const { click } of lists.clickEntities) click.state.clicked = false;
      for (const { drag } of lists.dragEntities) {
        drag.state.justStartedDragging = false;
        const isHeld = mouse.down && !mouse.new;
        drag.state.released = drag.state.dragging && !isHeld;
        drag.state.dragging &&= isHeld;
      }
      for (const { mousePress } of lists.mousePressEntities) {
        mousePress.state.justStartedMouseDown = false;
        mousePress.state.released = mousePress.state.mouseDown && !mouse.down;
        mousePress.state.mouseDown &&= mouse.down;
      }

      if (mouse.onCamera && x !== null && y !== null) {
        findHits(lists.displayableHitTestEntities, x, y);
        for (const entity of lists.mousePressEntities) updatePress(entity, mouse.down);
        if (mouse.type === 'tap' && mouse.new)
          for (const { click, hitTest } of lists.clickEntities) click.state.clicked = hitTest.state.topMost;
      }
      if (mouse.type === 'pan' && x !== null && y !== null) {
        const spot = nearestOnStage(lists.camera.state, x, y);
        for (const entity of lists.dragEntities) updateDrag(entity, mouse, ...spot);
      }
      lists.dragEntities.forEach(followPointer);
      lists.dragEntities.forEach(repositionBasedOnDragExtents);
    },
  });
