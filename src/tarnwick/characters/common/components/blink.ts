import { defineComponent, type Instance } from '../../../core/declare';
import { pauseHelpers, pauseState } from '../randomPause';

export const BLINK_PAUSES = { min: 2, max: 4 };

const blink = defineComponent({
  type: 'blink',
  state: { ...pauseState(BLINK_PAUSES), needsToBlink: false },
  helpers: pauseHelpers,
});
export default blink;

declare global {
  interface Components {
    blink: Instance<typeof blink>;
  }
}
