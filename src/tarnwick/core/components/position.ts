import { defineComponent, type Instance } from '../declare';

/** In stage units from the top left. */
const position = defineComponent({
  type: 'position',
  state: { x: 0, y: 0, updated: true },
  helpers: {
    /** A coordinate that is left out stays as it is. */
    move(state, to: { x?: number | null; y?: number | null }) {
      state.x = to.x ?? state.x;
      state.y = to.y ?? state.y;
      state.updated = true;
    },
  },
});
export default position;

declare global {
  interface Components {
    position: Instance<typeof position>;
  }
}
