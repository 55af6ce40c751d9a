import { defineComponent, type Instance } from '../../core/declare';

const uiButton = defineComponent({
  type: 'uiButton',
  state: {
    /** Off, the button turns grey and loses the hand cursor; its clicks are still told. */
    enabled: true,
    /** A busy button keeps its colours and counts no clicks. */
    isBusy: false,
    /** True in the one frame in which a click is handed over. */
    wasClicked: false,
  },
  helpers: {
    enable(state) {
      state.enabled = true;
    },
    disable(state) {
      state.enabled = false;
    },
    setToBusy(state) {
      state.isBusy = true;
    },
    setToNotBusy(state) {
      state.isBusy = false;
    },
  },
});
export default uiButton;

declare global {
  interface Components {
    uiButton: Instance<typeof uiButton>;
  }
}
