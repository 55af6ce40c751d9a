import { defineComponent, type Instance } from '../declare';

const mousePress = defineComponent({
  type: 'mousePress',
  state: {
    enabled: true,
    mouseDown: false,
    justStartedMouseDown: false,
    released: false,
  },
});
export default mousePress;

declare global {
  interface Components {
    mousePress: Instance<typeof mousePress>;
  }
}
