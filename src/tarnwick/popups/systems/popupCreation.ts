import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { buildPopup } from '../buildPopup';
import { removeDialog } from '../darkCover';

export function create(context: Context) {
  const { engine } = context;
  return defineSystem({
    id: 'popup_creation',
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'popupManager', component: 'popupManager' },
    ],
    entities: [
      { name: 'popups', components: ['popup', 'position', 'scale', 'layer', 'tween'] },
      { name: 'parts', components: ['child'] },
    ],
    system({ popups, parts, camera, popupManager, isPaused }, dt) {
      // The pause menu opens a little before everything stands still.
      if (isPaused || popupManager.state.pauseMenuIsOpen) return;
      for (const { id, popup } of popups) {
        if (!popup.state.needsToBeDeleted) continue;
        removeDialog(engine, id, popup.state, parts);
        popupManager.state.popupIsShowing = false;
      }
      for (const entity of popups) {
        const { state } = entity.popup;
        if (state.initialised || state.needsToBeDeleted) continue;
        buildPopup(context, camera, entity);
        state.elapsedDuration = dt;
        state.initialised = true;
        popupManager.state.popupIsShowing = true;
      }
    },
  });
}
