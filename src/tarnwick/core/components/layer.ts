import { defineComponent, type Instance } from '../declare';

/** Higher layers are drawn, and hit, above lower ones. */
const layer = defineComponent({
  type: 'layer',
  state: { isFirstRun: true, layer: 1 },
});
export default layer;

declare global {
  interface Components {
    layer: Instance<typeof layer>;
  }
}
