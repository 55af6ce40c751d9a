import { defineSystem } from '../../core/declare';
import { CLICK } from '../uiEvents';

export const create = () =>
  defineSystem({
    id: 'uiClick',
    entities: [{ name: 'entities', components: ['uiComponent', 'click'] }],
    system({ entities }) {
      for (const { uiComponent, click } of entities) if (click.state.clicked) uiComponent.addEvent(CLICK);
    },
  });
