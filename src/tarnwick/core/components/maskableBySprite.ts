import { defineComponent, type Instance } from '../declare';

/** Shows the entity only where the sprite of another entity is. */
const maskableBySprite = defineComponent({
  type: 'maskableBySprite',
  state: { maskID: null as string | null },
});
export default maskableBySprite;

declare global {
  interface Components {
    maskableBySprite: Instance<typeof maskableBySprite>;
  }
}
