import type { Page } from 'playwright';
import { benchmark } from './benchmark';
import { openSchool, see } from './school';

const ACTIVITY = '/sx/en_GB/British/activities/53';
const PLAY_BUTTON = { x: 640, y: 300 };

/** Opens the activity and answers the seconds until the pointer, waiting there, finds the play button under it. */
async function timeToPlay(page: Page) {
  const found = page.evaluate(
    (path) =>
      new Promise<number>((resolve) => {
        const start = performance.now();
        window.location.hash = path;
        const look = () => {
          if (document.body.style.cursor === 'pointer') resolve((performance.now() - start) / 1000);
          else requestAnimationFrame(look);
        };
        look();
      }),
    ACTIVITY,
  );
  const moving = setInterval(() => {
    page.mouse.move(PLAY_BUTTON.x + Math.random(), PLAY_BUTTON.y).catch(() => {});
  }, 20);
  return found.finally(() => clearInterval(moving));
}

benchmark(
  'from the click on an activity to its play button, code and art cached',
  { budget: 1, unit: 's' },
  async () => {
    const school = await openSchool();
    const page = await school.signIn('journey');
    await see(page).toHaveURL(/missions/);
    const times: number[] = [];
    for (let visit = 0; visit < 4; visit += 1) {
      await page.goto(`${school.origin}/#/sx/nowhere`); // a page without an engine view
      await see(page.locator('body')).not.toHaveCSS('cursor', 'pointer');
      times.push(await timeToPlay(page));
    }
    await school.close();
    return Math.min(...times.slice(1)); // the first visit fills the cache
  },
);
