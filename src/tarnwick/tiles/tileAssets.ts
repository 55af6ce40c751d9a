import { letter_tiles } from '#art';
import type { TextureOf } from '../core/assets/art';
import { spine, spriteSheet } from '../core/assets/assetDescriptors';
import * as types from './tileTypes';

type Texture = TextureOf<typeof letter_tiles>;
export const TILE_GROUP_BACKING = 'tileGroupBacking.png' satisfies Texture;
export const TILE_GROUP_BACKING_EMPTY = 'tileGroupBackingEmpty.png' satisfies Texture;
export const TILE_GROUP_GEM = 'tileGroupGem.png' satisfies Texture;
/** For the count on an expanded tile. */
export const TILE_EXPANDED_COUNT_BACKING = 'tileExpandedCountBacking.png' satisfies Texture;

export const TILE_SPARKLE = 'tileSparkle' satisfies keyof typeof letter_tiles.skeletons;
const { json, pages, atlas } = letter_tiles.skeletons[TILE_SPARKLE];

const sheet = (key: keyof typeof letter_tiles.sheets) => {
  const { json, image } = letter_tiles.sheets[key];
  return spriteSheet(json, image);
};

const ART = {
  [types.COMMON_TILE]: { name: 'common', sparkle: '#c2c7cd' },
  [types.RARE_TILE]: { name: 'rare', sparkle: '#dfc850' },
  [types.MYTHIC_TILE]: { name: 'mythic', sparkle: '#9065d1' },
} as const;
const SUFFIXES = {
  [types.MODIFIER_NONE]: '',
  [types.MODIFIER_BAKED]: '_baked',
  [types.MODIFIER_INVALID]: '_invalid',
};

function artOf(rarity: string) {
  if (!Object.hasOwn(ART, rarity)) throw new Error(`Tile rarity not found ${rarity}`);
  return ART[rarity as types.TileRarity];
}
export const sparkleColourOf = (rarity: types.TileRarity) => artOf(rarity).sparkle;

/** Only the sheets that the view asks for, and what all tiles share. */
export function assetsFor(requests: readonly types.TileTypeRequest[]) {
  if (requests.length === 0) throw new Error('Tile module needs to load at least one tile type');
  const sheets = requests.flatMap(({ type, needsRegular, needsBaked, needsInvalid }) => {
    if (!Object.hasOwn(ART, type)) throw new Error(`Tried to load assets for unexpected Tile Type:${type}`);
    const { name } = ART[type];
    return [
      ...(needsRegular ? ([`${name}_tiles_regular`] as const) : []),
      ...(needsBaked ? ([`${name}_tiles_baked`] as const) : []),
      ...(needsInvalid ? ([`${name}_tiles_invalid`] as const) : []),
    ];
  });
  return [sheet('tileGroups'), spine(TILE_SPARKLE, json, pages, atlas), ...[...new Set(sheets)].map(sheet)];
}

/** A rare "ch" that is baked has "tile_rare_baked_backing.png" and "tile_rare_baked_c_h.png". */
export function texturesOf({ rarity, modifier, letter }: Components['tile']['state']) {
  if (!Object.hasOwn(SUFFIXES, modifier)) throw new Error(`Tile modifier not found ${modifier}`);
  const stem = `tile_${artOf(rarity).name}${SUFFIXES[modifier]}`;
  return { backing: `${stem}_backing.png`, letter: `${[stem, ...letter.toLowerCase()].join('_')}.png` };
}
