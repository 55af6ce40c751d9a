import { defineComponent, type Instance } from '../core/declare';
import * as types from './tileTypes';

const DEFAULT_LETTER = 'a';

const modify = (modifier: types.TileModifier) => (state: { modifier: string; isDressed: boolean }) => {
  if (state.modifier === modifier) return;
  state.modifier = modifier;
  state.isDressed = false;
};

type Tile = { rarity: types.TileRarity; letter: string; width?: number | undefined };
/** A letter, or a few that stand for one sound, on a backing that shows its worth. */
const tile = defineComponent({
  type: 'tile',
  state: {
    rarity: types.COMMON_TILE as types.TileRarity,
    letter: DEFAULT_LETTER,
    modifier: types.MODIFIER_NONE as types.TileModifier,
    width: types.TILE_ARTWORK_ORIG_W,
    /** The sprites show the state as it is. */
    isDressed: false,
    /** Set by the view; 0 or null writes nothing on the tile. */
    pointsForTile: null as number | null,
  },
  init(state, { rarity, letter, width }: Tile) {
    Object.assign(state, { rarity, letter, width: width || types.TILE_ARTWORK_ORIG_W });
  },
  helpers: {
    setToBakedModifier: modify(types.MODIFIER_BAKED),
    setToInvalidModifier: modify(types.MODIFIER_INVALID),
    removeModifiers: modify(types.MODIFIER_NONE),
    isBaked: (state) => state.modifier === types.MODIFIER_BAKED,
  },
});

/** Added to a tile, it makes it sparkle. */
const sparklingTile = defineComponent({ type: 'sparklingTile', state: { hasSparkle: false } });

/** As the pages list them: `name` holds the letters. */
export type TileRecord = { name: string; rarity: types.TileRarity };
type Group = {
  letter: string;
  tiles: readonly TileRecord[];
  allowedRarities?: readonly types.TileRarity[] | undefined;
};

function updateTiles(state: Pick<Group, 'letter' | 'tiles'>, tiles: readonly TileRecord[]) {
  const stray = tiles.find(({ name }) => name !== state.letter);
  if (stray)
    throw new Error(
      `Tried to add mismatched tile letter to tileGroup (tile: ${stray.name} to tileGroup: ${state.letter})`,
    );
  state.tiles = tiles;
}

/** All of a student's tiles with the same letters, in one stack. */
const tileGroup = defineComponent({
  type: 'tileGroup',
  state: {
    letter: '',
    tiles: [] as readonly TileRecord[],
    /** Those that the stack shows. */
    shownTiles: null as readonly TileRecord[] | null,
    allowedRarities: types.ALL_TILE_RARITIES as readonly types.TileRarity[],
    /** The view shows one tile for each rarity of the stack. */
    isExpanded: false,
  },
  init(state, { letter, tiles, allowedRarities }: Group) {
    state.letter = letter;
    if (allowedRarities) state.allowedRarities = allowedRarities;
    updateTiles(state, tiles);
  },
  helpers: {
    updateTiles,
    isEmpty: ({ tiles }) => tiles.length === 0,
    countOf: ({ tiles }, rarity: types.TileRarity) => tiles.filter((each) => each.rarity === rarity).length,
    /** Something worth more than a common tile lies in it. */
    hasGem: ({ tiles }) => tiles.some(({ rarity }) => rarity !== types.COMMON_TILE),
  },
});

type Expanded = { letter: string; rarity: types.TileRarity; rarityCount: number };
/** One rarity of an opened stack. How it looks, and that tiles can be drawn from it, is the view's affair. */
const expandedTile = defineComponent({
  type: 'expandedTile',
  state: {
    letter: '',
    rarity: types.COMMON_TILE as types.TileRarity,
    rarityCount: 0,
    unlimitedSpawnedTilesAllowed: true,
  },
  init(state, { letter, rarity, rarityCount }: Expanded) {
    Object.assign(state, { letter, rarity, rarityCount });
  },
});

export const components = [tile, sparklingTile, tileGroup, expandedTile];

declare global {
  interface Components {
    tile: Instance<typeof tile>;
    sparklingTile: Instance<typeof sparklingTile>;
    tileGroup: Instance<typeof tileGroup>;
    expandedTile: Instance<typeof expandedTile>;
  }
}
