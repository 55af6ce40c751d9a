import { createCoreFactory } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { WON_POINT } from '../../common/characterPoses';
import { STAR_ANIMATION, STAR_SKELETON } from '../assets';

export const create = ({ engine }: Context) =>
  defineSystem({
    id: 'zozireziStarParticles',
    entities: [{ name: 'characters', components: ['character', 'zozirezi', 'layer', 'position'] }],
    system({ characters }) {
      for (const { character, layer, position } of characters) {
        if (!character.state.updated || character.state.pose !== WON_POINT) continue;
        const { x, y } = position.state;
        const place = { x, y, layer: layer.state.layer - 1 };
        const burst = createCoreFactory({ engine }).createSpineAnim({ assetKey: STAR_SKELETON, ...place });
        engine.entityApi.getComponent(burst, 'spine').setAnimation({ anim: STAR_ANIMATION });
      }
    },
  });
