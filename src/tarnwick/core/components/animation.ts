import { defineComponent, type Instance } from '../declare';

const animation = defineComponent({
  type: 'animation',
  state: {},
});
export default animation;

declare global {
  interface Components {
    animation: Instance<typeof animation>;
  }
}
