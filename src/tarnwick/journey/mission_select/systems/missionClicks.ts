import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { entityQueries } from '../../../ui';
import { createRefuser, passTime, refusalMemory, SLEEP } from '../../common';
import { GLOVE_POINTER_LAYER } from '../constants';
import { COMPLETED_MISSION_POPUP, LOCKED_MISSION_POPUP } from '../popups';

/** An open card tells the page which mission was chosen; any other refuses. */
export const missionClicks = (context: Context) =>
  defineSystem({
    id: 'jms_mission_clicks',
    singleton: [
      { name: 'game', component: 'jmsGameState' },
      { name: 'dispatch', component: 'dispatch' },
    ],
    entities: [
      { name: 'cards', components: ['jmsMission', 'click', 'tween', 'position', 'scale', 'display'] },
      { name: 'gloves', components: ['glovePointer'] },
    ],
    state: refusalMemory(),
    system({ game, dispatch, cards, gloves, state: memory, isPaused }, dt) {
      if (game.state.missionClickState !== 'checkForClick' || isPaused) return;
      passTime(memory, dt);
      const entity = entityQueries.getClickedEntity(cards);
      if (!entity) return;
      const { jmsMission } = entity;
      const { missionObj, homeX, homeY } = jmsMission.state;
      if (jmsMission.isOpen()) {
        dispatch.journeyMissionSelected({ missionID: missionObj.missionId });
        game.state.missionClickState = SLEEP;
        game.setGlobalState('goToMission');
        return;
      }
      const tip = missionObj.locked ? LOCKED_MISSION_POPUP : COMPLETED_MISSION_POPUP;
      const refuse = createRefuser(context, 'jms', GLOVE_POINTER_LAYER);
      const [home, lock] = [{ x: homeX, y: homeY }, `${entity.id}_lockIcon`];
      refuse({ memory, entity, home, tip, gloves, lock });
    },
  });
