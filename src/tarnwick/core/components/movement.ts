import { defineComponent, type Instance } from '../declare';

/** Stage units in a sixtieth of a second, and what these gain in each. */
const movement = defineComponent({
  type: 'movement',
  state: { xVeloc: 0, yVeloc: 0, xAccel: 0, yAccel: 0 },
});
export default movement;

declare global {
  interface Components {
    movement: Instance<typeof movement>;
  }
}
