import { randomUUID } from 'node:crypto';
import type { Page } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { signIn } from '../service/testing';
import { openSchool, see, signInAddress } from './school';

let school: Awaited<ReturnType<typeof openSchool>>;
beforeAll(async () => {
  school = await openSchool({ hasFakeViews: true });
});
afterAll(() => school?.close());

const LISTS = 'teaching/word_lists';
async function open(account: string, path = LISTS) {
  const page = await school.signIn(account);
  await page.waitForURL(/tx\/home|parent_admin/);
  await page.goto(`${school.origin}/#/tx/${path}`);
  return page;
}
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const dialog = (page: Page) => page.getByRole('dialog');
const words = (page: Page) => page.getByRole('rowheader');

async function importWords(page: Page, text: string) {
  await button(page, 'Bulk Import').click();
  await dialog(page).getByLabel('Words').fill(text);
  await dialog(page).getByRole('button', { name: 'Import' }).click();
}
async function save(page: Page) {
  await button(page, 'Save Word List').click();
  await see(page.getByText('Your list is saved.')).toBeVisible();
}

test.concurrent('a list is written, shared, copied by a colleague and given to a student, who plays with its words', async () => {
  const page = await open('teacher');
  await button(page, 'Create Word List').click();
  await page.getByLabel('List Name:').fill('Salt & pepper #1');
  await importWords(
    page,
    'cat hat map bag jam, van Ant clap pin fish\nsix lid wig milk swim dog,, box hop zzyzx frobnicate',
  );
  await see(dialog(page).getByRole('listitem')).toHaveCount(2);
  await dialog(page).getByLabel('Example sentence for zzyzx').fill('Zzyzx is a road.');
  await dialog(page).getByRole('button', { name: 'Request' }).first().click();
  await see(dialog(page).getByText('Word requested.')).toBeVisible();
  await dialog(page).getByRole('button', { name: 'Request' }).first().press('Escape'); // the first one has gone, and its focus
  await see(words(page)).toHaveCount(18);
  await see(button(page, 'Assign Short and sweet')).toBeDisabled();
  await page.getByRole('searchbox', { name: 'Search for words' }).fill('don’t. '); // as a tablet writes it
  await see(button(page, "don't")).toBeVisible();
  await see(page.getByText('Sorry we do not have this word.')).toHaveCount(0);
  await save(page);
  await button(page, '< Back to Word Lists').click();
  await page.getByRole('checkbox', { name: 'Salt & pepper #1' }).check();
  await page.getByLabel('Select action').selectOption('Share');
  await button(page, 'Submit').click();
  await see(page.getByRole('row', { name: 'Salt & pepper #1' })).toContainText('Shared');

  const colleague = await open('admin', `${LISTS}?tab=Shared`);
  await button(colleague, 'Copy Salt & pepper #1').click();
  await see(colleague.getByText("List is now available under the 'My Word Lists' tab.")).toBeVisible();
  await colleague.getByRole('tab', { name: 'My Word Lists' }).click();
  await colleague.getByRole('link', { name: 'Salt & pepper #1 - Copy' }).click();
  await see(words(colleague)).toHaveCount(18);
  await button(colleague, 'Assign Short and sweet').click();
  await colleague.getByRole('checkbox', { name: 'Tess Okoro', exact: true }).check();
  await button(colleague, 'Assign').click();
  await dialog(colleague).getByRole('button', { name: 'Assign', exact: true }).click();
  await see(dialog(colleague).getByText('Success!')).toBeVisible();
  await colleague.goBack();
  await see(colleague.getByText('Students have been given this list')).toBeVisible();
  await see(button(colleague, 'Save Word List')).toHaveCount(0);

  const tess = await school.signIn('secondary');
  await tess.getByRole('button', { name: 'Salt & pepper #1 - Copy' }).click();
  await tess.getByRole('button', { name: 'Play Look, Say, Cover, Write' }).click();
  const played = await tess.waitForFunction(() => window.views?.fc?.props.wordGameContent.words);
  expect((await played.jsonValue()).map(({ name }: { name: string }) => name).slice(0, 3)).toEqual([
    'cat',
    'hat',
    'map',
  ]);
});

