import { defineSystem } from '../../../core/declare';
import { BLINK_PAUSES } from '../components';
import { drawDelay } from '../randomPause';

export const create = () =>
  defineSystem({
    id: 'blink',
    entities: [{ name: 'blinkers', components: ['character', 'blink'] }],
    system({ blinkers }, dt) {
      for (const { blink } of blinkers) {
        const { state } = blink;
        if (!state.enabled) continue;
        if (state.requiredDelay === null) drawDelay(state, BLINK_PAUSES);
        state.completedDelay += dt;
        if (state.completedDelay < (state.requiredDelay ?? 0)) continue;
        state.needsToBlink = true;
        drawDelay(state, BLINK_PAUSES);
        blink.reset();
      }
    },
  });
