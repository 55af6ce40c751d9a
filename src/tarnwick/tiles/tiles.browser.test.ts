import { afterEach, expect, test } from 'vitest';
import type { TestView } from '../testing';
import { startScene } from '../testing/startScene';
import {
  COMMON_TILE,
  createTileFactory,
  getTileScoreTextID,
  RARE_TILE,
  type TileRarity,
  type TileRecord,
  tilePackage,
} from './index';

let view: TestView;
afterEach(() => view?.leave());

async function open() {
  const request = { type: RARE_TILE, needsRegular: true, needsBaked: true } as const;
  view = await startScene({
    moments: {},
    widget: { packages: [tilePackage([request, request])], build: () => {} },
  });
  view.run(0.1);
  return createTileFactory(view);
}

test('a tile shows its letters, what became of it and what it is worth', async () => {
  const { createTile } = await open();
  const id = createTile({ id: 'tile', rarity: RARE_TILE, letter: 'CH', width: 128 });
  const tile = view.component(id, 'tile');
  const shown = () =>
    ['backing', 'letter'].map((part) => {
      const sprite = part === 'backing' ? 'tile_tileBacking' : 'tile_tileLetter';
      return view.component(sprite, 'texture').state.texture;
    });
  view.run(0.1);
  expect(shown()).toEqual(['tile_rare_backing.png', 'tile_rare_c_h.png']);
  expect(view.component('tile_tileBacking', 'scale').state.x).toBe(0.5);

  tile.setToBakedModifier();
  for (const points of [0, 12, 8]) {
    tile.state.pointsForTile = points;
    view.run(0.1);
    expect(view.engine.entityApi.hasEntity(getTileScoreTextID(id))).toBe(points > 0);
  }
  expect(shown()).toEqual(['tile_rare_baked_backing.png', 'tile_rare_baked_c_h.png']);
  expect(view.component(getTileScoreTextID(id), 'text').state.text).toBe('8');

  const before = view.fetched.filter((address) => address.includes('rare_tiles_regular.json'));
  expect(before).toHaveLength(1);
  view.engine.entityApi.destroy(id);
  view.run(0.1);
  expect(view.engine.entityApi.hasEntity(getTileScoreTextID(id))).toBe(false);
});

test('a stack counts its tiles, and a gem tells of better ones', async () => {
  const { createTileGroup } = await open();
  const tiles = (...rarities: TileRarity[]): TileRecord[] =>
    rarities.map((rarity) => ({ name: 'th', rarity }));
  const id = createTileGroup({ id: 'stack', metadata: { letter: 'th', tiles: tiles(COMMON_TILE) } });
  const { updateTiles } = view.component(id, 'tileGroup');
  const has = view.engine.entityApi.hasEntity;
  const look = () => {
    view.run(0.1);
    return {
      backing: view.component(id, 'texture').state.texture,
      count: has('stack_tileCountText') && view.component('stack_tileCountText', 'text').state.text,
      gem: has('stack_tileGem'),
    };
  };
  expect(look()).toEqual({ backing: 'tileGroupBacking.png', count: '1', gem: false });
  updateTiles(tiles(COMMON_TILE, RARE_TILE));
  expect(look()).toEqual({ backing: 'tileGroupBacking.png', count: '2', gem: true });
  updateTiles([]);
  expect(look()).toEqual({ backing: 'tileGroupBackingEmpty.png', count: false, gem: false });
  expect(() => updateTiles([{ name: 'Th', rarity: COMMON_TILE }])).toThrow('(tile: Th to tileGroup: th)');
});

test.each([
  [[], 'Tile module needs to load at least one tile type'],
  [{ type: 'MIXED' as 'RARE' }, 'Tried to load assets for unexpected Tile Type:MIXED'],
])('a view that asks for %j does not start', (requests, complaint) => {
  expect(() => tilePackage(requests)).toThrow(complaint);
});