test.concurrent('no edit gets lost: not to the network, another window, or a wrong click', async () => {
  const address = `${LISTS}/${randomUUID()}`;
  const page = await open('newteacher', address);
  await page.getByLabel('List Name:').fill('Pets');
  await importWords(page, 'cat dog fish frog');
  await save(page);

  const other = await open('newteacher', address);
  await see(words(other)).toHaveCount(4);
  await importWords(other, 'hen');
  await save(other);

  await button(page, 'Delete frog').click();
  await importWords(page, 'rat bat');
  await see(words(page)).toHaveCount(5);
  await page.context().setOffline(true);
  await button(page, 'Save Word List').click();
  await see(page.getByText('The list could not be saved.')).toBeVisible();
  await page.context().setOffline(false);
  await button(page, 'Save Word List').click();
  await see(page.getByText('Somebody changed this list after you opened it.')).toBeVisible();
  await see(words(page)).toHaveText(['1cat', '2dog', '3fish', '4rat', '5bat']);

  const isAsked = () => see(dialog(page).getByText('Are you sure you want to leave?')).toBeVisible();
  for (const leave of [
    () => page.goBack(),
    () => page.getByRole('link', { name: 'Reports' }).click(),
    () => button(page, 'Back').click(),
  ]) {
    await leave();
    await isAsked();
    await button(page, 'Keep editing').click();
    await see(dialog(page)).toHaveCount(0);
    await see(page).toHaveURL(new RegExp(address));
    await see(words(page)).toHaveCount(5);
  }
  await save(page);
  await page.getByLabel('List Name:').fill('Nobody will see this');
  await page.getByRole('link', { name: 'Home' }).click();
  await isAsked();
  await button(page, 'Leave').click();
  await see(page).toHaveURL(/tx\/home/);
  await other.reload();
  await see(other.getByLabel('List Name:')).toHaveValue('Pets');
  await see(words(other)).toHaveText(['1cat', '2dog', '3fish', '4rat', '5bat']);
});

test.concurrent('of two tabs that save one list at once, the second says so first', async () => {
  const address = `${LISTS}/${randomUUID()}`;
  const page = await open('newteacher', address);
  await page.getByLabel('List Name:').fill('Birds');
  await importWords(page, 'cat dog fish frog');
  await save(page);
  const other = await page.context().newPage();
  await other.goto(`${school.origin}/#/tx/${address}`);
  await see(words(other)).toHaveCount(4);
  await importWords(page, 'hen');
  await importWords(other, 'rat');
  await page.route('**/graphql/graphql', async (route) => {
    if (route.request().postData()?.includes('SaveCustomWordList')) await other.waitForTimeout(2000);
    await route.continue();
  });
  await button(page, 'Save Word List').click();
  await button(other, 'Save Word List').click();
  await see(other.getByText('Somebody changed this list after you opened it.')).toBeVisible();
  await see(page.getByText('Your list is saved.')).toBeVisible();
});

/** As tablets do with what lies behind another app: no event tells the page. */
async function throwAway(page: Page) {
  const isGone = page.waitForEvent('crash');
  const debug = await page.context().newCDPSession(page);
  debug.send('Page.crash').catch(() => {});
  await isGone;
  return page.context().newPage();
}

