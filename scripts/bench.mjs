// Runs every benchmark, one line each: its value and its budget. Arguments choose files ("npm run bench -- registry").
import './install.mjs';
import { spawnSync } from 'node:child_process';

const { ensureChromium } = await import('./chromium.mjs');
await ensureChromium();
await import('./art.mjs');

const vitest = ['node_modules/vitest/vitest.mjs', 'run', '--config=vitest.bench.config.ts'];
const { status } = spawnSync('node', [...vitest, ...process.argv.slice(2)], { stdio: 'inherit' });
process.exit(status ?? 1);
