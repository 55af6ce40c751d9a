const ROUNDS = 9;

const average = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

export const median = (values: readonly number[]) =>
  values.toSorted((a, b) => a - b)[values.length >> 1] as number;

/** The average without the slowest fifth, in which the browser did something else as well. */
export const usual = (values: readonly number[]) =>
  average(values.toSorted((a, b) => a - b).slice(0, Math.ceil(values.length * 0.8)));

function timeOf(run: () => void) {
  const start = performance.now();
  run();
  return performance.now() - start;
}

/** How many times as long ours takes as the yardstick: the middle of several rounds, after a first one to warm up. */
export function compareTimes(ours: () => void, yardstick: () => void) {
  ours();
  yardstick();
  return median(Array.from({ length: ROUNDS }, () => timeOf(ours) / timeOf(yardstick)));
}
