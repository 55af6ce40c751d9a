import { chromium, type Page } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { findChromium } from '../scripts/chromium.mjs';
import { openSchool, see, signInAddress } from './school';

let school: Awaited<ReturnType<typeof openSchool>>;
beforeAll(async () => {
  school = await openSchool({ hasFakeViews: true });
});
afterAll(() => school?.close());

/** The menu is the page's name tag. */
const menuOf = (page: Page, initials: string) => page.getByRole('button', { name: `${initials} Menu` });
const loginPage = (page: Page) => see(page.getByText('Who is playing today?')).toBeVisible();
async function signOut(page: Page) {
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Exit' }).click();
}

test.concurrent('a child signs in, lands at home, and a reload keeps its place', async () => {
  const page = await (await school.openWindow()).newPage();
  const visited: string[] = [];
  page.on('framenavigated', (frame) => frame === page.mainFrame() && visited.push(frame.url()));
  for (const address of ['identity/authorize?*', 'identity/userinfo']) // the line is busy
    await page.route(`${school.origin}/${address}`, (route) => route.fulfill({ status: 502 }), { times: 1 });
  await page.goto(`${school.origin}/sx/library/`);
  await page.getByRole('button', { name: 'Ari Santos' }).click();
  await see(page).toHaveURL(`${school.origin}/#/sx/journey/missions`);
  expect(visited.filter((address) => address.includes('token'))).toEqual([]); // the browser keeps them all

  await page.getByRole('button', { name: 'Collections' }).click();
  await page.reload();
  await see(menuOf(page, 'A.S.')).toBeVisible();
  await see(page).toHaveURL(`${school.origin}/#/sx/collections`);

  const tab = await page.context().newPage();
  await tab.goto(page.url());
  await see(menuOf(tab, 'A.S.')).toBeVisible();
  await see(tab).toHaveURL(`${school.origin}/#/sx/collections`);
});

test.concurrent('a teacher lands in the teacher area', async () => {
  const page = await school.signIn('teacher', '/sx/home');
  await see(page).toHaveURL(`${school.origin}/#/tx/home`);
  await see(page.locator('html')).toHaveCSS('font-size', '14px'); // all sizes count on it
});

test.concurrent('the next child does not enter as the last', async () => {
  const page = await school.signIn('journey');
  await signOut(page);
  await loginPage(page);
  await page.goBack();
  await loginPage(page);
  await page.goto(school.origin);
  await loginPage(page);
});

