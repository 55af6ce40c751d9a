export const COMMON_TILE = 'COMMON';
export const RARE_TILE = 'RARE';
export const MYTHIC_TILE = 'MYTHIC';
/** In rising worth. */
export const ALL_TILE_RARITIES = [COMMON_TILE, RARE_TILE, MYTHIC_TILE] as const;
export type TileRarity = (typeof ALL_TILE_RARITIES)[number];

export const MODIFIER_NONE = 'NONE';
/** Part of a board for good. */
export const MODIFIER_BAKED = 'BAKED';
/** Part of a word that is none. */
export const MODIFIER_INVALID = 'INVALID';
export type TileModifier = typeof MODIFIER_NONE | typeof MODIFIER_BAKED | typeof MODIFIER_INVALID;

/** A tile is as high as it is wide. */
export const TILE_ARTWORK_ORIG_W = 256;

/** The art that a view needs for one rarity. */
export type TileTypeRequest = {
  type: TileRarity;
  needsRegular?: boolean;
  needsBaked?: boolean;
  needsInvalid?: boolean;
};
