import { defineComponent, type Instance } from '../../../../core/declare';

/** Marks what a shake of the scene moves together. */
const cameraShake = defineComponent({
  type: 'cameraShake',
  state: {},
});
export default cameraShake;

declare global {
  interface Components {
    cameraShake: Instance<typeof cameraShake>;
  }
}
