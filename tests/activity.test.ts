import type { Page } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openSchool, see, setHidden } from './school';
import { type Activity, eventsOf, lookUp } from './studentWork';

let school: Awaited<ReturnType<typeof openSchool>>;
beforeAll(async () => {
  school = await openSchool({ hasFakeViews: true });
});
afterAll(() => school?.close());

const addressOf = ({ id }: Activity) => `${school.origin}/#/sx/en_GB/British/activities/${id}`;
const atHome = (page: Page) => see(page).toHaveURL(`${school.origin}/#/sx/journey/missions`);

async function openPage(account: string) {
  const page = await school.signIn(account);
  await atHome(page);
  return page;
}

/** A child at the flash cards, who answers as fast as the page can take it. */
function player(page: Page) {
  const propsOf = async (view: string) => {
    const shown = await page.waitForFunction((name) => window.views?.[name]?.props, view);
    return shown.jsonValue();
  };
  /** Calls the page as the game does. */
  const tell = (...calls: [name: string, payload?: object][]) =>
    page.evaluate((told) => {
      for (const [name, payload] of told) window.views?.fc?.dispatch[name]?.(payload);
    }, calls);
  return {
    tell,
    async game() {
      const { wordGameContent, questionIndex, numCorrect } = await propsOf('fc');
      return {
        words: wordGameContent.words.map(({ name }: { name: string }) => name),
        questionIndex,
        numCorrect,
      };
    },
    results: async () => (await propsOf('results')).results,
    percentCorrect: async () => (await propsOf('results')).results.percentCorrect,
    answer: (question: number, isRight: boolean) =>
      tell(
        ['onQuestionStarted', { question }],
        [isRight ? 'onQuestionPassed' : 'onQuestionFailed', { question, answers: `answer ${question}` }],
      ),
    finish: () => tell(['onActivityCompleted', { score: 'myScore' }], ['onActivityReachedEnd']),
  };
}

function dice(seed: number) {
  let state = seed;
  return () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
}

test.concurrent('whatever happens to the network and the page, each answer counts once and the child goes on', async () => {
  const seed = 1 + (Date.now() % 1_000_000);
  const random = dice(seed);
  const { flashCard, finishTheRest, now } = await lookUp(school.origin, 'journey', 'Long e: tree and dream');
  await finishTheRest();
  const page = await openPage('journey');
  const { tell, game, answer, finish, percentCorrect } = player(page);
  await page.goto(addressOf(flashCard));

  let isCut = false;
  // Some answers of the service are lost on their way back.
  await page.route('**/graphql/graphql', async (route) => {
    const isEvent = route.request().postData()?.includes('mutation sendXapi');
    if (isCut || !isEvent || random() > 0.2) return route.fallback();
    await route.fetch();
    await route.abort();
  });

  const { words } = await game();
  const told: string[] = [];
  let right = 0;
  const cut = async (isNowCut: boolean) => {
    isCut = isNowCut;
    await page.context().setOffline(isCut);
  };
  for (let question = 1; question <= words.length; question += 1) {
    const chance = random();
    if (chance < 0.4) await cut(!isCut);
    else if (chance < 0.7 && !isCut) {
      await page.reload();
      expect(await game(), `seed ${seed}`).toEqual({ words, questionIndex: question - 1, numCorrect: right });
      await tell(['onActivityStarted', { seed: 1 }]);
      told.push('start');
    }
    const isRight = random() < 0.7;
    if (isRight) right += 1;
    await answer(question, isRight);
    told.push(`start ${question - 1}`, `${isRight ? 'passed' : 'failed'} ${question - 1} answer ${question}`);
  }
  await cut(false); // the results need their code
  await finish();
  told.push('complete', 'terminate');
  const percent = Math.ceil((right * 100) / words.length);
  expect(await percentCorrect(), `seed ${seed}`).toBe(percent);
  await see.poll(() => eventsOf(school, flashCard), `seed ${seed}`).toEqual(told);
  expect(await now()).toEqual({ isMissionComplete: true, chests: 1, attempts: 1, bestScore: percent });

  await page.evaluate(() => window.views?.results?.dispatch.onRetryActivity?.());
  expect(await game()).toEqual({ words, questionIndex: 0, numCorrect: 0 });
});

test.concurrent('who has finished begins anew, also while the service has yet to hear of the end', async () => {
  const { flashCard } = await lookUp(school.origin, 'journey', 'Words for telling stories');
  const page = await openPage('journey');
  const { game, answer, finish } = player(page);
  let isLineOpen = false;
  await page.route('**/graphql/graphql', (route) =>
    isLineOpen || !route.request().postData()?.includes('sendXapi') ? route.fallback() : route.abort(),
  );
  await page.goto(addressOf(flashCard));
  const { words } = await game();
  for (const question of words.keys()) await answer(question + 1, true);
  await finish();
  const isAsked = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('gameContentQuery')),
  );
  await page.goto(`${school.origin}/#/sx/journey/missions`);
  await page.goto(addressOf(flashCard));
  await isAsked;
  isLineOpen = true;
  await page.evaluate(() => dispatchEvent(new Event('online'))); // or the page waits for its next try
  expect(await game()).toEqual({ words, questionIndex: 0, numCorrect: 0 });
});

