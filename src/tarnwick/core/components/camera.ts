import { defineComponent, type Instance } from '../declare';

const camera = defineComponent({
  type: 'camera',
  state: {},
});
export default camera;

declare global {
  interface Components {
    camera: Instance<typeof camera>;
  }
}
