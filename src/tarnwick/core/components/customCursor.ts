import { defineComponent, type Instance } from '../declare';
import type { Cursor } from '../helpers/cursors';

/** The cursor to show while the pointer is over the entity. */
const customCursor = defineComponent({
  type: 'customCursor',
  state: { cursor: null as Cursor | null, isAllowed: true },
  init(state, cursor: Cursor) {
    state.cursor = cursor;
  },
});
export default customCursor;

declare global {
  interface Components {
    customCursor: Instance<typeof customCursor>;
  }
}
