import type { Page, Request } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openSchool, scriptOf, see, signInAddress } from './school';
import { lookUp } from './studentWork';

let school: Awaited<ReturnType<typeof openSchool>>;
beforeAll(async () => {
  school = await openSchool({ hasFakeViews: true });
});
afterAll(() => school?.close());

async function open(path: string) {
  const page = await school.signIn('teacher');
  await see(page.getByRole('heading', { name: 'Mission Progress' })).toBeVisible();
  await page.goto(`${school.origin}/#/tx/${path}`);
  return page;
}
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const dialog = (page: Page) => page.getByRole('dialog');
const rowOf = (page: Page, name: string) => page.getByRole('row', { name });

async function select(page: Page, ...names: string[]) {
  for (const name of names) await page.getByRole('checkbox', { name, exact: true }).check();
}

const DAY = 24 * 60 * 60 * 1000;
const nextMonday = () => new Date(Date.now() + ((8 - new Date().getDay()) % 7 || 7) * DAY);

/** Picks the day in the open dialog's calendar, which shows the month of the next eight o'clock. */
async function pick(page: Page, day: Date) {
  await page.getByRole('button', { name: /^Choose date/ }).click();
  const shown = new Date(Date.now() + (2 / 3) * DAY);
  if (day.getMonth() !== shown.getMonth()) await button(page, 'Next month').click();
  await page.getByRole('gridcell', { name: String(day.getDate()), exact: true }).click();
  await button(page, 'OK').click();
}

test.concurrent('a mission is found, given to two students for next Monday, and taken back', async () => {
  const page = await open('teaching/missions');
  await see(page.getByText('Select a year above to see its missions.')).toBeVisible();
  await page.getByLabel('Select Year').selectOption('Year 7');
  await page.getByLabel('Select Strand').selectOption('Writing');
  const links = page.getByRole('main').getByRole('listitem').getByRole('link');
  await see(links).toHaveText(['Feelings on paper', 'The last word']);
  await page.reload();
  await see(links).toHaveText(['Feelings on paper', 'The last word']);

  await page.getByRole('link', { name: 'The last word' }).click();
  const preview = page.getByRole('link', { name: 'Preview Spell This Word' });
  expect(await preview.getAttribute('href')).toMatch(
    /^#\/sx\/en_GB\/British\/[\w-]+\/1\/word_list\/stw\?title=Spell%20This%20Word$/,
  );

  const students = ['Tess Okoro', 'Yusuf Aydin'];
  await select(page, ...students);
  await button(page, 'Assign').dblclick(); // as some teachers do
  await button(page, 'change: Show the assignment').click();
  const monday = nextMonday();
  await pick(page, monday);
  await dialog(page).getByRole('button', { name: 'Assign', exact: true }).click();
  await see(dialog(page).getByText('Success!')).toBeVisible();
  await dialog(page).getByRole('button', { name: 'Close' }).last().click();

  await button(page, 'Show Schedule').click();
  const date = monday.toLocaleDateString('en-GB', { day: '2-digit', month: '2-digit', year: '2-digit' });
  for (const reload of [false, true]) {
    if (reload) {
      await page.reload();
      await button(page, 'Show Schedule').click();
    }
    for (const name of students) await see(rowOf(page, name)).toContainText(`${date} @ 8:00am`);
  }
  const tess = await school.signIn('secondary');
  await see(tess.getByRole('button', { name: 'Words of science' })).toBeVisible();
  await see(tess.getByRole('button', { name: 'The last word' })).toHaveCount(0);

  await select(page, ...students);
  await button(page, 'Assign').click();
  await dialog(page).getByRole('button', { name: 'Assign', exact: true }).click();
  await see(dialog(page).getByText('Success!')).toBeVisible();
  await page.keyboard.press('Escape');
  await see(tess.getByRole('button', { name: 'The last word' })).toBeVisible();

  await (await lookUp(school.origin, 'secondary', 'The last word')).playThrough(0, 5);
  await select(page, ...students);
  await button(page, 'Unassign').click();
  await see(dialog(page).getByRole('status')).toHaveText(/^1 student has begun it\./);
  await dialog(page).getByRole('button', { name: 'Unassign', exact: true }).click();
  await see(dialog(page).getByText('Success!')).toBeVisible();
  await page.keyboard.press('Escape');
  for (const name of students) await see(rowOf(page, name).getByRole('img')).toHaveCount(0);
  await tess.reload();
  await see(tess.getByRole('button', { name: 'Words of science' })).toBeVisible();
  await see(tess.getByRole('button', { name: 'The last word' })).toHaveCount(0);

  await page.getByRole('link', { name: 'Assign Missions' }).click();
  await see(links).toHaveText(['Feelings on paper', 'The last word']);
});

