import { defineComponent, type Instance } from '../../../core/declare';

/** A dot below the strip; the first page has index 0. */
const jasBreadcrumb = defineComponent({
  type: 'jasBreadcrumb',
  state: { index: 0 },
  init(state, index: number) {
    state.index = index;
  },
});
export default jasBreadcrumb;

declare global {
  interface Components {
    jasBreadcrumb: Instance<typeof jasBreadcrumb>;
  }
}
