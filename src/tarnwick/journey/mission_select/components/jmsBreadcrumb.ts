import { defineComponent, type Instance } from '../../../core/declare';

/** A dot below the strip; the leftmost page has index 0. */
const jmsBreadcrumb = defineComponent({
  type: 'jmsBreadcrumb',
  state: { index: 0 },
  init(state, index: number) {
    state.index = index;
  },
});
export default jmsBreadcrumb;

declare global {
  interface Components {
    jmsBreadcrumb: Instance<typeof jmsBreadcrumb>;
  }
}
