import { defineComponent, type Instance } from '../../core/declare';

/** Marks the icon of a widget. */
const uiIcon = defineComponent({ type: 'uiIcon', state: {} });
export default uiIcon;

declare global {
  interface Components {
    uiIcon: Instance<typeof uiIcon>;
  }
}
