import { clamp } from '../../common/mathHelpers';
import { defineComponent, type Instance } from '../../core/declare';

type Point = { x: number; y: number };
type Rect = Point & { width: number; height: number };
export type JoystickStart = Point & { maxTravelRadius: number; virtualBoundsRect: Rect };

const MULTIPLIER = 50; // pixels that the aim moves in a frame, at the most
const AIM_HEIGHT = 0.35; // of the bounds, at first

/** Little happens near the middle: so small ways can be aimed, too. */
const curve = (share: number) => 1 - Math.sqrt(Math.max(0, 1 - share ** 2));

/** The knob on a tablet: the further it is pulled, the quicker the aim moves that way. */
export const tkJoystick = defineComponent({
  type: 'tkJoystick',
  state: {
    rest: { x: 0, y: 0 },
    aim: { x: 0, y: 0 },
    maxTravelRadius: 0,
    bounds: { x: 0, y: 0, width: 0, height: 0 },
  },
  init(state, { x, y, maxTravelRadius, virtualBoundsRect }: JoystickStart) {
    state.rest = { x, y };
    state.maxTravelRadius = maxTravelRadius;
    state.bounds = virtualBoundsRect;
    state.aim = { x: virtualBoundsRect.width / 2, y: AIM_HEIGHT * virtualBoundsRect.height };
  },
  helpers: {
    /** Moves the aim; gives the place that the knob may have. */
    getClampedJoystickPosition(state, { x, y }: Point): Point {
      const { rest, maxTravelRadius, bounds } = state;
      const [dx, dy] = [x - rest.x, y - rest.y];
      const share = Math.min(1, maxTravelRadius / (Math.hypot(dx, dy) || 1));
      const knob = { x: rest.x + dx * share, y: rest.y + dy * share };
      const step = (way: number) => {
        const pulled = (way * share) / maxTravelRadius;
        return Math.sign(pulled) * curve(Math.abs(pulled)) * MULTIPLIER;
      };
      state.aim = {
        x: Math.round(clamp(state.aim.x + step(dx), bounds.x, bounds.x + bounds.width)),
        y: Math.round(clamp(state.aim.y + step(dy), bounds.y, bounds.y + bounds.height)),
      };
      return knob;
    },
  },
});

declare global {
  interface Components {
    tkJoystick: Instance<typeof tkJoystick>;
  }
}
