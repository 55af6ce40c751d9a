import { defineComponent, type Instance } from '../../core/declare';
import { DEFAULT_AVATAR_NAME } from './avatarSlots';
import type { OutfitBit, OutfitRequest } from './outfit';

/** A character in the clothes of a student: its own, or a friend under that name. */
export const avatar = defineComponent({
  type: 'avatar',
  state: {
    avatarName: DEFAULT_AVATAR_NAME,
    needsToUpdateAppearance: true,
    spineComponentAdded: false,
    poseUpdateComplete: false,
  },
});

/** Singleton: the outfits by avatar name. */
export const outfitManager = defineComponent({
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

/** Seconds. */
type PoseRequest = { pose: string; delay?: number };
export type PoseUpdate = { avatarName?: string | undefined; pendingPoseObj?: PoseRequest | null | undefined };

/** Singleton: poses that the page asked for and no avatar has taken yet. */
export const poseManager = defineComponent({
  type: 'poseManager',
  state: { poseBits: {} as Record<string, PoseRequest> },
  helpers: {
    updateRaw(state, { avatarName, pendingPoseObj }: PoseUpdate) {
      if (pendingPoseObj?.pose) state.poseBits[avatarName || DEFAULT_AVATAR_NAME] = { ...pendingPoseObj };
    },
    getPoseBitForAvatar: (state, name: string): PoseRequest | undefined =>
      Object.hasOwn(state.poseBits, name) ? state.poseBits[name] : undefined,
    clearPoseBitForAvatar(state, name: string) {
      delete state.poseBits[name];
    },
  },
});

declare global {
  interface Components {
    avatar: Instance<typeof avatar>;
    outfitManager: Instance<typeof outfitManager>;
    poseManager: Instance<typeof poseManager>;
  }
}
