import type { EntityView } from '../../core/declare';
import { elasticEasing, sineEasing } from '../../games/common/easing';

const SMALLEST = 0.01;
const LIFT = 40;
const SHADOW = { growth: 1.2, alpha: 0.6 };

type Placed = EntityView<'tween' | 'position' | 'scale'>;
type Time = { delay: number; duration: number };
type Size = { width: number; height: number };

/** Grows out of its own middle to full size, with a swing. */
export function popIn(
  { tween, position, scale }: Placed,
  { width, height }: Size,
  { delay, duration }: Time,
) {
  const { x, y } = position.state;
  const props = { delay, ease: elasticEasing.easeOut };
  position.move({ x: x + ((1 - SMALLEST) * width) / 2, y: y + ((1 - SMALLEST) * height) / 2 });
  scale.setScale(SMALLEST);
  tween.add({ target: scale, duration, values: { x: 1, y: 1 }, props });
  tween.add({ target: position, duration, values: { x, y }, props });
}

const forEver = (delay: number) => ({ delay, repeatCount: 0, reflect: true, ease: sineEasing.easeInOut });

/** Rises from its place and sinks back, for ever. */
export const float = (
  { tween, position }: Pick<Placed, 'tween' | 'position'>,
  homeY: number,
  { delay, duration }: Time,
) => tween.add({ target: position, duration, values: { y: homeY - LIFT }, props: forEver(delay) });

/** Its shadow in the same rhythm: wider and paler while the thing is up. */
export function floatShadow(
  { tween, position, scale, alpha }: Placed & EntityView<'alpha'>,
  { width, height }: Size,
  { delay, duration }: Time,
) {
  const { x, y } = position.state;
  const { growth } = SHADOW;
  const props = forEver(delay);
  const moved = { x: x - ((growth - 1) * width) / 2, y: y - ((growth - 1) * height) / 2 };
  tween.add({ target: scale, duration, values: { x: growth, y: growth }, props });
  tween.add({ target: position, duration, values: moved, props });
  tween.add({ target: alpha, duration, values: { alpha: SHADOW.alpha }, props });
}
