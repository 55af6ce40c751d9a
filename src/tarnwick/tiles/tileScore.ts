import { createPartsOf } from '../common/parts';
import type { Context } from '../core/context';
import { defineSystem } from '../core/declare';
import { getTileBackingID } from './tileSkinner';

/** In the corner that the tile's frame leaves for it. */
const PLACE = { x: 192, y: 8, layer: 2 };
const TILE_SCORE_STYLE = {
  alignH: 'center',
  fontSize: 50,
  fontWeight: '900',
  textColour: '#FFFFFF',
  maxWidth: 60,
  strokeThickness: 7,
} as const;

export const getTileScoreTextID = (id: string) => `${getTileBackingID(id)}_tileScoreText`;

/** Writes on a tile what it is worth, once its view has worked that out. */
export const tileScore = (context: Context) =>
  defineSystem({
    id: 'fp_tile_score_display',
    entities: [{ name: 'tiles', components: ['tile'] }],
    system({ tiles }) {
      const { entityApi } = context.engine;
      for (const { id, tile } of tiles) {
        if (!tile.state.pointsForTile) continue;
        const textID = getTileScoreTextID(id);
        const points = String(tile.state.pointsForTile);
        if (!entityApi.hasEntity(textID)) {
          const parts = createPartsOf(context, getTileBackingID(id));
          parts.text('tileScoreText', { ...PLACE, text: points, style: TILE_SCORE_STYLE });
          entityApi.getComponent(textID, 'text').state.needsToInheritAncestorScaleForTextAlignment = true;
        }
        const text = entityApi.getComponent(textID, 'text');
        if (text.state.text !== points) text.updateText(points);
      }
    },
  });
