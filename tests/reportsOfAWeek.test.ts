/** A child's weeks, counted by hand: every page that a teacher reads must tell the same. */
import { DateTime } from 'luxon';
import type { Page } from 'playwright';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { signIn } from '../service/testing';
import { openSchool, see } from './school';
import { lookUp } from './studentWork';

const BIG_WORDS = 'Four big words';
const CONTRACTIONS = "Don't and can't";
const refs: Record<string, string> = {
  [BIG_WORDS]: 'year4-four-big-words',
  [CONTRACTIONS]: 'year2-don-t-and-can-t',
  'Silent letters': 'year3-silent-letters',
};

let school: Awaited<ReturnType<typeof openSchool>>;
/** The teacher gives Noah a mission, who plays it on that day. Of ten questions in each game, so many are right. */
async function play(daysAgo: number, title: string, ...games: number[][]) {
  vi.setSystemTime(today.minus({ days: daysAgo }).toJSDate());
  const teacher = await signIn(school.origin, 'teacher');
  const { userId } = await signIn(school.origin, 'empty');
  const missions = [{ refId: refs[title], version: '0' }];
  const params = { userIds: [userId], id: '', assignerId: teacher.userId, missions };
  const { errors } = await teacher.ask(
    'mutation($params: ScheduleMissionToUserInput!) { scheduleMission(params: $params) }',
    { params },
  );
  expect(errors).toBeUndefined();
  for (const [place, tries] of games.entries())
    for (const right of tries) await (await lookUp(school.origin, 'empty', title)).playThrough(place, right);
}
const today = DateTime.now();

beforeAll(async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: today.minus({ days: 10 }).toJSDate() });
  school = await openSchool({ hasFakeViews: true });
  await play(9, BIG_WORDS, [5], [7]); // 60 per cent, before the week
  await play(5, BIG_WORDS, [9], [7]); // 80: better
  await play(3, CONTRACTIONS, [6, 10], [8]); // 70, then 90
  await play(1, BIG_WORDS, [4], [6]); // 50: worse than at first
  await play(0, 'Silent letters', [8]); // only the first of its games
  vi.useRealTimers();
});
afterAll(async () => {
  vi.useRealTimers();
  await school?.close();
});

const go = (page: Page, path: string) => page.goto(`${school.origin}/#/tx/${path}`);
/** The cells beside a name; several figures in one cell stand side by side. */
const seeFigures = (page: Page, name: string, ...figures: (string | RegExp)[]) =>
  see(page.getByRole('row').filter({ hasText: name }).getByRole('cell')).toHaveText(figures, {
    useInnerText: true,
  });
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

async function typeStart(page: Page, day: DateTime) {
  await page.getByRole('spinbutton', { name: 'Month' }).first().click();
  await page.keyboard.type(day.toFormat('MMMMddyyyy'));
  await page.keyboard.press('Enter');
}

test("a child's week is the same on every page", async () => {
  const page = await school.signIn('teacher');
  const weekAgo = today.minus({ weeks: 1 });
  await typeStart(page, weekAgo);
  await see(page.getByText(`Results from ${weekAgo.toFormat('LLL dd')} to`)).toBeVisible();
  const [inProgress, completed, passed, improved, average] = [['1', '1/1'], '3', '2', '2', '73'] as const;
  await seeFigures(page, 'Noah Lindqvist', /./, ...inProgress, completed, passed, improved, average);

  await page.getByRole('link', { name: 'Noah Lindqvist' }).click();
  const panels = page.getByRole('tabpanel').locator('section');
  const attempts = panels.filter({ hasText: 'Mission Attempts' }).locator('strong');
  await see(attempts).toHaveText(completed);
  await see(panels.filter({ hasText: 'Missions Improved' }).locator('strong')).toHaveText(improved);
  await seeFigures(page, 'Spelling', '1', '1', '0'); // working towards, near proficient, proficient
  await seeFigures(page, 'Grammar', '0', '0', '1');

  await tab(page, 'Activity Report');
  await see(page.getByRole('tabpanel').getByRole('listitem')).toHaveText([
    new RegExp(`^${BIG_WORDS}.*50%$`),
    new RegExp(`^${CONTRACTIONS}.*90%$`),
    new RegExp(`^${BIG_WORDS}.*80%$`),
    new RegExp(`^${BIG_WORDS}.*60%$`),
  ]);
  await tab(page, 'Overview');
  await typeStart(page, today.minus({ days: 10 }));
  await see(attempts).toHaveText('4');
  await tab(page, 'Improvement Report');
  await see(page.getByRole('tabpanel').getByRole('rowheader').getByRole('link')).toHaveText([
    BIG_WORDS,
    CONTRACTIONS,
  ]);
  await tab(page, 'Overview');
  await see(attempts, 'the dates stay').toHaveText('4');
  await go(page, 'reports/group_report/improvement');
  await seeFigures(page, 'Noah L.', /Year/, improved);

  const bigWords = ['3', '60% 80% 50%', '20%'];
  const contractions = ['2', '70% 90%', '20%'];
  await go(page, 'reports/student_report/classic-empty/strand/Spelling?year=Year%204');
  await seeFigures(page, BIG_WORDS, ...bigWords);
  await go(page, 'reports/student_report/classic-empty/strand/Grammar?year=Year%202');
  await seeFigures(page, CONTRACTIONS, ...contractions);
  await go(page, `teaching/missions/${refs[BIG_WORDS]}`);
  await seeFigures(page, 'Noah Lindqvist', '', '', ...bigWords);
  await go(page, `teaching/missions/${refs[CONTRACTIONS]}`);
  await seeFigures(page, 'Noah Lindqvist', '', '', ...contractions);

  await go(page, 'leaderboard');
  const points = '220';
  await seeFigures(page, 'Noah Lindqvist', points, '', '');
  await page.getByRole('button', { name: 'Participation certificate for Noah Lindqvist' }).click();
  const opened = page.context().waitForEvent('page');
  await page.getByRole('link', { name: 'Open certificate' }).click();
  await see((await opened).getByText(`${points} points`)).toBeVisible();
});
