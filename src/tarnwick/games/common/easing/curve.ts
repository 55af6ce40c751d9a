/** Tweens call a curve with the elapsed fraction, 0 to 1; the further arguments of the form are not needed. */
export type Curve = (fraction: number, begin?: number, change?: number, duration?: number) => number;

/** The second half of an ease-in-out mirrors the first. */
export const mirrored =
  (easeIn: Curve): Curve =>
  (t) =>
    t < 0.5 ? easeIn(2 * t) / 2 : 1 - easeIn(2 * (1 - t)) / 2;

export const reversed =
  (easeIn: Curve): Curve =>
  (t) =>
    1 - easeIn(1 - t);
