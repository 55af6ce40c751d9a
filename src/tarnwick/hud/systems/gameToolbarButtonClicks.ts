import { DOUBLE_CLICK_SECONDS, pressTime } from '../../common/pressTime';
import { defineSystem } from '../../core/declare';
import { CLICK } from '../../ui';
import { PAUSE_BTN, SFX_OFF_BTN, SFX_ON_BTN } from '../gameToolbarStyles';

export const create = () =>
  defineSystem({
    id: 'game_toolbar_button_clicks',
    entities: [],
    singleton: [
      { name: 'pauseMenuData', component: 'pauseMenuData' },
      { name: 'soundEffect', component: 'soundEffect' },
      { name: 'uiState', component: 'uiState' },
    ],
    state: { deafFor: 0 },
    system({ pauseMenuData, soundEffect, uiState, state }, dt) {
      state.deafFor -= pressTime(dt);
      const mute = (isMuted: boolean) => {
        if (state.deafFor > 0) return; // one button takes the other's place under a double click
        state.deafFor = DOUBLE_CLICK_SECONDS;
        soundEffect.state.areSoundEffectsMuted = isMuted;
        uiState.hide(isMuted ? SFX_ON_BTN : SFX_OFF_BTN);
        uiState.show(isMuted ? SFX_OFF_BTN : SFX_ON_BTN);
      };
      uiState.onEvent(SFX_ON_BTN, CLICK, () => mute(true));
      uiState.onEvent(SFX_OFF_BTN, CLICK, () => mute(false));
      uiState.onEvent(PAUSE_BTN, CLICK, () => {
        pauseMenuData.state.needsToPauseActivity = true;
      });
    },
  });
