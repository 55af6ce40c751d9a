import { defineComponent, type Instance } from '../core/declare';

/** A gem that can be dragged into the chest. */
export const demoGem = defineComponent({ type: 'demoGem', state: {} });

declare global {
  interface Components {
    demoGem: Instance<typeof demoGem>;
  }
}
