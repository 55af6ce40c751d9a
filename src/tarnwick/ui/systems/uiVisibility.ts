import { defineSystem } from '../../core/declare';

/** Shows and hides what was asked for; of both in one frame the hiding wins. */
export const create = () =>
  defineSystem({
    id: 'uiVisibility',
    entities: [{ name: 'entities', components: ['uiComponent', 'visible'] }],
    system({ entities }) {
      for (const { uiComponent, visible } of entities) {
        const { state } = uiComponent;
        if (state.needsToBecomeVisible) visible.state.visible = true;
        if (state.needsToBecomeInvisible) visible.state.visible = false;
        state.needsToBecomeVisible = false;
        state.needsToBecomeInvisible = false;
      }
    },
  });
