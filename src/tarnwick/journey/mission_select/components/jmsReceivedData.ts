import { defineComponent, type Instance } from '../../../core/declare';
import type { MissionSelectProps } from '../props';

/** Singleton: the newest props that the page has sent, until the next frame reads them. */
const jmsReceivedData = defineComponent({
  type: 'jmsReceivedData',
  state: { payload: null as MissionSelectProps | null },
});
export default jmsReceivedData;

declare global {
  interface Components {
    jmsReceivedData: Instance<typeof jmsReceivedData>;
  }
}
