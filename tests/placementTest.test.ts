import type { BrowserContext, WebSocketRoute } from 'playwright';
import { expect, test } from 'vitest';
import type { PlacementTest } from '../service/school/state';
import { wordsOfList } from '../service/school/words';
import { readDisk, signIn } from '../service/testing';
import { playQuickly, smallWindow } from './quickStage';
import { openSchool, see, signInAddress } from './school';

type School = Awaited<ReturnType<typeof openSchool>>;

/** What the child has learned elsewhere. */
const KNOWN = (['short a', 'first words', 'short i', 'short o'] as const)
  .flatMap(wordsOfList)
  .map(({ name }) => name);

/** The test as the service holds it. */
function testOf(school: School, userId: string): PlacementTest {
  const query = `SELECT record ->> 'placementTest' AS test FROM students WHERE id = '${userId}'`;
  return JSON.parse(readDisk<{ test: string }>(school, query)[0]?.test ?? '');
}

type Push = {
  type: string;
  payload?: {
    data?: { diagnosticEvents?: { questions?: { wordGameContent: { words: { name: string }[] } } } };
  };
};

/**
 * The network between the child and the service. It can be cut, loses what the service says to every fourth answer, and
 * hands over every batch in two halves at once: they reach the page within one frame. Notes the words as they arrive.
 */
async function watchNetwork(context: BrowserContext) {
  const words: string[] = [];
  const open = new Set<WebSocketRoute>();
  let isCut = false;
  let answers = 0;
  await context.route('**/graphql/graphql', async (route) => {
    const isAnswer = route.request().postData()?.includes('mutation diagnosticResponse');
    if (isCut || !isAnswer || answers++ % 4 < 3) return route.fallback();
    await route.fetch();
    await route.abort();
  });
  await context.routeWebSocket(/subscriptions/, (socket) => {
    if (isCut) return socket.close();
    open.add(socket);
    const service = socket.connectToServer();
    service.onMessage((message) => {
      const push = JSON.parse(String(message)) as Push;
      const content = push.payload?.data?.diagnosticEvents?.questions?.wordGameContent;
      if (!content) return socket.send(message);
      const all = content.words;
      words.push(...all.map(({ name }) => name).filter((name) => !words.includes(name)));
      const half = Math.ceil(all.length / 2);
      for (const part of [all.slice(0, half), all.slice(half)]) {
        content.words = part;
        socket.send(JSON.stringify(push));
      }
    });
  });
  return {
    words,
    async cut(isNowCut: boolean) {
      isCut = isNowCut;
      await context.setOffline(isCut);
      if (!isCut) return;
      for (const socket of open) await socket.close();
      open.clear();
    },
  };
}

const MISSIONS = `query($userId: String!) { currentStudent(userId: $userId) { missions { id title } } }`;
type Missions = { currentStudent: { missions: { id: number; title: string }[] } };

test('a newcomer takes the placement test, whatever the network does, and finds missions that fit', async () => {
  const school = await openSchool();
  const { userId, ask } = await signIn(school.origin, 'newcomer');
  const window = await school.openWindow({ ...smallWindow, hasTouch: true });
  const { words, cut } = await watchNetwork(window);
  const page = await window.newPage();
  const { press, tap, pressEnter } = await playQuickly(page);
  const field = page.locator('#sd-tarnwick-container input');
  const atMap = (soon: object) => see(page).toHaveURL(/journey\/missions$/, soon);
  const inTest = (soon?: object) => see(page).toHaveURL(/journey\/diag\/.*\/missions$/, soon);
  const begin = () => press([640, 300], (soon) => see(field).toBeAttached(soon));

  await page.goto(signInAddress(school.origin, 'newcomer'));
  await tap([680, 440], inTest); // the object that floats beside the elder
  await begin();
  const exit = page.getByRole('button', { name: 'Exit Activity' });
  await tap([1244, 43], (soon) => see(exit).toBeAttached(soon));
  await tap([555, 280], atMap);
  await page.getByRole('button', { name: 'Placement test' }).press('Enter');
  await inTest();
  await begin();

  const given: { name: string; response: string }[] = [];
  const isAsked = async () =>
    words.length > given.length && (await field.isEditable()) && (await field.inputValue()) === '';
  const isOver = () => page.url().endsWith('journey/missions');
  const goOn = () => see.poll(async () => isOver() || (await isAsked())).toBe(true);

  async function answer() {
    const name = words[given.length] ?? '';
    const response = KNOWN.includes(name) ? name : `${name}e`;
    await field.fill(response);
    given.push({ name, response });
    const stands = async () => (await field.isVisible()) && (await field.inputValue()) === response;
    const isTaken = (soon: object) => see.poll(stands, soon).toBe(false);
    if (given.length % 2) await pressEnter(isTaken);
    else await tap([860, 369], isTaken); // Check
  }
  for (await goOn(); !isOver(); await goOn()) {
    await answer();
    const count = given.length;
    if (count === 3 || count === 11) await cut(true);
    if (count === 5) await cut(false); // the child has been waiting for words
    if (count === 7 || count === 13) {
      await goOn();
      await cut(false);
      await page.reload();
      await begin();
    }
  }
  expect(testOf(school, userId)).toMatchObject({ answers: given, isOver: true });
  const { data } = await ask<Missions>(MISSIONS, { userId });
  const [first] = data.currentStudent.missions;
  expect(first?.title).toBe('Short e: bed and pen');
  await press([320, 440], (soon) => see(page).toHaveURL(new RegExp(`/activities/${first?.id}$`), soon));
  await school.close();
});
