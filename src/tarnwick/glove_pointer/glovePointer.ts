import { defineComponent, type Instance } from '../core/declare';
import type { GloveType } from './glovePointerTypes';

/** A gloved hand that shows where to tap. */
const glovePointer = defineComponent({
  type: 'glovePointer',
  state: { initialised: false, type: null as GloveType | null },
  init(state, { type }: { type: GloveType }) {
    state.type = type;
  },
});
export default glovePointer;

declare global {
  interface Components {
    glovePointer: Instance<typeof glovePointer>;
  }
}
