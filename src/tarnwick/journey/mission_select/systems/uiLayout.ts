import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createGamesFactory, PAUSE_BTN } from '../../../hud';
import { SLEEP } from '../../common';

/** Only the sound button, beside the page's own menu. */
export const uiLayout = ({ engine }: Context) =>
  defineSystem({
    id: 'jms_ui_layout',
    entities: [],
    singleton: [{ name: 'game', component: 'jmsGameState' }],
    system({ game }) {
      if (game.state.uiLayoutState !== 'init') return;
      game.state.uiLayoutState = SLEEP;
      createGamesFactory({ engine }).createToolbar({
        btnsToNotCreate: [PAUSE_BTN],
        needsToNudgeForHamburger: true,
      });
    },
  });
