import { createPreload } from '../core/assets/preloadSystem';
import { definePackage } from '../core/definePackage';
import { components } from './components';
import { assetsFor } from './tileAssets';
import { tileGroups } from './tileGroups';
import { tileScore } from './tileScore';
import { tileSkinner } from './tileSkinner';
import type { TileTypeRequest } from './tileTypes';

export type { TileRecord } from './components';
export { TILE_EXPANDED_COUNT_BACKING } from './tileAssets';
export { createSparklingTile, createTileFactory } from './tileFactory';
export { getTileScoreTextID } from './tileScore';
export * from './tileTypes';

/** Loads only the rarities that the view asks for, in the forms that it needs. */
export const tilePackage = (requests: TileTypeRequest | readonly TileTypeRequest[]) =>
  definePackage({
    systems: [
      createPreload('tile_preload', assetsFor([requests].flat())),
      tileSkinner,
      tileScore,
      tileGroups,
    ],
    components,
  });
