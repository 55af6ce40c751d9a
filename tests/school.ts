import { type Browser, type BrowserContextOptions, chromium } from 'playwright';
import { expect } from 'playwright/test';
import { vi } from 'vitest';
import { findChromium } from '../scripts/chromium.mjs';
import type { ServiceOptions } from '../service/index';
import { startSchool } from '../service/testing';
import { buildClient } from './buildClient';

vi.setConfig({ testTimeout: 90_000, hookTimeout: 90_000 }); // whole flows take their time on a busy machine

/** Waits for what it asks: `await see(page.getByText('...')).toBeVisible()`. Patient, for busy machines. */
export const see = expect.configure({ timeout: 20_000 });

type Options = ServiceOptions & {
  /** Another Vite set-up than the product's. */
  clientConfig?: string;
};

/**
 * The whole product in a real browser, with a fresh school of its own:
 *
 *   const school = await openSchool();
 *   const page = await school.signIn('journey');
 *   await see(page.getByText('...')).toBeVisible();
 *   await school.close();
 *
 * Accounts stand in service/seeds/people.ts.
 */
export async function openSchool({ clientConfig, ...options }: Options = {}) {
  const clientFolder = await buildClient(clientConfig);
  const start = (more: ServiceOptions) => startSchool({ clientFolder, ...options, ...more });
  let service = await start({});
  const { origin, dataFolder } = service;
  const browser: Browser = await chromium.launch({ executablePath: findChromium() });

  /** A browser window with cookies of its own: another computer. */
  async function openWindow(more: BrowserContextOptions = {}) {
    const window = await browser.newContext({ viewport: { width: 1280, height: 768 }, ...more });
    window.setDefaultTimeout(20_000);
    return window;
  }

  return {
    origin,
    dataFolder,
    openWindow,
    /** A page of its own for the account, at its home or at the path given; the browser may override flags. */
    async signIn(account: string, path = '/', flags: object = {}) {
      const window = await openWindow();
      await window.addInitScript(
        (settings) => localStorage.setItem('quorvel.settings', settings),
        JSON.stringify(flags),
      );
      const page = await window.newPage();
      await page.goto(signInAddress(origin, account, path));
      return page;
    },
    stopService: () => service.close(),
    /** The same school again, as after a power cut. */
    async startService(changes: ServiceOptions = {}) {
      service = await start({ ...changes, dataFolder, port: Number(new URL(origin).port) });
    },
    async close() {
      await browser.close();
      await service.stop();
    },
  };
}

export const signInAddress = (origin: string, account: string, path = '/') =>
  `${origin}/identity/login?as=${account}&return_to=${encodeURIComponent(path)}`;
