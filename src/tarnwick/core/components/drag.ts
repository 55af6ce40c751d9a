import { defineComponent, type Instance } from '../declare';

export type Extent = { min: number; max: number };

const initialState = {
  /** Bounds of the entity's position. */
  extents: {} as { x?: Extent; y?: Extent },
  extentsUpdated: false,
  dragging: false,
  /** True in the frame in which the drag began. */
  justStartedDragging: false,
  /** True in the frame in which the drag ended. */
  released: false,
  /** A disabled drag neither starts nor keeps its extents. */
  enabled: true,
  mouseX: 0,
  mouseY: 0,
  startX: 0,
  startY: 0,
  offsetX: 0,
  offsetY: 0,
  startScaleX: 0,
  startScaleY: 0,
  xDragLocked: false,
  yDragLocked: false,
};

const setExtent = (axis: 'x' | 'y') => (state: typeof initialState, extent: Extent) => {
  state.extents = { ...state.extents, [axis]: extent };
  state.extentsUpdated = true;
};

const drag = defineComponent({
  type: 'drag',
  state: initialState,
  helpers: { setXExtents: setExtent('x'), setYExtents: setExtent('y') },
});
export default drag;

declare global {
  interface Components {
    drag: Instance<typeof drag>;
  }
}
