import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright';
import type { TestProject } from 'vitest/node';
import { findChromium } from '../scripts/chromium.mjs';

declare module 'vitest' {
  interface ProvidedContext {
    /** The client, built as it is shipped. */
    clientFolder: string;
    /** Where the running browser listens. */
    browserAddress: string;
  }
}

/** All flows share one built client and one browser. */
export default async function setup({ provide }: TestProject) {
  const clientFolder = mkdtempSync(join(tmpdir(), 'quorvel-client-'));
  const vite = ['node_modules/vite/bin/vite.js', 'build', '--logLevel=error', '--manifest', '--emptyOutDir'];
  execFileSync('node', [...vite, `--outDir=${clientFolder}`], {
    env: { ...process.env, NODE_ENV: 'production' }, // not the runner's "test"
    stdio: 'inherit',
  });
  const browser = await chromium.launchServer({ executablePath: findChromium() });
  provide('clientFolder', clientFolder);
  provide('browserAddress', browser.wsEndpoint());
  return async () => {
    await browser.close();
    rmSync(clientFolder, { recursive: true, force: true });
  };
}
