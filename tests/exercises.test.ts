import type { Page } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { signIn } from '../service/testing';
import { silentFilm } from '../src/activities/video/fixtures';
import { openSchool, see, setHidden, signInAddress } from './school';

let school: Awaited<ReturnType<typeof openSchool>>;
beforeAll(async () => {
  school = await openSchool({ hasFakeViews: true });
});
afterAll(() => school?.close());

type Activity = {
  id: number;
  activity: { title: string };
  attemptAggregates: { attempts: number; bestScore: number } | null;
  currentAttempt: { id: number; state: string | null; numComplete: number; numCorrect: number };
};
const ACTIVITIES = `query($userId: String!) { currentStudent(userId: $userId) { missions { activities {
  id activity { title } attemptAggregates { attempts bestScore } currentAttempt { id state numComplete numCorrect } } } } }`;

/** An exercise of a student, as the service knows it. */
async function lookUp(account: string, title: string) {
  const me = await signIn(school.origin, account);
  return async () => {
    const { data } = await me.ask<{ currentStudent: { missions: { activities: Activity[] }[] } }>(
      ACTIVITIES,
      {
        userId: me.userId,
      },
    );
    const activities = data.currentStudent.missions.flatMap((mission) => mission.activities);
    return activities.find(({ activity }) => activity.title === title) as Activity;
  };
}

const atHome = (page: Page) => see(page).toHaveURL(/#\/sx\/(journey\/missions|secondary)$/);

/** Another computer each time. */
async function openExercise(account: string, { id }: Activity) {
  const page = await school.signIn(account);
  await atHome(page);
  await page.goto(`${school.origin}/#/sx/en_GB/British/activities/${id}`);
  return { page, click: (name: string) => page.getByRole('button', { name, exact: true }).click() };
}

test.concurrent('answers wait for their child on every computer, and each question counts once', async () => {
  const now = await lookUp('journey', 'One Goose, Two Geese');
  const exercise = await now();

  const first = await openExercise('journey', exercise);
  for (const [place, word] of ['foxes', 'bushes', 'cherries'].entries()) {
    await first.page.getByRole('combobox').nth(place).click();
    await first.page.getByRole('option', { name: word }).click();
  }
  await first.click('Submit');
  await see(first.page.getByRole('status')).toHaveText('Correct');
  await first.click('Next');
  await first.click('Next');
  await first.page.getByRole('textbox', { name: 'mouse' }).fill('mice');
  await first.click('Exit'); // in the middle of a question
  await atHome(first.page);
  await see.poll(async () => (await now()).currentAttempt.state).toContain('mice');
  const left = (await now()).currentAttempt;
  expect(left).toMatchObject({ id: exercise.currentAttempt.id, numComplete: 1, numCorrect: 1 });

  const second = await openExercise('journey', exercise);
  await see(second.page.getByText('foxes')).toBeVisible();
  await second.click('Next');
  await second.click('Next');
  await see(second.page.getByRole('textbox', { name: 'mouse' })).toHaveValue('mice');
  await second.click('Exit');
  await atHome(second.page);
  expect((await now()).currentAttempt).toEqual(left);

  const third = await openExercise('journey', exercise);
  for (let question = 1; question <= 7; question += 1) await third.click('Next');
  await third.click('Submit');
  await third.click('Submit anyway'); // five questions are open
  await third.click('Continue');
  const results = await third.page.waitForFunction(() => window.views?.results?.props);
  expect((await results.jsonValue()).results.percentCorrect).toBe(15); // one of seven
  await see.poll(async () => (await now()).attemptAggregates).toEqual({ attempts: 1, bestScore: 15 });
});

test.concurrent('an exercise left open in one tab goes on from what was answered in another', async () => {
  const now = await lookUp('journey', 'A Parcel for Number Nine');
  const exercise = await now();
  const older = await openExercise('journey', exercise);
  await see(older.page.getByRole('radio', { name: 'The number on the door looked like a 9.' })).toBeVisible();

  const newer = await openExercise('journey', exercise);
  await newer.page.getByRole('radio', { name: 'The number on the door looked like a 9.' }).click();
  await newer.click('Submit');
  await see.poll(async () => (await now()).currentAttempt.numComplete).toBe(1);

  await older.page.evaluate(() => dispatchEvent(new Event('focus')));
  await see(older.page.getByRole('status')).toHaveText('Correct');
  await older.click('Exit');
  await atHome(older.page);
  expect((await now()).currentAttempt).toMatchObject({ numComplete: 1, numCorrect: 1 });
});

test.concurrent('a phone and a tablet that both stay awake hand in what was answered on either', async () => {
  const now = await lookUp('secondary', 'Tomorrow’s News');
  const exercise = await now();
  const tablet = await openExercise('secondary', exercise);
  const phone = await openExercise('secondary', exercise);
  const rowOf = ({ page }: typeof phone, question: number) => page.getByRole('row').nth(question);
  async function handIn({ page, click }: typeof phone) {
    await click('Submit');
    await click('Submit anyway');
    await click('Continue');
    const results = await page.waitForFunction(() => window.views?.results?.props);
    return (await results.jsonValue()).results;
  }
  await phone.click('Progress Summary');
  await see(rowOf(phone, 1)).toContainText('Not Attempted');
  await phone.click('Question 2');

  await tablet.page.getByText('the paper that he wrote on').click();
  await tablet.click('Submit');
  await see.poll(async () => (await now()).currentAttempt.numCorrect).toBe(1);
  await phone.click('Progress Summary');
  await see(rowOf(phone, 1)).toContainText('Correct');
  expect(await handIn(phone)).toMatchObject({ percentCorrect: 10, chest: 'MYTHIC' });
  await see.poll(async () => (await now()).attemptAggregates).toEqual({ attempts: 1, bestScore: 10 });

  await tablet.click('Progress Summary');
  await tablet.click('Question 4');
  await tablet.page.getByText('She is going to make it happen.').click();
  const hasLooked = tablet.page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('attemptsQuery')),
  );
  await tablet.click('Submit');
  await hasLooked;
  await tablet.click('Progress Summary');
  expect(await handIn(tablet)).toMatchObject({ percentCorrect: 20, chest: 'BLANK' });
  expect((await now()).attemptAggregates).toEqual({ attempts: 1, bestScore: 20 });
});

