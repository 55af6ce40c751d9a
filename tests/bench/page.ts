import { type Bench, runAll } from './bench';

Object.assign(window, {
  runBenches: (words: readonly string[]) => runAll(import.meta.glob<{ default: Bench }>('./*.page.ts'), words),
});
