import { definePackage, type Package } from '../core/definePackage';
import { createChestAssetImporter } from './chestFactory';
import type { ChestTypeRequest } from './chestTypes';
import { animatedChest, chest, chestAssetImporter, staticChest } from './components';
import { create as chestFinal } from './systems/chestFinal';
import { create as chestPreload } from './systems/chestPreload';
import { create as chestSoundEffects } from './systems/chestSoundEffects';
import { create as chestSpine } from './systems/chestSpine';
import { create as chestSprite } from './systems/chestSprite';

export { createChestFactory } from './chestFactory';
export * from './chestTypes';

/** Loads only the chests that the view asks for, in the forms that it needs. */
export function chestPackage(requests: ChestTypeRequest | readonly ChestTypeRequest[]): Package {
  if ([requests].flat().length === 0) throw new Error('Chest module needs to load at least one chest type');
  return definePackage({
    systems: [chestPreload, chestSpine, chestSprite, chestSoundEffects, chestFinal],
    components: [animatedChest, chest, staticChest, chestAssetImporter],
    singletons: [createChestAssetImporter(requests)],
  });
}