test.concurrent('answers still on their way are there in every tab, opened before or after', async () => {
  const now = await lookUp('zola', 'A Parcel for Number Nine');
  const address = `${school.origin}/#/sx/en_GB/British/activities/${(await now()).id}`;
  const window = await school.openWindow();
  async function openTab() {
    const page = await window.newPage();
    await page.goto(signInAddress(school.origin, 'zola'));
    await atHome(page);
    await page.goto(address);
    await see(page.getByRole('radio')).toHaveCount(4);
    return page;
  }
  const older = await openTab();
  await setHidden(older, true);
  const newer = await openTab();

  let isLineOpen = false;
  await window.route('**/graphql/graphql', (route) =>
    isLineOpen || !route.request().postData()?.includes('sendXapi') ? route.continue() : undefined,
  );
  const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
  await newer.getByRole('radio', { name: 'The number on the door looked like a 9.' }).click();
  await press(newer, 'Submit');
  await see(newer.getByRole('status')).toHaveText('Correct');
  await setHidden(newer, true);
  await setHidden(older, false);
  await see(older.getByRole('status')).toHaveText('Correct');
  await press(older, 'Next');
  await press(older, 'Next');
  await older.getByRole('checkbox', { name: 'long gloves' }).click();

  await setHidden(older, true);
  const newest = await openTab();
  await see(newest.getByRole('status')).toHaveText('Correct');
  await press(newest, 'Next');
  await press(newest, 'Next');
  await see(newest.getByRole('checkbox', { name: 'long gloves' })).toBeChecked();
  isLineOpen = true;
  await newest.reload();
  await see(newest.getByRole('status')).toHaveText('Correct');
  const { state } = (await now()).currentAttempt;
  expect(JSON.parse(`${state}`)).toMatchObject({ questionsComplete: 1, questionStates: [{}, {}] });

  isLineOpen = false; // the service knows less than these tabs
  await press(newest, 'Next');
  await press(newest, 'Next');
  const hasLooked = newest.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('attemptsQuery')),
  );
  await press(newest, 'Submit');
  await hasLooked;
  await see(newest.getByRole('status')).toHaveText(/orrect/);
  await setHidden(newest, true);
  await setHidden(older, false);
  await see(older.getByRole('status')).toHaveText('Correct'); // of the first question
  await press(older, 'Next');
  await press(older, 'Next');
  await see(older.getByRole('checkbox', { name: 'long gloves' })).toBeDisabled();
});

