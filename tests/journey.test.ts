import type { Page } from 'playwright';
import { afterAll, beforeAll, test } from 'vitest';
import { openSchool, see } from './school';

let school: Awaited<ReturnType<typeof openSchool>>;
beforeAll(async () => {
  school = await openSchool();
});
afterAll(() => school?.close());

const at = (path: string) => `${school.origin}/#/sx/journey/${path}`;
const goHome = (page: Page) => page.goto(`${school.origin}/#/sx/home`);

test('a first visit begins with films and the placement test, until the last film has been seen', async () => {
  const page = await school.signIn('newcomer', '/', { StudentHasJourneyIntro: true });
  const placementTest = /\/journey\/diag\/en_GB\/British\/.*\/video$/;
  await page.route('**/*.m3u8', (route) => route.abort());
  await goHome(page); // a film that cannot be shown holds nobody up
  await see(page).toHaveURL(placementTest);
  await page.goto(at('post_diag'));
  await see(page).toHaveURL(at('missions'));

  await page.route('**/*.m3u8', () => {}); // films that play for ever
  const endFilm = () => page.locator('video').dispatchEvent('ended');
  await goHome(page);
  await see(page).toHaveURL(at('pre_diag'));
  await endFilm();
  await see(page).toHaveURL(placementTest);
  await page.goto(at('post_diag'));
  await endFilm();
  await see(page).toHaveURL(at('missions'));
  await goHome(page);
  await see(page).toHaveURL(at('missions'));
});

test.each([
  { account: 'luca', film: 'pre_diag', why: 'a placement test waits between two films' },
  { account: 'mina', film: 'no_diag', why: 'one film tells it all' },
])('the first day of "$account" begins with a film that plays: $why', async ({ account, film }) => {
  const page = await school.signIn(account);
  await see(page).toHaveURL(at(film));
  await see
    .poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(0);
});
