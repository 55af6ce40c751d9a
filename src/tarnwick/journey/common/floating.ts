import { sineEasing } from '../../common/easing';
import type { Context } from '../../core/context';

const LIFT = 40;
const SHADOW = { growth: 1.2, alpha: 0.6 };

type Size = { width: number; height: number };
/** Seconds. */
type Time = { delay: number; duration: number };

/** Ways to move an entity that has a tween, by its id. */
export function createMoves({ engine }: Pick<Context, 'engine'>) {
  const { getComponent } = engine.entityApi;
  const forEver = (delay: number) => ({
    delay,
    repeatCount: 0,
    reflect: true,
    ease: sineEasing.easeInOut,
  });

  return {
    /** Rises from its resting height and sinks back, for ever. */
    float(id: string, homeY: number, { delay, duration }: Time) {
      const target = getComponent(id, 'position');
      const values = { y: homeY - LIFT };
      // It may still be popping in: the start is its home, not the place of that moment.
      const fromHome = { isInitialised: true, initValues: { y: homeY }, rangeValues: { y: -LIFT } };
      getComponent(id, 'tween').add({
        target,
        duration,
        values,
        props: { ...forEver(delay), ...fromHome },
      });
    },

    /** A shadow in the same rhythm: wider and paler while the thing is up. */
    floatShadow(id: string, { width, height }: Size, { delay, duration }: Time) {
      const tween = getComponent(id, 'tween');
      const position = getComponent(id, 'position');
      const { growth, alpha } = SHADOW;
      const x = position.state.x - ((growth - 1) * width) / 2;
      const y = position.state.y - ((growth - 1) * height) / 2;
      const props = forEver(delay);
      tween.add({ target: getComponent(id, 'scale'), duration, values: { x: growth, y: growth }, props });
      tween.add({ target: position, duration, values: { x, y }, props });
      tween.add({ target: getComponent(id, 'alpha'), duration, values: { alpha }, props });
    },
  };
}
