import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { buildPopup, fadeCover } from '../buildPopup';

export const create = ({ engine }: Context) => {
  function removeCover({ darkCoverID, fadeDarkCoverOut }: Components['popup']['state']) {
    if (!darkCoverID || !engine.entityApi.hasEntity(darkCoverID)) return;
    if (!fadeDarkCoverOut) return engine.entityApi.destroy(darkCoverID);
    fadeCover(engine, darkCoverID, 0);
    engine.entityApi.addComponent(darkCoverID, 'killOnTweenComplete');
  }

  return defineSystem({
    id: 'popup_creation',
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'popupManager', component: 'popupManager' },
    ],
    entities: [{ name: 'popups', components: ['popup', 'position', 'layer', 'tween'] }],
    system({ popups, camera, popupManager, isPaused }, dt) {
      if (isPaused) return;
      for (const { id, popup } of popups) {
        if (!popup.state.needsToBeDeleted) continue;
        removeCover(popup.state);
        engine.entityApi.destroy(id);
        popupManager.state.popupIsShowing = false;
      }
      for (const entity of popups) {
        const { state } = entity.popup;
        if (state.initialised || state.needsToBeDeleted) continue;
        buildPopup(engine, camera, entity);
        state.elapsedDuration = dt;
        state.initialised = true;
        popupManager.state.popupIsShowing = true;
      }
    },
  });
};
