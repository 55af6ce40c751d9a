import { defineComponent, type Instance } from '../../../core/declare';
import { type Pages, pageHelpers, pageState, setPageBounds } from '../../common';

/** Singleton: completed missions lie on the pages left of page 0, open ones on page 0 and to its right. */
const jmsNavData = defineComponent({
  type: 'jmsNavData',
  state: {
    ...pageState(),
    /** The gap between two cards. */
    widthPerGap: 0,
  },
  helpers: {
    ...pageHelpers,
    setNumPagesOfCompleteMissions: (state: Pages, count: number) =>
      setPageBounds(state, { minPageIndex: 0 - Math.ceil(count) }),
    setNumPagesOfIncompleteMissions: (state: Pages, count: number) =>
      setPageBounds(state, { maxPageIndex: Math.ceil(count) - 1 }),
  },
});
export default jmsNavData;

declare global {
  interface Components {
    jmsNavData: Instance<typeof jmsNavData>;
  }
}
