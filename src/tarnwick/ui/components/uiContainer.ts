import { defineComponent, type Instance } from '../../core/declare';

/** Marks the entity that the parts of a widget hang on. */
const uiContainer = defineComponent({ type: 'uiContainer', state: {} });
export default uiContainer;

declare global {
  interface Components {
    uiContainer: Instance<typeof uiContainer>;
  }
}
