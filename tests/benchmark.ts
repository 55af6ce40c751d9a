import { expect, test } from 'vitest';

declare module 'vitest' {
  interface TaskMeta {
    measured?: { value: number; budget: number; unit: string };
  }
}

/**
 * One line of `npm run bench`. To add one, write it in a `*.bench.ts` beside the code that it measures, or in a
 * `*.browser.bench.ts` if it needs a browser; nothing else lists it:
 *
 *   benchmark('10,000 entities, against miniplex 2.0.0', { budget: 1, unit: 'times' }, () => ours() / theirs());
 *
 * Speeds are told as a ratio to a named yardstick of the same run, so that they hold on every machine.
 */
export const benchmark = (
  name: string,
  { budget, unit }: { budget: number; unit: string },
  measure: () => number | Promise<number>,
) =>
  test(name, async ({ task }) => {
    const value = await measure();
    task.meta.measured = { value, budget, unit };
    expect(value).toBeLessThanOrEqual(budget);
  });
