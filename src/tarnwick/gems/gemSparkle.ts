import { addSparkle } from '../common/sparkle';
import type { Context } from '../core/context';
import { defineSystem } from '../core/declare';
import { GEM_SPARKLE } from './assets';

const LOOK = { assetKey: GEM_SPARKLE, tint: '#2FA6FF', layer: 2, x: 126, y: [25, 85] } as const;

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
