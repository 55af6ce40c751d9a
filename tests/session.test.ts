import type { Page } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openSchool, see, signInAddress } from './school';

let school: Awaited<ReturnType<typeof openSchool>>;
beforeAll(async () => {
  school = await openSchool({ clientConfig: 'tests/core/vite.config.ts' });
});
afterAll(() => school?.close());

const heading = (page: Page, name: string) => see(page.getByRole('heading', { name })).toBeVisible();
const loginPage = (page: Page) => see(page.getByText('Who is playing today?')).toBeVisible();

test.concurrent('a child signs in, lands at home, and a reload keeps its place', async () => {
  const page = await (await school.openWindow()).newPage();
  await page.goto(`${school.origin}/sx/journey/`);
  await page.getByRole('button', { name: 'Ari Santos' }).click();
  await heading(page, 'Ari Santos');
  await see(page).toHaveURL(`${school.origin}/#/sx/home`);

  await page.getByRole('link', { name: 'Other page' }).click();
  await page.reload();
  await heading(page, 'Ari Santos');
  await see(page).toHaveURL(`${school.origin}/#/sx/other`);
});

test.concurrent('a teacher lands in the teacher area', async () => {
  const page = await school.signIn('teacher', '/sx/home');
  await see(page).toHaveURL(`${school.origin}/#/tx/home`);
});

test.concurrent('the next child does not enter as the last', async () => {
  const page = await school.signIn('journey');
  await page.getByRole('button', { name: 'Exit' }).click();
  await loginPage(page);
  await page.goBack();
  await loginPage(page);
  await page.goto(school.origin);
  await loginPage(page);
});

test.concurrent('who signs out in one tab is signed out in the others', async () => {
  const page = await school.signIn('journey');
  await heading(page, 'Ari Santos');
  const other = await page.context().newPage();
  await other.goto(`${school.origin}/sx/other`);
  await heading(other, 'Ari Santos');
  await page.getByRole('button', { name: 'Exit' }).click();
  await loginPage(other);
});

test.concurrent('a page left open follows the next child, and signs nobody out', async () => {
  const left = await school.signIn('journey');
  await heading(left, 'Ari Santos');
  const page = await left.context().newPage();
  await page.goto(signInAddress(school.origin, 'secondary'));
  const name = await page.getByRole('heading').textContent();
  expect(name).not.toBe('Ari Santos');
  await heading(left, name ?? '');
  await page.waitForTimeout(3000); // longer than the pages take to notice a sign-out
  await heading(page, name ?? '');
});
