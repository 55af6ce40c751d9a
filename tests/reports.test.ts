import type { Page } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openSchool, see } from './school';
import { lookUp } from './studentWork';

let school: Awaited<ReturnType<typeof openSchool>>;
beforeAll(async () => {
  school = await openSchool({ hasFakeViews: true });
});
afterAll(() => school?.close());

async function open(account: string, path: string) {
  const page = await school.signIn(account);
  await see(page.getByRole('link', { name: 'Reports' })).toBeVisible();
  await page.goto(`${school.origin}/#/tx/${path}`);
  return page;
}
const go = (page: Page, path: string) => page.goto(`${school.origin}/#/tx/${path}`);
const rowOf = (page: Page, name: string) => page.getByRole('row').filter({ hasText: name });
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const figureUnder = (page: Page, heading: string) =>
  page.getByRole('heading', { name: heading }).locator('xpath=..').locator('strong');
const cellsOf = async (page: Page, name: string) => (await rowOf(page, name).innerText()).split(/\s*\t\s*/);

test.concurrent('what a child has just answered stands in every report of the teacher', async () => {
  const mission = "Don't and can't";
  const teacher = await open('teacher', 'reports/student_report/classic-journey');
  await see(figureUnder(teacher, 'Mission Attempts')).toBeVisible();
  const before = Number(await figureUnder(teacher, 'Mission Attempts').innerText());
  await go(teacher, 'leaderboard');
  await see(rowOf(teacher, 'Ari Santos')).toBeVisible();
  const [, points] = await cellsOf(teacher, 'Ari Santos');

  // Seven of ten were right at the first game; this time eight of ten.
  const { flashCard } = await lookUp(school.origin, 'journey', mission);
  const child = await school.signIn('journey');
  await see(child).toHaveURL(/journey\/missions$/);
  await child.goto(`${school.origin}/#/sx/en_GB/British/activities/${flashCard.id}`);
  await child.waitForFunction(() => window.views?.fc?.props);
  await child.evaluate(() => {
    const { dispatch } = window.views?.fc ?? {};
    for (let question = 1; question <= 10; question += 1) {
      dispatch?.onQuestionStarted?.({ question });
      dispatch?.[question > 2 ? 'onQuestionPassed' : 'onQuestionFailed']?.({ question, answers: '' });
    }
    dispatch?.onActivityCompleted?.({ score: 'myScore' });
    dispatch?.onActivityReachedEnd?.();
  });
  await child.waitForFunction(() => window.views?.results?.props);

  await see(async () => {
    await go(teacher, 'home');
    await go(teacher, 'reports/student_report/classic-journey');
    await see(figureUnder(teacher, 'Mission Attempts')).toHaveText(String(before + 1), { timeout: 2000 });
  }).toPass();
  await tab(teacher, 'Activity Report');
  await see(teacher.getByRole('listitem').first()).toContainText(mission);
  await see(teacher.getByRole('listitem').first()).toContainText('75%');
  await go(teacher, 'reports/student_report/classic-journey/strand/Grammar?year=Year%202');
  await see(rowOf(teacher, mission)).toContainText('75%');
  await go(teacher, 'reports/group_report/strand/Grammar/Year%202');
  await see(rowOf(teacher, mission)).toBeVisible();
  const heads = await teacher.getByRole('columnheader').allInnerTexts();
  const ari = heads.findIndex((name) => name.includes('Ari Santos'));
  await see(rowOf(teacher, mission).getByRole('cell').nth(ari).getByRole('img')).toHaveAccessibleName(
    'Near Proficient',
  );
  await go(teacher, 'leaderboard');
  await see(rowOf(teacher, 'Ari Santos')).toContainText(String(Number(points) + 75));
});