test.concurrent('results come without a network: their code is there before the game ends', async () => {
  const { flashCard } = await lookUp(school.origin, 'journey', 'Sh and ch: ship and chat');
  const page = await openPage('journey');
  const { game, finish, percentCorrect } = player(page);
  await page.goto(addressOf(flashCard));
  await game();
  await page.waitForLoadState('networkidle');
  await page.route('**/*.js', (route) => route.abort());
  await finish();
  expect(await percentCorrect()).toBe(0);
});

test.concurrent('two tabs at one activity finish it once', async () => {
  const { flashCard, now } = await lookUp(school.origin, 'journey', "Don't and can't");
  const page = await openPage('journey');
  const other = await page.context().newPage();
  await other.goto(school.origin);
  await atHome(other);
  const tabs = [player(page), player(other)] as const;
  await page.goto(addressOf(flashCard));
  await other.goto(addressOf(flashCard));
  const { words } = await tabs[0].game();
  expect(await tabs[1].game()).toMatchObject({ words, questionIndex: 0 });

  for (const question of [1, 2, 3]) for (const { answer } of tabs) await answer(question, true);
  for (const [place, { finish, results }] of tabs.entries()) {
    await finish();
    const chest = place === 0 ? expect.stringMatching(/COMMON|GEM|RARE|MYTHIC/) : 'BLANK';
    expect(await results()).toMatchObject({ percentCorrect: 100, chest });
  }
  const isTold = () => eventsOf(school, flashCard).filter((event) => event === 'terminate').length === 2;
  await see.poll(isTold).toBe(true);
  expect(await now()).toMatchObject({ attempts: 1, bestScore: 100, chests: 1 });
});

test.concurrent('a game that was finished elsewhere begins anew for who comes back to it', async () => {
  const { flashCard, now } = await lookUp(school.origin, 'journey', 'Quick look back');
  const [page, tablet] = await Promise.all([openPage('journey'), openPage('journey')]);
  const other = await page.context().newPage();
  await other.goto(school.origin);
  await atHome(other);
  for (const each of [page, other, tablet]) await each.goto(addressOf(flashCard));
  const [here, there, onTablet] = [player(page), player(other), player(tablet)];
  const { words } = await there.game();
  await onTablet.game();
  await there.answer(1, true);
  await there.tell(['onActivityPaused']);
  await setHidden(other, true);

  let isLineOpen = false;
  await page
    .context()
    .route('**/graphql/graphql', (route) =>
      isLineOpen || !route.request().postData()?.includes('sendXapi') ? route.fallback() : route.abort(),
    );
  await here.game();
  for (const question of words.keys()) await here.answer(question + 1, question > 0);
  await here.finish();
  await here.results();
  await setHidden(page, true);
  await setHidden(other, false);
  await other.waitForFunction(() => !window.views?.fc); // the service has yet to hear of the end
  isLineOpen = true;
  await page.evaluate(() => dispatchEvent(new Event('online')));
  expect(await there.game()).toEqual({ words, questionIndex: 0, numCorrect: 0 });
  for (const question of words.keys()) await there.answer(question + 1, true);
  await there.finish();
  expect(await there.results()).toMatchObject({ percentCorrect: 100 });
  await see.poll(now).toMatchObject({ attempts: 2, bestScore: 100 });

  await setHidden(page, false);
  await tablet.evaluate(() => {
    delete window.views?.fc;
    dispatchEvent(new Event('focus'));
  });
  expect(await onTablet.game()).toEqual({ words, questionIndex: 0, numCorrect: 0 });
  expect(await here.percentCorrect()).toBe(Math.ceil(((words.length - 1) * 100) / words.length));
});

type Content = { kind: string; wordGameContent: { words: { audio: { source: string } | null }[] } };

const unplayable: Record<string, (content: Content) => void> = {
  'no words': ({ wordGameContent }) => wordGameContent.words.splice(0),
  'a word without sound': ({ wordGameContent }) =>
    Object.assign(wordGameContent.words[2] ?? {}, { audio: null }),
  'a kind that nobody plays': (content) => Object.assign(content, { kind: 'gbl' }),
};

test.concurrent('an activity that cannot be played says so, and lets the child out', async () => {
  const { flashCard } = await lookUp(school.origin, 'journey', 'Days of the week');
  const page = await openPage('journey');
  let spoil: (content: Content) => void;
  await page.route('**/graphql/graphql', async (route) => {
    if (!route.request().postData()?.includes('gameContentQuery')) return route.fallback();
    const response = await route.fetch();
    const json = await response.json();
    spoil(json.data.currentStudent.activityContent);
    await route.fulfill({ response, json });
  });
  for (const [what, spoilt] of Object.entries(unplayable)) {
    spoil = spoilt;
    await page.goto(addressOf(flashCard));
    await see(page.getByText('We seem to have encountered an error.'), what).toBeVisible();
    await page.getByRole('button', { name: 'Missions' }).click();
    await atHome(page);
  }
});

test.concurrent("what is no activity of the student's leads back to the missions", async () => {
  const others = await lookUp(school.origin, 'secondary', 'Tricky words');
  const page = await openPage('journey');
  for (const id of [others.flashCard.id, 999_999, 'first']) {
    await page.goto(`${school.origin}/#/sx/en_GB/British/activities/${id}`);
    await atHome(page);
  }
});
