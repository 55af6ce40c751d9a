/** The test against the lower limit comes first: a caller that wants only that limit passes the value as upper. */
export function clamp(value: number, lower: number, upper: number) {
  return value < lower ? lower : Math.min(value, upper);
}

export const roundToTwoDecimals = (value: number) => Math.round(value * 100) / 100;

export const roundToNearest = (step: number, value: number) => Math.round(value / step) * step;

export function normalise(value: number, lower: number, upper: number) {
  if (lower === upper) throw new Error('rangeLower and rangeUpper values cannot be equal');
  return (value - lower) / (upper - lower);
}

export const lerp = (fraction: number, from: number, to: number) => from * (1 - fraction) + to * fraction;
