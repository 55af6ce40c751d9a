import { defineComponent, type Instance } from '../../core/declare';
import type { ChestType } from '../chestTypes';

const chest = defineComponent({
  type: 'chest',
  state: { type: null as ChestType | null, initialised: false },
  init(state, type: ChestType) {
    state.type = type;
  },
});
export default chest;

declare global {
  interface Components {
    chest: Instance<typeof chest>;
  }
}
