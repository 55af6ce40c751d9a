import { readFileSync } from 'node:fs';
import type { Request } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openSchool, see } from './school';

let school: Awaited<ReturnType<typeof openSchool>>;
beforeAll(async () => {
  school = await openSchool({ clientConfig: 'tests/core/vite.config.ts' });
});
afterAll(() => school?.close());

/** The id of the learning event that a request carries, if it carries one. */
function eventId(request: Request): string | undefined {
  const text = request.postDataJSON()?.variables?.event;
  return text && JSON.parse(text).id;
}

test('the service goes away and comes back: nobody is signed out, and no work is lost', async () => {
  const page = await school.signIn('journey');
  const sent = new Set<string>(); // in the order of the first attempts
  page.on('request', (request) => {
    const id = request.method() === 'POST' && eventId(request);
    if (id) sent.add(id);
  });
  const spend = page.getByRole('button', { name: 'Spend a gem' });
  await see(page.getByText(/asked: \d+/)).toBeVisible();

  await school.stopService();
  for (let times = 0; times < 3; times += 1) await spend.click();
  await page.getByRole('link', { name: 'Other page' }).click(); // asks, and gets no answer
  await see(page.getByRole('heading', { name: 'We seem to have encountered an error.' })).toBeVisible();

  await school.startService();
  await page.getByRole('button', { name: 'Retry' }).click();
  const counted = () => {
    const { students } = JSON.parse(readFileSync(`${school.dataFolder}/school.json`, 'utf8'));
    return Object.values<{ countedEvents: string[] }>(students).flatMap((each) => each.countedEvents);
  };
  await expect.poll(counted, { timeout: 30_000 }).toEqual([...sent]);

  // pushes come again too, once the socket is back
  await see(async () => {
    await spend.click();
    await see(page.getByText(/pushed: \d+/)).toBeVisible({ timeout: 1000 });
  }).toPass();
});

test('tokens renew by themselves, also when they run out while the service is away', async () => {
  const tokenLife = 5; // seconds
  const outliveTokens = () => new Promise((resolve) => setTimeout(resolve, (tokenLife + 1) * 1000));
  await school.stopService();
  await school.startService({ tokenLife });
  const page = await school.signIn('journey');
  await see(page.getByText(/asked: \d+/)).toBeVisible();
  await outliveTokens();
  await page.getByRole('button', { name: 'Spend a gem' }).click();
  await see(page.getByText(/pushed: \d+/)).toBeVisible();

  await school.stopService();
  await outliveTokens();
  await school.startService({ tokenLife });
  await page.getByRole('link', { name: 'Other page' }).click();
  await see(page.getByText(/asked: \d+/)).toBeVisible();
});
