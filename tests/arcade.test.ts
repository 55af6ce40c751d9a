import { afterAll, beforeAll, test } from 'vitest';
import { openSchool, see } from './school';

let school: Awaited<ReturnType<typeof openSchool>>;
beforeAll(async () => {
  school = await openSchool({ hasFakeViews: true });
});
afterAll(() => school?.close());

test('a play takes its gems once, the game is told what is left, and closed stalls say so', async () => {
  const page = await school.signIn('journey');
  await page.getByRole('navigation').getByRole('button', { name: 'Arcade' }).click();
  await page.getByRole('button', { name: 'Turtle Knock' }).click();
  await page.waitForFunction(() => window.views?.tk?.props.myGemCount > 5);
  const gems = await page.evaluate(() => window.views?.tk?.props.myGemCount as number);
  await page.evaluate(() => window.views?.tk?.dispatch.onArcadeSpendGems?.({ numGemsToSpend: 5 }));
  await page.waitForFunction((left) => window.views?.tk?.props.myGemCount === left, gems - 5);

  await page.evaluate(() => window.views?.tk?.dispatch.onExit?.());
  await page.getByRole('button', { name: 'Sheep Bounce' }).click();
  await see(page.getByRole('alert')).toHaveText(/still being made/);
  await page.getByRole('button', { name: 'Arcade' }).click();
  await see(page.getByRole('button', { name: 'Turtle Knock' })).toBeVisible();
});
