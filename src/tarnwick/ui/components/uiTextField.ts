import { defineComponent, type Instance } from '../../core/declare';

/** Marks the text of a widget. */
const uiTextField = defineComponent({ type: 'uiTextField', state: {} });
export default uiTextField;

declare global {
  interface Components {
    uiTextField: Instance<typeof uiTextField>;
  }
}
