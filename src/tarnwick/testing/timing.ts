const ROUNDS = 9;

export const median = (values: readonly number[]) =>
  values.toSorted((a, b) => a - b)[values.length >> 1] as number;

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
