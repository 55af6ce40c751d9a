import { defineComponent, type Instance } from '../../../../core/declare';

/** Keeps a distance from an edge of the stage; null or 0 leaves that side free. */
const dock = defineComponent({
  type: 'dock',
  state: {
    fromLeft: null as number | null,
    fromRight: null as number | null,
    fromTop: null as number | null,
    fromBottom: null as number | null,
  },
});
export default dock;

declare global {
  interface Components {
    dock: Instance<typeof dock>;
  }
}
