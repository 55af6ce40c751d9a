import { createTexture } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { chestArtOf } from '../chestAssets';

export const create = ({ engine }: Context) =>
  defineSystem({
    id: 'chestSprite',
    entities: [{ name: 'chests', components: ['chest', 'staticChest'] }],
    system({ chests }) {
      for (const { id, chest } of chests) {
        if (chest.state.initialised) continue;
        chest.state.initialised = true;
        engine.entityApi.addComponent(id, createTexture(chestArtOf(chest.state.type).texture));
      }
    },
  });
