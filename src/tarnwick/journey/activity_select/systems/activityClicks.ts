import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { entityQueries } from '../../../ui';
import { createRefuser, passTime, refusalMemory, SLEEP } from '../../common';
import { GLOVE_POINTER_LAYER } from '../constants';
import { LOCKED_ACTIVITY_POPUP } from '../popups';

/** Tells the page which activity was chosen; a locked one refuses. */
export const activityClicks = (context: Context) =>
  defineSystem({
    id: 'jas_activity_clicks',
    singleton: [
      { name: 'game', component: 'jasGameState' },
      { name: 'dispatch', component: 'dispatch' },
    ],
    entities: [
      { name: 'tiles', components: ['jasActivity', 'click', 'tween', 'position', 'scale', 'display'] },
      { name: 'gloves', components: ['glovePointer'] },
    ],
    state: refusalMemory(),
    system({ game, dispatch, tiles, gloves, state: memory, isPaused }, dt) {
      if (game.state.activityState !== 'checkForClick' || isPaused) return;
      passTime(memory, dt);
      const entity = entityQueries.getClickedEntity(tiles);
      if (!entity) return;
      const { activityObj, homeX, homeY } = entity.jasActivity.state;
      if (activityObj.locked) {
        const refuse = createRefuser(context, 'jas', GLOVE_POINTER_LAYER);
        const [home, lock] = [{ x: homeX, y: homeY }, `${entity.id}_lock`];
        refuse({ memory, entity, home, tip: LOCKED_ACTIVITY_POPUP, gloves, lock });
        return;
      }
      dispatch.journeyActivitySelected({ activityID: activityObj.id });
      game.state.activityState = SLEEP;
      game.setGlobalState('goToActivity');
    },
  });
