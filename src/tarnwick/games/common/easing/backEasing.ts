import { type Curve, mirrored, reversed } from './curve';

const OVERSHOOT = 1.70158;
const back =
  (overshoot: number): Curve =>
  (t) =>
    t * t * ((overshoot + 1) * t - overshoot);

export const easeIn = back(OVERSHOOT);
export const customEaseOut = (overshoot: number) => reversed(back(overshoot));
export const easeOut = customEaseOut(OVERSHOOT);
export const easeInOut = mirrored(back(OVERSHOOT * 1.525));
