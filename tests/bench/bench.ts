/**
 * One line of the report: the default export of a file in this folder. What measures the engine is called
 * `*.page.ts` and runs in Chromium, where the engine runs; everything else is called `*.node.ts`.
 */
export type Bench = {
  title: string;
  /** The most that `measure` may answer. */
  limit: number;
  unit: string;
  measure(): number | Promise<number>;
};

export type Files = Record<string, () => Promise<{ default: Bench }>>;

/** Runs the benchmarks whose file name holds one of the words, one after another; false when one is over its limit. */
export async function runAll(files: Files, words: readonly string[]) {
  let areAllWithin = true;
  for (const [file, load] of Object.entries(files)) {
    if (words.length > 0 && !words.some((word) => file.includes(word))) continue;
    const { title, limit, unit, measure } = (await load()).default;
    const value = await measure();
    areAllWithin &&= value <= limit;
    console.log(
      `${value <= limit ? 'ok  ' : 'OVER'} ${title}: ${value.toFixed(2)} ${unit} (at most ${limit})`,
    );
  }
  return areAllWithin;
}
