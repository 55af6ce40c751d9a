import { expect, test } from 'vitest';
import { playQuickly, smallWindow } from './quickStage';
import { openSchool, see, signInAddress } from './school';
import { lookUp } from './studentWork';

const ACCOUNT = 'hugo'; // has one mission left, of two activities
const WORDS = ['hippopotamus', 'thermometer', 'constellation', 'extraordinary'];

test('a child walks the whole road: map, mission, game, results, and at its end a chest', async () => {
  const school = await openSchool();
  const { mission, finishTheRest, now } = await lookUp(school.origin, ACCOUNT, 'Four big words');
  await finishTheRest(); // on another day
  expect(await now()).toMatchObject({ isMissionComplete: false, chests: 0 });

  const page = await (await school.openWindow(smallWindow)).newPage();
  const { read, press } = await playQuickly(page);
  const at = (path: string) => (soon: object) =>
    see(page).toHaveURL(`${school.origin}/#/sx/journey/${path}`, soon);
  const inMission = at(`activities/${mission.id}`);
  await page.goto(signInAddress(school.origin, ACCOUNT));
  await press([320, 440], inMission); // the first card of the map

  const field = page.locator('#fc-tarnwick-container input');
  await press([545, 590], (soon) => see(page).toHaveURL(/journey\/activity\//, soon)); // the first of two tiles
  await press([640, 300], (soon) => see(field).toBeAttached(soon)); // play
  const left = new Set(WORDS);
  while (left.size > 0) {
    const word = await read([...left], () => page.keyboard.press('Enter')); // goes on from the last word's mark
    left.delete(word);
    await field.fill(word);
    await page.keyboard.press('Enter');
  }
  const results = page.locator('#results-tarnwick-container');
  await see(async () => {
    await page.keyboard.press('Enter');
    await see(results).toBeInViewport({ timeout: 200 });
  }).toPass({ timeout: 60_000, intervals: [50] });

  await read(['100%']);
  await press([752, 643], at('missions')); // continue: nothing is left of the mission
  expect(await now()).toEqual({ isMissionComplete: true, chests: 1, attempts: 1, bestScore: 100 });
  await school.close();
});
