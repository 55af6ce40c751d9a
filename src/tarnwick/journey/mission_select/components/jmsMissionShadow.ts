import { defineComponent, type Instance } from '../../../core/declare';

/** The shadow of a card lies on the strip, not on the card, and goes with it. */
const jmsMissionShadow = defineComponent({
  type: 'jmsMissionShadow',
  state: { missionEntityID: '' },
  init(state, missionEntityID: string) {
    state.missionEntityID = missionEntityID;
  },
});
export default jmsMissionShadow;

declare global {
  interface Components {
    jmsMissionShadow: Instance<typeof jmsMissionShadow>;
  }
}
