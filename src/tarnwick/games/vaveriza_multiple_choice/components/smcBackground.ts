import { defineComponent, type Instance } from '../../../core/declare';

/** A piece of scenery: index 0 is on stage, 1 waits at its right. It slides by its width. */
const smcBackground = defineComponent({
  type: 'smcBackground',
  state: { currentIndex: 0, width: 0 },
  init(state, { index, width }: { index: number; width: number }) {
    state.currentIndex = index;
    state.width = width;
  },
});
export default smcBackground;

declare global {
  interface Components {
    smcBackground: Instance<typeof smcBackground>;
  }
}
