import { createChild, createCoreFactory } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { getPopupEntity } from '../../../popups';
import { NAV_CONTAINER } from '../../common';
import { MISSION_Y } from '../cards/cardShapes';
import { NAV_CONTAINER_LAYER } from '../constants';
import { LOADING_INCOMPLETE_MISSIONS_POPUP } from '../popups';
import { NO_INCOMPLETE_MISSION_BLOCK } from './noIncompleteMissionsSkinner';

/** Ends the wait for missions: when some are there, or when none have come in all that time. */
export const loadingIncompleteMissionsPopup = ({ engine }: Context) =>
  defineSystem({
    id: 'jms_loading_incomplete_missions_popup',
    singleton: [
      { name: 'data', component: 'jmsData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'popups', components: ['popup'] },
      { name: 'students', components: ['jmsMainAvatar', 'character'] },
    ],
    system({ data, camera, popups, students }) {
      const popup = getPopupEntity(popups, LOADING_INCOMPLETE_MISSIONS_POPUP)?.popup;
      if (!popup) return;
      if (popup.hasBeenOnScreenForMinDuration() && data.hasIncompleteMissions()) popup.markForDeletion();
      if (!popup.hasBeenOnScreenForMaxDuration()) return;
      popup.markForDeletion();
      if (data.hasIncompleteMissions()) return;
      const notice = createCoreFactory({ engine }).createContainer({
        x: (camera.state.virtualWidth - NO_INCOMPLETE_MISSION_BLOCK.width) / 2,
        y: camera.translateY(MISSION_Y),
        layer: NAV_CONTAINER_LAYER,
      });
      engine.entityApi.addComponent(notice, [createChild(NAV_CONTAINER), 'jmsNoIncompleteMissionBlock']);
      if (data.hasCompleteMissions()) for (const { character } of students) character.playCelebration();
    },
  });
