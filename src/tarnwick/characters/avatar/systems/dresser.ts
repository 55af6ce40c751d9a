import { defineSystem } from '../../../core/declare';
import { BODY_PART_SLOTS, CLOTHING_SLOTS_AR, DEFAULT_ITEM_TINT, FACE } from '../avatarSlots';
import { type CompleteOutfit, wornParts } from '../outfit';

function dress(spine: Components['spine'], outfit: CompleteOutfit) {
  for (const slotName of BODY_PART_SLOTS) spine.changeTint({ slotName, tint: outfit.skinColour });
  for (const slotName of [...CLOTHING_SLOTS_AR, FACE]) spine.changeVisible({ slotName, visible: false });
  for (const { slotName, texture, tint } of wornParts(outfit)) {
    spine.changeVisible({ slotName, visible: true });
    spine.changeTexture({ slotName, assetKey: texture });
    spine.changeTint({ slotName, tint: tint || DEFAULT_ITEM_TINT });
  }
}

export const create = () =>
  defineSystem({
    id: 'avatar_dresser',
    singleton: [{ name: 'outfitManager', component: 'outfitManager' }],
    entities: [{ name: 'avatars', components: ['avatar', 'spine', 'visible'] }],
    system({ outfitManager, avatars }) {
      for (const { avatar, spine, visible } of avatars) {
        const { avatarName, needsToUpdateAppearance, spineComponentAdded } = avatar.state;
        const outfit = outfitManager.getOutfitBitForAvatar(avatarName);
        if (!outfit?.hasLoaded || !outfit.completeOutfit || !needsToUpdateAppearance || !spineComponentAdded)
          continue;
        dress(spine, outfit.completeOutfit);
        visible.state.visible = true;
        avatar.state.needsToUpdateAppearance = false;
      }
    },
  });
