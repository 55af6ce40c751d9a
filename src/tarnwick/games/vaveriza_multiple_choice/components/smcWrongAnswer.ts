import { defineComponent, type Instance } from '../../../core/declare';

/** On a wrongly clicked Vaveriza while it is sad. */
const smcWrongAnswer = defineComponent({
  type: 'smcWrongAnswer',
  state: {},
});
export default smcWrongAnswer;

declare global {
  interface Components {
    smcWrongAnswer: Instance<typeof smcWrongAnswer>;
  }
}
