import type { Context } from '../../../core/context';
import { defineSystem, type EntityView } from '../../../core/declare';
import { createGlovePointerFactory, type GloveType, TAP, TAP_FROM_RIGHT } from '../../../glove_pointer';
import { runPromptTimer } from '../../common';
import { GLOVE_POINTER_LAYER } from '../constants';
import { isPromptEnabled } from '../switches';

/** Shows a student who does nothing what to press next, again and again. */
export const prompt = ({ engine }: Context) => {
  function pointAt([target]: readonly EntityView<'display'>[], dx: number, dy: number, type: GloveType) {
    if (!target) return;
    const { x, y } = target.display.state;
    createGlovePointerFactory({ engine }).createGlovePointer({
      x: x + dx,
      y: y + dy,
      layer: GLOVE_POINTER_LAYER,
      metadata: { type },
    });
  }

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
        if (data.hasDiag()) pointAt(diags, 100, 100, TAP);
        else if (nav.isOnHomePage()) pointAt(firstMissions, 100, 100, TAP);
        else pointAt(homeButtons, 100, -20, TAP_FROM_RIGHT);
      });
    },
  });
};
