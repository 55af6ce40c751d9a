import { defineComponent, type Instance } from '../../../core/declare';

/** The button back to page 0, with its heights on the stage and below it. */
const jmsHomeBtn = defineComponent({
  type: 'jmsHomeBtn',
  state: { homeX: 0, onStageY: 0, offStageY: 0 },
});
export default jmsHomeBtn;

declare global {
  interface Components {
    jmsHomeBtn: Instance<typeof jmsHomeBtn>;
  }
}
