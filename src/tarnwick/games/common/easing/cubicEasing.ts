import { type Curve, mirrored, reversed } from './curve';

export const easeIn: Curve = (t) => t ** 3;
export const easeOut = reversed(easeIn);
export const easeInOut = mirrored(easeIn);
