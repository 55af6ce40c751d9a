import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createGlovePointerFactory, TAP } from '../../../glove_pointer';
import { runPromptTimer } from '../../common';
import { GLOVE_POINTER_LAYER } from '../constants';
import { isToPlay } from '../learningModes';

/** Shows a student who does nothing the next activity on the page, again and again. */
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
        const open = tiles.filter(({ jasActivity: { state } }) => !state.activityObj.locked);
        const toPlay = open.filter(({ jasActivity: { state } }) => isToPlay(state.activityObj));
        const first = (toPlay.length > 0 ? toPlay : open).find(
          ({ display: { state: drawn } }) => drawn.x > 0 && drawn.x < camera.state.virtualWidth,
        );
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
