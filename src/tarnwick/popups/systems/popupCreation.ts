import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { buildPopup, fadeCover } from '../buildPopup';

export const create = ({ engine }: Context) => {
  function removeCover({ darkCoverID, fadeDarkCoverOut }: Components['popup']['state']) {
    if (!darkCoverID || !engine.entityApi.hasEntity(darkCoverID)) return;
    if (!fadeDarkCoverOut) return engine.entityApi.destroy(darkCoverID);
    fadeCover(engine, darkCoverID, 0);
    engine.entityApi.addComponent(darkCoverID, 'killOnTweenComplete');
  }

  /** Left to follow by themselves, the parts would be seen for a frame without the panel. */
  function destroyWithParts(id: string, parts: readonly EntityView<'child'>[]) {
    for (const part of parts) if (part.child.state.parent === id) destroyWithParts(part.id, parts);
    engine.entityApi.destroy(id);
  }

  return defineSystem({
    id: 'popup_creation',
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'popupManager', component: 'popupManager' },
    ],
    entities: [
      { name: 'popups', components: ['popup', 'position', 'layer', 'tween'] },
      { name: 'parts', components: ['child'] },
    ],
    system({ popups, parts, camera, popupManager, isPaused }, dt) {
      if (isPaused) return;
      for (const { id, popup } of popups) {
        if (!popup.state.needsToBeDeleted) continue;
        removeCover(popup.state);
        destroyWithParts(id, parts);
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
