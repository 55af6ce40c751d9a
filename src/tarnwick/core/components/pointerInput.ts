import { defineComponent, type Instance } from '../declare';

const pointerInput = defineComponent({
  type: 'pointerInput',
  state: {},
});
export default pointerInput;

declare global {
  interface Components {
    pointerInput: Instance<typeof pointerInput>;
  }
}
