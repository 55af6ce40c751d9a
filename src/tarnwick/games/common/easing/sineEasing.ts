import { type Curve, mirrored, reversed } from './curve';

export const easeIn: Curve = (t) => 1 - Math.cos((t * Math.PI) / 2);
export const easeOut = reversed(easeIn);
export const easeInOut = mirrored(easeIn);
