import { defineComponent, type Instance } from '../../core/declare';

/** Marks the filled shape behind a widget. */
const uiBacking = defineComponent({ type: 'uiBacking', state: {} });
export default uiBacking;

declare global {
  interface Components {
    uiBacking: Instance<typeof uiBacking>;
  }
}
