import { createPartsOf } from '../common/parts';
import { addSparkle } from '../common/sparkle';
import type { Context } from '../core/context';
import { defineSystem } from '../core/declare';
import { sparkleColourOf, TILE_SPARKLE, texturesOf } from './tileAssets';
import { TILE_ARTWORK_ORIG_W } from './tileTypes';

const LETTER_LAYER = 2;
const SPARKLE = { assetKey: TILE_SPARKLE, layer: 3, x: 126, y: [10, 20] } as const;

export const getTileBackingID = (id: string) => `${id}_tileBacking`;
export const getTileLetterID = (id: string) => `${id}_tileLetter`;

/** A tile is a backing and a letter; both change their look with it. */
export const tileSkinner = (context: Context) => {
  const { entityApi } = context.engine;

  function dress(id: string, { state }: Components['tile']) {
    const { backing, letter } = texturesOf(state);
    if (entityApi.hasEntity(getTileBackingID(id))) {
      entityApi.getComponent(getTileBackingID(id), 'texture').updateTexture(backing);
      entityApi.getComponent(getTileLetterID(id), 'texture').updateTexture(letter);
      return;
    }
    const parts = createPartsOf(context, id);
    const scale = state.width / TILE_ARTWORK_ORIG_W;
    parts.sprite('tileBacking', { texture: backing, scale });
    parts.sprite('tileLetter', { texture: letter, scale, layer: LETTER_LAYER });
  }

  return defineSystem({
    id: 'tile_skinner',
    entities: [
      { name: 'tiles', components: ['tile'] },
      { name: 'sparkling', components: ['tile', 'sparklingTile'] },
    ],
    system({ tiles, sparkling }) {
      for (const { id, tile } of tiles) {
        if (tile.state.isDressed) continue;
        tile.state.isDressed = true;
        dress(id, tile);
      }
      for (const { id, tile, sparklingTile } of sparkling) {
        if (sparklingTile.state.hasSparkle) continue;
        sparklingTile.state.hasSparkle = true;
        addSparkle(context, id, { ...SPARKLE, tint: sparkleColourOf(tile.state.rarity) });
      }
    },
  });
};
