import { defineSystem } from '../declare';
import { stepTo } from './tweenStep';

export const create = () =>
  defineSystem({
    id: 'tween',
    entities: [{ name: 'tw', components: ['tween'] }],
    system({ tw }, dt) {
      for (const { tween } of tw) {
        const { tweenBits } = tween.state;
        // From the last to the first: where two move the same member, the older one has the last word.
        for (let i = tweenBits.length - 1; i >= 0; i--) {
          const bit = tweenBits[i];
          if (!bit || bit.pausedByPauseMenu) continue;
          if (bit.isComplete) tweenBits.splice(i, 1);
          else if (!bit.paused) stepTo(bit, bit.position + dt);
        }
        tween.state.tweening = tweenBits.length > 0;
      }
    },
  });
