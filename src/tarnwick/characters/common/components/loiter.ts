import { defineComponent, type Instance } from '../../../core/declare';
import { pauseHelpers, pauseState } from '../randomPause';

export const LOITER_PAUSES = { min: 60, max: 120 };

/** After a quiet spell the character does something of its own accord. */
const loiter = defineComponent({
  type: 'loiter',
  state: pauseState(LOITER_PAUSES),
  helpers: pauseHelpers,
});
export default loiter;

declare global {
  interface Components {
    loiter: Instance<typeof loiter>;
  }
}
