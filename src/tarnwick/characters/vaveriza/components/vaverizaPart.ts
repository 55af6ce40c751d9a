import { defineComponent, type Instance } from '../../../core/declare';

/** On every part of a Vaveriza. */
const vaverizaPart = defineComponent({
  type: 'vaverizaPart',
  state: {},
});
export default vaverizaPart;

declare global {
  interface Components {
    vaverizaPart: Instance<typeof vaverizaPart>;
  }
}
