import { defineComponent, type Instance } from '../../../core/declare';

/** A piece of what stands behind a question. At the next one it slides out by its width, as the coming piece slides in. */
const scenery = defineComponent({ type: 'scenery', state: { width: 0, isComing: false } });
export default scenery;

declare global {
  interface Components {
    scenery: Instance<typeof scenery>;
  }
}
