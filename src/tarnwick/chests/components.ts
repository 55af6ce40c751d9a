import { defineComponent, type Instance } from '../core/declare';
import type { ChestType, ChestTypeRequest } from './chestTypes';
import * as chests from './chestTypes';

const play = (anim: string) => (state: { nextAnim: string; updated: boolean }) => {
  state.nextAnim = anim;
  state.updated = true;
};

/** The chest is a skeleton; each request plays its animation once more from the start. */
export const animatedChest = defineComponent({
  type: 'animatedChest',
  state: { updated: true, nextAnim: chests.ANIM_STATIC as string },
  helpers: {
    playStatic: play(chests.ANIM_STATIC),
    playIdle: play(chests.ANIM_IDLE),
    playOpen: play(chests.ANIM_OPEN),
    playOpenEmpty: play(chests.ANIM_OPEN_EMPTY),
  },
});

export const chest = defineComponent({
  type: 'chest',
  state: { type: null as ChestType | null, initialised: false },
  init(state, type: ChestType) {
    state.type = type;
  },
});

/** Singleton: what the view will show. */
export const chestAssetImporter = defineComponent({
  type: 'chestAssetImporter',
  state: { requiredChestTypes: [] as ChestTypeRequest[] },
  init(state, requests: ChestTypeRequest | readonly ChestTypeRequest[]) {
    state.requiredChestTypes = [requests].flat();
  },
});

/** The chest is a picture. */
export const staticChest = defineComponent({
  type: 'staticChest',
  state: {},
});

declare global {
  interface Components {
    animatedChest: Instance<typeof animatedChest>;
    chest: Instance<typeof chest>;
    chestAssetImporter: Instance<typeof chestAssetImporter>;
    staticChest: Instance<typeof staticChest>;
  }
}