test.concurrent('an assignment that was refused, or done by half, is never shown as a success', async () => {
  const page = await open('teaching/missions/year3-silent-letters');
  await select(page, 'Kofi Mensah');
  const answers = [
    { data: { scheduleMission: false } },
    { data: { scheduleMission: true }, errors: [{ message: 'One student is missing.' }] },
    { data: null, errors: [{ message: 'Not allowed: another class.' }] },
    undefined,
  ];
  for (const answer of answers) {
    await page.route('**/graphql', (route) => {
      if (!route.request().postData()?.includes('mutation')) return route.fallback();
      return answer ? route.fulfill({ json: answer }) : route.abort();
    });
    await button(page, 'Assign').click();
    await dialog(page).getByRole('button', { name: 'Assign', exact: true }).click();
    await see(dialog(page).getByText('Uh Oh!')).toBeVisible();
    await see(dialog(page).getByText('Success!')).toHaveCount(0);
    await page.unroute('**/graphql');
    await page.keyboard.press('Escape');
    await see(page.getByRole('checkbox', { name: 'Kofi Mensah' })).toBeChecked();
    await see(rowOf(page, 'Kofi Mensah').getByRole('img')).toHaveCount(0);
  }
});

test.concurrent.each([
  { name: 'Kofi Mensah', moment: 'before the answer is lost' },
  { name: 'Lena Fischer', moment: 'after the mission was given once more' },
])(
  'a mission whose giving is sent again stays away when it is taken back $moment',
  async ({ name, moment }) => {
    const page = await open('teaching/missions/year6-around-the-globe');
    const isGiving = (request: Request) => request.postData()?.includes('scheduleMission') ?? false;
    let loseAnswer = () => {};
    const isLost = new Promise<void>((resolve) => {
      loseAnswer = resolve;
    });
    let tries = 0;
    await page.route('**/graphql', async (route) => {
      if (!isGiving(route.request()) || tries++ > 0) return route.fallback();
      await route.fetch(); // the service has done it
      await isLost;
      await route.abort();
    });
    const isGivenAgain = page.waitForResponse((response) => isGiving(response.request()));

    await select(page, name);
    await button(page, 'Assign').click();
    await dialog(page).getByRole('button', { name: 'Assign', exact: true }).click();
    await dialog(page).press('Escape'); // the wrong mission
    await button(page, 'Unassign').click();
    if (moment.startsWith('after')) {
      loseAnswer();
      await see(page.getByRole('checkbox', { name, exact: true, includeHidden: true })).not.toBeChecked();
    }
    await dialog(page).getByRole('button', { name: 'Unassign', exact: true }).click();
    loseAnswer();
    await isGivenAgain;
    await see(dialog(page).getByText('Success!')).toBeVisible();
    await page.reload();
    await see(rowOf(page, name)).toBeVisible();
    expect(await rowOf(page, name).getByRole('img').count()).toBe(0);
  },
);

test.concurrent("a look at Unassign changes no student's count, and Back closes what the count opens", async () => {
  const page = await open('teaching/missions/year3-silent-letters');
  await page.getByLabel('Filter Students').selectOption('Otters');
  await select(page, 'Amara Eze', 'Anika Sharma');
  const count = rowOf(page, 'Anika Sharma').getByRole('button');
  const before = Number.parseInt(await count.innerText(), 10);
  await button(page, 'Assign').click();
  await dialog(page).getByRole('button', { name: 'Assign', exact: true }).click();
  await see(dialog(page).getByText('Success!')).toBeVisible();
  await page.keyboard.press('Escape');
  await see(count).toHaveText(String(before + 1));

  await select(page, 'Amara Eze');
  await button(page, 'Unassign').click();
  await see(dialog(page).getByRole('status')).toHaveText('Nobody is in the middle of it.');
  await page.keyboard.press('Escape');
  await see(count).toHaveText(String(before + 1));

  await count.click();
  await see(dialog(page).getByText('Missions Assigned')).toBeVisible();
  await page.goBack();
  await see(dialog(page)).toHaveCount(0);

  // What is taken in there is gone from the page behind, too.
  await count.click();
  await dialog(page).getByRole('row', { name: 'Silent letters' }).getByRole('checkbox').check();
  await dialog(page).getByRole('button', { name: 'Unassign' }).click();
  await button(page, 'Confirm').click();
  await see(dialog(page).getByText('These missions will be unassigned shortly')).toBeVisible();
  await dialog(page).press('Escape'); // "Confirm" has gone, and its focus
  await see(count).toHaveText(String(before));
});

test.concurrent('whoever takes a mission back is told who keeps it all the same', async () => {
  const page = await open('teaching/missions/year2-days-of-the-week');
  await select(page, 'Ari Santos', 'Ada Lindholm');
  await button(page, 'Unassign').click();
  await see(dialog(page).getByText('1 student keeps it: it is in their learning sequence.')).toBeVisible();
});

