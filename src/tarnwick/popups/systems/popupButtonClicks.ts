import { defineSystem } from '../../core/declare';
import { CLICK, ENTER_PRESSED } from '../../ui';

export const create = () =>
  defineSystem({
    id: 'popup_button_clicks',
    singleton: [{ name: 'uiState', component: 'uiState' }],
    entities: [{ name: 'popups', components: ['popup', 'position', 'layer', 'tween'] }],
    system({ popups, uiState, isPaused }) {
      if (isPaused) return;
      for (const { popup } of popups) {
        popup.state.buttonClicks = [];
        if (!popup.takesPresses()) continue;
        for (const { tag } of popup.state.buttons)
          uiState.onEvent(tag, [CLICK, ENTER_PRESSED], () => popup.state.buttonClicks.push(tag));
      }
    },
  });
