export { Tile, type TileRecord } from './Tile';
export { TileDefinitions } from './TileDefinitions';
export { TileGroup } from './TileGroup';
export { type TileGroupRecord, tile, tileGroups } from './tileGroups';
