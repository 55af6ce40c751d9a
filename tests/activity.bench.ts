import type { Page } from 'playwright';
import { signIn } from '../service/testing';
import { benchmark } from './benchmark';
import { openSchool, see } from './school';

const ACTIVITIES = `query($userId: String!) { currentStudent(userId: $userId) {
  missions { activities { id activity { kind } } } } }`;
type Answer = {
  currentStudent: { missions: { activities: { id: number; activity: { kind: string } }[] }[] };
};

/** The address of the student's first flash cards. */
async function findActivity(origin: string) {
  const { userId, ask } = await signIn(origin, 'journey');
  const { currentStudent } = (await ask<Answer>(ACTIVITIES, { userId })).data;
  const activities = currentStudent.missions.flatMap((mission) => mission.activities);
  return `/sx/en_GB/British/activities/${activities.find(({ activity }) => activity.kind === 'fc')?.id}`;
}

const PLAY_BUTTON = { x: 640, y: 300 };

/** Opens the activity and answers the seconds until the pointer, waiting there, finds the play button under it. */
async function timeToPlay(page: Page, address: string) {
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
    address,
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
    const address = await findActivity(school.origin);
    const page = await school.signIn('journey');
    await see(page).toHaveURL(/missions/);
    const times: number[] = [];
    for (let visit = 0; visit < 4; visit += 1) {
      await page.goto(`${school.origin}/#/sx/nowhere`); // a page without an engine view
      await see(page.locator('body')).not.toHaveCSS('cursor', 'pointer');
      times.push(await timeToPlay(page, address));
    }
    await school.close();
    return Math.min(...times.slice(1)); // the first visit fills the cache
  },
);
