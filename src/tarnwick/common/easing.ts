/** Tweens call a curve with the elapsed fraction, 0 to 1; the further arguments of the form are not needed. */
export type Curve = (fraction: number, begin?: number, change?: number, duration?: number) => number;

/** The second half of an ease-in-out mirrors the first. */
const mirrored =
  (easeIn: Curve): Curve =>
  (t) =>
    t < 0.5 ? easeIn(2 * t) / 2 : 1 - easeIn(2 * (1 - t)) / 2;

const reversed =
  (easeIn: Curve): Curve =>
  (t) =>
    1 - easeIn(1 - t);

/** All three of a curve that is its own mirror image. */
const family = (easeIn: Curve) => ({ easeIn, easeOut: reversed(easeIn), easeInOut: mirrored(easeIn) });

export const quadEasing = family((t) => t * t);
export const cubicEasing = family((t) => t ** 3);
export const quartEasing = family((t) => t ** 4);
export const sineEasing = family((t) => 1 - Math.cos((t * Math.PI) / 2));
export const expoEasing = family((t) => (t === 0 ? 0 : 2 ** (10 * (t - 1))));

const OVERSHOOT = 1.70158;
const back =
  (overshoot: number): Curve =>
  (t) =>
    t * t * ((overshoot + 1) * t - overshoot);
export const backEasing = {
  ...family(back(OVERSHOOT)),
  customEaseOut: (overshoot: number) => reversed(back(overshoot)),
  easeInOut: mirrored(back(OVERSHOOT * 1.525)),
};

/** Swings with the given period; a quarter of it shifts the last swing to end at 1. */
const elastic =
  (period: number): Curve =>
  (t) =>
    t === 0 || t === 1 ? t : -(2 ** (10 * (t - 1))) * Math.sin(((t - 1 - period / 4) * 2 * Math.PI) / period);
export const elasticEasing = { ...family(elastic(0.3)), easeInOut: mirrored(elastic(0.45)) };

const BOUNCES_LAST = 2.75;
/** Each bounce lasts `until`, touches the ground at `centre` and rises from `height`. */
const bounces = [
  { until: 1, centre: 0, height: 0 },
  { until: 2, centre: 1.5, height: 0.75 },
  { until: 2.5, centre: 2.25, height: 0.9375 },
  { until: Number.POSITIVE_INFINITY, centre: 2.625, height: 0.984375 },
];

const bounceOut: Curve = (t) => {
  const { centre, height } = bounces.find(({ until }) => t < until / BOUNCES_LAST) ?? {
    centre: 0,
    height: 0,
  };
  return 7.5625 * (t - centre / BOUNCES_LAST) ** 2 + height;
};
export const bounceEasing = { ...family(reversed(bounceOut)), easeOut: bounceOut };
