import type { TileRarity } from '../tiles';

export type TileItem = { __typename: 'StudentTile'; name: string; rarity: TileRarity };
export type GemItem = { __typename: 'ChestGem'; quantity?: number | null };
/** What a chest holds, as the service lists it; kinds that are not known here are left in the chest. */
export type ChestItem = TileItem | GemItem | { __typename: string };

export const getTiles = (items: readonly ChestItem[]) =>
  items.filter((item): item is TileItem => item.__typename === 'StudentTile');

export const getNumOfGems = (items: readonly ChestItem[]) =>
  items
    .filter((item): item is GemItem => item.__typename === 'ChestGem')
    .reduce((sum, { quantity }) => sum + (quantity ?? 0), 0);
