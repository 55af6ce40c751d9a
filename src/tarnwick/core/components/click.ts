import { defineComponent, type Instance } from '../declare';

const click = defineComponent({
  type: 'click',
  state: {},
});
export default click;

declare global {
  interface Components {
    click: Instance<typeof click>;
  }
}
