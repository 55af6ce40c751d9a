import type { Page } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openSchool, scriptOf, see, signInAddress } from './school';

let school: Awaited<ReturnType<typeof openSchool>>;
beforeAll(async () => {
  school = await openSchool({ hasFakeViews: true });
});
afterAll(() => school?.close());

const item = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', { name });
const at = (path: string) => `${school.origin}/#${path}`;

const none = { StudentHasArcade: false, StudentCanUseLibrary: false };
test.concurrent.each([
  {
    account: 'journey',
    flags: none,
    items: ['Journey', 'Collections', 'Shop'],
    home: '/sx/journey/missions',
  },
  {
    account: 'secondary',
    flags: { ...none, RatioUI: false },
    items: ['My Missions', 'Collections', 'My Avatar'],
    home: '/sx/secondary',
  },
  {
    account: 'secondary',
    flags: { RatioUI: true, StudentHasArcade: true, StudentCanUseLibrary: true },
    items: ['Missions', 'Collections', 'Arcade', 'Avatar', 'Library'],
    home: '/sx/secondary',
  },
])('$account with $flags has $items', async ({ account, flags, items, home }) => {
  const page = await school.signIn(account, '/', flags);
  await see(page.getByRole('navigation').locator('button:not([aria-haspopup])')).toHaveText(items);
  await see(page).toHaveURL(at(home));
  await see(item(page, items[0] as string)).toHaveAttribute('aria-current', 'page');
  await see(page.locator('html')).toHaveCSS('font-size', '10px'); // all sizes count on it
  const topOfBar = async () => (await item(page, 'Collections').boundingBox())?.y;
  const top = await topOfBar();
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'My Words' }).click();
  await see(page).toHaveURL(at('/sx/my_words'));
  await see.poll(topOfBar).toBe(top); // it stands still while pages change below it
});

test.concurrent('a locked student learns why, and a typed address leads back to the missions', async () => {
  const page = await school.signIn('locked');
  const why = page.getByText('You need to finish your assigned Missions to unlock access to other areas.');
  await item(page, 'Shop, locked').dblclick(); // as children do
  await see(why).toBeVisible();
  await see(page).toHaveURL(at('/sx/journey/missions'));
  await why.click();
  await see(why).toBeHidden();

  await item(page, 'Collections').click();
  await see(page).toHaveURL(at('/sx/collections'));
  await page.goto(at('/sx/arcade'));
  await see(page).toHaveURL(at('/sx/journey/missions'));
  await page.goBack(); // the arcade left no trace to fall back into
  await see(page).toHaveURL(at('/sx/collections'));
});

test.concurrent('back, forward and reload keep the place, whatever the address holds', async () => {
  const page = await school.signIn('journey');
  await item(page, 'Library').click();
  await item(page, 'Collections').dblclick(); // is one step
  await see(page).toHaveURL(at('/sx/collections'));
  await page.getByRole('button', { name: 'Menu' }).click();
  await see(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await see(page.getByRole('dialog')).toHaveCount(0);
  await see(item(page, 'Library')).toHaveAttribute('aria-current', 'page');
  await page.goForward();
  await page.reload();
  await see(item(page, 'Collections')).toHaveAttribute('aria-current', 'page');

  for (const strange of ['/sx/no/such/page', '/sx/%E0%A4%A/%/x', '/sx/library/first?page=%']) {
    await page.goto(at(strange));
    await see(item(page, 'Collections')).toBeVisible();
  }
  await page.goto(at('/sx/nothing'));
  await page.getByRole('link', { name: 'Back to my missions' }).click();
  await see(page).toHaveURL(at('/sx/journey/missions'));
  await page.goto(at('/sx/shop'));
  await see(page).toHaveURL(at('/sx/shop/head'));
});

test.concurrent('the menu works by keyboard alone', async () => {
  const page = await school.signIn('journey');
  const menu = page.getByRole('button', { name: 'A.S. Menu' });
  await menu.press('Enter');
  await see(page.getByRole('dialog', { name: 'Menu' }).getByText('Ari Santos')).toBeVisible();
  await page.keyboard.press('Escape');
  await see(page.getByRole('dialog')).toBeHidden();
  await see(menu).toBeFocused();
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Exit' }).press('Enter');
  await see(page.getByText('Who is playing today?')).toBeVisible();
});

test.concurrent('a frame that did not load comes with the next try', async () => {
  const page = await (await school.openWindow()).newPage();
  const frame = scriptOf('src/sx/frame/StudentExperienceLayout.tsx');
  await page.route(frame, (route) => route.abort());
  await page.goto(signInAddress(school.origin, 'journey'));
  await see(page.getByText('Please retry')).toBeVisible();
  await page.unroute(frame);
  await page.getByRole('button', { name: 'Retry' }).click();
  await see(item(page, 'Collections')).toBeVisible();
});

test.concurrent("the teacher area's code is not for students", async () => {
  const asked: string[] = [];
  const page = await (await school.openWindow()).newPage();
  await page.route(scriptOf('src/tx/TeacherApp.tsx'), (route) => {
    asked.push(route.request().url());
    return route.continue();
  });
  await page.goto(signInAddress(school.origin, 'journey'));
  await see(item(page, 'Collections')).toBeVisible();
  await page.goto(at('/tx/leaderboard'));
  await see(page).toHaveURL(at('/sx/journey/missions'));
  expect(asked).toEqual([]);
});
