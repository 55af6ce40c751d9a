import { defineComponent, type Instance } from '../declare';

const display = defineComponent({
  type: 'display',
  state: {},
});
export default display;

declare global {
  interface Components {
    display: Instance<typeof display>;
  }
}
