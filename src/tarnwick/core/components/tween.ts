import { defineComponent, type Instance } from '../declare';

const tween = defineComponent({
  type: 'tween',
  state: {},
});
export default tween;

declare global {
  interface Components {
    tween: Instance<typeof tween>;
  }
}
