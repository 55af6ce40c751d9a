import { defineSystem } from '../../../core/declare';
import { DEFAULT_MAX_DELAY, DEFAULT_MIN_DELAY } from '../blinkDelayDefaults';
import { drawDelay } from '../drawDelay';

export const chooseNewDelay = ({ state }: Components['blink']) =>
  drawDelay(state, { min: DEFAULT_MIN_DELAY, max: DEFAULT_MAX_DELAY });

export const create = () =>
  defineSystem({
    id: 'blink',
    entities: [{ name: 'blinkers', components: ['character', 'blink'] }],
    system({ blinkers }, dt) {
      for (const { blink } of blinkers) {
        const { state } = blink;
        if (!state.enabled) continue;
        if (state.requiredDelay === null) chooseNewDelay(blink);
        state.completedDelay += dt;
        if (state.completedDelay < (state.requiredDelay ?? 0)) continue;
        state.needsToBlink = true;
        chooseNewDelay(blink);
        blink.reset();
      }
    },
  });
