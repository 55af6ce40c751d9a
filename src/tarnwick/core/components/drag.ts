import { defineComponent, type Instance } from '../declare';

const drag = defineComponent({
  type: 'drag',
  state: {},
});
export default drag;

declare global {
  interface Components {
    drag: Instance<typeof drag>;
  }
}
