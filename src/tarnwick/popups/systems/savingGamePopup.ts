import { defineSystem } from '../../core/declare';

export const create = () =>
  defineSystem({
    id: 'saving_game_popup',
    singleton: [{ name: 'dispatch', component: 'dispatch' }],
    entities: [{ name: 'popups', components: ['savingGamePopup', 'popup'] }],
    system({ popups, dispatch }) {
      for (const { savingGamePopup, popup } of popups) {
        const { state } = savingGamePopup;
        if (state.hasToldHostToKillTarnwick || !popup.hasBeenOnScreenForMinDuration()) continue;
        state.hasToldHostToKillTarnwick = true;
        if (state.showResultsScreen) dispatch.activityShowResults();
        else dispatch.activitySkipResults();
      }
    },
  });
