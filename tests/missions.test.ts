import { readFileSync } from 'node:fs';
import type { Page } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { curriculum } from '../service/seeds/curriculum';
import { signIn } from '../service/testing';
import { openSchool, see } from './school';

let school: Awaited<ReturnType<typeof openSchool>>;
beforeAll(async () => {
  school = await openSchool({ hasFakeViews: true });
});
afterAll(() => school?.close());

const titles = (page: Page) => page.locator('.MissionTitle');

/** Opens the mission by keyboard, then goes on to its flash cards and plays them. */
async function play(page: Page, mission: string) {
  await page.getByRole('button', { name: mission }).press('Enter');
  const button = page.getByRole('button', { name: 'Play Look, Say, Cover, Write' });
  await see(button).toBeVisible();
  while (!(await button.evaluate((each) => each === document.activeElement)))
    await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await see(page).toHaveURL(/activities\/\d+$/);
  await page.waitForFunction(() => window.views?.fc);
}
const tell = (page: Page, view: 'fc' | 'results', ...calls: [name: string, payload?: object][]) =>
  page.evaluate(
    ([shown, told]) => {
      for (const [name, payload] of told) window.views?.[shown]?.dispatch[name]?.(payload);
    },
    [view, calls] as const,
  );

test.concurrent('an activity is begun in one look and finished in the other; both lead back to the missions', async () => {
  const mission = 'Undo, redo, discover';
  const page = await school.signIn('secondary');
  const locked = page.getByRole('button', { name: 'Words of science' });
  await see(locked).toHaveText(/Locked/);
  await locked.dblclick();
  await page.getByText('Finish your other Missions to unlock this one.').click();
  await see(page.getByRole('dialog')).toHaveCount(0);

  await play(page, mission);
  await tell(page, 'fc', ['onQuestionPassed', { question: 1, answers: 'a' }], ['onExit']);
  await see(page).toHaveURL(`${school.origin}/#/sx/secondary`);
  // Whoever comes back finds the mission open.
  await see(page.getByRole('button', { name: 'Play Look, Say, Cover, Write, started' })).toBeVisible();

  const old = await school.signIn('secondary', '/', { RatioUI: false });
  await play(old, mission);
  await tell(old, 'fc', ['onActivityCompleted'], ['onActivityReachedEnd']);
  await old.waitForFunction(() => window.views?.results);
  await tell(old, 'results', ['onGoToMissions']);
  await see(old.getByRole('button', { name: mission })).toHaveText(/In\s*Progress/);
  await see(old.getByRole('listitem').filter({ hasText: 'Look, Say' }).last()).toHaveText(/\d%/);
});

/** A page of a student without open missions, whose time the test turns on. */
async function openWithClock(account: string) {
  const page = await school.signIn(account, '/nowhere');
  await page.clock.install();
  await page.goto(school.origin);
  await see(page.getByText('Looking for some new missions for you!')).toBeVisible();
  return page;
}

test.concurrent('missions are looked for, and arrive by themselves', async () => {
  const page = await openWithClock('elif');
  await page.clock.runFor(10_000);
  await see(titles(page)).toHaveCount(4);
  const found = await titles(page).allTextContents();
  await page.reload();
  await see(titles(page)).toHaveText(found);
});

test.concurrent('who has finished everything is told so, and looks back on all missions, the latest first', async () => {
  const page = await openWithClock('tane');
  await page.clock.runFor(15_000);
  await see(page.getByText("We couldn't find any missions for you. Please try again later!")).toBeVisible();

  await page.getByRole('button', { name: 'Show completed missions' }).click();
  await see(titles(page)).toHaveCount(curriculum.length);
  await see(titles(page).first()).toHaveText('Everything at once');

  const hide = page.getByRole('button', { name: 'Hide completed missions' });
  await hide.evaluate((button) => button.scrollIntoView({ block: 'center' }));
  const place = await hide.boundingBox();
  await hide.click();
  await see(titles(page)).toHaveCount(0);
  expect((await page.getByRole('button', { name: 'Show completed missions' }).boundingBox())?.y).toBe(
    place?.y,
  );
});

test.concurrent('a mission that the teacher takes back leaves the map, and its page leads there', async () => {
  const map = await school.signIn('journey');
  const onMap = () =>
    map.evaluate(() =>
      window.views?.jms?.props.incompleteMissions.map((each: { missionTitle: string }) => each.missionTitle),
    );
  const mission = curriculum.find(({ title }) => title === 'Long a: rain and play');
  await see.poll(onMap).toContain(mission?.title);
  const own = await map.context().newPage();
  await own.goto(school.origin);
  await own.waitForFunction(() => window.views?.jms);
  await own.evaluate(() => {
    const { props, dispatch } = window.views?.jms ?? {};
    dispatch?.onJourneyMissionSelected?.(props.incompleteMissions[0].missionId);
  });
  await own.waitForFunction(() => window.views?.jas);

  const [teacher, child] = [await signIn(school.origin, 'teacher'), await signIn(school.origin, 'journey')];
  const missions = [{ refId: mission?.ref, version: '0' }];
  // It stands there for seconds only: every frame is looked at.
  const notice = own.waitForFunction(() =>
    document.body.textContent?.includes('This mission is closed now.'),
  );
  const taken = await teacher.ask(readFileSync('service/documents/assignment-unassign.graphql', 'utf8'), {
    params: { id: '', assignerId: teacher.userId, userIds: [child.userId], missions },
  });
  expect(taken.errors).toBeUndefined();
  await see.poll(onMap).not.toContain(mission?.title);
  await notice;
  await see(own).toHaveURL(/journey\/missions$/);
});
