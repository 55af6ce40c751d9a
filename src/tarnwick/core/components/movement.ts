import { defineComponent, type Instance } from '../declare';

const movement = defineComponent({
  type: 'movement',
  state: {},
});
export default movement;

declare global {
  interface Components {
    movement: Instance<typeof movement>;
  }
}
