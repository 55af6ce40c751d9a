import { defineComponent, type Instance } from '../declare';

export type PointerType = 'pan' | 'tap' | 'longpress';

const initialState = {
  mouse: {
    /** In stage units; null while no pointer is known. */
    x: 0 as number | null,
    y: 0 as number | null,
    /** True in the first frame after a pan start, a tap or a press. */
    new: false,
    down: false,
    onCamera: false,
    /** Null when no gesture arrived since the last frame. */
    type: null as PointerType | null,
  },
  /** A swipe shows here for exactly one frame; negative velocities lead left or up. */
  swipe: { isFinal: false, velocityX: 0, velocityY: 0 },
};
type PointerState = typeof initialState;

const simulateSwipe = (velocityX: number, velocityY: number) => (state: PointerState) => {
  if (velocityX) state.swipe.velocityX = velocityX;
  if (velocityY) state.swipe.velocityY = velocityY;
  state.swipe.isFinal = true;
};

/** Singleton: the one pointer, mouse or finger, as it stands in this frame. */
const pointerInput = defineComponent({
  type: 'pointerInput',
  state: initialState,
  helpers: {
    getMouseX: (state) => state.mouse.x,
    getMouseY: (state) => state.mouse.y,
    isMouseDown: (state) => state.mouse.down,
    swipedLeft: ({ swipe }) => swipe.isFinal && swipe.velocityX < 0,
    swipedRight: ({ swipe }) => swipe.isFinal && swipe.velocityX > 0,
    swipedUp: ({ swipe }) => swipe.isFinal && swipe.velocityY < 0,
    swipedDown: ({ swipe }) => swipe.isFinal && swipe.velocityY > 0,
    simulateSwipeLeft: simulateSwipe(-10, 0),
    simulateSwipeRight: simulateSwipe(10, 0),
    simulateSwipeUp: simulateSwipe(0, -10),
    simulateSwipeDown: simulateSwipe(0, 10),
  },
});
export default pointerInput;

declare global {
  interface Components {
    pointerInput: Instance<typeof pointerInput>;
  }
}
