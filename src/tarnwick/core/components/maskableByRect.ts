import { defineComponent, type Instance } from '../declare';

const maskableByRect = defineComponent({
  type: 'maskableByRect',
  state: {},
});
export default maskableByRect;

declare global {
  interface Components {
    maskableByRect: Instance<typeof maskableByRect>;
  }
}
