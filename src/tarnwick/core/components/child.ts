import { defineComponent, type Instance } from '../declare';

/** Placed relative to the parent, and destroyed with it. */
const child = defineComponent({
  type: 'child',
  state: { parent: null as string | null },
});
export default child;

declare global {
  interface Components {
    child: Instance<typeof child>;
  }
}
