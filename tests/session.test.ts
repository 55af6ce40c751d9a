import { expect as see } from 'playwright/test';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openSchool, signInAddress } from './school';

let school: Awaited<ReturnType<typeof openSchool>>;
beforeAll(async () => {
  school = await openSchool();
});
afterAll(() => school?.close());

test('a child chooses a name, and lands at home', async () => {
  const page = await (await school.openWindow()).newPage();
  page.on('console', (m) => console.log(m.text()));
  page.on('pageerror', (m) => console.log(m));
  await page.goto(`${school.origin}/sx/home/`);
  await page.getByRole('button', { name: 'Journey' }).first().click();
  await page.waitForTimeout(1500);
  console.log(page.url());
  await page.screenshot({ path: '/tmp/app/a.png' });
});
