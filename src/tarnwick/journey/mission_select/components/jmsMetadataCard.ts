import { defineComponent, type Instance } from '../../../core/declare';

/** What a mission is about, for a pointer that rests on its card. */
const jmsMetadataCard = defineComponent({
  type: 'jmsMetadataCard',
  state: { elapsedHoverTime: 0 }, // seconds
});
export default jmsMetadataCard;

declare global {
  interface Components {
    jmsMetadataCard: Instance<typeof jmsMetadataCard>;
  }
}
