import type { Page } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { learningEvent, SEND_EVENT, signIn } from '../service/testing';
import { openSchool, see } from './school';
import { type Activity, lookUp } from './studentWork';

let school: Awaited<ReturnType<typeof openSchool>>;
beforeAll(async () => {
  school = await openSchool({ hasFakeViews: true });
});
afterAll(() => school?.close());

const go = (page: Page, path: string) => page.goto(`${school.origin}/#/sx/${path}`);
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const gemsOf = (page: Page) => page.locator('.GemBalance-numGems');

/** Everything in it answered right. */
async function finishMission(account: string, title: string) {
  const { mission } = await lookUp(school.origin, account, title);
  const { userId, ask } = await signIn(school.origin, account);
  const send = ({ id, currentAttempt }: Activity, type: 'question' | 'task', verb: 'passed' | 'complete') => {
    const ids = { studentActivityId: String(id), studentActivityAttemptId: currentAttempt.id };
    const details = { studentMissionId: mission.id, ...ids, questionIndex: 0 };
    return ask(SEND_EVENT, { event: JSON.stringify(learningEvent(userId, type, verb, details)) });
  };
  for (const activity of mission.activities) {
    await send(activity, 'question', 'passed');
    await send(activity, 'task', 'complete');
  }
}

/** What the service knows of the student. */
async function lookInto(account: string) {
  const { ask, userId } = await signIn(school.origin, account);
  const { data } = await ask<{
    currentStudent: { gems: number; collections: { tiles: object[] }[] };
    getPlayerItems: { owned: boolean; equipped: boolean; item: { name: string } }[];
  }>(
    `query($userId: String!) { currentStudent(userId: $userId) { gems collections { tiles { id } } }
      getPlayerItems(userId: $userId) { owned equipped item { name } } }`,
    { userId },
  );
  return {
    gems: data.currentStudent.gems,
    tiles: data.currentStudent.collections.flatMap(({ tiles }) => tiles).length,
    wears: data.getPlayerItems.filter(({ equipped }) => equipped).map(({ item }) => item.name),
    owns: data.getPlayerItems.filter(({ owned }) => owned).map(({ item }) => item.name),
  };
}

const tellPage = (page: Page, name: string) =>
  page.evaluate((callback) => window.views?.chestOpen?.dispatch[callback]?.(), name);
async function chooseChest(page: Page, name: RegExp) {
  await button(page, name).click();
  await page.waitForFunction(() => window.views?.chestOpen);
}
async function openChest(page: Page, name: RegExp) {
  await chooseChest(page, name);
  await tellPage(page, 'onRewardAccepted');
}
const wornOnMap = async (page: Page) => {
  const shown = await page.waitForFunction(() => window.views?.jms?.props.currentStudent.avatar.items);
  return ((await shown.jsonValue()) as { textures: string[] }[]).flatMap(({ textures }) => textures);
};

test.concurrent('a mission, its chest, its gems, a hat: and the avatar wears it on the map', async () => {
  await finishMission('journey', 'Words for telling stories');
  const page = await school.signIn('journey', '/sx/collections');
  await see(page.getByText('42 gems')).toBeVisible();
  await openChest(page, /100% Words for telling stories/);
  await see(page.getByText('54 gems')).toBeVisible(); // a push tells of them behind the open chest
  await tellPage(page, 'onExit');
  await see(button(page, /Words for telling stories/)).toHaveCount(0);

  await button(page, 'Shop').click();
  await button(page, /Pirate Hat, 16 gems/).click();
  await button(page, 'Take it').dblclick();
  await see(gemsOf(page)).toHaveText('38');
  await button(page, 'Exit').click();
  expect(await wornOnMap(page)).toContain('pirate_head');
  expect(await lookInto('journey')).toMatchObject({
    gems: 38,
    wears: expect.arrayContaining(['Pirate Hat']),
  });
});

