import { defineSystem } from '../../../core/declare';
import { drawDelay } from '../drawDelay';
import { DEFAULT_MAX_DELAY, DEFAULT_MIN_DELAY } from '../loiterDelayDefaults';

export const chooseNewDelay = ({ state }: Components['loiter']) =>
  drawDelay(state, { min: DEFAULT_MIN_DELAY, max: DEFAULT_MAX_DELAY });

/** A loiter never interrupts a pose that was asked for: the quiet spell begins again after it. */
export const create = () =>
  defineSystem({
    id: 'loiter',
    entities: [{ name: 'idlers', components: ['character', 'loiter'] }],
    system({ idlers }, dt) {
      for (const { character, loiter } of idlers) {
        const { state } = loiter;
        if (!state.enabled) continue;
        if (state.requiredDelay === null) chooseNewDelay(loiter);
        if (character.state.pendingPose) {
          loiter.reset();
          continue;
        }
        state.completedDelay += dt;
        if (state.completedDelay < (state.requiredDelay ?? 0)) continue;
        character.playLoiter();
        chooseNewDelay(loiter);
        loiter.reset();
      }
    },
  });
