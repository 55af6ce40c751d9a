import { defineComponent, type Instance } from '../../core/declare';

/** Where the feedback banner stands before and after it slides in. */
const uiFeedback = defineComponent({ type: 'uiFeedback', state: { hiddenY: 0, revealedY: 0 } });
export default uiFeedback;

declare global {
  interface Components {
    uiFeedback: Instance<typeof uiFeedback>;
  }
}
