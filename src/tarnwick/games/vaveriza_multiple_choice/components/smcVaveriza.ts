import { defineComponent, type Instance } from '../../../core/declare';

/** Can be clicked while enabled; locked once it was clicked or the question was decided. */
const smcVaveriza = defineComponent({
  type: 'smcVaveriza',
  state: { word: '', enabled: false, locked: false },
  init(state, word: string) {
    state.word = word;
  },
});
export default smcVaveriza;

declare global {
  interface Components {
    smcVaveriza: Instance<typeof smcVaveriza>;
  }
}
