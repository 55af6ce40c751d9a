import { defineSystem } from '../../../core/declare';
import { entityQueries } from '../../../ui';
import { SLEEP } from '../../common';

const GLOW = { outerStrength: 7, padding: 20 };

/** The test object glows under the pointer, and opens the test. */
export const diagClicks = () =>
  defineSystem({
    id: 'jms_diag_clicks',
    singleton: [
      { name: 'game', component: 'jmsGameState' },
      { name: 'dispatch', component: 'dispatch' },
    ],
    entities: [{ name: 'diags', components: ['jmsDiag', 'click', 'hitTest', 'renderFilter'] }],
    system({ game, dispatch, diags }) {
      if (game.state.diagState !== 'checkForClick') return;
      for (const { hitTest, renderFilter } of diags) {
        const enabled = hitTest.state.topMost;
        if (enabled !== renderFilter.isGlowEnabled()) renderFilter.updateGlow({ ...GLOW, enabled });
      }
      if (!diags.some(entityQueries.wasClicked)) return;
      dispatch.journeyDiagSelected();
      game.state.diagState = SLEEP;
      game.setGlobalState('goToDiag');
    },
  });
