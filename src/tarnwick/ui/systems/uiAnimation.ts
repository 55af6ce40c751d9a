import { defineSystem } from '../../core/declare';
import { PLAY_ANIMATION } from '../uiNotifications';

export const create = () =>
  defineSystem({
    id: 'uiAnimation',
    entities: [{ name: 'entities', components: ['uiComponent', 'animation'] }],
    system({ entities }) {
      for (const { uiComponent, animation } of entities)
        for (const { name, value } of uiComponent.state.notifications)
          if (name === PLAY_ANIMATION) animation.play(value);
    },
  });
