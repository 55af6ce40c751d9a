import { defineComponent, type Instance } from '../../core/declare';

/** The tab in the stage's corner; its parts are made in its first frame. */
const uiBackBtn = defineComponent({ type: 'uiBackBtn', state: { initialised: false } });
export default uiBackBtn;

declare global {
  interface Components {
    uiBackBtn: Instance<typeof uiBackBtn>;
  }
}
