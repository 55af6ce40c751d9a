import type { Colour } from '../core/components/tint';
import type { Ease } from '../core/components/tween';
import type { Context } from '../core/context';
import { toHsl } from '../core/helpers/colourUtils';
import { elasticEasing } from './easing';
import type { Point } from './pointHelpers';

const SMALLEST = 0.01;
export const POP_SECONDS = 0.8;

/** At full scale. */
type Size = { width: number; height: number };
/** Seconds. */
type Time = { delay?: number; duration?: number };
/** There and back, so many times. */
type Swings = { delay?: number; duration: number; times?: number; ease?: Ease };

const swings = ({ delay = 0, times = 1, ease }: Swings) => ({
  delay,
  repeatCount: 2 * times,
  reflect: true,
  ...(ease && { ease }),
});

/** Ways to move an entity that has a tween, by its id. */
export function createMotions({ engine }: Pick<Context, 'engine'>) {
  const { getComponent } = engine.entityApi;
  const partsOf = (id: string) => ({
    tween: getComponent(id, 'tween'),
    position: getComponent(id, 'position'),
    scale: getComponent(id, 'scale'),
  });

  return {
    /** Grows out of its own middle to full size, with a swing. */
    popIn(
      id: string,
      { width, height }: Size,
      { delay = 0, duration = POP_SECONDS, ease = elasticEasing.easeOut }: Time & { ease?: Ease } = {},
    ) {
      const { tween, position, scale } = partsOf(id);
      const { x, y } = position.state;
      const props = { delay, ease };
      position.move({ x: x + ((1 - SMALLEST) * width) / 2, y: y + ((1 - SMALLEST) * height) / 2 });
      scale.setScale(SMALLEST);
      tween.add({ target: scale, duration, values: { x: 1, y: 1 }, props });
      tween.add({ target: position, duration, values: { x, y }, props });
    },

    /** Grows about its middle to a scale and shrinks back; `rest` is where it will lie then, if not there yet. */
    pulse(id: string, { width, height }: Size, to: number, { rest, ...time }: Swings & { rest?: Point }) {
      const { tween, position, scale } = partsOf(id);
      const { x, y } = rest ?? position.state;
      const growth = { x: to - scale.state.x, y: to - scale.state.y };
      const values = { x: x - (width * growth.x) / 2, y: y - (height * growth.y) / 2 };
      const { duration } = time;
      tween.add({ target: scale, duration, values: { x: to, y: to }, props: swings(time) });
      tween.add({ target: position, duration, values, props: swings(time) });
    },

    /** Grows about its middle, and stays so; `rest` is its place at full scale, if it is not there yet. */
    grow(
      id: string,
      { width, height }: Size,
      to: number,
      { duration, rest }: { duration: number; rest?: Point },
    ) {
      const { tween, position, scale } = partsOf(id);
      const growth = { x: to - (rest ? 1 : scale.state.x), y: to - (rest ? 1 : scale.state.y) };
      const { x, y } = rest ?? position.state;
      const values = { x: x - (width * growth.x) / 2, y: y - (height * growth.y) / 2 };
      tween.add({ target: scale, duration, values: { x: to, y: to } });
      tween.add({ target: position, duration, values });
    },

    /** Takes on a colour and loses it again. */
    flashTint(id: string, colour: Colour, time: Swings) {
      const target = getComponent(id, 'tint');
      const { duration } = time;
      getComponent(id, 'tween').add({ target, duration, values: toHsl(colour), props: swings(time) });
    },

    /** Has the first colour at once, and turns into the second. */
    fadeTint(
      id: string,
      from: Colour,
      to: Colour,
      { delay = 0, duration, ease }: { delay?: number; duration: number; ease?: Ease },
    ) {
      const target = getComponent(id, 'tint');
      target.setTint(from);
      getComponent(id, 'tween').add({
        target,
        duration,
        values: toHsl(to),
        props: { delay, ...(ease && { ease }) },
      });
    },
  };
}
