import { type Curve, mirrored, reversed } from './curve';

export const easeIn: Curve = (t) => (t === 0 ? 0 : 2 ** (10 * (t - 1)));
export const easeOut = reversed(easeIn);
export const easeInOut = mirrored(easeIn);
