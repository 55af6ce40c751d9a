import { defineComponent, type Instance } from '../../../../core/declare';
import type { Point } from '../../pointHelpers';

const NUM_FRAMES_TO_CACHE = 6;
const NUM_FRAMES_TO_IGNORE = 2;

/** Remembers how a dragged entity moved, so that letting go flings it. */
const momentum = defineComponent({
  type: 'momentum',
  state: {
    enabled: true,
    /** The latest positions, oldest first. */
    rollingSpeedAr: [] as Point[],
    numFramesToCache: NUM_FRAMES_TO_CACHE,
    numCachedFramesToIgnore: NUM_FRAMES_TO_IGNORE,
    needsToRelease: false,
    disableAfterThisFrame: false,
  },
  helpers: {
    enable(state) {
      state.enabled = true;
      state.disableAfterThisFrame = false;
    },
    disableImmediately(state) {
      state.enabled = false;
      state.disableAfterThisFrame = false;
    },
    disableAfterThisFrame(state) {
      state.disableAfterThisFrame = true;
    },
    release(state) {
      state.needsToRelease = true;
    },
    clearRollingCache(state) {
      state.rollingSpeedAr = [];
    },
  },
});
export default momentum;

declare global {
  interface Components {
    momentum: Instance<typeof momentum>;
  }
}
