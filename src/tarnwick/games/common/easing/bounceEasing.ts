import { type Curve, mirrored, reversed } from './curve';

const DIVISOR = 2.75;
/** Each bounce lasts `until`, touches the ground at `centre` and rises from `height`. */
const bounces = [
  { until: 1, centre: 0, height: 0 },
  { until: 2, centre: 1.5, height: 0.75 },
  { until: 2.5, centre: 2.25, height: 0.9375 },
  { until: Number.POSITIVE_INFINITY, centre: 2.625, height: 0.984375 },
];

export const easeOut: Curve = (t) => {
  const { centre, height } = bounces.find(({ until }) => t < until / DIVISOR) ?? { centre: 0, height: 0 };
  return 7.5625 * (t - centre / DIVISOR) ** 2 + height;
};
export const easeIn = reversed(easeOut);
export const easeInOut = mirrored(easeIn);
