import { defineSystem } from '../../../core/declare';

/** Turns a pending pose into the pose once its delay is over. */
export function update({ state }: Components['character'], dt: number) {
  if (!state.initialised || !state.pendingPose) return;
  state.completedDelay += dt;
  if (state.completedDelay < state.requiredDelay) return;
  state.pose = state.pendingPose;
  state.updated = true;
  state.pendingPose = null;
}

export const create = () =>
  defineSystem({
    id: 'character',
    entities: [{ name: 'characters', components: ['character'] }],
    system({ characters }, dt) {
      for (const { character } of characters) update(character, dt);
    },
  });
