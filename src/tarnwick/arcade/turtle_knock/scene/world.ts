import { clamp } from '../../../common/mathHelpers';
import { defineComponent, type Instance } from '../../../core/declare';

const MANUAL_PAN_SPEED = 20; // pixels in a frame
const MANUAL_PAN_SPEED_ACCEL = 15; // a second
const MANUAL_PAN_SPEED_DECEL = 60;

export type Direction = 'left' | 'right';

/** The scroll of the world; its position is 0 at the boat and negative further right, in pixels of the stage. */
const tkWorld = defineComponent({
  type: 'tkWorld',
  state: {
    /** Until then there is something to see. */
    furthestScroll: 0,
    isPanningCoursePreview: false,
    needsToScroll: false,
    direction: 'right' as Direction,
    scrollSpeed: 0,
  },
  helpers: {
    reset(state, furthestScroll: number) {
      const isPanningCoursePreview = furthestScroll > 0;
      Object.assign(state, { furthestScroll, isPanningCoursePreview, needsToScroll: false, scrollSpeed: 0 });
    },
    /** Has to be asked in every frame. */
    askToScroll(state, direction: Direction) {
      state.needsToScroll = true;
      state.direction = direction;
    },
    /** Where it goes in this frame: quicker and quicker while it is asked to, then it runs out. */
    scrollFrom(state, x: number, seconds: number) {
      const change = state.needsToScroll ? MANUAL_PAN_SPEED_ACCEL : -MANUAL_PAN_SPEED_DECEL;
      state.needsToScroll = false;
      state.scrollSpeed = clamp(state.scrollSpeed + change * seconds, 0, MANUAL_PAN_SPEED);
      const way = state.direction === 'left' ? state.scrollSpeed : -state.scrollSpeed;
      return state.scrollSpeed === 0 ? x : Math.round(clamp(x + way, -state.furthestScroll, 0));
    },
  },
});

/** Scenery that goes with the world, but slower or faster, and grows less where the camera is close. */
const tkParallax = defineComponent({
  type: 'tkParallax',
  state: { startX: 0, startY: 0, scaleX: 1, ratio: 0 },
});

export const worldParts = [tkWorld, tkParallax];

declare global {
  interface Components {
    tkWorld: Instance<typeof tkWorld>;
    tkParallax: Instance<typeof tkParallax>;
  }
}
