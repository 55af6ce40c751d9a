import { defineComponent, type Instance } from '../declare';

const scale = defineComponent({
  type: 'scale',
  state: { x: 1, y: 1 },
  helpers: {
    setScale(state, scale: number) {
      state.x = scale;
      state.y = scale;
    },
  },
});
export default scale;

declare global {
  interface Components {
    scale: Instance<typeof scale>;
  }
}
