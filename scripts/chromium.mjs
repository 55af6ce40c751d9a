import { execSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const installedChromes = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:/Program Files/Google/Chrome/Application/chrome.exe',
];

/** The browser in CHROMIUM, on PATH or an installed Chrome; undefined lets Playwright look for its own. */
export const findChromium = () =>
  process.env.CHROMIUM ??
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .concat(installedChromes)
    .find((file) => existsSync(file));

/** Fetches a browser the usual way where there is none. */
export async function ensureChromium() {
  if (findChromium()) return;
  const { chromium } = await import('playwright');
  if (existsSync(chromium.executablePath())) return;
  const isRootOnDebian = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  const command = isRootOnDebian
    ? 'apt-get update -qq && apt-get install -qq -y chromium'
    : 'npx playwright install chromium';
  console.log(`No Chromium found for the tests: ${command}`);
  try {
    execSync(command, { stdio: ['ignore', 'ignore', 'inherit'] });
  } catch {
    console.error('That failed. Install Chrome or Chromium, or set CHROMIUM to the path of one.');
    process.exit(1);
  }
}