test.concurrent('the next child finds its home, also where the address came with a query', async () => {
  const page = await school.signIn('journey', '/?from=newsletter');
  await signOut(page);
  await page.getByRole('button', { name: 'Tess Okoro' }).click();
  await see(page).toHaveURL(/#\/sx\/secondary$/);
});

test.concurrent('a browser that blocks site data hears why nobody can sign in', async () => {
  const page = await (await school.openWindow()).newPage();
  await page.addInitScript(() => {
    const refused = {
      get() {
        throw new DOMException('Access is denied for this document.', 'SecurityError');
      },
    };
    Object.defineProperties(window, { sessionStorage: refused, localStorage: refused });
  });
  await page.goto(school.origin);
  await see(page.getByText('This browser blocks cookies and site data.')).toBeVisible();
});

test.concurrent('a sign-out counts in a browser whose storage is full, too', async () => {
  const page = await school.signIn('journey');
  await see(menuOf(page, 'A.S.')).toBeVisible();
  await page.evaluate(() => {
    for (let size = 2 ** 23; size > 0; size = Math.floor(size / 2))
      try {
        localStorage.setItem(`filler ${size}`, 'x'.repeat(size));
      } catch {
        // half of it may fit
      }
  });
  await signOut(page);
  await loginPage(page);
  await page.goto(school.origin);
  await loginPage(page);
});

test.concurrent("after a teacher's log-out, Back brings nobody into the teacher's pages", async () => {
  const browser = await chromium.launch({
    executablePath: findChromium(),
    ignoreDefaultArgs: ['--disable-back-forward-cache'], // everybody's own browser brings pages back as they were left
  });
  const page = await browser.newPage();
  await page.goto(signInAddress(school.origin, 'teacher', '/tx/leaderboard'));
  await page.getByRole('button', { name: 'Hanna Larkin' }).click();
  await page.getByRole('menuitem', { name: 'Log Out' }).click();
  await see(page.getByText('You are signed out')).toBeVisible();
  await page.evaluate(() => history.back());
  await loginPage(page);
  await browser.close();
});

test.concurrent('who signs out in one tab is signed out in the others', async () => {
  const page = await school.signIn('journey');
  const other = await page.context().newPage();
  await other.goto(`${school.origin}/sx/collections`);
  await see(menuOf(other, 'A.S.')).toBeVisible();
  await signOut(page);
  await loginPage(other);
});

test.concurrent('a page left open follows the next child, and signs nobody out', async () => {
  const left = await school.signIn('journey');
  await see(menuOf(left, 'A.S.')).toBeVisible();
  const page = await left.context().newPage();
  await page.goto(signInAddress(school.origin, 'secondary'));
  await see(menuOf(left, 'T.O.')).toBeVisible();
  const another = await left.context().newPage();
  await another.goto(school.origin);
  await see(menuOf(another, 'T.O.')).toBeVisible();
  await see(menuOf(page, 'T.O.')).toBeVisible();
});

test.concurrent('a tab that comes back after the next child has signed in never shows the last one', async () => {
  const page = await school.signIn('journey');
  await see(menuOf(page, 'A.S.')).toBeVisible();
  await page.goto('about:blank');
  const next = await page.context().newPage();
  await next.goto(signInAddress(school.origin, 'secondary'));
  await see(menuOf(next, 'T.O.')).toBeVisible();

  let isLastSeen = false;
  menuOf(page, 'A.S.')
    .waitFor()
    .then(
      () => {
        isLastSeen = true;
      },
      () => {},
    );
  await page.goto(`${school.origin}/#/sx/collections`);
  await see(menuOf(page, 'T.O.')).toBeVisible();
  await see(page).toHaveURL(`${school.origin}/#/sx/secondary`);
  expect(isLastSeen).toBe(false);
});

test.concurrent('a page that wakes with old tokens follows the next child, and signs nobody out', async () => {
  const window = await school.openWindow();
  const [left, page] = [await window.newPage(), await window.newPage()];
  await left.route('**/identity/session', (route) => route.abort()); // asleep, it notices nothing
  await left.goto(signInAddress(school.origin, 'journey', '/sx/collections'));
  await see(menuOf(left, 'A.S.')).toBeVisible();
  await page.goto(signInAddress(school.origin, 'secondary'));
  await see(menuOf(page, 'T.O.')).toBeVisible();
  const refusal = { data: null, errors: [{ message: 'Unauthorised' }] };
  await left.route('**/graphql/graphql', (route) => route.fulfill({ json: refusal }), { times: 1 });
  await left.getByRole('button', { name: 'Library' }).click();
  await see(menuOf(left, 'T.O.')).toBeVisible();
  await page.goto(`${school.origin}/sx/library`);
  await see(menuOf(page, 'T.O.')).toBeVisible();

  // Browsers throw away pages that sleep for long, and load them again.
  await page.goto(signInAddress(school.origin, 'journey'));
  await see(menuOf(page, 'A.S.')).toBeVisible();
  await left.evaluate(() => {
    for (const [key, value] of Object.entries(sessionStorage))
      if (key.startsWith('oidc.user:'))
        sessionStorage.setItem(key, JSON.stringify({ ...JSON.parse(value), expires_at: 0 }));
  });
  await left.reload();
  await see(menuOf(left, 'A.S.')).toBeVisible();
  await see(left).toHaveURL(`${school.origin}/#/sx/journey/missions`);
});

test.concurrent('a sign-out without a network counts, even when its page is closed', async () => {
  const page = await school.signIn('journey', '/sx/collections');
  await page.waitForLoadState('networkidle'); // a page that still waits for something would say that it can't go on
  await page.getByRole('button', { name: 'Menu' }).click();
  const next = await page.context().newPage();
  await page.context().setOffline(true);
  await page.getByRole('button', { name: 'Exit' }).click();
  await see(page.getByRole('dialog')).toHaveCount(0);
  await page.close();
  await next.context().setOffline(false);
  await next.goto(school.origin);
  await loginPage(next);
});

test.concurrent('a sign-in that went wrong can be tried again', async () => {
  const page = await (await school.openWindow()).newPage();
  await page.goto(`${school.origin}/auth/callback?state=old&id_token=forged`);
  await see(page.getByText('Error Logging In')).toBeVisible();
  await page.getByRole('link', { name: 'Try again' }).click();
  await loginPage(page);
});
