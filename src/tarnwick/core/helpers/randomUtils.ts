const LOW_ABOVE_HIGH = 'First param must be smaller than second';

/** A whole number from low to high, both included. */
export function randomNumber(low: number, high: number) {
  if (low > high) throw new Error(LOW_ABOVE_HIGH);
  return Math.floor(Math.random() * (high - low + 1)) + low;
}

/** Whether the value has no more than so many decimals. */
export const isValidBound = (value: number, decimals: number) =>
  Number.isInteger(Number((value * 10 ** decimals).toFixed(3)));
export const isValidLowerBound = isValidBound;
export const isValidUpperBound = isValidBound;

export function randomDecimalNumber(low: number, high: number, decimals = 2) {
  if (low > high) throw new Error(LOW_ABOVE_HIGH);
  if (!isValidLowerBound(low, decimals))
    throw new Error("'low' has too many decimals. Result may be smaller than the lower bound");
  const steps = 10 ** decimals;
  const result = Math.floor((Math.random() * (high - low) + low) * steps) / steps;
  if (result < low || result > high) throw new Error('RandomDecimal result is out of bounds');
  return result;
}

/** True with a chance of 1 in n + 1. */
export const wasRandomNumChosen = (n: number) => randomNumber(0, n) === n;

export type Seed = number | string;

/** Fractions in [0, 1): the same seed gives the same sequence. */
export function seededRandom(seed: Seed) {
  let state = 2166136261;
  for (const character of String(seed)) state = Math.imul(state ^ character.charCodeAt(0), 16777619);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}
