import { defineComponent, type Instance } from '../../../../core/declare';

/** What leaves one side comes back at the other; bounds not given are those of the stage. */
const windowLoop = defineComponent({
  type: 'windowLoop',
  state: {
    enabled: true,
    minX: null as number | null,
    maxX: null as number | null,
    minY: null as number | null,
    maxY: null as number | null,
    /** Carry the overshoot through the wrap. */
    needsExactLoop: false,
  },
});
export default windowLoop;

declare global {
  interface Components {
    windowLoop: Instance<typeof windowLoop>;
  }
}
