import { defineComponent, type Instance } from '../declare';
import { degreesToRadians } from '../helpers/unitConversions';

const rotation = defineComponent({
  type: 'rotation',
  /** In radians; the speed counts for a sixtieth of a second. */
  state: { rotation: 0, pivotX: 0, pivotY: 0, speed: 0 },
  helpers: {
    setRotationInRadians(state, radians: number) {
      state.rotation = radians;
    },
    setRotationInDegrees(state, degrees: number) {
      state.rotation = degreesToRadians(degrees);
    },
    setPivot(state, x: number, y: number) {
      state.pivotX = x;
      state.pivotY = y;
    },
    setPivotToCenter(state, width: number, height: number) {
      state.pivotX = width / 2;
      state.pivotY = height / 2;
    },
    setPivotToTopLeft(state) {
      state.pivotX = 0;
      state.pivotY = 0;
    },
  },
});
export default rotation;

declare global {
  interface Components {
    rotation: Instance<typeof rotation>;
  }
}
