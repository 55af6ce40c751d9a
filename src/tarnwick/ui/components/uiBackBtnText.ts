import { defineComponent, type Instance } from '../../core/declare';

/** Marks the word on the back button. */
const uiBackBtnText = defineComponent({ type: 'uiBackBtnText', state: {} });
export default uiBackBtnText;

declare global {
  interface Components {
    uiBackBtnText: Instance<typeof uiBackBtnText>;
  }
}
