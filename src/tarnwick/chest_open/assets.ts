import { chest_open } from '#art';
import type { ChestType } from '../chests';
import { image } from '../core/assets/assetDescriptors';
import { CORE_ASSETS } from '../core/assets/coreAssets';
import { UI_ASSETS } from '../ui';

/** The banner on which the words stand, in the colour of the chest. */
export const CHEST_TEXTURE = {
  COMMON: 'commonBox',
  RARE: 'rareBox',
  MYTHIC: 'mythicBox',
  GEM: 'gemBox',
} as const satisfies Record<ChestType, keyof typeof chest_open.images>;

export const assetsOf = (chest: ChestType) => {
  const box = CHEST_TEXTURE[chest];
  return [...CORE_ASSETS, ...UI_ASSETS, image(box, chest_open.images[box])];
};
