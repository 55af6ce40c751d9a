import { defineComponent, type Instance } from '../declare';

const soundEffect = defineComponent({
  type: 'soundEffect',
  state: {},
});
export default soundEffect;

declare global {
  interface Components {
    soundEffect: Instance<typeof soundEffect>;
  }
}
