import { defineComponent, type Instance } from '../declare';

const rotation = defineComponent({
  type: 'rotation',
  state: {},
});
export default rotation;

declare global {
  interface Components {
    rotation: Instance<typeof rotation>;
  }
}
