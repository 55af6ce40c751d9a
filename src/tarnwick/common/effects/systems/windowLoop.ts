import { defineSystem } from '../../../core/declare';

/** Where a coordinate goes on that has fully left the span from `low` (less the own size) to `high`. */
function wrap(value: number, size: number, low: number | null, high: number, isExact: boolean) {
  const start = (low || 0) - size;
  if (value < start) return isExact ? high - (start - value) : high;
  if (value > high) return isExact ? start + (value - high) : start;
  return value;
}

export const create = () =>
  defineSystem({
    id: 'windowLoop',
    singleton: [{ name: 'camera', component: 'camera' }],
    entities: [{ name: 'looping', components: ['position', 'display', 'windowLoop'] }],
    system({ camera, looping }) {
      const { virtualWidth, virtualHeight } = camera.state;
      for (const { position, display, windowLoop } of looping) {
        const { enabled, minX, maxX, minY, maxY, needsExactLoop } = windowLoop.state;
        if (!enabled) continue;
        const { state } = position;
        state.x = wrap(state.x, display.state.width, minX, maxX || virtualWidth, needsExactLoop);
        state.y = wrap(state.y, display.state.height, minY, maxY || virtualHeight, needsExactLoop);
      }
    },
  });
