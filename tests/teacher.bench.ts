import type { Locator, Page } from 'playwright';
import { benchmark } from './benchmark';
import { openSchool, see } from './school';

/** Milliseconds from a click, or a choice in a select, until the page has drawn what follows. */
const answerTo = (target: Locator, choice?: string) =>
  target.evaluate(async (element, value) => {
    const start = performance.now();
    if (element instanceof HTMLSelectElement && value !== undefined) {
      element.value = [...element.options].find(({ text }) => text === value)?.value ?? '';
      element.dispatchEvent(new Event('change', { bubbles: true }));
    } else (element as HTMLElement).click();
    await new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn)));
    return performance.now() - start;
  }, choice);

type Step = [target: (page: Page) => Locator, choice?: string];
const button = (name: string) => (page: Page) => page.getByRole('button', { name, exact: true });
const select = (name: string) => (page: Page) => page.getByLabel(name);

/** Every kind of click on the fullest pages. */
const steps: Record<string, Step[]> = {
  home: [
    [select('Filter Students'), 'Otters'],
    [select('Filter Students'), 'All Classes'],
    [select('Improvement'), 'First vs. Latest'],
    [button('Go to page 2')],
    [button('Go to page 1')],
    [(page) => page.getByRole('button', { name: /Missions? Assigned/ }).first()],
  ],
  'teaching/missions/year3-silent-letters': [
    [button('Show Schedule')],
    [select('Improvement'), 'First vs. Latest'],
    [select('All listed students')],
    [(page) => page.getByRole('checkbox', { name: 'Kofi Mensah' })],
    [select('Filter Students'), 'Otters'],
    [select('Filter Students'), 'All Students'],
    [button('Go to page 2')],
    [button('Assign')],
  ],
  leaderboard: [
    [select('Filter Students'), 'Otters'],
    [select('Filter Students'), 'All Classes / Groups'],
    [button('Go to page 2')],
  ],
  'reports/group_report/strand/Spelling/Year%207': [
    [select('Show Assignment Data')],
    [select('Improvement'), 'Latest Attempt'],
    [button('Go to page 2')],
    [select('Filter Students'), 'Otters'],
  ],
};

benchmark(
  "the slowest answer to a click in the teacher's pages, 101 students",
  { budget: 200, unit: 'ms' },
  async () => {
    const school = await openSchool();
    const page = await school.signIn('teacher');
    const times: [name: string, time: number][] = [];
    for (const [path, clicks] of Object.entries(steps)) {
      await see(page.getByText('101 students')).toBeVisible();
      await page.goto(`${school.origin}/#/tx/${path}`);
      for (const [target, choice] of clicks) {
        await see(page.locator('main thead + tbody tr').last()).toBeAttached();
        const found = target(page);
        times.push([`${path}: ${found}`, await answerTo(found, choice)]);
      }
    }
    await school.close();
    if (process.env.SHOW_CLICKS)
      for (const [name, time] of times) process.stderr.write(`${time.toFixed()} ${name}\n`);
    return Math.max(...times.map(([, time]) => time));
  },
);
