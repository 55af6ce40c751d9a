import { defineComponent, type Instance } from '../../../core/declare';

const healthBar = defineComponent({
  type: 'healthBar',
  state: {
    initialised: false,
    updated: false,
    progressBarTag: null as string | null,
    percent: 100,
    coloursAr: ['darkred', 'red', 'yellow', 'green'],
  },
  helpers: {
    setPercent(state, percent: number) {
      state.percent = percent;
      state.updated = true;
    },
    incrementPercent(state, by: number) {
      state.percent += by;
      state.updated = true;
    },
    decrementPercent(state, by: number) {
      state.percent -= by;
      state.updated = true;
    },
  },
});
export default healthBar;

declare global {
  interface Components {
    healthBar: Instance<typeof healthBar>;
  }
}
