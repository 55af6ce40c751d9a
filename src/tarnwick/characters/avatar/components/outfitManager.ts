import { defineComponent, type Instance } from '../../../core/declare';
import { DEFAULT_AVATAR_NAME } from '../avatarSlots';
import type { OutfitBit, OutfitRequest } from '../outfit';

/** Singleton: the outfits by avatar name. */
const outfitManager = defineComponent({
  type: 'outfitManager',
  state: { outfitBits: {} as Record<string, OutfitBit> },
  helpers: {
    /** Takes an outfit whose clothes or skin are other objects than before; equal content counts as new. */
    updateRaw(state, { avatarName, items, skin, needsToLoadInBackground = true }: OutfitRequest) {
      if (!items || !skin) return;
      const name = avatarName || DEFAULT_AVATAR_NAME;
      const known = Object.hasOwn(state.outfitBits, name) ? state.outfitBits[name] : undefined;
      if (known?.items === items && known.skin === skin) return;
      state.outfitBits[name] = {
        items,
        skin,
        completeOutfit: null,
        imagesToLoad: null,
        needsToBeParsed: true,
        needsToBeLoaded: false,
        needsToLoadInBackground,
        isWaitingForAssets: false,
        hasLoaded: false,
      };
    },
    getOutfitBitForAvatar: (state, name: string): OutfitBit | undefined =>
      Object.hasOwn(state.outfitBits, name) ? state.outfitBits[name] : undefined,
  },
});
export default outfitManager;

declare global {
  interface Components {
    outfitManager: Instance<typeof outfitManager>;
  }
}
