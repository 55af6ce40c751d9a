import { WHITE_PIXEL } from '../core/assets/coreAssets';
import { createCoreFactory } from '../core/componentFactories';
import { type Moments, type Widget, wait } from '../testing/scene';
import {
  ALL_TILE_RARITIES,
  COMMON_TILE,
  createSparklingTile,
  createTileFactory,
  MYTHIC_TILE,
  RARE_TILE,
  type TileRecord,
  tilePackage,
} from './index';

const LETTERS = ['a', 'th', 'igh'];
const common = (name: string, count: number): TileRecord[] =>
  Array.from({ length: count }, () => ({ name, rarity: COMMON_TILE }));
const STACKS: { letter: string; tiles: TileRecord[] }[] = [
  { letter: 'a', tiles: common('a', 12) },
  { letter: 'th', tiles: [...common('th', 2), { name: 'th', rarity: RARE_TILE }] },
  { letter: 'igh', tiles: [{ name: 'igh', rarity: MYTHIC_TILE }] },
  { letter: 'q', tiles: [] },
];

export const widget: Widget = {
  packages: [
    tilePackage(
      ALL_TILE_RARITIES.map((type) => ({ type, needsRegular: true, needsBaked: true, needsInvalid: true })),
    ),
  ],
  build({ engine }) {
    const { createTile, createTileGroup } = createTileFactory({ engine });
    createCoreFactory({ engine }).createSprite({
      texture: WHITE_PIXEL,
      scale: 1280,
      tint: '#1f5f6c',
      layer: 0,
    });
    ALL_TILE_RARITIES.forEach((rarity, row) => {
      LETTERS.forEach((letter, column) => {
        const id = createTile({ rarity, letter, x: 60 + column * 220, y: 30 + row * 220, scale: 0.75 });
        const tile = engine.entityApi.getComponent(id, 'tile');
        if (column === 0) engine.entityApi.addComponent(id, createSparklingTile());
        if (column === 1) tile.setToBakedModifier();
        if (column === 2) tile.setToInvalidModifier();
        tile.state.pointsForTile = [0, 3, 12][column] ?? 0;
      });
    });
    STACKS.forEach((metadata, i) => {
      createTileGroup({ id: `tileGroup_${metadata.letter}`, metadata, x: 760 + i * 120, y: 60, scale: 1.3 });
    });
  },
};

export const moments: Moments = { 'every kind': [wait(0.5)] };
