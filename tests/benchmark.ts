import { expect, test } from 'vitest';

declare module 'vitest' {
  interface TaskMeta {
    measured?: { value: number; of?: string; budget: number; unit: string };
  }
}

/** Where one of many counts, its name belongs to the figure. */
type Figure = number | { value: number; of: string };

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
  measure: () => Figure | Promise<Figure>,
) =>
  test(name, async ({ task }) => {
    const figure = await measure();
    const { value, of } = typeof figure === 'number' ? { value: figure, of: undefined } : figure;
    task.meta.measured = { value, of, budget, unit };
    expect(value).toBeLessThanOrEqual(budget);
  });
