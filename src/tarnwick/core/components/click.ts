import { defineComponent, type Instance } from '../declare';

const click = defineComponent({
  type: 'click',
  /** True in the frame in which the entity was tapped. */
  state: { clicked: false },
});
export default click;

declare global {
  interface Components {
    click: Instance<typeof click>;
  }
}
