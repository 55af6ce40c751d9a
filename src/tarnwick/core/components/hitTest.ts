import { defineComponent, type Instance } from '../declare';

const hitTest = defineComponent({
  type: 'hitTest',
  state: {},
});
export default hitTest;

declare global {
  interface Components {
    hitTest: Instance<typeof hitTest>;
  }
}
