import { PLAYBACK_ONCE, PLAYBACK_YOYO } from '../components/animationConstants';
import { defineSystem } from '../declare';
import { logWarning } from '../logger';

const STEPS_PER_SECOND = 60;
const EARLY_ENOUGH = 0.002; // seconds: frames of the browser come a little before or after their time

/**
 * How many frames an animation goes on in an update of `dt` seconds. A slow computer leaves frames out, but never the
 * one at which an animation ends or turns.
 */
export function stepsIn(state: Components['animation']['state'], dt: number) {
  if (state.finished || state.paused || state.pausedByPauseMenu) return 0;
  const due = state.accumulation + state.speed * STEPS_PER_SECOND * (dt + EARLY_ENOUGH);
  const toEnd = (state.end - state.currentFrame) * state.direction;
  return due < 1 ? 0 : Math.max(1, Math.min(Math.floor(due), toEnd));
}

/** Swaps the textures of animated sprites. */
export const create = () =>
  defineSystem({
    id: 'animation',
    entities: [{ name: 'sprites', components: ['animation', 'display', 'texture'] }],
    system({ sprites }, dt) {
      for (const { id, animation, texture } of sprites) {
        const { state } = animation;
        if (state.finished || state.paused || state.pausedByPauseMenu) continue;
        const steps = stepsIn(state, dt);
        state.accumulation += state.speed * STEPS_PER_SECOND * dt;
        if (steps === 0) continue;
        state.accumulation = Math.max(0, state.accumulation - steps) % 1;
        state.currentFrame += steps * state.direction;
        const frame = state.frames[state.currentFrame];
        if (frame) texture.state.texture = frame;
        else logWarning('That frame of animation does not exist.', id, state.currentFrame, state.frames);
        if (state.currentFrame === state.end) turnAtEnd(animation);
      }
    },
  });

/** Where an animation begins anew it stands one step early: the next advance shows its first frame. */
function turnAtEnd(animation: Components['animation']) {
  const { state } = animation;
  if (state.playback === PLAYBACK_YOYO) {
    [state.start, state.end] = [state.end, state.start];
    state.direction = -state.direction;
  } else if (state.playback !== PLAYBACK_ONCE) {
    state.currentFrame = state.start - state.direction;
  } else if (animation.hasAnimationInQueue()) {
    animation.next();
    state.currentFrame -= state.direction;
  } else {
    state.direction = 0;
    state.finished = true;
  }
}
