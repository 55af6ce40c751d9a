import { defineComponent, type Instance } from '../../core/declare';

/** Marks the disc behind the arrow of the back button. */
const uiBackBtnIconBacking = defineComponent({ type: 'uiBackBtnIconBacking', state: {} });
export default uiBackBtnIconBacking;

declare global {
  interface Components {
    uiBackBtnIconBacking: Instance<typeof uiBackBtnIconBacking>;
  }
}
