import { existsSync } from 'node:fs';
import { firefox, webkit } from 'playwright';
import { findChromium } from './chromium.mjs';

const others = { firefox, webkit };

function stop(why) {
  console.error(why);
  process.exit(1);
}

/**
 * Where the browser tests run: in Chromium, or in the one of Playwright's other browsers that TEST_BROWSER names.
 * Firefox draws games only where there is a screen: on a server, start the tests with xvfb-run.
 */
export function findTestBrowser() {
  const name = process.env.TEST_BROWSER || 'chromium';
  if (name === 'chromium') return { name, executablePath: findChromium() };
  if (!Object.hasOwn(others, name))
    stop(`TEST_BROWSER can be chromium, firefox or webkit: there is no "${name}".`);
  const executablePath = others[name].executablePath();
  if (!existsSync(executablePath)) stop(`No ${name} found for the tests: npx playwright install ${name}`);
  return { name, executablePath };
}
