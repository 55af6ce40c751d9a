import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';

const FOLDER = 'build/test-client';

/** All test files of one run share one build of each client; the first who asks makes it. */
export async function buildClient(config = 'vite.config.ts') {
  const run = `${process.ppid}-`; // the test runner, which starts a process for each file
  const folder = `${FOLDER}/${run}${config.replace(/\W/g, '-')}`;
  const mark = `${folder}.ready`;
  mkdirSync(FOLDER, { recursive: true });
  try {
    mkdirSync(folder);
  } catch {
    while (!existsSync(mark)) await new Promise((resolve) => setTimeout(resolve, 50));
    return folder;
  }
  for (const old of readdirSync(FOLDER))
    if (!old.startsWith(run)) rmSync(`${FOLDER}/${old}`, { recursive: true, force: true });
  const vite = ['node_modules/vite/bin/vite.js', 'build', '--logLevel=error', '--manifest'];
  execFileSync('node', [...vite, `--config=${config}`, `--outDir=${folder}`], {
    env: { ...process.env, NODE_ENV: 'production' }, // not the runner's "test": the client as it is shipped
    stdio: 'inherit',
  });
  writeFileSync(mark, '');
  return folder;
}
