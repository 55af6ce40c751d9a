import { expect, test } from 'vitest';
import { openSchool, see } from './school';
import { lookUp } from './studentWork';

test('a child plays the last word without a network, sees the results when it is back, and returns', async () => {
  const school = await openSchool();
  const { mission, flashCard, answerRight, now } = await lookUp(
    school.origin,
    'journey',
    'Words for telling stories',
  );
  await answerRight(7); // of eight
  const page = await school.signIn('journey');
  await see(page).toHaveURL(/missions/);
  await page.goto(`${school.origin}/#/sx/journey/activity/en_GB/British/${mission.id}/${flashCard.id}/0`);

  /** Some buttons are drawn on the canvas: presses where one will be until it has done its work. */
  const pressUntil = (x: number, y: number, isDone: () => Promise<void>) =>
    see(async () => {
      await page.mouse.click(x, y);
      await isDone();
    }).toPass({ timeout: 60_000, intervals: [300] });
  const soon = { timeout: 200 };
  const game = page.locator('#fc-tarnwick-container');
  await pressUntil(640, 300, () => see(game.locator('input')).toBeAttached(soon)); // play
  await pressUntil(640, 495, () => see(game.locator('input')).toBeEditable(soon)); // skip the instruction
  await page.context().setOffline(true);
  await game.locator('input').fill('something else');
  await page.keyboard.press('Enter');
  const results = page.locator('#results-tarnwick-container');
  await see(async () => {
    await page.keyboard.press('Enter'); // goes on from the mark
    await see(results).toBeAttached(soon);
  }).toPass({ timeout: 60_000, intervals: [300] });
  const whyItWaits = page.getByText('You are not connected to the internet.');
  await see(whyItWaits).toBeVisible();
  await page.context().setOffline(false);
  await see(results).toBeInViewport();
  await see(whyItWaits).toHaveCount(0);
  await see(results.getByAltText('Loading')).toHaveCount(0);
  const isBack = () => see(page).toHaveURL(new RegExp(`/journey/activities/${mission.id}$`), soon);
  await pressUntil(752, 643, isBack); // continue
  expect(await now()).toMatchObject({ attempts: 1, bestScore: 88 });
  await school.close();
});
