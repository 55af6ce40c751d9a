import { defineComponent, type Instance } from '../../core/declare';

/** The chest is a picture. */
const staticChest = defineComponent({
  type: 'staticChest',
  state: {},
});
export default staticChest;

declare global {
  interface Components {
    staticChest: Instance<typeof staticChest>;
  }
}
