import { defineComponent, type Instance } from '../../../core/declare';

/** The card that it holds; games write on it. */
const vaverizaCard = defineComponent({
  type: 'vaverizaCard',
  state: {},
});
export default vaverizaCard;

declare global {
  interface Components {
    vaverizaCard: Instance<typeof vaverizaCard>;
  }
}
