import { defineComponent, type Instance } from '../declare';

/** Opacity, 0 to 1. */
const alpha = defineComponent({
  type: 'alpha',
  state: { alpha: 1 },
});
export default alpha;

declare global {
  interface Components {
    alpha: Instance<typeof alpha>;
  }
}
