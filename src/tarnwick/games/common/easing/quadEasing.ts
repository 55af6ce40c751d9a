import { type Curve, mirrored, reversed } from './curve';

export const easeIn: Curve = (t) => t * t;
export const easeOut = reversed(easeIn);
export const easeInOut = mirrored(easeIn);
