import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, type Page } from 'playwright';
import { expect, test } from 'vitest';
import { findChromium } from '../scripts/chromium.mjs';
import { openSchool, see, signInAddress } from './school';
import { type Activity, eventsOf, lookUp } from './studentWork';

/** The flash cards of whoever is signed in. */
async function openCards(page: Page, origin: string, { id }: Activity) {
  await page.goto(origin);
  await see(page).toHaveURL(/missions/);
  await page.goto(`${origin}/#/sx/en_GB/British/activities/${id}`);
  const shown = await page.waitForFunction(() => window.views?.fc?.props);
  return shown.jsonValue();
}

/** Answers so many cards right, in one moment. */
const answer = (page: Page, count: number) =>
  page.evaluate((last) => {
    for (let question = 1; question <= last; question += 1) {
      window.views?.fc?.dispatch.onQuestionStarted?.({ question });
      window.views?.fc?.dispatch.onQuestionPassed?.({ question, answers: 'answer' });
    }
  }, count);

async function signOut(page: Page) {
  await page.evaluate(() => location.assign('#/sx/journey/missions'));
  await page.getByRole('button', { name: 'A.S. Menu' }).click();
  await page.getByRole('button', { name: 'Exit' }).click();
  await see(page).toHaveURL(/identity/);
}

test.concurrent.each([
  { what: 'closes the tab', leave: (page: Page) => page.close() },
  { what: 'signs out', leave: signOut },
])('who $what right after the last answer has told everything, on a slow line too', async ({ leave }) => {
  const school = await openSchool({ hasFakeViews: true });
  const { flashCard, now } = await lookUp(school.origin, 'journey', 'Words for telling stories');
  const page = await school.signIn('journey');
  const { wordGameContent } = await openCards(page, school.origin, flashCard);
  const network = await page.context().newCDPSession(page);
  const slow = { offline: false, latency: 400, downloadThroughput: -1, uploadThroughput: -1 };
  await network.send('Network.emulateNetworkConditions', slow);
  await answer(page, wordGameContent.words.length);
  await page.evaluate(() => window.views?.fc?.dispatch.onActivityCompleted?.());
  await leave(page);
  await see.poll(now).toMatchObject({ attempts: 1, bestScore: 100 });
  await school.close();
});

test.concurrent('answers given without a network outlive the browser, and wait for their child', async () => {
  const school = await openSchool({ hasFakeViews: true });
  const { flashCard } = await lookUp(school.origin, 'journey', 'Words for telling stories');
  const disk = mkdtempSync(join(tmpdir(), 'quorvel-browser-'));
  const openBrowser = () => chromium.launchPersistentContext(disk, { executablePath: findChromium() });

  const browser = await openBrowser();
  const page = await browser.newPage();
  await page.goto(signInAddress(school.origin, 'journey'));
  await openCards(page, school.origin, flashCard);
  await browser.setOffline(true);
  await answer(page, 3);
  await page.waitForTimeout(1000); // the disk's own time, which a busy machine needs
  const isGone = browser.waitForEvent('close');
  const crash = await browser.browser()?.newBrowserCDPSession();
  await Promise.all([isGone, crash?.send('Browser.crash').catch(() => {})]);

  const sameBrowser = await openBrowser();
  let eventsSent = 0;
  sameBrowser.on('request', (request) => {
    if (request.postData()?.includes('sendXapi')) eventsSent += 1;
  });
  const next = await sameBrowser.newPage();
  await next.goto(signInAddress(school.origin, 'secondary'));
  await see(next.getByRole('button', { name: 'T.O. Menu' })).toBeVisible();
  expect(eventsSent).toBe(0);

  await next.goto(signInAddress(school.origin, 'journey'));
  const tabs = [next, await sameBrowser.newPage()];
  const resumed = await Promise.all(tabs.map((tab) => openCards(tab, school.origin, flashCard)));
  expect(resumed).toMatchObject([{ questionIndex: 3, numCorrect: 3 }, { questionIndex: 3 }]);
  expect(eventsOf(school, flashCard)).toEqual(
    [0, 1, 2].flatMap((question) => [`start ${question}`, `passed ${question} answer`]),
  );
  await sameBrowser.close();
  rmSync(disk, { recursive: true, force: true });
  await school.close();
});
