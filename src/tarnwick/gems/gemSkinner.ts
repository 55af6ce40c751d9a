import { createChild, createCoreFactory } from '../core/componentFactories';
import type { Context } from '../core/context';
import { defineSystem } from '../core/declare';
import { GEM } from './assets';
import { GEM_ARTWORK_ORIG_W } from './components';

export const gemSkinner = ({ engine }: Context) =>
  defineSystem({
    id: 'gem_skinner',
    entities: [{ name: 'gems', components: ['gem'] }],
    system({ gems }) {
      for (const { id, gem } of gems) {
        if (gem.state.skinCreated) continue;
        gem.state.skinCreated = true;
        const sprite = { id: `${id}_backing`, texture: GEM, scale: gem.state.width / GEM_ARTWORK_ORIG_W };
        engine.entityApi.addComponent(createCoreFactory({ engine }).createSprite(sprite), createChild(id));
      }
    },
  });
