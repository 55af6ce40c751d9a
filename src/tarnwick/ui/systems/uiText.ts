import { defineSystem } from '../../core/declare';
import { UPDATE_TEXT } from '../uiNotifications';

export const create = () =>
  defineSystem({
    id: 'uiText',
    entities: [{ name: 'entities', components: ['uiComponent', 'text'] }],
    system({ entities }) {
      for (const { uiComponent, text } of entities)
        for (const { name, value } of uiComponent.state.notifications)
          if (name === UPDATE_TEXT) text.updateText(String(value));
    },
  });
