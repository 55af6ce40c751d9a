import { defineComponent, type Instance } from '../../../../core/declare';

/** Keeps a skeleton busy: one random animation of each group, over and over. */
const spineBitRandomiser = defineComponent({
  type: 'spineBitRandomiser',
  state: { animGroups: [] as string[][], enabled: false },
  helpers: {
    setAnimGroups(state, groups: string[][]) {
      state.animGroups = groups;
    },
    enable(state) {
      state.enabled = true;
    },
    disable(state) {
      state.enabled = false;
    },
    isEnabled: (state) => state.enabled,
  },
});
export default spineBitRandomiser;

declare global {
  interface Components {
    spineBitRandomiser: Instance<typeof spineBitRandomiser>;
  }
}
