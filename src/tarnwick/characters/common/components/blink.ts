import { defineComponent, type Instance } from '../../../core/declare';
import { DEFAULT_MAX_DELAY, DEFAULT_MIN_DELAY } from '../blinkDelayDefaults';

const blink = defineComponent({
  type: 'blink',
  state: {
    minDelay: DEFAULT_MIN_DELAY,
    maxDelay: DEFAULT_MAX_DELAY,
    requiredDelay: null as number | null,
    completedDelay: 0,
    enabled: true,
    needsToBlink: false,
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
export default blink;

declare global {
  interface Components {
    blink: Instance<typeof blink>;
  }
}
