import { defineComponent, type Instance } from '../../core/declare';
import * as chests from '../chestTypes';

const play = (anim: string) => (state: { nextAnim: string; updated: boolean }) => {
  state.nextAnim = anim;
  state.updated = true;
};

/** The chest is a skeleton; each request plays its animation once more from the start. */
const animatedChest = defineComponent({
  type: 'animatedChest',
  state: { updated: true, nextAnim: chests.ANIM_STATIC as string },
  helpers: {
    playStatic: play(chests.ANIM_STATIC),
    playIdle: play(chests.ANIM_IDLE),
    playOpen: play(chests.ANIM_OPEN),
    playOpenEmpty: play(chests.ANIM_OPEN_EMPTY),
  },
});
export default animatedChest;

declare global {
  interface Components {
    animatedChest: Instance<typeof animatedChest>;
  }
}
