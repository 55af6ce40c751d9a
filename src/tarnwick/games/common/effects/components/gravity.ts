import { defineComponent, type Instance } from '../../../../core/declare';
import { HEXLARK_GRAVITY_ACCEL } from '../gravityConstants';

/** Added to the fall of the entity once a frame. */
const gravity = defineComponent({
  type: 'gravity',
  state: { yAccel: HEXLARK_GRAVITY_ACCEL },
});
export default gravity;

declare global {
  interface Components {
    gravity: Instance<typeof gravity>;
  }
}
