import { defineComponent, type Instance } from '../../../core/declare';
import { DEFAULT_MAX_DELAY, DEFAULT_MIN_DELAY } from '../loiterDelayDefaults';

/** After a quiet spell the character does something of its own accord. */
const loiter = defineComponent({
  type: 'loiter',
  state: {
    minDelay: DEFAULT_MIN_DELAY,
    maxDelay: DEFAULT_MAX_DELAY,
    requiredDelay: null as number | null,
    completedDelay: 0,
    enabled: true,
  },
  helpers: {
    reset(state) {
      state.completedDelay = 0;
    },
    enable(state) {
      state.enabled = true;
    },
    disable(state) {
      state.enabled = false;
    },
  },
});
export default loiter;

declare global {
  interface Components {
    loiter: Instance<typeof loiter>;
  }
}
