import { defineComponent, type Instance } from '../../../core/declare';

/** The notice that no new missions came. */
const jmsNoIncompleteMissionBlock = defineComponent({
  type: 'jmsNoIncompleteMissionBlock',
  state: { initialised: false },
});
export default jmsNoIncompleteMissionBlock;

declare global {
  interface Components {
    jmsNoIncompleteMissionBlock: Instance<typeof jmsNoIncompleteMissionBlock>;
  }
}
