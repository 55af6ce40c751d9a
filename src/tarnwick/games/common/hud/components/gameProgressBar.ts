import { defineComponent, type Instance } from '../../../../core/declare';

const gameProgressBar = defineComponent({
  type: 'gameProgressBar',
  state: { initialised: false },
});
export default gameProgressBar;

declare global {
  interface Components {
    gameProgressBar: Instance<typeof gameProgressBar>;
  }
}
