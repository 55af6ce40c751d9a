// The benchmarks; further arguments choose among them ("npm run bench -- registry"). Run nothing else meanwhile.
import './install.mjs';

const { ensureChromium } = await import('./chromium.mjs');
await ensureChromium();
await import('./art.mjs');

const { buildForNode } = await import('./buildForNode.mjs');
const { runBenches } = await import(await buildForNode('tests/bench/main.ts', 'bench'));
process.exit((await runBenches(process.argv.slice(2))) ? 0 : 1);
