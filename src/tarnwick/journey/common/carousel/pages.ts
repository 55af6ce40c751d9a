/**
 * The pages of a scene's strip. Page 0 is the main page; others may lie on both sides of it. Each scene's `NavData`
 * singleton is made of this and of what the scene adds.
 */
export const pageState = () => ({
  currentPageIndex: 0,
  minPageIndex: 0,
  maxPageIndex: 0,
  /** Where page 0 begins. */
  xPosOfFirst: 0,
  /** How far a turned page moves the strip. */
  scrollDeltaX: 0,
  /** The strip has not yet moved to the current page. */
  pageIndexUpdated: true,
  justExitedMainPage: false,
  justEnteredMainPage: false,
  /** One dot a page. */
  numBreadcrumbs: 0,
  numBreadcrumbsUpdated: false,
});
export type Pages = ReturnType<typeof pageState>;

export function setPageBounds(state: Pages, bounds: Partial<Pick<Pages, 'minPageIndex' | 'maxPageIndex'>>) {
  Object.assign(state, bounds);
  const count = state.maxPageIndex - state.minPageIndex + 1;
  if (count !== state.numBreadcrumbs) state.numBreadcrumbsUpdated = true;
  state.numBreadcrumbs = count;
}

const isThereAPreviousPage = (state: Pages) => state.currentPageIndex - 1 >= state.minPageIndex;
const isThereANextPage = (state: Pages) => state.currentPageIndex + 1 <= state.maxPageIndex;

function turnTo(state: Pages, page: number, firstPageAway: number) {
  state.currentPageIndex = page;
  state.pageIndexUpdated = true;
  // A key that was pressed while the scene loaded turns the next page before the strip has moved to the first one.
  state.justExitedMainPage = page === firstPageAway || (state.justExitedMainPage && page !== 0);
  state.justEnteredMainPage = page === 0;
}

export const pageHelpers = {
  decrementPageIndex(state: Pages) {
    if (isThereAPreviousPage(state)) turnTo(state, state.currentPageIndex - 1, -1);
  },
  incrementPageIndex(state: Pages) {
    if (isThereANextPage(state)) turnTo(state, state.currentPageIndex + 1, 1);
  },
  /** Back to the main page, from wherever. */
  resetPageIndex: (state: Pages) => turnTo(state, 0, 1),
  /** Begins there, for a student who comes back: tells how far along the strip then stands. */
  openAt(state: Pages, page: number) {
    turnTo(state, page, 1);
    state.justExitedMainPage = page !== 0;
    return page * state.scrollDeltaX;
  },
  isThereAPreviousPage,
  isThereANextPage,
  isOnHomePage: (state: Pages) => state.currentPageIndex === 0,
  getPageIndex: (state: Pages) => state.currentPageIndex,
  getCurrentBreadcrumbIndex: (state: Pages) => state.currentPageIndex - state.minPageIndex,
};
