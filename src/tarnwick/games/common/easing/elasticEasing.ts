import { type Curve, mirrored, reversed } from './curve';

/** Swings with the given period; a quarter of it shifts the last swing to end at 1. */
const elastic =
  (period: number): Curve =>
  (t) =>
    t === 0 || t === 1 ? t : -(2 ** (10 * (t - 1))) * Math.sin(((t - 1 - period / 4) * 2 * Math.PI) / period);

export const easeIn = elastic(0.3);
export const easeOut = reversed(easeIn);
export const easeInOut = mirrored(elastic(0.45));
