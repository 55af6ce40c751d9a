import { createBackButton } from '../../../common/backButton';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createGamesFactory, PAUSE_BTN } from '../../../hud';
import { createKeyChoice, entityQueries } from '../../../ui';
import { SLEEP } from '../../common';
import { BACK_BTN_LAYER } from '../constants';

/** The sound button beside the page's own menu, and the way back to the missions. */
export const uiLayout = (context: Context) =>
  defineSystem({
    id: 'jas_ui_layout',
    singleton: [{ name: 'game', component: 'jasGameState' }],
    entities: [{ name: 'backButtons', components: ['jasBackBtn', 'uiBackBtn', 'click'] }],
    system({ game, backButtons }) {
      if (game.state.uiLayoutState === 'init') {
        createGamesFactory(context).createToolbar({
          btnsToNotCreate: [PAUSE_BTN],
          needsToNudgeForHamburger: true,
        });
        createBackButton(context, {
          id: 'backBtn',
          components: ['jasBackBtn', createKeyChoice('Back')],
          layer: BACK_BTN_LAYER,
        });
        game.state.uiLayoutState = 'checkForClick';
      } else if (game.state.uiLayoutState === 'checkForClick' && backButtons.some(entityQueries.wasClicked)) {
        game.state.uiLayoutState = SLEEP;
        game.setGlobalState('goToMissionSelect');
      }
    },
  });
