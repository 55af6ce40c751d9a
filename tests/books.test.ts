import type { Page } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { signIn } from '../service/testing';
import { openSchool, see } from './school';

let school: Awaited<ReturnType<typeof openSchool>>;
beforeAll(async () => {
  school = await openSchool({ hasFakeViews: true });
});
afterAll(() => school?.close());

type Activity = { id: number; activity: { title: string }; attemptAggregates: { bestScore: number } | null };
const ACTIVITIES = `query($userId: String!) { currentStudent(userId: $userId) { missions { activities {
  id activity { title } attemptAggregates { bestScore } } } } }`;

async function lookUp(title: string) {
  const { ask, userId } = await signIn(school.origin, 'journey');
  type Answer = { currentStudent: { missions: { activities: Activity[] }[] } };
  const { data } = await ask<Answer>(ACTIVITIES, { userId });
  const activities = data.currentStudent.missions.flatMap((mission) => mission.activities);
  return activities.find(({ activity }) => activity.title === title) as Activity;
}

/** On another computer each time. */
async function openExercise(title: string, prepare = async (_page: Page): Promise<unknown> => undefined) {
  const { id } = await lookUp(title);
  const page = await school.signIn('journey');
  await prepare(page);
  await see(page).toHaveURL(/journey\/missions$/);
  await page.goto(`${school.origin}/#/sx/en_GB/British/activities/${id}`);
  return { page, click: (name: string) => page.getByRole('button', { name, exact: true }).click() };
}

const wordIn = (page: Page, word: string) => page.locator('.BookPage:not(.isHidden)').getByText(word);

test.concurrent('a book is read to its end, its questions are answered, and the answers wait for their child', async () => {
  const first = await openExercise('Pop!');
  const spoken = first.page.waitForRequest(/spoken\/.+\/tuft\.mp3/);
  await wordIn(first.page, 'Tuft is tired').click({ position: { x: 12, y: 12 } });
  await spoken;
  for (let turned = 1; turned < 7; turned += 1) await first.click('Next page');
  await first.page.getByRole('button', { name: 'Next page' }).dblclick(); // no way past the last page
  await see(wordIn(first.page, 'Here is the elder’s bed')).toBeVisible();
  await first.click('To the questions');
  await first.page.getByText('a nap').click();
  await first.click('Submit');
  await see(first.page.getByRole('status')).toHaveText('Correct');
  await first.click('Next');
  await first.click('Open the book'); // the question stays in sight
  await see(
    first.page.getByRole('heading', { name: 'Who is in Tuft’s bed on the first page?' }),
  ).toBeVisible();
  await first.page.getByText('a hen').click();
  await first.click('Exit');
  await see(first.page).toHaveURL(/journey\/missions$/);

  const second = await openExercise('Pop!');
  await second.click('To the questions'); // no need to read it again
  await see(second.page.getByRole('radio', { name: 'a hen' })).toBeChecked();
  await second.page.getByText('a bee').click();
  for (const answers of [[], ['in the snow'], ['Zozirezi', 'the walrus', 'the elder'], ['in his own bed']]) {
    for (const answer of answers) await second.page.getByText(answer, { exact: true }).click();
    await second.click('Submit');
    if (answers[0] !== 'in his own bed') await second.click('Next');
  }
  await second.click('Complete');
  const results = await second.page.waitForFunction(() => window.views?.results?.props);
  expect((await results.jsonValue()).results.percentCorrect).toBe(80);
  await see.poll(async () => (await lookUp('Pop!')).attemptAggregates?.bestScore).toBe(80);
});

test.concurrent('a book that does not open leaves the way to its questions, and opens later', async () => {
  let isBroken = true;
  const { page, click } = await openExercise('Hic!', (page) =>
    page.route('**/hic.pdf', (route) => (isBroken ? route.abort() : route.fallback())),
  );
  await see(page.getByText('The book won’t open just now.')).toBeVisible();
  await click('To the questions');
  await page.getByText('She had the hiccups.').click();
  await click('Open the book');
  await see(page.getByText('The book won’t open just now.')).toBeVisible();
  isBroken = false;
  await click('Try again');
  await see(wordIn(page, 'Zozirezi had six arms')).toBeVisible();
  await click('Close the book');
  await see(page.getByRole('radio', { name: 'She had the hiccups.' })).toBeChecked();
});

test.concurrent('a book opens in a tablet of 2022, whose browser knows less', async () => {
  const forget = 'delete Promise.withResolvers; delete Promise.try; delete URL.parse;';
  const { page } = await openExercise('Tug!', async (page) => {
    await page.addInitScript(forget);
    await page.route('**/pdf.worker*', async (route) => {
      const response = await route.fetch();
      await route.fulfill({ response, body: forget + (await response.text()) });
    });
  });
  await see(page.locator('.BookPage:not(.isHidden) canvas')).toBeVisible();
});

test.concurrent('a book of the library is found by its level, read, and put back on its shelf', async () => {
  const page = await school.signIn('journey', '/sx/library/7/no-such-book');
  const click = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await see(page.getByRole('button', { name: 'Journey' })).toBeVisible(); // a shelf with the way out, not a book's frame
  let timesAsked = 0;
  await page.route('**/nothing_happened.png', (route) =>
    timesAsked++ === 0 ? route.abort() : route.fallback(),
  );
  await page.getByRole('combobox', { name: 'Level A to C' }).click();
  await page.getByRole('option', { name: 'Level D to F' }).click();
  await see.poll(() => timesAsked, 'a cover that did not come').toBe(2);
  await page.getByRole('button', { name: 'Nothing Happened' }).click();
  await see(page.getByRole('button', { name: 'Next page' })).toBeVisible();
  for (let turned = 1; turned < 14; turned += 1) await page.keyboard.press('ArrowRight'); // stays at the end
  await see(wordIn(page, 'Everything happened')).toBeVisible();
  expect(await page.locator('canvas').count()).toBeLessThan(4); // pages that are out of sight are gone
  const narration = page.waitForRequest(/spoken\/.+\/It%20was%20long%20past%20midnight/);
  await click('Read this page to me');
  await narration;
  await click('Close the book');
  await see(page.getByRole('combobox', { name: 'Level D to F' })).toBeVisible();
  const cover = page.getByRole('button', { name: 'Nothing Happened' });
  await see(cover).toBeFocused();
  await page.keyboard.press('Enter');
  await see(page.getByRole('button', { name: 'Next page' })).toBeVisible();
  await page.keyboard.down('ArrowRight');
  await page.keyboard.down('ArrowRight'); // held, it turns one page
  await page.keyboard.up('ArrowRight');
  await page.getByRole('button', { name: 'Page before' }).press('Enter'); // and goes with the first page
  await see(page.getByRole('button', { name: 'Next page' })).toBeFocused();
  await page.keyboard.press('Escape');
  await see(cover).toBeFocused();
});
