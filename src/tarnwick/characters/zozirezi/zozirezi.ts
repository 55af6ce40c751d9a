import { defineComponent, type Instance } from '../../core/declare';

/** Marks the character Zozirezi. */
const zozirezi = defineComponent({
  type: 'zozirezi',
  state: {},
});
export default zozirezi;

declare global {
  interface Components {
    zozirezi: Instance<typeof zozirezi>;
  }
}
