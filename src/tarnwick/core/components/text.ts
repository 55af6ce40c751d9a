import { defineComponent, type Instance } from '../declare';

const text = defineComponent({
  type: 'text',
  state: {},
});
export default text;

declare global {
  interface Components {
    text: Instance<typeof text>;
  }
}
