import { defineComponent, type Instance } from '../declare';

const maskableBySprite = defineComponent({
  type: 'maskableBySprite',
  state: {},
});
export default maskableBySprite;

declare global {
  interface Components {
    maskableBySprite: Instance<typeof maskableBySprite>;
  }
}
