import { defineComponent, type Instance } from '../declare';

const tint = defineComponent({
  type: 'tint',
  state: {},
});
export default tint;

declare global {
  interface Components {
    tint: Instance<typeof tint>;
  }
}
