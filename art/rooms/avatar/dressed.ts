import { tinted } from '../../drawing/palette';
import type { Rig, Slot } from '../../rigging/rig';
import { CLOTHES } from './clothes';
import { type Item, SKIN_TINTS } from './costumes';
import { FACES } from './faces';
import { AVATAR } from './figure';

const SLOTS: Record<Item['slot'], readonly string[]> = {
  face: ['faceSlot'],
  head: ['headwearSlot'],
  torso: ['shirtTorsoSlot', 'shirtForearmsSlot'],
  legs: ['pantsSlot'],
  feet: ['shoeLSlot', 'shoeRSlot'],
  back: ['backpackSlot'],
};

/** The avatar in its clothes and skin, as the game dresses it: for portraits and for looking at clothes. */
export function dressed(items: readonly Item[], skin: string = SKIN_TINTS[0]): Rig {
  const worn = new Map<string, () => string>([['faceSlot', FACES.male_face]]);
  for (const { slot, textures, tint } of items)
    for (const [i, texture] of textures.entries()) {
      const draw = (FACES as Record<string, () => string>)[texture ?? ''] ?? CLOTHES[texture ?? ''];
      const place = SLOTS[slot][i];
      if (draw && place) worn.set(place, () => (tint?.[i] ? tinted(draw(), tint[i]) : draw()));
    }
  const dress = (slot: Slot): Slot => {
    const clothes = worn.get(slot.name);
    if (clothes) return { ...slot, pictures: { worn: clothes }, shown: 'worn' };
    const skinned = Object.entries(slot.pictures).map(([name, draw]) => [name, () => tinted(draw(), skin)]);
    return { ...slot, pictures: Object.fromEntries(skinned) };
  };
  return { ...AVATAR, slots: AVATAR.slots.map(dress) };
}