test.concurrent('a list that was left unsaved comes back as it was, and says so if it has changed meanwhile', async () => {
  const address = `${LISTS}/${randomUUID()}`;
  let page = await open('newteacher', address);
  await page.getByLabel('List Name:').fill('Farm');
  await importWords(page, 'cat dog fish frog');
  await save(page);
  await button(page, 'Delete dog').click();
  await importWords(page, 'hen');
  await button(page, 'Bulk Import').click();
  await dialog(page).getByLabel('Words').fill('rat b');
  const listOfTab = async (expected: string[]) => {
    const tab = await page.context().newPage();
    await tab.goto(`${school.origin}/#/tx/${address}`);
    await see(words(tab)).toHaveText(expected);
    return tab;
  };
  await (await listOfTab(['1cat', '2dog', '3fish', '4frog'])).close(); // the first one still has its edits

  page = await throwAway(page);
  await page.goto(`${school.origin}/#/tx/${address}`);
  await see(dialog(page).getByLabel('Words')).toHaveValue('rat b');
  await dialog(page).getByLabel('Words').clear();
  await button(page, 'Cancel').click();
  await see(words(page)).toHaveText(['1cat', '2fish', '3frog', '4hen']);
  await see(page.getByText('Somebody changed this list')).toHaveCount(0);

  const elsewhere = await open('newteacher', address);
  await importWords(elsewhere, 'pig');
  await save(elsewhere);
  await throwAway(page);
  page = await listOfTab(['1cat', '2fish', '3frog', '4hen']);
  await see(page.getByText('Somebody changed this list after you opened it.')).toBeVisible();
  await save(page);
  await page.close();
  page = await listOfTab(['1cat', '2fish', '3frog', '4hen']);

  const logOut = async () => {
    await page.locator('[aria-haspopup=menu]').click();
    await page.getByRole('menuitem', { name: 'Log Out' }).click();
  };
  await button(page, 'Delete cat').click();
  await logOut();
  await button(page, 'Keep editing').click();
  await see(words(page)).toHaveCount(3);
  await throwAway(page); // who stayed is still signed in
  page = await listOfTab(['1fish', '2frog', '3hen']);
  await logOut();
  await button(page, 'Leave').click();
  await see(page.getByText('You are signed out')).toBeVisible();
  await page.goto(signInAddress(school.origin, 'newteacher', `/tx/${address}`));
  await see(words(page)).toHaveText(['1cat', '2fish', '3frog', '4hen']);
});

test.concurrent('a new list that was never saved waits for its own child', async () => {
  let page = await school.signIn('hugo');
  const begin = async (account: string) => {
    await page.goto(signInAddress(school.origin, account));
    await see(page).toHaveURL(/missions/);
    await page.goto(`${school.origin}/#/sx/my_words`);
    await button(page, 'New List').click();
  };
  const fields = () => [page.getByLabel('Write your list name here'), page.getByLabel('Type your word here')];
  await begin('hugo');
  const [name, word] = fields();
  await name?.fill('Animals');
  await word?.fill('cat');
  await word?.press('Enter');
  await see(page.getByRole('listitem')).toHaveCount(1);
  await word?.fill('eleph');
  page = await throwAway(page);

  for (const [account, title, typed] of [
    ['finished', '', ''],
    ['hugo', 'Animals', 'eleph'],
  ] as const) {
    await begin(account);
    const [name, word] = fields();
    if (name && word) {
      await see(name).toBeEnabled();
      await see(name).toHaveValue(title);
      await see(word).toHaveValue(typed);
    }
  }
  await see(page.getByRole('listitem')).toHaveText([/cat/]);
  await button(page, 'Back').click();
  await button(page, 'yes').click();
  await button(page, 'New List').click();
  await see(page.getByLabel('Write your list name here')).toBeEnabled();
  await see(page.getByRole('listitem')).toHaveCount(0);
});

test.concurrent("a list that is being saved while the next child signs in stays its own child's", async () => {
  const page = await school.signIn('hugo');
  await see(page).toHaveURL(/missions/);
  await page.goto(`${school.origin}/#/sx/my_words`);
  await button(page, 'New List').click();
  await page.getByLabel('Write your list name here').fill('Secrets');
  for (const [place, word] of ['cat', 'dog', 'fish', 'frog'].entries()) {
    await page.getByLabel('Type your word here').fill(word);
    await page.getByLabel('Type your word here').press('Enter');
    await see(page.getByRole('listitem')).toHaveCount(place + 1);
  }
  const next = await page.context().newPage();
  const hasStopped = page.waitForEvent('console', (message) => message.text().includes('Saving a word list'));
  await page.route('**/graphql/graphql', async (route) => {
    if (route.request().postData()?.includes('FindCustomWordList')) await page.waitForURL(/missions/);
    await route.continue();
  });
  await button(page, 'Save List').click();
  await next.goto(signInAddress(school.origin, 'finished'));
  await hasStopped;
  await next.goto(`${school.origin}/#/sx/my_words`);
  await see(next.getByText('My Lists (0)')).toBeVisible();

  await next.goto(signInAddress(school.origin, 'hugo'));
  await see(next).toHaveURL(/missions/);
  await next.goto(`${school.origin}/#/sx/my_words`);
  await button(next, 'New List').click();
  await see(next.getByLabel('Write your list name here')).toHaveValue('Secrets');
});

