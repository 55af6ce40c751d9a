import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createPointing, runPromptTimer } from '../../common';
import { GLOVE_POINTER_LAYER } from '../constants';
import { isToPlay } from '../learningModes';

/** Shows a student who does nothing the next activity on the page, or the way back if none is left; again and again. */
export const prompt = (context: Context) => {
  const pointAt = createPointing(context, GLOVE_POINTER_LAYER);

  return defineSystem({
    id: 'jas_prompt',
    singleton: [
      { name: 'game', component: 'jasGameState' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'tiles', components: ['jasActivity', 'display'] },
      { name: 'backButtons', components: ['jasBackBtn', 'display'] },
    ],
    state: { promptTimer: 0 },
    system({ game, camera, tiles, backButtons, state, isPaused }, dt) {
      if (isPaused) return;
      runPromptTimer(game.state, state, dt, () => {
        const toPlay = tiles.filter(({ jasActivity: { state } }) => isToPlay(state.activityObj));
        const onPage = toPlay.filter(
          ({ display: { state: drawn } }) => drawn.x > 0 && drawn.x < camera.state.virtualWidth,
        );
        if (toPlay.length > 0) pointAt(onPage, 100, 60);
        else pointAt(backButtons, 70, 36);
      });
    },
  });
};
