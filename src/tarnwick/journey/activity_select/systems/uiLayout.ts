import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createGamesFactory, PAUSE_BTN } from '../../../hud';
import { createKeyChoice, createUIBackBtnFactory, entityQueries } from '../../../ui';
import { CHECK_FOR_CLICK, INIT, SLEEP } from '../../common';
import { GO_TO_MISSION_SELECT } from '../components';
import { BACK_BTN_LAYER } from '../constants';

/** The sound button beside the page's own menu, and the way back to the missions. */
export const uiLayout = ({ engine }: Context) =>
  defineSystem({
    id: 'jas_ui_layout',
    singleton: [{ name: 'game', component: 'jasGameState' }],
    entities: [{ name: 'backButtons', components: ['jasBackBtn', 'uiBackBtn', 'click'] }],
    system({ game, backButtons }) {
      if (game.state.uiLayoutState === INIT) {
        createGamesFactory({ engine }).createToolbar({
          btnsToNotCreate: [PAUSE_BTN],
          needsToNudgeForHamburger: true,
        });
        createUIBackBtnFactory({ engine }).createUIBackBtn({
          id: 'backBtn',
          components: ['jasBackBtn', createKeyChoice('Back')],
          layer: BACK_BTN_LAYER,
        });
        game.state.uiLayoutState = CHECK_FOR_CLICK;
      } else if (game.state.uiLayoutState === CHECK_FOR_CLICK && backButtons.some(entityQueries.wasClicked)) {
        game.state.uiLayoutState = SLEEP;
        game.setGlobalState(GO_TO_MISSION_SELECT);
      }
    },
  });