test.concurrent("a colleague's private list cannot be read, a shared one not be changed", async () => {
  const { ask } = await signIn(school.origin, 'teacher');
  const id = randomUUID();
  const params = {
    id,
    name: 'Mine',
    words: ['cat', 'hat', 'map', 'bag'].map((word) => ({ id: `word-${word}` })),
  };
  const SAVE =
    'mutation($params: UpsertCustomWordListInput!) { upsertCustomWordList(params: $params) { id } }';
  await ask(SAVE, { params });
  const page = await open('newteacher', `${LISTS}/${id}`);
  await see(page.getByRole('heading', { name: 'This word list is private' })).toBeVisible();
  await see(page.getByText('Mine')).toHaveCount(0);
  await ask(SAVE, { params: { ...params, status: 'Shared' } });
  await page.reload();
  await see(page.getByRole('heading', { name: 'Mine' })).toBeVisible();
  await see(words(page)).toHaveText(['cat', 'hat', 'map', 'bag']);
  for (const name of ['Save Word List', 'Bulk Import', 'Delete cat'])
    await see(button(page, name)).toHaveCount(0);

  const tess = await school.signIn('secondary');
  await see(tess).toHaveURL(/secondary/);
  await tess.goto(`${school.origin}/#/sx/my_words`);
  await tess.goto(`${school.origin}/#/sx/my_words_edit/${id}`);
  await see(tess.getByRole('heading', { name: 'Mine' })).toBeVisible();
  await tess.goBack();
  await see(tess).toHaveURL(/my_words$/);
});

test.concurrent('two hundred lists are searched and paged, and the page number is always right', async () => {
  const { ask } = await signIn(school.origin, 'parent');
  const SAVE =
    'mutation($params: UpsertCustomWordListInput!) { upsertCustomWordList(params: $params) { id } }';
  const nameOf = (number: number) => (number % 4 ? `Week ${number}` : `R&B #${number} = 50%`);
  await Promise.all(
    Array.from({ length: 200 }, (_, i) => {
      const ids = ['cat', 'hat', 'map', 'bag'].map((word) => ({ id: `word-${word}` }));
      return ask(SAVE, { params: { id: randomUUID(), name: nameOf(i + 1), words: ids } });
    }),
  );
  const page = await open('parent');
  const links = page.getByRole('rowheader').getByRole('link');
  const current = page.locator('[aria-current=page]').last();
  const search = page.getByLabel('Search by list name');
  await see(links).toHaveCount(10);
  await page.getByRole('button', { name: 'Go to page 20' }).click();
  await see(current).toHaveText('20');
  await see(links).toHaveCount(10);

  await search.fill('R&B #1');
  await see(current).toHaveText('1');
  await see(page.getByRole('button', { name: /page 3$/ })).toHaveCount(1);
  await see(page.getByRole('button', { name: /page 4$/ })).toHaveCount(0);
  await page.getByRole('button', { name: 'Go to page 3' }).click();
  await see(current).toHaveText('3');
  await page.reload();
  await see(search).toHaveValue('R&B #1');
  await see(current).toHaveText('3');
  await see(links).toHaveCount(7);
  await page.getByRole('checkbox', { name: 'All lists' }).check();
  await page.getByLabel('Select action').selectOption('Archive');
  await button(page, 'Submit').click();
  await see(current).toHaveText('2');
  await see(links).toHaveCount(10);

  await page.getByLabel('Where to search').selectOption('Ending with');
  await see(page.getByText("Your search hasn't returned any lists.")).toBeVisible();
  await search.fill(' = 50% ');
  await see(page.getByRole('button', { name: /page 5$/ })).toHaveCount(1);
  await see(current).toHaveText('1');
});

