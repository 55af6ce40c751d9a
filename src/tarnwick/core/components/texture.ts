import { defineComponent, type Instance } from '../declare';

const texture = defineComponent({
  type: 'texture',
  state: {},
});
export default texture;

declare global {
  interface Components {
    texture: Instance<typeof texture>;
  }
}
