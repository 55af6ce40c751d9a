import { defineComponent, type Instance } from '../../../core/declare';

/** The word on a card. */
const smcText = defineComponent({
  type: 'smcText',
  state: { word: '' },
  init(state, word: string) {
    state.word = word;
  },
});
export default smcText;

declare global {
  interface Components {
    smcText: Instance<typeof smcText>;
  }
}
