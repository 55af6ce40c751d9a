import { defineSystem } from '../../../core/declare';
import { LOITER_PAUSES } from '../components';
import { drawDelay } from '../randomPause';

/** A loiter never interrupts a pose that was asked for: the quiet spell begins again after it. */
export const create = () =>
  defineSystem({
    id: 'loiter',
    entities: [{ name: 'idlers', components: ['character', 'loiter'] }],
    system({ idlers }, dt) {
      for (const { character, loiter } of idlers) {
        const { state } = loiter;
        if (!state.enabled) continue;
        if (state.requiredDelay === null) drawDelay(state, LOITER_PAUSES);
        if (character.state.pendingPose) {
          loiter.reset();
          continue;
        }
        state.completedDelay += dt;
        if (state.completedDelay < (state.requiredDelay ?? 0)) continue;
        character.playLoiter();
        drawDelay(state, LOITER_PAUSES);
        loiter.reset();
      }
    },
  });
