import { createChild, createCoreFactory } from '../core/componentFactories';
import type { Context } from '../core/context';
import { defineSystem } from '../core/declare';
import { chooseRandomElement } from '../core/helpers/arrayUtils';
import { randomDecimalNumber } from '../core/helpers/randomUtils';
import { GEM_SPARKLE } from './assets';

const COLOUR = '#2FA6FF';

/** Each sparkle has a place, size and pace of its own, so that many gems do not pulse in step. */
export const gemSparkle = ({ engine }: Context) =>
  defineSystem({
    id: 'gem_sparkle',
    entities: [{ name: 'gems', components: ['gem', 'sparklingGem', 'layer'] }],
    system({ gems }) {
      for (const { id, sparklingGem, layer } of gems) {
        const { state } = sparklingGem;
        if (state.hasSparkle || !state.isAllowedSparkle) continue;
        state.hasSparkle = true;
        const sparkle = createCoreFactory({ engine }).createSpineAnim({
          id: `${id}Sparkle`,
          assetKey: GEM_SPARKLE,
          x: 126,
          y: randomDecimalNumber(25, 85),
          layer: layer.state.layer + 1,
          scale: randomDecimalNumber(0.2, 0.4),
          tint: COLOUR,
        });
        engine.entityApi.addComponent(sparkle, createChild(id));
        const spine = engine.entityApi.getComponent(sparkle, 'spine');
        spine.setAnimation({ anim: chooseRandomElement(['starburst1', 'starburst2']), loop: true });
        spine.setTimeScale(randomDecimalNumber(0.6, 1));
      }
    },
  });
