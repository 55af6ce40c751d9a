import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { TAP_FROM_RIGHT } from '../../../glove_pointer';
import { createPointing, runPromptTimer } from '../../common';
import { GLOVE_POINTER_LAYER } from '../constants';
import { isPromptEnabled } from '../switches';

/** Shows a student who does nothing what to press next, again and again. */
export const prompt = (context: Context) => {
  const pointAt = createPointing(context, GLOVE_POINTER_LAYER);

  return defineSystem({
    id: 'jms_prompt',
    singleton: [
      { name: 'game', component: 'jmsGameState' },
      { name: 'data', component: 'jmsData' },
      { name: 'nav', component: 'jmsNavData' },
    ],
    entities: [
      { name: 'firstMissions', components: ['jmsFirstIncompleteMission', 'display'] },
      { name: 'diags', components: ['jmsDiag', 'display'] },
      { name: 'homeButtons', components: ['jmsHomeBtn', 'display'] },
    ],
    state: { promptTimer: 0 },
    system({ game, data, nav, firstMissions, diags, homeButtons, state, isPaused }, dt) {
      if (isPaused || !isPromptEnabled()) return;
      runPromptTimer(game.state, state, dt, () => {
        if (data.hasDiag()) pointAt(diags, 100, 100);
        else if (nav.isOnHomePage()) pointAt(firstMissions, 100, 100);
        else pointAt(homeButtons, 100, -20, TAP_FROM_RIGHT);
      });
    },
  });
};