test.concurrent('results come whatever happens to the line: their code is there before the first question', async () => {
  const now = await lookUp('zola', 'One Goose, Two Geese');
  const { page, click } = await openExercise('zola', await now());
  await see(page.getByRole('button', { name: 'Next', exact: true })).toBeVisible();
  await page.route('**/*.js', (route) => route.abort());
  for (let question = 1; question <= 7; question += 1) await click('Next');
  await click('Submit');
  await click('Submit anyway');
  await click('Continue');
  await page.waitForFunction(() => window.views?.results?.props);
});

test.concurrent('an assessment marks all questions at its end', async () => {
  const now = await lookUp('secondary', 'The Missing Cake');
  const { page, click } = await openExercise('secondary', await now());
  await page.getByRole('radio', { name: 'The cake was eaten' }).click();
  await see(page.getByRole('button', { name: 'Submit' })).toHaveCount(0);
  for (let question = 1; question <= 7; question += 1) await click('Next');
  await click('Submit');
  await click('Submit anyway');
  await see(page.getByText('Incorrect')).toHaveCount(6);
  await see.poll(async () => (await now()).attemptAggregates).toEqual({ attempts: 1, bestScore: 15 });
});

test.concurrent('older students look at the right answer in practice; their assessment is told at once at its end', async () => {
  const practice = await openExercise(
    'secondary',
    await (await lookUp('secondary', 'Two Letters about a Tree'))(),
  );
  await practice.page.getByText('buy him a new hat').click();
  await practice.click('Submit');
  await see(practice.page.getByRole('status').first()).toHaveText('Incorrect');
  await practice.click('Show Correct Answer');
  await see(practice.page.getByRole('radio', { name: 'take the tree away' })).toBeChecked();
  await practice.click('Show My Answer');
  await see(practice.page.getByRole('radio', { name: 'buy him a new hat' })).toBeChecked();
  await practice.click('Exit');

  const now = await lookUp('secondary', 'Asleep, More or Less');
  const { page, click } = await openExercise('secondary', await now());
  const told: string[] = [];
  page.on('request', (request) => {
    const { event } = JSON.parse(request.postData() ?? '{}').variables ?? {};
    const verb = event && JSON.parse(event).verb.id.split('/').at(-1);
    if (verb && verb !== 'start') told.push(verb);
  });
  await page.getByText('how animals manage to sleep').click();
  await see(page.getByRole('button', { name: 'Submit' })).toHaveCount(0);
  for (let question = 1; question <= 8; question += 1) await click('Next');
  await click('Submit');
  await click('Submit anyway');
  await see(page.getByText('Incorrect', { exact: true })).toHaveCount(7);
  await see.poll(async () => (await now()).attemptAggregates).toEqual({ attempts: 1, bestScore: 13 });
  expect(told).toEqual(['complete']);
  await click('Continue');
  await page.waitForFunction(() => window.views?.results?.props);
});

