import { defineComponent, type Instance } from '../../../core/declare';

/** The other side of a contest. */
const enemy = defineComponent({
  type: 'enemy',
  state: {},
});
export default enemy;

declare global {
  interface Components {
    enemy: Instance<typeof enemy>;
  }
}
