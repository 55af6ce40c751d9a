import { defineComponent, type Instance } from '../../../core/declare';

/** On the rightly clicked Vaveriza while it cheers. */
const smcCorrectAnswer = defineComponent({
  type: 'smcCorrectAnswer',
  state: {},
});
export default smcCorrectAnswer;

declare global {
  interface Components {
    smcCorrectAnswer: Instance<typeof smcCorrectAnswer>;
  }
}
