// Types, lint and all tests; further arguments go to the test runner ("npm test -- src/tarnwick").
import './install.mjs';
import { spawnSync } from 'node:child_process';

const { ensureChromium } = await import('./chromium.mjs');
await ensureChromium();
await import('./art.mjs');

const run = (command, ...args) => {
  const { status } = spawnSync('npx', ['--no-install', command, ...args], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) process.exit(status ?? 1);
};
run('tsc');
run('biome', 'check', '--error-on-warnings');
run('vitest', 'run', ...process.argv.slice(2));
