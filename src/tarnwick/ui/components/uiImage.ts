import { defineComponent, type Instance } from '../../core/declare';

/** Marks a picture that notifications can change. */
const uiImage = defineComponent({ type: 'uiImage', state: {} });
export default uiImage;

declare global {
  interface Components {
    uiImage: Instance<typeof uiImage>;
  }
}
