import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createGlovePointerFactory, TAP } from '../../../glove_pointer';
import { runPromptTimer } from '../../common';
import { GLOVE_POINTER_LAYER } from '../constants';

/** Shows a student who does nothing an activity on the page, again and again. */
export const prompt = ({ engine }: Context) =>
  defineSystem({
    id: 'jas_prompt',
    singleton: [
      { name: 'game', component: 'jasGameState' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'tiles', components: ['jasActivity', 'display'] }],
    state: { promptTimer: 0 },
    system({ game, camera, tiles, state, isPaused }, dt) {
      if (isPaused) return;
      runPromptTimer(game.state, state, dt, () => {
        const first = tiles.find(({ jasActivity, display: { state: drawn } }) => {
          const isOnStage = drawn.x > 0 && drawn.x < camera.state.virtualWidth;
          return isOnStage && !jasActivity.state.activityObj.locked;
        });
        if (!first) return;
        const { x, y } = first.display.state;
        createGlovePointerFactory({ engine }).createGlovePointer({
          x: x + 100,
          y: y + 60,
          layer: GLOVE_POINTER_LAYER,
          metadata: { type: TAP },
        });
      });
    },
  });
