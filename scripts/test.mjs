// Types, lint and all tests; further arguments go to the test runner ("npm test -- src/tarnwick").
import './install.mjs';
import { spawnSync } from 'node:child_process';

const { ensureChromium } = await import('./chromium.mjs');
await ensureChromium();
const { findTestBrowser } = await import('./testBrowser.mjs');
findTestBrowser(); // says at once what is missing
await import('./art.mjs');

const run = (program, args, advice = '') => {
  const { status } = spawnSync(process.execPath, [`node_modules/${program}`, ...args], { stdio: 'inherit' });
  if (status === 0) return;
  if (advice) console.error(advice);
  process.exit(status ?? 1);
};
run('typescript/bin/tsc', []);
run(
  '@biomejs/biome/bin/biome',
  ['check', '--error-on-warnings'],
  '"npm run format" mends layout, order of imports and the like.',
);
run('vitest/vitest.mjs', ['run', ...process.argv.slice(2)]);
