import { defineComponent, type Instance } from '../../../core/declare';

/** On the right card while it turns bright. */
const smcExpectedAnswer = defineComponent({
  type: 'smcExpectedAnswer',
  state: {},
});
export default smcExpectedAnswer;

declare global {
  interface Components {
    smcExpectedAnswer: Instance<typeof smcExpectedAnswer>;
  }
}
