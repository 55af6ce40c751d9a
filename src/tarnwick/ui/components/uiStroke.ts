import { defineComponent, type Instance } from '../../core/declare';

/** Marks the outline of a widget. */
const uiStroke = defineComponent({ type: 'uiStroke', state: {} });
export default uiStroke;

declare global {
  interface Components {
    uiStroke: Instance<typeof uiStroke>;
  }
}
