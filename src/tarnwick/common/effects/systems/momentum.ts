import { defineSystem } from '../../../core/declare';
import { clamp } from '../../mathHelpers';
import type { Point } from '../../pointHelpers';

type Momentum = Components['momentum']['state'];

/** The mean step over the oldest positions: the last ones show the finger coming to rest. */
function flingOf({ rollingSpeedAr, numFramesToCache, numCachedFramesToIgnore }: Momentum): Point {
  const steps = clamp(numFramesToCache - numCachedFramesToIgnore, 0, rollingSpeedAr.length - 1);
  const [first, last] = [rollingSpeedAr[0], rollingSpeedAr[steps]];
  if (!first || !last || steps < 1) return { x: 0, y: 0 };
  return { x: (last.x - first.x) / steps, y: (last.y - first.y) / steps };
}

export const create = () =>
  defineSystem({
    id: 'momentum',
    entities: [{ name: 'moving', components: ['movement', 'position', 'momentum'] }],
    system({ moving }) {
      for (const { movement, position, momentum } of moving) {
        const { state } = momentum;
        if (!state.enabled) continue;
        if (state.rollingSpeedAr.length >= state.numFramesToCache) state.rollingSpeedAr.shift();
        state.rollingSpeedAr.push({ x: position.state.x, y: position.state.y });
        if (state.needsToRelease) {
          const fling = flingOf(state);
          movement.state.xVeloc += fling.x;
          movement.state.yVeloc += fling.y;
          state.needsToRelease = false;
        }
        if (state.disableAfterThisFrame) momentum.disableImmediately();
      }
    },
  });
