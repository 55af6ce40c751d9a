import { defineComponent, type Instance } from '../../core/declare';

/** On the popup that ends an activity: the host hears once that it may go on. */
const savingGamePopup = defineComponent({
  type: 'savingGamePopup',
  state: { hasToldHostToKillTarnwick: false, showResultsScreen: true },
  init(state, spec: { showResultsScreen?: boolean }) {
    state.showResultsScreen = spec.showResultsScreen ?? true;
  },
});
export default savingGamePopup;

declare global {
  interface Components {
    savingGamePopup: Instance<typeof savingGamePopup>;
  }
}
