import { addSparkle } from '../common/sparkle';
import type { Context } from '../core/context';
import { defineSystem } from '../core/declare';
import { GEM_SPARKLE } from './assets';

/** White on the blue facets: on the light ones above, a star of any colour looks like a scratch. */
const LOOK = { assetKey: GEM_SPARKLE, tint: '#ffffff', layer: 2, x: 126, y: [100, 160] } as const;

export const gemSparkle = (context: Context) =>
  defineSystem({
    id: 'gem_sparkle',
    entities: [{ name: 'gems', components: ['gem', 'sparklingGem'] }],
    system({ gems }) {
      for (const { id, sparklingGem } of gems) {
        if (sparklingGem.state.hasSparkle) continue;
        sparklingGem.state.hasSparkle = true;
        addSparkle(context, id, LOOK);
      }
    },
  });