test.concurrent('whoever has done nothing yet finds kind words in every report', async () => {
  const page = await open('teacher', 'reports/student_report');
  await see(page.getByText("It's time to track your students' progress.")).toBeVisible();
  await page.getByLabel('Select Student').selectOption('Noah Lindqvist');
  await see(page.getByText("This student doesn't have any activity in the selected dates.")).toBeVisible();
  await tab(page, 'Activity Report');
  await see(page.getByText('This student has not completed any missions')).toBeVisible();
  await see(page.getByRole('button', { name: 'Load More Missions' })).toHaveCount(0);
  await tab(page, 'Strand Report');
  await see(page.getByText("Select a strand and year to explore your student's results.")).toBeVisible();
  await page.getByLabel('Select Strand').selectOption('Grammar');
  await page.getByLabel('Select Year').selectOption('Year 2');
  await see(rowOf(page, "Don't and can't")).toBeVisible();
  expect(await cellsOf(page, "Don't and can't")).toEqual(["Don't and can't", '0', '-\n-\n-', '-']);
  await tab(page, 'Activity Report');
  await see(page.getByText('This student has not completed any missions in Grammar')).toBeVisible();
  await tab(page, 'Improvement Report');
  await see(page.getByText(/^Your student does not have a repeat attempt/)).toBeVisible();

  await go(page, 'home?from=2020-01-06&to=2020-01-12'); // long before the school began, as after the holidays
  await see(page.getByText('No student activity in this period')).toBeVisible();

  const beginner = await open('newteacher', 'leaderboard');
  await see(beginner.getByText('No student activity in this period')).toBeVisible();
  await go(beginner, 'reports/student_report');
  await see(beginner.getByText(/^You don't have any students yet/)).toBeVisible();
  await go(beginner, 'reports/group_report/strand');
  await see(beginner.getByText("The selected class doesn't have any students")).toBeVisible();
  await tab(beginner, 'Improvement Report');
  await see(beginner.getByText(/^None of your students have a repeat attempt/)).toBeVisible();
});

test.concurrent('a report stays as the teacher has set it while a mission is taken back', async () => {
  const page = await open('teacher', 'reports/student_report/classic-felix');
  const improvement = page.getByLabel('Improvement');
  await improvement.selectOption('First vs. Latest');
  const count = page.getByRole('button', { name: /Assigned$/ });
  const before = Number(await count.innerText());
  await count.click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('checkbox').nth(1).check();
  await dialog.getByRole('button', { name: 'Unassign' }).click();
  await dialog.getByRole('button', { name: 'Confirm' }).click();
  await see(dialog.getByText('These missions will be unassigned shortly')).toBeVisible();
  await dialog.getByRole('button', { name: 'Close' }).first().press('Escape'); // the pressed button took the focus along
  await see(count).toHaveText(String(before - 1));
  await see(improvement).toHaveValue('FirstVsLatest');
});

const DAY = 24 * 60 * 60 * 1000;
const daysAgo = (count: number) => new Date(Date.now() - count * DAY);

test.concurrent('a week is picked backwards and outlasts a look elsewhere, and the best of it get a certificate', async () => {
  const page = await open('teacher', 'leaderboard');
  const [end, start] = [daysAgo(10), daysAgo(7)];
  const dates = page.getByRole('button', { name: /^Choose date/ });
  await dates.nth(1).click();
  if (end.getMonth() !== new Date().getMonth())
    await page.getByRole('button', { name: 'Previous month' }).click();
  const day = page.getByRole('gridcell', { name: String(end.getDate()), exact: true });
  await see(day).toHaveCount(1); // the month before has left
  await day.click();
  const shown = (date: Date) => date.toLocaleDateString('en-GB', { month: 'short', day: 'numeric' });
  const seePicked = async () => {
    await see(dates.nth(0)).toHaveAccessibleName(new RegExp(shown(end)));
    await see(dates.nth(1)).toHaveAccessibleName(new RegExp(shown(start)));
  };
  await seePicked();
  await page.getByRole('link', { name: 'Kit Ferris' }).click();
  await see(page.getByRole('tab', { name: 'Overview' })).toBeVisible(); // some weeks Kit has done nothing
  await page.goBack();
  await seePicked();

  const first = page.getByRole('button', { name: /^Leaderboard certificate for / }).first();
  const name = (await first.getAttribute('aria-label'))?.replace('Leaderboard certificate for ', '') ?? '';
  const [, points] = await cellsOf(page, name);
  await first.press('Enter');
  const link = page.getByRole('link', { name: 'Open certificate' });
  await see(link).toBeFocused();
  const opened = page.context().waitForEvent('page');
  await page.keyboard.press('Enter');
  const sheet = await opened;
  await see(sheet.getByRole('heading', { level: 2 })).toHaveText(name.replace(/^(\S+) (\S).*/, '$1 $2'), {
    ignoreCase: true,
  });
  await see(sheet.getByText(`${points} points`)).toBeVisible();

  const paper = sheet.getByRole('main');
  for (const [width, height] of [
    [1024, 768],
    [1280, 500],
  ] as const) {
    await sheet.setViewportSize({ width, height });
    await see(paper).toBeInViewport({ ratio: 1 });
  }
  await sheet.emulateMedia({ media: 'print' });
  await see(paper).toHaveCSS('width', /^1122/); // A4, whatever the window
});

test.concurrent('on paper a column says in words what was chosen for it', async () => {
  const page = await open('teacher', 'home');
  const improvement = page.getByLabel('Improvement');
  await improvement.selectOption('First vs. Latest');
  await page.emulateMedia({ media: 'print' });
  await see(improvement).toBeHidden();
  await see(page.locator('thead').getByText('First vs. Latest').last()).toBeVisible();
});

test.concurrent('no page asks the same question twice', async () => {
  const page = await open('teacher', 'home');
  await see(page.getByText('101 students')).toBeVisible();
  const pages = {
    'reports/student_report/classic-kofi': 'Mission Attempts',
    'reports/student_report/classic-kofi/activity': 'Load More Missions',
    'reports/student_report/classic-kofi/strand/Phonics?year=Year%202': 'Long a: rain and play',
    'reports/student_report/classic-kofi/improvement': 'Missions Improved On',
    'reports/group_report/improvement': 'Students Who Improved',
    'reports/group_report/strand/Phonics/Year%202': 'Long a: rain and play',
    leaderboard: 'Participation Certificate',
  };
  for (const [path, text] of Object.entries(pages)) {
    await page.goto('about:blank');
    const asked: string[] = [];
    const note = (request: { url(): string; postData(): string | null }) => {
      if (request.url().endsWith('/graphql/graphql')) asked.push(request.postData() ?? '');
    };
    page.on('request', note);
    await go(page, path);
    await see(page.getByRole('main').getByText(text).first()).toBeVisible();
    await page.waitForLoadState('networkidle');
    page.off('request', note);
    const again = asked.filter((question, place) => question !== '' && asked.indexOf(question) !== place);
    expect(
      again.map((question) => question.slice(0, 80)),
      path,
    ).toEqual([]);
  }
});
