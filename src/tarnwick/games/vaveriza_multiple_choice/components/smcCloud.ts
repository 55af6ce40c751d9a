import { defineComponent, type Instance } from '../../../core/declare';

const smcCloud = defineComponent({
  type: 'smcCloud',
  state: { speed: 0 },
  init(state, speed: number) {
    state.speed = speed;
  },
});
export default smcCloud;

declare global {
  interface Components {
    smcCloud: Instance<typeof smcCloud>;
  }
}