test.concurrent('a spelling test goes on in another browser, and counts each word once', async () => {
  const now = await lookUp('journey', 'Spelling Test');
  const first = await openExercise('journey', await now());
  const write = async ({ page }: typeof first, place: number, word: string) => {
    await page.getByRole('button', { name: 'Listen' }).nth(place).click();
    await page.keyboard.type(word);
  };
  for (const [place, word] of ['rain', 'snale', 'paint'].entries()) await write(first, place, word);
  await first.page.close();
  await see.poll(async () => (await now()).currentAttempt.state).toContain('paint');

  const second = await openExercise('journey', await now());
  await see(second.page.getByRole('textbox').nth(1)).toHaveValue('snale');
  await write(second, 3, 'wait');
  await second.click('Submit');
  await second.click('Submit anyway'); // eight words are open
  await see.poll(async () => (await now()).attemptAggregates).toEqual({ attempts: 1, bestScore: 25 });
  await second.click('Continue');
  const results = await second.page.waitForFunction(() => window.views?.results?.props);
  expect((await results.jsonValue()).results.percentCorrect).toBe(25); // three of twelve
});

test.concurrent('a film that was seen to its end is done', async () => {
  const now = await lookUp('secondary', 'Watch');
  const { id, attemptAggregates } = await now();
  const timesSeen = attemptAggregates?.attempts ?? 0;
  const page = await school.signIn('secondary');
  await atHome(page);
  await page.route('**/films/*.mp4', (route) =>
    route.fulfill({ body: Buffer.from(silentFilm(1)), contentType: 'audio/wav' }),
  );
  await page.goto(`${school.origin}/#/sx/en_GB/British/activities/${id}`);
  await page.getByRole('button', { name: 'Play' }).click();
  await see.poll(async () => (await now()).attemptAggregates?.attempts).toBe(timesSeen + 1);
  await page.getByRole('button', { name: 'Exit' }).click();
  await atHome(page);
});

const text = (words: string) => ({ object: 'text', leaves: [{ text: words }] });
const unplayable: Record<string, string> = {
  'no JSON': '{"document":',
  'a block without children': '{"document":{"nodes":[{"object":"block","type":"div"}]}}',
  'no questions': JSON.stringify({
    document: { nodes: [{ object: 'block', type: 'poem', nodes: [text('Hi')] }] },
  }),
};

test.concurrent('content that cannot be played says so and lets the child out; unknown blocks and empty answers do no harm', async () => {
  const exercise = await (await lookUp('journey', 'A Parcel for Number Nine'))();
  const page = await school.signIn('journey');
  await atHome(page);
  let change = (content: string) => content;
  await page.route('**/graphql/graphql', async (route) => {
    if (!route.request().postData()?.includes('gameContentQuery')) return route.fallback();
    const response = await route.fetch();
    const json = await response.json();
    const { currentStudent } = json.data;
    currentStudent.activityContent.content = change(currentStudent.activityContent.content);
    for (const { activities } of currentStudent.incompleteVisibleMissionsNonOptional)
      for (const { currentAttempt } of activities) currentAttempt.state = '';
    await route.fulfill({ response, json });
  });
  const address = `${school.origin}/#/sx/en_GB/British/activities/${exercise.id}`;
  for (const [what, content] of Object.entries(unplayable)) {
    change = () => content;
    await page.goto(address);
    await see(page.getByText('We seem to have encountered an error.'), what).toBeVisible();
    await page.getByRole('button', { name: 'Missions' }).click();
    await atHome(page);
  }
  change = (content) => content.replace(/"(BlockStyleClassName|ShuffleChildren)"/g, '"SomethingNew"');
  await page.goto(address);
  await page.getByRole('radio', { name: 'The number on the door looked like a 9.' }).click();
  await page.getByRole('button', { name: 'Submit' }).click();
  await see(page.getByRole('status')).toHaveText('Correct');
});
