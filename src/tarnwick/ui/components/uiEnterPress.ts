import { defineComponent, type Instance } from '../../core/declare';

/** The widget answers the Enter key while it is shown. */
const uiEnterPress = defineComponent({ type: 'uiEnterPress', state: { enabled: true } });
export default uiEnterPress;

declare global {
  interface Components {
    uiEnterPress: Instance<typeof uiEnterPress>;
  }
}
