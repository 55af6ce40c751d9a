import { readFileSync } from 'node:fs';
import { type BrowserContextOptions, chromium, type Page } from 'playwright';
import { expect } from 'playwright/test';
import { inject } from 'vitest';
import type { ServiceOptions } from '../service/index';
import { startSchool } from '../service/testing';
import { heedSingleClicks } from './singleClicks';

const PATIENCE = 60_000; // for busy machines: nobody waits longer than it takes

/** Waits for what it asks: `await see(page.getByText('...')).toBeVisible()`. */
export const see = expect.configure({ timeout: PATIENCE });

/** Where the built client has a module that loads by itself: file names tell nothing. */
export function scriptOf(module: string) {
  const manifest = JSON.parse(readFileSync(`${inject('clientFolder')}/.vite/manifest.json`, 'utf8'));
  return `**/${manifest[module].file}`;
}

type Options = ServiceOptions & {
  /** Without the engine, pages are quick, and a test plays whole activities as `window.views`. */
  hasFakeViews?: boolean;
};

/**
 * The whole product in a real browser, with a fresh school of its own:
 *
 *   const school = await openSchool({ hasFakeViews: true });
 *   const page = await school.signIn('journey');
 *   await see(page.getByText('...')).toBeVisible();
 *   await school.close();
 *
 * Accounts stand in service/seeds/people.ts.
 */
export async function openSchool({ hasFakeViews = false, ...options }: Options = {}) {
  const clientFolder = inject(hasFakeViews ? 'fakeViewsFolder' : 'clientFolder');
  const start = (more: ServiceOptions) => startSchool({ clientFolder, ...options, ...more });
  let service = await start({});
  const { origin, dataFolder } = service;
  const browser = await chromium.connect(inject('browserAddress'));

  /** A browser window with cookies of its own: another computer. */
  async function openWindow(more: BrowserContextOptions = {}) {
    const window = await browser.newContext({ viewport: { width: 1280, height: 768 }, ...more });
    window.setDefaultTimeout(PATIENCE);
    await window.addInitScript(heedSingleClicks);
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

/** Browsers under test show all their tabs at once. */
export const setHidden = (page: Page, isHidden: boolean) =>
  page.evaluate((value) => {
    if (value) Object.defineProperty(document, 'hidden', { configurable: true, value });
    else Reflect.deleteProperty(document, 'hidden');
    document.dispatchEvent(new Event('visibilitychange', { bubbles: true }));
  }, isHidden);
