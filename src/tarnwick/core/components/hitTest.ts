import { defineComponent, type Instance } from '../declare';
import { type HitTestType, TYPE_DISPLAY, TYPE_RECT, TYPE_SPINE } from './hitTestTypes';

type Shape = {
  type?: HitTestType | undefined;
  width?: number | undefined;
  height?: number | undefined;
  spineOffsetX?: number | undefined;
  spineOffsetY?: number | undefined;
};
export type HitTestRequest = Shape & {
  /** Presses and drags do not ask for the entity to be on top. */
  ignoreDepth?: boolean | undefined;
  offsetX?: number | undefined;
  offsetY?: number | undefined;
};

const initialState = {
  type: null as HitTestType | null,
  hitTestWidth: 0,
  hitTestHeight: 0,
  rectWidth: 0,
  rectHeight: 0,
  enabled: true,
  /** The pointer lies in the area in this frame. */
  hit: false,
  ignoreDepth: false,
  topMost: false,
  x: 0,
  y: 0,
  offsetX: 0,
  offsetY: 0,
  /** In unscaled skeleton units. */
  spineOffsetX: 0,
  spineOffsetY: 0,
  layer: 0,
  /** Shows the area on the stage while a view is laid out. */
  showDebugGuide: false,
  debugGuideIsShowing: false,
  debugGuideColour: '#f904cf',
  debugGuideAlpha: 0.5,
};
type HitTestState = typeof initialState;

const shapes: Record<HitTestType, (state: HitTestState, shape: Shape) => void> = {
  [TYPE_DISPLAY]() {},
  [TYPE_RECT](state, { width, height }) {
    if (width == null || height == null)
      throw new Error("HitTest with type, 'TYPE_RECT' need an initial width and height");
    if (width < 0 || height < 0) throw new Error('Initial width and height must be greater than 0');
    state.rectWidth = width;
    state.rectHeight = height;
  },
  [TYPE_SPINE](state, { spineOffsetX, spineOffsetY }) {
    state.spineOffsetX = spineOffsetX ?? 0;
    state.spineOffsetY = spineOffsetY ?? 0;
  },
};

function setType(state: HitTestState, shape: Shape) {
  const type = shape.type ?? TYPE_DISPLAY;
  if (!shapes[type]) throw new Error(`Unexpected HitTest type: ${type}`);
  shapes[type](state, shape);
  state.type = type;
}

/** Where an entity can be touched, and whether it is. */
const hitTest = defineComponent({
  type: 'hitTest',
  state: initialState,
  init(state, request: HitTestRequest) {
    setType(state, request);
    state.ignoreDepth = request.ignoreDepth ?? false;
    state.offsetX = request.offsetX ?? 0;
    state.offsetY = request.offsetY ?? 0;
  },
  helpers: { setType },
});
export default hitTest;

declare global {
  interface Components {
    hitTest: Instance<typeof hitTest>;
  }
}
