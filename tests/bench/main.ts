import { chromium } from 'playwright';
import { build, preview } from 'vite';
import { findChromium } from '../../scripts/chromium.mjs';
import { type Bench, runAll } from './bench';

const PAGE = 'build/bench-page';

/** Browsers give the time to a tenth of a millisecond only, but to pages that stand alone more exactly. */
const exactClock = {
  'Cross-Origin-Opener-Policy': 'same-origin',
  'Cross-Origin-Embedder-Policy': 'require-corp',
};

/** Builds the page benchmarks as the product is built, and runs them in a browser of their own. */
async function runInChromium(words: readonly string[]): Promise<boolean> {
  await build({
    logLevel: 'error',
    build: { outDir: PAGE, rolldownOptions: { input: 'tests/bench/index.html' } },
  });
  const server = await preview({
    logLevel: 'error',
    build: { outDir: PAGE },
    preview: { port: 0, headers: exactClock },
  });
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const page = await browser.newPage({ viewport: { width: 1280, height: 768 } });
    page.on('console', (message) => message.type() === 'log' && console.log(message.text()));
    await page.goto(`${server.resolvedUrls?.local[0]}tests/bench/`);
    return await page.evaluate(
      (asked) => (window as unknown as { runBenches: typeof runInChromium }).runBenches(asked),
      words,
    );
  } finally {
    await browser.close();
    await server.close();
  }
}

export async function runBenches(words: readonly string[]) {
  const isNodeWithin = await runAll(import.meta.glob<{ default: Bench }>('./*.node.ts'), words);
  return (await runInChromium(words)) && isNodeWithin;
}
