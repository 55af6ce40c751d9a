import type { Route } from 'playwright';
import { expect, test } from 'vitest';
import { readDisk, signIn } from '../service/testing';
import { openSchool, scriptOf, see, signInAddress } from './school';
import { lookUp } from './studentWork';

test.concurrent('the service goes away and comes back: nobody is signed out, and no work is lost', async () => {
  const school = await openSchool({ hasFakeViews: true });
  const { flashCard } = await lookUp(school.origin, 'journey', 'Words for telling stories');
  const page = await school.signIn('journey');
  await see(page).toHaveURL(/missions/);
  const sent = new Set<string>(); // in the order of the first attempts
  page.on('request', (request) => {
    const text = request.method() === 'POST' && request.postDataJSON()?.variables?.event;
    if (text) sent.add(JSON.parse(text).id);
  });
  await page.goto(`${school.origin}/#/sx/en_GB/British/activities/${flashCard.id}`);
  await page.waitForFunction(() => window.views?.fc);

  await school.stopService();
  await page.evaluate(() => {
    for (const question of [1, 2, 3]) {
      window.views?.fc?.dispatch.onQuestionStarted?.({ question });
      window.views?.fc?.dispatch.onQuestionPassed?.({ question, answers: 'answer' });
    }
  });
  await page.goto(`${school.origin}/#/sx/collections`); // asks, and gets no answer
  await see(page.getByText('We seem to have encountered an error.')).toBeVisible();

  await school.startService();
  await page.getByRole('button', { name: 'Retry' }).click();
  await see(page.getByRole('button', { name: 'A.S. Menu' })).toBeVisible();
  const counted = () =>
    readDisk<{ id: string }>(school, 'SELECT id FROM events ORDER BY rowid').map(({ id }) => id);
  await see.poll(() => counted().length).toBe(6);
  expect(counted()).toEqual([...sent]);
  await school.close();
});

test.concurrent('a game whose code has gone with an older release opens on a new page', async () => {
  const school = await openSchool({ hasFakeViews: true });
  const { flashCard } = await lookUp(school.origin, 'journey', 'Words for telling stories');
  const page = await school.signIn('journey');
  await page.waitForFunction(() => window.views?.jms);

  const isNewPage = () =>
    page.evaluate(
      () => document.querySelector('script[type=module]')?.getAttribute('src') === '/static/new.js',
    );
  const first = await page.locator('script[type=module]').first().getAttribute('src');
  await page.route(`${school.origin}/`, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replace(`${first}`, '/static/new.js') });
  });
  await page.route('**/static/new.js', (route) =>
    route.fulfill({ contentType: 'text/javascript', body: `import '${first}';` }),
  );
  await page.route(scriptOf('src/tarnwick/games/flash_card/index.ts'), async (route) =>
    (await isNewPage()) ? route.continue() : route.fulfill({ status: 404 }),
  );
  await page.goto(`${school.origin}/#/sx/en_GB/British/activities/${flashCard.id}`);
  await page.waitForFunction(() => window.views?.fc);
  expect(await isNewPage()).toBe(true);
  await school.close();
});

test.concurrent.each(['index.html', 'src/tarnwick/games/flash_card/index.ts'])(
  'a game opens on a second page where the browser has asked for %s once, and does not ask again',
  async (module) => {
    const school = await openSchool({ hasFakeViews: true });
    const { flashCard } = await lookUp(school.origin, 'journey', 'Words for telling stories');
    const page = await school.signIn('journey');
    await page.waitForFunction(() => window.views?.jms);
    await page.goto('about:blank');
    const isSecond = () =>
      page.evaluate(() => performance.getEntriesByType('navigation')[0]?.toJSON().type === 'reload');
    const isImport = (route: Route) => route.request().resourceType() === 'script';
    await page.route(scriptOf(module), async (route) =>
      isImport(route) && !(await isSecond()) ? route.fulfill({ status: 502 }) : route.continue(),
    );
    await page.goto(`${school.origin}/#/sx/en_GB/British/activities/${flashCard.id}`);
    await page.waitForFunction(() => window.views?.fc);
    expect(await isSecond()).toBe(true);
    await school.close();
  },
);

test.concurrent('a page whose list of fonts did not come has its letters a moment later', async () => {
  const school = await openSchool({ hasFakeViews: true });
  const page = await (await school.openWindow()).newPage();
  await page.route('**/fonts/page.css*', (route) => route.fulfill({ status: 502 }), { times: 1 });
  await page.goto(signInAddress(school.origin, 'secondary'));
  await see(page.getByRole('button', { name: 'T.O. Menu' })).toBeVisible();
  await page.waitForFunction(() => [...document.fonts].some(({ family }) => family.includes('Lato')));
  await school.close();
});

test.concurrent("a network's filter that answers everything with a page of its own takes nobody's page away", async () => {
  const school = await openSchool({ hasFakeViews: true });
  const page = await school.signIn('secondary');
  await see(page.getByRole('button', { name: 'T.O. Menu' })).toBeVisible();
  await page.route('**', (route) => route.fulfill({ contentType: 'text/html', body: '<h1>Blocked</h1>' }));
  await page.getByRole('button', { name: 'Library' }).click();
  await see(page.getByText('We seem to have encountered an error.')).toBeVisible();
  await page.unroute('**');
  await page.getByRole('button', { name: 'Retry' }).click();
  await see(page.getByText('Level A to C')).toBeVisible();
  await school.close();
});

test.concurrent('pushes come again after an outage', async () => {
  const school = await openSchool({ hasFakeViews: true });
  const page = await school.signIn('empty', '/nowhere');
  await page.route('**/graphql/graphql', (route) =>
    route.request().postData()?.includes('requestStudentMissions') ? route.abort() : route.fallback(),
  );
  let subscriptions = 0;
  page.on('websocket', (socket) =>
    socket.on('framesent', ({ payload }) => {
      if (payload.includes('"subscribe"')) subscriptions += 1;
    }),
  );
  await page.goto(school.origin);
  await see.poll(() => subscriptions).toBe(1);
  await page.waitForFunction(() => window.views?.jms); // a question cut off by the outage ends on the error page
  await school.stopService();
  await school.startService();
  await see.poll(() => subscriptions).toBe(2);
  const { ask, userId } = await signIn(school.origin, 'empty');
  await ask('mutation($userId: String!) { requestStudentMissions(userId: $userId) }', { userId });
  await page.waitForFunction(() => window.views?.jms?.props.incompleteMissions.length === 4);
  await school.close();
});

test.concurrent('tokens renew by themselves, also when they run out while the service is away', async () => {
  const tokenLife = 8; // seconds
  const school = await openSchool({ hasFakeViews: true, tokenLife });
  const page = await school.signIn('journey');
  const menu = page.getByRole('button', { name: 'A.S. Menu' });
  await see(menu).toBeVisible();
  const secondsLeft = () =>
    page.evaluate(() => {
      const stored = Object.entries(sessionStorage).find(([key]) => key.startsWith('oidc.user:'));
      return JSON.parse(stored?.[1] ?? '{}').expires_at - Date.now() / 1000;
    });
  const first = (await secondsLeft()) + Date.now() / 1000;
  await see.poll(async () => (await secondsLeft()) + Date.now() / 1000).toBeGreaterThan(first + 1);

  await school.stopService();
  await see.poll(secondsLeft).toBeLessThan(0);
  await school.startService({ tokenLife });
  await page.getByRole('button', { name: 'Collections' }).click();
  await see(page).toHaveURL(/collections/);
  await see(menu).toBeVisible();
  await school.close();
});