test.concurrent('a mission, its chest, its letters, a hat: and the avatar still wears it after a reload', async () => {
  await finishMission('secondary', 'Undo, redo, discover');
  const { tiles } = await lookInto('secondary');
  const page = await school.signIn('secondary', '/sx/collections');
  await openChest(page, /100% Undo, redo, discover/);
  await tellPage(page, 'onGoToMyAvatar');
  await button(page, /Paper Crown/).click();
  await see(page.getByRole('dialog').getByRole('img', { name: 'k, common' })).toBeVisible();
  await button(page, 'Take it').click();
  await see(button(page, /Paper Crown, yours/)).toHaveAttribute('aria-pressed', 'true');
  await page.reload();
  await see(button(page, /Paper Crown, yours/)).toHaveAttribute('aria-pressed', 'true');
  expect((await lookInto('secondary')).tiles).toBe(tiles + 3 - 'king'.length);
  await button(page, /Paper Crown/).dblclick();
  await see(button(page, /Paper Crown/)).toHaveAttribute('aria-pressed', 'false');
});

test.concurrent('what is tried on is off again outside the shop', async () => {
  const page = await school.signIn('finished', '/sx/shop/head');
  await button(page, /Dinosaur Hood/).click();
  await button(page, 'Torso').click();
  await see(button(page, 'Head, trying on')).toBeVisible();
  await button(page, 'Exit').click();
  expect(await wornOnMap(page)).toContain('royal_head');
  await button(page, 'Shop').click();
  await see(button(page, /Royal Crown, yours/)).toHaveAttribute('aria-pressed', 'true');
  await see(page.getByRole('dialog')).toHaveCount(0);
});

const failure = (page: Page) => page.getByText('You have not paid anything.');

test.concurrent('two tabs cannot spend the same gems', async () => {
  const first = await school.signIn('hugo', '/sx/shop/head');
  const second = await first.context().newPage();
  await go(second, 'shop/head');
  for (const page of [first, second]) await see(gemsOf(page)).toHaveText('12');
  await button(first, /Bobble Hat/).click();
  await button(first, 'Take it').click();
  await see(gemsOf(first)).toHaveText('4');
  await see.poll(async () => (await lookInto('hugo')).gems).toBe(4);

  await button(second, /Paper Crown/).click();
  await button(second, 'Take it').click();
  await see(failure(second)).toBeVisible();
  await see(gemsOf(second)).toHaveText('4'); // and what the other tab has bought is there
  await button(second, /^OK$/).click();
  await see(button(second, /Bobble Hat, yours/)).toHaveAttribute('aria-pressed', 'true');
  await button(second, /Paper Crown/).click();
  await see(second.getByText('You do not have enough gems to buy this.')).toBeVisible();
});

test.concurrent('a purchase without a network is taken back and said; one whose answer is lost counts once', async () => {
  const page = await school.signIn('poppy', '/sx/shop/head');
  const buy = async (name: RegExp) => {
    await button(page, name).click();
    await button(page, 'Take it').click();
  };
  await see(gemsOf(page)).toHaveText('12');
  await page.context().setOffline(true);
  await buy(/Bobble Hat/);
  await see(gemsOf(page)).toHaveText('4');
  await see(page.getByText("We'll see if this is yours")).toBeVisible();
  await see(gemsOf(page)).toHaveText('12');
  await page.context().setOffline(false);
  await see(failure(page)).toBeVisible();
  await button(page, /^OK$/).click();

  let losesAnswers = true;
  await page.route('**/graphql/graphql', async (route) => {
    if (!losesAnswers || !route.request().postData()?.includes('purchase')) return route.fallback();
    losesAnswers = false;
    await route.fetch();
    await route.abort();
  });
  await buy(/Bobble Hat/);
  await see(button(page, /Bobble Hat, yours/)).toBeVisible();
  await see
    .poll(() => lookInto('poppy'))
    .toMatchObject({ gems: 4, owns: expect.arrayContaining(['Bobble Hat']) });
  await page.reload();
  await see(gemsOf(page)).toHaveText('4');
});

test.concurrent('a chest that two tabs open gives its gems once', async () => {
  const first = await school.signIn('locked', '/sx/collections');
  const second = await first.context().newPage();
  await go(second, 'collections');
  for (const page of [first, second]) await chooseChest(page, /Days of the week/);
  for (const page of [first, second]) {
    await tellPage(page, 'onRewardAccepted');
    await tellPage(page, 'onExit');
    await see(page.getByText('Complete more Missions to earn more Chests.')).toBeVisible();
    await see(page.getByText('24 gems')).toBeVisible();
  }
});