test.concurrent("the browser's Back closes the Assign dialog for good", async () => {
  const page = await open('teaching/missions/year3-silent-letters');
  await select(page, 'Kofi Mensah');
  const chooseClass = () => page.getByLabel('Filter Students').selectOption('Otters');
  await chooseClass();
  await button(page, 'Assign').click();
  await see(dialog(page)).toBeVisible();
  await page.goBack();
  await see(dialog(page)).toHaveCount(0);
  await chooseClass();
  await see(rowOf(page, 'Kofi Mensah')).toHaveCount(0);
  await see(dialog(page)).toHaveCount(0);
});

test.concurrent('on paper, the tools of a mission cover no student', async () => {
  const page = await open('teaching/missions/year2-days-of-the-week');
  await page.emulateMedia({ media: 'print' });
  await page.getByRole('checkbox', { name: 'Yusuf Aydin' }).scrollIntoViewIfNeeded();
  await see(button(page, 'Assign')).not.toBeInViewport();
});

test.concurrent('the home page narrows to a class, and to the days that are picked', async () => {
  const page = await open('home');
  await see(rowOf(page, 'Kofi Mensah')).toBeVisible();
  await page.getByLabel('Filter Students').selectOption('Otters');
  await see(rowOf(page, 'Tess Okoro')).toBeVisible();
  await see(rowOf(page, 'Kofi Mensah')).toHaveCount(0);

  const head = page.getByRole('columnheader', { name: /^Results from/ });
  const before = await head.innerText();
  await page
    .getByRole('button', { name: /^Choose date/ })
    .first()
    .click();
  const days = page.getByRole('gridcell').and(page.locator(':not([aria-selected=true]):not([disabled])'));
  await days.filter({ hasText: /\d/ }).first().click();
  await see(head).not.toHaveText(before);
  const tab = await page.context().newPage();
  await tab.goto(page.url());
  await see(tab.getByRole('columnheader', { name: /^Results from/ })).toHaveText(await head.innerText());
  await see(rowOf(tab, 'Kofi Mensah')).toHaveCount(0);

  for (const name of ['Leaderboard', 'Reports', 'Group Report'])
    await page.getByRole('link', { name }).click();
  await see(page.getByLabel('Filter Students').locator('option:checked')).toHaveText('Otters');
});

test.concurrent('who goes back through the students by keyboard always sees where they are', async () => {
  const page = await open('home');
  await rowOf(page, 'Maya Abrams').getByRole('link').focus();
  for (let steps = 0; steps < 25; steps += 1) {
    await page.keyboard.press('Shift+Tab');
    const inSight = await page.evaluate(() => {
      const focused = document.activeElement as Element;
      const { x, y, width, height } = focused.getBoundingClientRect();
      return focused.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    });
    expect(inSight).toBe(true);
  }
});

test.concurrent('each grown-up begins where their work is', async () => {
  const newTeacher = await school.signIn('newteacher');
  await see(newTeacher.getByText(/^Please ask whoever looks after Quorvel/)).toBeVisible();

  const admin = await school.signIn('admin');
  await see(admin.getByText('101 students')).toBeVisible();

  const parent = await school.signIn('parent');
  await see(parent).toHaveURL(`${school.origin}/classic/parent_admin/`);
  await parent.getByRole('link', { name: 'Reports' }).click();
  await see(parent.getByRole('link', { name: 'Student Report' })).toBeVisible();
  await see(parent.getByRole('heading', { name: 'Mission Attempts' })).toBeVisible();
  await see(parent.getByRole('link', { name: 'Group Report' })).toHaveCount(0);

  await admin.getByRole('button', { name: 'Odile Quince' }).click();
  const opened = admin.context().waitForEvent('page');
  await admin.getByRole('menuitem', { name: 'Help' }).click();
  await see((await opened).getByText(/^To give a mission/)).toBeVisible();
  await admin.getByRole('button', { name: 'Odile Quince' }).click();
  await admin.getByRole('menuitem', { name: 'Log Out' }).click();
  await see(admin.getByRole('heading', { name: 'See you soon!' })).toBeVisible();
  await admin.goto(`${school.origin}/#/tx/home`);
  await see(admin).toHaveURL(/\/identity\/login/);
});

test.concurrent('a teacher whose pages take long to come is not sent to the students meanwhile', async () => {
  const window = await school.openWindow();
  await window.route(scriptOf('src/tx/TeacherApp.tsx'), async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 3000));
    await route.continue();
  });
  const page = await window.newPage();
  await page.goto(signInAddress(school.origin, 'newteacher'));
  await see(page.getByRole('heading', { name: 'Welcome to Quorvel!' })).toBeVisible();
  expect(page.url()).toContain('/tx/home');
});
