import { defineSystem } from '../declare';
import { DEFAULT_CURSOR } from '../helpers/cursors';

/** Shows the cursor of what lies under the pointer, on the whole page. */
export const create = () =>
  defineSystem({
    id: 'custom_cursor',
    entities: [{ name: 'hitTestEntities', components: ['hitTest', 'customCursor'] }],
    state: { shown: '' },
    system({ state, hitTestEntities }) {
      let cursor: string = DEFAULT_CURSOR;
      for (const { hitTest, customCursor } of hitTestEntities) {
        const { hit, topMost, ignoreDepth } = hitTest.state;
        if (customCursor.state.isAllowed && customCursor.state.cursor && hit && (topMost || ignoreDepth))
          cursor = customCursor.state.cursor;
      }
      if (cursor === state.shown) return; // styling the page is dear
      state.shown = cursor;
      document.body.style.cursor = cursor;
    },
    destroy() {
      document.body.style.cursor = '';
    },
  });
