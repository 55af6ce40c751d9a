import { defineSystem } from '../../core/declare';
import { UPDATE_IMAGE } from '../uiNotifications';

export const create = () =>
  defineSystem({
    id: 'uiImage',
    entities: [{ name: 'entities', components: ['uiComponent', 'texture'] }],
    system({ entities }) {
      for (const { uiComponent, texture } of entities)
        for (const { name, value } of uiComponent.state.notifications)
          if (name === UPDATE_IMAGE) texture.updateTexture(value);
    },
  });