test.concurrent('a student writes a list, plays with it, and throws it away; nothing goes without a question', async () => {
  const page = await school.signIn('kofi');
  await see(page).toHaveURL(/journey/);
  await page.goto(`${school.origin}/#/sx/my_words`);
  await see(page.getByText("It's time to make your first list!")).toBeVisible();
  await button(page, 'New List').click();
  const name = page.getByLabel('Write your list name here');
  const word = page.getByLabel('Type your word here');
  const list = page.getByRole('listitem');
  await name.fill('Cats & dogs #1');
  await word.fill('qwertz');
  await button(page, 'Add Word').click();
  await see(page.getByText('This word is not available.')).toBeVisible();
  for (const text of ['cat', 'Dog', ' hen ']) {
    await word.fill(text);
    await word.press('Enter');
    await see(word).toHaveValue('');
  }
  await word.fill('cat'); // stands there already
  await word.press('Enter');
  await see(word).toHaveValue('');
  await see(list).toHaveCount(3);
  await button(page, 'Save List').click();
  await see(page.getByText('word list yet to meet minimum word requirement (4)')).toBeVisible();
  await page.goBack();
  await see(page.getByRole('dialog')).toContainText('Any changes you made will not be saved.');
  await button(page, 'cancel').click();
  await see(list).toHaveCount(3);
  await word.fill('fish');
  await word.press('Enter');
  await see(list).toHaveCount(4);
  await word.fill('qwertz');
  await button(page, 'Save List').click();
  await see(page.getByText('This word is not available.')).toBeVisible();
  await word.fill('pig'); // nobody has pressed "Add Word"
  await button(page, 'Save List').click();

  await see(page.getByRole('heading', { name: 'Cats & dogs #1' })).toBeVisible();
  await button(page, 'Look, Say, Cover, Write').click();
  const tell = (view: 'fc' | 'results', ...calls: [callback: string, question?: number][]) =>
    page.waitForFunction(
      ([shown, told]) => {
        const { dispatch } = window.views?.[shown] ?? {};
        for (const [callback, question] of dispatch ? told : []) dispatch?.[callback]?.({ question });
        return dispatch !== undefined;
      },
      [view, calls] as const,
    );
  const spoken = await page.waitForFunction(
    () => window.views?.fc?.props.wordGameContent.words[0].exampleSentence,
  );
  expect((await spoken.jsonValue()).words).toHaveLength(1); // as people speak, not word by word
  const ends: [string][] = [['onActivityCompleted'], ['onActivityReachedEnd']];
  await tell('fc', ['onQuestionPassed', 1], ['onQuestionFailed', 2], ['onQuestionPassed', 3], ...ends);
  await page.waitForFunction(() => window.views?.results?.props.results.percentCorrect === 67);
  await tell('results', ['onGoToMissions']);

  await see(button(page, 'Look, Say, Cover, Write')).toBeFocused();
  await page.getByRole('tab', { name: 'Words (5)' }).click();
  await see(list).toHaveText([/^1cat/, /^2dog/, /^3hen/, /^4fish/, /^5pig/]);
  await button(page, 'Delete').click();
  await button(page, 'yes').click();
  await see(page.getByRole('heading', { name: 'My Lists (0)' })).toBeVisible();
  await page.goBack(); // it was a mistake
  await button(page, 'Edit').click();
  await button(page, 'Save List').click();
  await see(page.getByRole('heading', { name: 'Cats & dogs #1' })).toBeVisible();
  await button(page, 'Back').click();
  await see(page.getByRole('heading', { name: 'My Lists (1)' })).toBeVisible();
  await button(page, 'Cats & dogs #1').click();
  await button(page, 'Look, Say, Cover, Write').evaluate((game) => {
    for (const [place, element] of [document.body, game].entries())
      for (const type of ['pointerdown', 'click']) // the second is the rest of a double click
        element.dispatchEvent(new PointerEvent(type, { bubbles: true, detail: place + 1 }));
  });
  await button(page, 'Edit').click();
  await see(name).toHaveValue('Cats & dogs #1');
});
