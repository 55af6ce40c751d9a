import { defineComponent, type Instance } from '../../../core/declare';
import { type Pages, pageHelpers, pageState, setPageBounds } from '../../common';

type Widths = { cameraWidth: number; contentWidth: number };

/** Singleton: the strip is one long row; its last page is the first that shows the row's end. */
const jasNavData = defineComponent({
  type: 'jasNavData',
  state: {
    ...pageState(),
    contentWidth: 0,
    /** The row is wider than the stage. */
    isScrollNeeded: false,
  },
  helpers: {
    ...pageHelpers,
    setContentWidth(state: Pages, { cameraWidth, contentWidth }: Widths) {
      const hidden = state.xPosOfFirst + contentWidth - cameraWidth;
      setPageBounds(state, { maxPageIndex: Math.max(0, Math.ceil(hidden / state.scrollDeltaX)) });
    },
  },
});
export default jasNavData;

declare global {
  interface Components {
    jasNavData: Instance<typeof jasNavData>;
  }
}
