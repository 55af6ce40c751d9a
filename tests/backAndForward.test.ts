import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { openSchool } from './school';
import { lookUp } from './studentWork';

/** Waits until this view alone is on the page, and answers what it was given. */
async function shown(page: Page, view: string) {
  const isAlone = (name: string) =>
    Object.keys(window.views ?? {}).join() === name && window.views?.[name]?.props;
  return (await page.waitForFunction(isAlone, view)).jsonValue();
}

const tell = (page: Page, view: string, callback: string, payload?: unknown) =>
  page.evaluate(([name, call, what]) => window.views?.[name]?.dispatch[call]?.(what), [
    view,
    callback,
    payload,
  ] as [string, string, unknown]);

test('back, forward and reload keep their place at every step from the map to the results', async () => {
  const school = await openSchool({ hasFakeViews: true });
  const { mission, flashCard } = await lookUp(school.origin, 'journey', 'Long a: rain and play');
  const page = await school.signIn('journey');

  const { completedMissions } = await shown(page, 'jms');
  expect(completedMissions.at(-1).missionTitle, 'the latest stands beside the open ones').toBe(
    'Short o: dog and box',
  );
  await page.reload();
  await shown(page, 'jms');

  await tell(page, 'jms', 'onJourneyMissionSelected', String(mission.id));
  expect(await shown(page, 'jas')).toMatchObject({ referrer: 'mission' });
  await page.reload();
  expect(await shown(page, 'jas')).toMatchObject({ referrer: 'pageRefresh' });

  await tell(page, 'jas', 'onJourneyActivitySelected', String(flashCard.id));
  await shown(page, 'fc');
  await page.reload();
  await shown(page, 'fc');
  for (const view of ['jas', 'jms']) {
    await page.goBack();
    await shown(page, view);
  }
  for (const view of ['jas', 'fc']) {
    await page.goForward();
    await shown(page, view);
  }

  const finish = async () => {
    await tell(page, 'fc', 'onActivityCompleted', { score: 'myScore' });
    await tell(page, 'fc', 'onActivityReachedEnd');
    await shown(page, 'results');
  };
  await finish();
  await page.goBack();
  await shown(page, 'jas');
  await page.goForward();
  await shown(page, 'fc');
  await finish();
  await page.reload();
  await shown(page, 'fc');
  await finish();
  await tell(page, 'results', 'onExit');
  expect(await shown(page, 'jas')).toMatchObject({ referrer: 'activityComplete' });
  await school.close();
});
