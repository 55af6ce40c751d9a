import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright';
import type { TestProject } from 'vitest/node';
import { findChromium } from '../scripts/chromium.mjs';
import { compressFolder } from '../scripts/compress.mjs';
import { replaceViews } from './fakeViews';

declare module 'vitest' {
  interface ProvidedContext {
    /** The client, built as it is shipped. */
    clientFolder: string;
    /** The same with fake views in place of the engine's. */
    fakeViewsFolder: string;
    /** Where the running browser listens. */
    browserAddress: string;
  }
}

/** All flows share one built client and one browser. */
export default async function setup({ provide }: TestProject) {
  const folder = mkdtempSync(join(tmpdir(), 'quorvel-client-'));
  const [clientFolder, fakeViewsFolder] = [join(folder, 'real'), join(folder, 'fake')];
  const vite = ['node_modules/vite/bin/vite.js', 'build', '--logLevel=error', '--manifest'];
  execFileSync('node', [...vite, `--outDir=${clientFolder}`], {
    env: { ...process.env, NODE_ENV: 'production' }, // not the runner's "test"
    stdio: 'inherit',
  });
  await Promise.all([clientFolder, 'build/art'].map(compressFolder)); // as it is served
  cpSync(clientFolder, fakeViewsFolder, { recursive: true });
  replaceViews(fakeViewsFolder);
  const browser = await chromium.launchServer({ executablePath: findChromium() });
  provide('clientFolder', clientFolder);
  provide('fakeViewsFolder', fakeViewsFolder);
  provide('browserAddress', browser.wsEndpoint());
  return async () => {
    await browser.close();
    rmSync(folder, { recursive: true, force: true });
  };
}
