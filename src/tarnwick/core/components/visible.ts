import { defineComponent, type Instance } from '../declare';

const visible = defineComponent({
  type: 'visible',
  state: { visible: true },
});
export default visible;

declare global {
  interface Components {
    visible: Instance<typeof visible>;
  }
}
