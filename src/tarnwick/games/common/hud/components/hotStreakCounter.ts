import { defineComponent, type Instance } from '../../../../core/declare';

/** Singleton: right answers in a row; each change plays its sound. */
const hotStreakCounter = defineComponent({
  type: 'hotStreakCounter',
  state: { numCorrectInARow: 0, updated: false },
  helpers: {
    increment(state) {
      state.numCorrectInARow += 1;
      state.updated = true;
    },
    reset(state) {
      state.numCorrectInARow = 0;
      state.updated = true;
    },
    /** For games in which every right answer sounds like the first. */
    soundFirst(state) {
      state.numCorrectInARow = 1;
      state.updated = true;
    },
    /** Begins anew without a sound, such as between two boards. */
    forget(state) {
      state.numCorrectInARow = 0;
      state.updated = false;
    },
  },
});
export default hotStreakCounter;

declare global {
  interface Components {
    hotStreakCounter: Instance<typeof hotStreakCounter>;
  }
}
