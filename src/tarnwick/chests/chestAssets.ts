import { chests } from '#art';
import { type AssetDescriptor, image, sfx, spine } from '../core/assets/assetDescriptors';
import { type ChestType, COMMON_CHEST, GEM_CHEST, MYTHIC_CHEST, RARE_CHEST } from './chestTypes';

type Sound = keyof typeof chests.sounds;
const sound = (key: Sound) => sfx(key, chests.sounds[key]);

export const CHEST_OPEN = 'chestOpen' satisfies Sound;
export const CHEST_OPEN_EMPTY = 'chestOpenEmpty' satisfies Sound;
export const TILE_APPEAR = 'tileAppear' satisfies Sound;
export const DEFAULT_SOUND_ASSETS = [sound(CHEST_OPEN), sound(CHEST_OPEN_EMPTY), sound(TILE_APPEAR)];

type ChestArt = {
  texture: string;
  skeleton: string;
  openSound: string;
  soundAssets: AssetDescriptor[];
  spineAssets: AssetDescriptor[];
  staticAssets: AssetDescriptor[];
};

function chestArt(
  texture: keyof typeof chests.images,
  skeleton: keyof typeof chests.skeletons,
  openSound: Sound,
): ChestArt {
  const { json, pages, atlas } = chests.skeletons[skeleton];
  return {
    texture,
    skeleton,
    openSound,
    soundAssets: [sound(openSound)],
    spineAssets: [spine(skeleton, json, pages, atlas)],
    staticAssets: [image(texture, chests.images[texture])],
  };
}

const CHEST_ART: Record<ChestType, ChestArt> = {
  [GEM_CHEST]: chestArt('gemChest.png', 'gemChestSpine', 'chestOpenGem'),
  [COMMON_CHEST]: chestArt('commonChest.png', 'commonChestSpine', 'chestOpenCommon'),
  [RARE_CHEST]: chestArt('rareChest.png', 'rareChestSpine', 'chestOpenRare'),
  [MYTHIC_CHEST]: chestArt('mythicChest.png', 'mythicChestSpine', 'chestOpenMythic'),
};

export function chestArtOf(type: string | null): ChestArt {
  if (type === null || !Object.hasOwn(CHEST_ART, type)) throw new Error(`Unexpected chestType: ${type}`);
  return CHEST_ART[type as ChestType];
}
