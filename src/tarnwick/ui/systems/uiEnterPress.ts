import { defineSystem } from '../../core/declare';
import { KEY_ENTER, KEY_RETURN } from '../../core/helpers/keyCodes';
import { ENTER_PRESSED } from '../uiEvents';
import { DISABLE_ENTER_PRESS, ENABLE_ENTER_PRESS } from '../uiNotifications';

type Listener = (event: KeyboardEvent) => void;

/** Tells every shown widget that answers the Enter key when it was pressed. */
export const create = () =>
  defineSystem({
    id: 'uiEnterPress',
    entities: [{ name: 'entities', components: ['uiComponent', 'uiEnterPress', 'visible'] }],
    state: { enterHasBeenPressed: false, listener: null as Listener | null },
    system({ entities, state }) {
      if (!state.listener) {
        state.listener = ({ charCode, repeat }) => {
          // A key held down is one press: it must not run on into the next button.
          if (!repeat && (charCode === KEY_RETURN || charCode === KEY_ENTER))
            state.enterHasBeenPressed = true;
        };
        document.onkeypress = state.listener;
      }
      for (const { uiComponent, uiEnterPress, visible } of entities) {
        const isShown = visible.state.visible && !uiComponent.state.needsToBecomeInvisible;
        if (state.enterHasBeenPressed && isShown && uiEnterPress.state.enabled)
          uiComponent.addEvent(ENTER_PRESSED);
        for (const { name } of uiComponent.state.notifications) {
          if (name === ENABLE_ENTER_PRESS) uiEnterPress.state.enabled = true;
          if (name === DISABLE_ENTER_PRESS) uiEnterPress.state.enabled = false;
        }
      }
      state.enterHasBeenPressed = false;
    },
    destroy({ state }) {
      if (document.onkeypress === state.listener) document.onkeypress = null;
    },
  });
