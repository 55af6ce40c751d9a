import { defineComponent, type Instance } from '../declare';

/** The picture of a sprite, by its key in the assets store. */
const texture = defineComponent({
  type: 'texture',
  state: { texture: '' },
  init(state, key: string) {
    state.texture = key;
  },
  helpers: {
    updateTexture(state, key: string) {
      state.texture = key;
    },
  },
});
export default texture;

declare global {
  interface Components {
    texture: Instance<typeof texture>;
  }
}
